import { type CatalogueGame, displayName } from "@/core/catalogue";
import { compareTexts } from "@/core/language";

export type ListedGame = { slug: string; name: string; favourite: boolean };

/** The games that can be picked: the favourites first, each part in the order of the names shown. */
export function gamesList(games: CatalogueGame[], favourites: string[]) {
  const listed = games
    .filter((game) => game.available)
    .map(
      (game): ListedGame => ({
        slug: game.slug,
        name: displayName(game) + (game.trademark ? "™" : ""),
        favourite: favourites.includes(game.slug),
      }),
    )
    .sort((a, b) => compareTexts(a.name, b.name));
  return [...listed.filter(({ favourite }) => favourite), ...listed.filter(({ favourite }) => !favourite)];
}
