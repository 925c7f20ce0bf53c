export { RecreateGameLayout as default } from "@/screens/setup/RecreateGame";
