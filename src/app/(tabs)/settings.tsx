export { Settings as default } from "@/screens/setup/Settings";
