export { DefaultPlayersLayout as default } from "@/components/setup/DefaultPlayers";
