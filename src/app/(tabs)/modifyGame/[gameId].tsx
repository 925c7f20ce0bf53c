export { ModifyGameLayout as default } from "@/components/setup/ModifyGame";
