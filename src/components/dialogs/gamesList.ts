import { type CatalogueGame, displayName } from "@/core/catalogue";
import { collator } from "@/core/language";

export type ListedGame = { slug: string; name: string };

/** The games that can be picked, the favourites apart, each part in the order of the names shown. */
export function gamesList(games: CatalogueGame[], favourites: string[]) {
  const listed = games
    .filter((game) => game.available)
    .map((game): ListedGame => ({ slug: game.slug, name: displayName(game) + (game.trademark ? "™" : "") }))
    .sort((a, b) => collator.compare(a.name, b.name));
  const isFavourite = ({ slug }: ListedGame) => favourites.includes(slug);
  return {
    favouriteGames: listed.filter(isFavourite),
    otherGames: listed.filter((game) => !isFavourite(game)),
  };
}
