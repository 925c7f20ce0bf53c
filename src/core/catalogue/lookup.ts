import { language } from "../language";
import type { CatalogueGame } from "./entry";
import { dbGames } from "./games";

/** The available game that goes by this name in any language; accents, case and spaces don't matter. */
export function findGameByName(name?: string | null): CatalogueGame | undefined {
  const plainName = plain(name ?? "");
  if (!plainName) return undefined;
  gamesByName ??= indexNames();
  return gamesByName.get(plainName);
}

const gamesBySlug = new Map(dbGames.map((game) => [game.slug, game]));
export const findGameBySlug = (slug: string) => gamesBySlug.get(slug);

/** The game's name as this user reads it. */
export const displayName = ({ name }: CatalogueGame): string => name[language] ?? name.en;

let gamesByName: Map<string, CatalogueGame> | undefined;

function indexNames() {
  const index = new Map<string, CatalogueGame>();
  for (const game of dbGames) {
    if (!game.available) continue;
    for (const name of Object.values(game.name)) {
      const plainName = plain(name);
      if (!index.has(plainName)) index.set(plainName, game);
    }
  }
  return index;
}

const plain = (name: string) =>
  name
    .normalize("NFD")
    .replace(/[\u0300-\u036f'’™\s]/g, "")
    .toLowerCase();
