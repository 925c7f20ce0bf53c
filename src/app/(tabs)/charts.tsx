export { Charts as default } from "@/screens/charts";
