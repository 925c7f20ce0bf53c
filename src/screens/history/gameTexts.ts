import type { GameRecord } from "@/core/records";
import { formatDuration, formattedGameDate, formattedPlayers } from "./summary";
import { withoutMarks } from "./writingDirection";

type GameTexts = { date: string; players: string; duration: string; searched: string };

const known = new WeakMap<GameRecord, GameTexts>();

/** The texts of a game's card; made once a record, since a search reads them of every game. */
export const gameTexts = (game: GameRecord): GameTexts => {
  let texts = known.get(game);
  if (!texts) {
    const date = formattedGameDate(game.updatedAt);
    const players = formattedPlayers(game);
    const duration = formatDuration(game.duration);
    // No query holds a line break, so none matches across two texts.
    texts = {
      date,
      players,
      duration,
      searched: withoutMarks(lowerCase([date, players, game.counter, duration].join("\n"))),
    };
    known.set(game, texts);
  }
  return texts;
};

/** Makes the texts in short steps while nothing else goes on, so that the first search has them. */
export const prepareTexts = (games: GameRecord[]) => {
  const gamesAtOnce = 20;
  let next = 0;
  const timer = setInterval(() => {
    games.slice(next, next + gamesAtOnce).forEach(gameTexts);
    next += gamesAtOnce;
    if (next >= games.length) clearInterval(timer);
  }, 16);
  return () => clearInterval(timer);
};

/**
 * All four Turkish I's are one letter: "Işık" is found as "ışık". The dotted capital would also grow in
 * lower case and shift every match after it.
 */
export const lowerCase = (text: string) => text.replace(/[İı]/g, "i").toLowerCase();

/** The games whose card, or duration, holds the text, in their order. */
export const findGames = (games: GameRecord[], typed: string): GameRecord[] => {
  const query = lowerCase(typed);
  return query === "" ? games : games.filter((game) => gameTexts(game).searched.includes(query));
};
