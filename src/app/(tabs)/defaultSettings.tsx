export { DefaultSettingsLayout as default } from "@/screens/setup/DefaultSettings";
