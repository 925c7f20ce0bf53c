export { ModifyGameLayout as default } from "@/screens/setup/ModifyGame";
