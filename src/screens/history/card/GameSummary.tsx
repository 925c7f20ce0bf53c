/*
 * Draws the two texts of a history card: the date line and the summary of name, players and
 * duration. The wording comes from gameTexts, and the search text from the MarkedQuery context, so
 * that it need not be passed through the card. Both hand their strings to highlightMatches, which
 * returns them unmarked when the query is empty or not found.
 */
import { useContext } from "react";
import { StyleSheet } from "react-native";
import type { GameRecord } from "@/core/records";
import { useMode } from "@/hooks";
import { FittedText } from "@/platform/FittedText";
import { Text } from "@/platform/Text";
import { c, colors, sc, twColors } from "@/theme";
import { gameTexts } from "../gameTexts";
import { isolated } from "../writingDirection";
import { highlightMatches, MarkedQuery } from "./highlightMatches";

type GameDateProps = {
  game: GameRecord;
  /** Drawn smaller rather than cut. */
  isFitted?: boolean;
};

/** The day and time of a game's last change. */
export function GameDate({ game, isFitted }: GameDateProps) {
  const mode = useMode();
  const query = useContext(MarkedQuery);
  const Line = isFitted ? FittedText : Text;
  return (
    <Line numberOfLines={1} style={[styles.date, { color: colors[mode].textBlack }]}>
      {highlightMatches(gameTexts(game).date, query, mode)}
    </Line>
  );
}

/** A game's name, its players and, unless it runs, how long it has lasted. */
export function GameSummary({ game, numberOfLines }: { game: GameRecord; numberOfLines?: number }) {
  const mode = useMode();
  const { textBlack, textHistoryGameName } = colors[mode];
  const { players, duration } = gameTexts(game);
  const query = useContext(MarkedQuery);
  // Each part is searched by itself. A query found in both name and players is marked in both,
  // while one that runs across the dash between them is not marked. An empty name takes its dash
  // with it, so the line starts with the players.
  return (
    <Text numberOfLines={numberOfLines} style={[styles.summary, { color: textBlack }]}>
      {game.counter !== "" && (
        <>
          <Text style={[c.fontSemibold, { color: textHistoryGameName }]}>
            {highlightMatches(isolated(game.counter), query, mode)}
          </Text>
          {" - "}
        </>
      )}
      {highlightMatches(players, query, mode)}
      {!game.status && (
        <>
          {" - "}
          <Text style={{ color: twColors.yellowCustom[mode === "light" ? 900 : 950] }}>
            {highlightMatches(duration, query, mode)}
          </Text>
        </>
      )}
    </Text>
  );
}

const { fontFamily, fontSize } = sc.buttonWide;
export const summaryLineHeight = 1.3 * fontSize.subtitle;

const styles = StyleSheet.create({
  date: { flex: 1, fontFamily: fontFamily.title, fontSize: fontSize.title },
  summary: {
    fontFamily: fontFamily.subtitle,
    fontSize: fontSize.subtitle,
    lineHeight: summaryLineHeight,
  },
});
