export { NewGameLayout as default } from "@/components/setup/NewGame";
