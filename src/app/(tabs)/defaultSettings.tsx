export { DefaultSettingsLayout as default } from "@/components/setup/DefaultSettings";
