/*
 * Fills the common Template with a title picture, a seat number behind each player's name and five
 * labels that can be changed by a press. The labels' rows 0 to 4 are the first five items of the
 * game, and each finds its own cell, so only the row is passed down.
 */
import { StyleSheet } from "react-native";
import { t } from "@/core/language";
import { Text } from "@/platform/Text";
import { useSheet } from "../../frame/sheet";
import { Template } from "../../frame/Template";
import { ornament } from "../../items";
import { BandTitle } from "../../pieces/BandTitle";
import { PlayerColumns } from "../../pieces/PlayerColumns";
import { TerrainLabel } from "./TerrainLabel";

const title = ornament(require("../../../../assets/games/overboss-a-boss-monster-adventure/title.png"), 0.85);

export const OverbossSheet = () => (
  <Template
    childrenExtraTop={<BandTitle title={title} />}
    childrenPlayersLineBehind={<Seats />}
    childrenItems={[0, 1, 2, 3, 4].map((row) => <TerrainLabel key={row} row={row} />)}
  />
);

/**
 * Columns count from 0 and seats from 1.
 */
const Seats = () => <PlayerColumns>{(_, column) => <Seat number={column + 1} />}</PlayerColumns>;

/** "P1" beside the first player's name, and so on. */
function Seat({ number }: { number: number }) {
  const { look, layout } = useSheet();
  const height = layout.heightPlayerLine;
  // All shares of the line's height, so the mark keeps its place beside the name: a line of 60
  // gives 3 from the top, 4.8 from the right and letters of 14.4.
  const place = { top: 0.05 * height, right: 0.08 * height };
  return (
    <Text
      style={[styles.seat, place, { color: look.color1, fontFamily: look.font, fontSize: 0.24 * height }]}
    >
      {t("Games.overboss.Player")}
      {number}
    </Text>
  );
}

const styles = StyleSheet.create({ seat: { position: "absolute" } });
