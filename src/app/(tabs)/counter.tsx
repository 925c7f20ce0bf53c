export { Counter as default } from "@/components/counter";
