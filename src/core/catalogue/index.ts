export type { CatalogueGame } from "./entry";
export { dbGames, slugs1P, slugs1P2P, slugs2P } from "./games";
export { displayName, findGameByName, findGameBySlug } from "./lookup";
