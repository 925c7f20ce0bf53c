/*
 * Checks the picker's list and the lines of thanks with made-up games, so that neither depends on
 * which games the catalogue holds.
 */
import { type CatalogueGame, dbGames } from "@/core/catalogue";
import { permissions } from "./credits";
import { gamesList } from "./gamesList";

/**
 * The first catalogue game fills the remaining properties, its publisher and credits included, so
 * a test that depends on those must set them itself.
 */
const game = (name: string, rest: Partial<CatalogueGame> = {}): CatalogueGame => ({
  ...dbGames[0]!,
  slug: name.toLowerCase(),
  name: { en: name },
  available: true,
  trademark: false,
  ...rest,
});

test("lists the available games by name, the favourites first", () => {
  const games = [
    game("Zoo"),
    game("Game 10"),
    game("Game-9", { trademark: true }),
    game("Éclair"),
    game("Gone", { available: false }),
    game("Duel"),
  ];
  // The order of the favourites has no effect: "zoo" precedes "duel" here but follows it in the
  // result. "gone" stays out, favourite or not.
  const listed = gamesList(games, ["zoo", "gone", "duel"]);
  // Numbers are ordered by value, 9 before 10, and the accent doesn't push Éclair behind the other
  // names.
  expect(listed.map(({ name, favourite }) => (favourite ? `★ ${name}` : name))).toEqual([
    "★ Duel",
    "★ Zoo",
    "Éclair",
    "Game-9™",
    "Game 10",
  ]);
});

test("thanks a publisher once for all games that it let in, and nobody for a game left out", () => {
  const credits = { credits: true };
  // Castle Combo has no credits, so it is missing from its publisher's line; Abel has one hidden
  // and one uncredited game and gets no line.
  const lines = permissions([
    game("Pixies", { ...credits, publisher: "Zed" }),
    game("Fertility", { ...credits, publisher: "Catch Up Games" }),
    game("Castle Combo", { credits: false, publisher: "Catch Up Games", slug: "castle-combo" }),
    game("Faraway", { ...credits, publisher: "Catch Up Games" }),
    game("Hidden", { ...credits, publisher: "Abel", available: false }),
    game("Plain", { credits: false, publisher: "Abel" }),
  ]);
  expect(lines).toEqual([
    "Thanks to Catch Up Games for their kind permission to include Faraway, Fertility scoresheets.",
    "Thanks to Zed for their kind permission to include Pixies scoresheet.",
  ]);
});
