export { Charts as default } from "@/components/charts";
