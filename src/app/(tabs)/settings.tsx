export { Settings as default } from "@/components/setup/Settings";
