export { NewGameLayout as default } from "@/screens/setup/NewGame";
