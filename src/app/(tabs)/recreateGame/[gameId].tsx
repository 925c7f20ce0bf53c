export { RecreateGameLayout as default } from "@/components/setup/RecreateGame";
