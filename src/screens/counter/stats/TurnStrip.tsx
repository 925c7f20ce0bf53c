/*
 * Shows the player's turns as a row that scrolls sideways and is drawn in portions. The live
 * scores are cut to where the counted turns begin, turned into texts, and then sliced to the
 * portions drawn so far. Scrolling near the end adds a portion; the number never falls while the
 * strip is mounted.
 */
import { useState } from "react";
import { type NativeScrollEvent, type NativeSyntheticEvent, ScrollView } from "react-native";
import type { DataToDisplay, ScoreCells } from "@/core/records";
import { useStoreCounter } from "@/core/stores";
import { cellsAtStart } from "@/core/turns";
import { useLivePlayer } from "@/hooks";
import { c } from "@/theme";
import type { CardProps } from "../cardProps";
import { ItemTable, widthOfColumn } from "./ItemTable";
import { turnSeries } from "./turnSeries";

/**
 * One shared array, so that a player without live scores gets the same value on every render.
 */
const noScores: ScoreCells = [];

/** One column for each turn, the newest first; it draws as many as have been scrolled into view. */
export function TurnStrip({ player, stylesCard, data }: CardProps & { data: DataToDisplay }) {
  const scores = useLivePlayer(player.uuid, (live) => live.scores) ?? noScores;
  // A card 360 wide with a line height of 50 has columns of 35, so 360 / 35 is rounded up to 11.
  const columnsInView = Math.ceil(stylesCard.widthCard / widthOfColumn(stylesCard));
  const [viewsDrawn, setViewsDrawn] = useState(1);
  const firstTurn = useStoreCounter(({ currentGame }) => cellsAtStart(currentGame, scores));
  // The cell before the first turn stays in, because turnSeries needs it as the starting value and
  // drops its entry.
  const turns = turnSeries(scores.slice(firstTurn - 1), data);

  const drawFurther = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const { contentOffset, contentSize, layoutMeasurement } = nativeEvent;
    // With 1000 of content and a view of 300, more is drawn once the offset passes 400, one view
    // before the end.
    const isNearEnd = contentOffset.x + 2 * layoutMeasurement.width > contentSize.width;
    if (isNearEnd && viewsDrawn * columnsInView < turns.length) setViewsDrawn(viewsDrawn + 1);
  };

  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      keyboardShouldPersistTaps="always"
      scrollEventThrottle={16}
      onScroll={drawFurther}
      style={c.flex1}
    >
      {turns.slice(0, viewsDrawn * columnsInView).map(({ turn, text }) => (
        <ItemTable key={turn} player={player} stylesCard={stylesCard} turn={turn} text={text} />
      ))}
    </ScrollView>
  );
}
