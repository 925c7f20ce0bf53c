export { DefaultPlayersLayout as default } from "@/screens/setup/DefaultPlayers";
