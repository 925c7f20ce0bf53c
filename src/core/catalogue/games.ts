import { toGame } from "./entry";
import { games7ToB } from "./games/7ToB";
import { gamesCToD } from "./games/cToD";
import { gamesEToL } from "./games/eToL";
import { gamesMToR } from "./games/mToR";
import { gamesSToZ } from "./games/sToZ";

/** Every game with a score sheet of its own. A name shared by two belongs to the first. */
export const dbGames = [...games7ToB, ...gamesCToD, ...gamesEToL, ...gamesMToR, ...gamesSToZ].map(toGame);

const slugsOf = (only: "onePlayerOnly" | "twoPlayersOnly") =>
  dbGames.filter((game) => game[only]).map(({ slug }) => slug);

/** The games that fix the number of players. */
export const slugs1P = slugsOf("onePlayerOnly");
export const slugs2P = slugsOf("twoPlayersOnly");
export const slugs1P2P = [...slugs1P, ...slugs2P];
