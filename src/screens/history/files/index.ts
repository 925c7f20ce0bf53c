export { deleteGames } from "./deleteGames";
export { exportGames } from "./exportGames";
export { importFile } from "./importFile";
