import type { ReactNode } from "react";
import { Image, StyleSheet, View } from "react-native";
import { useDimensions } from "@/hooks";
import { scale, u } from "@/theme";
import { useSheet } from "../../frame/sheet";
import { PlayerColumns } from "../../pieces/PlayerColumns";
import { chance } from "./chance";

const leaves = require("../../../../assets/games/the-hanging-gardens/leeves.png");

/** Of its length. */
const widthOfVine = 46 / 1024;

/** Down the first column's edge, and along the upper edge of the rows; they stay while the rows are scrolled. */
export function LongVines() {
  const { layout } = useSheet();
  const { heightLayout, heightStatusBar, heightGameStatus } = useDimensions();
  const width = widthOfVine * heightLayout;
  const left = layout.widthFirstColumn - width / 2;
  const top = heightStatusBar + layout.heightPlayerLine + (layout.status ? heightGameStatus : 0);
  const vine = { position: "absolute", width, height: heightLayout, left } as const;
  return (
    // It begins behind the frieze, so that no leaf sticks out above that.
    <View style={[u.absoluteFill, styles.rows, { top }]}>
      <Image aria-hidden source={leaves} resizeMode="cover" style={vine} />
      <Image aria-hidden source={leaves} resizeMode="cover" style={[vine, styles.lying]} />
    </View>
  );
}

/** Beside the names. */
export function NamesSprigs() {
  const { layout } = useSheet();
  return (
    <PlayerColumns>
      {(_, column) => <Sprig column={column} longest={layout.heightPlayerLine} least={0.65} bottom={0} />}
    </PlayerColumns>
  );
}

/** From the upper edge of the rows. A long one shows above it when the sheet is pulled down. */
export function HangingSprigs() {
  const { layout } = useSheet();
  const { heightLayout } = useDimensions();
  return (
    <BetweenPlayers>
      {(column) => (
        <>
          <Sprig column={column} longest={2 * layout.heightPlayerLine} least={0.3} top={0} />
          <Sprig column={column} longest={heightLayout / 2} bottom="100%" />
        </>
      )}
    </BetweenPlayers>
  );
}

/** From the lower edge of the totals, and a long one below it. */
export function RisingSprigs() {
  const { layout } = useSheet();
  const { heightLayout } = useDimensions();
  const longest = layout.heightLastLine + 0.5 * layout.heightPlayerLine;
  return (
    <BetweenPlayers>
      {(column) => (
        <>
          <Sprig column={column} longest={longest} least={0.3} bottom={0} />
          <Sprig column={column} longest={heightLayout / 2} top="100%" />
        </>
      )}
    </BetweenPlayers>
  );
}

const BetweenPlayers = ({ children }: { children: (column: number) => ReactNode }) => (
  <PlayerColumns>{(_, column) => column > 0 && children(column)}</PlayerColumns>
);

type SprigProps = {
  column: number;
  longest: number;
  /** Its share of that at least; all of it when left out. */
  least?: number;
  top?: 0 | "100%";
  bottom?: 0 | "100%";
};

/** At the left edge of a player's column. */
function Sprig({ column, longest, least = 1, ...place }: SprigProps) {
  const { mode, layout } = useSheet();
  const { heightLayout } = useDimensions();
  const natural = (widthOfVine / 2) * heightLayout;
  // Clear of the points beside it.
  const width = least < 1 ? Math.min(natural, 0.16 * layout.widthColumn) : natural;
  // The same as long as the sheet looks the same: typing must not make the plants jump.
  const seed = [column, longest, place.top, mode];
  const height = longest * (least + (1 - least) * chance("length", ...seed));
  const scaleX = chance("side", ...seed) > 0.5 ? -1 : 1;
  return (
    <Image
      aria-hidden
      source={leaves}
      resizeMode="cover"
      style={[styles.sprig, place, { width, height, left: -width / 2, transform: [{ scaleX }] }]}
    />
  );
}

const styles = StyleSheet.create({
  rows: { overflow: "hidden", pointerEvents: "none" },
  sprig: { position: "absolute" },
  // Turned about its upper end, it grows to the right.
  lying: { top: scale(2), transformOrigin: "top", transform: [{ rotate: "-90deg" }] },
});
