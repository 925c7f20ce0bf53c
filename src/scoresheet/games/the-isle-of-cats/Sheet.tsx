import { Image, StyleSheet } from "react-native";
import { scale } from "@/theme";
import { useSheet } from "../../frame/sheet";
import { Template } from "../../frame/Template";
import { PlayerColumns } from "../../pieces/PlayerColumns";

export const TheIsleOfCatsSheet = () => (
  <Template childrenPlayersLineBehind={<Ribbons isHeader />} childrenScoresLinesAhead={<Ribbons />} />
);

const ribbons = {
  light: require("../../../../assets/games/the-isle-of-cats/borderLight.png"),
  dark: require("../../../../assets/games/the-isle-of-cats/borderDark.png"),
};

/**
 * A ribbon with paw prints runs down the left edge of every player's column. Each piece is as long as the rows and
 * the totals together; one more above and below them shows where the sheet is pulled past its ends.
 */
function Ribbons({ isHeader }: { isHeader?: boolean }) {
  const { layout, mode } = useSheet();
  const height = layout.heightScoresArray + layout.heightLastLine;
  const width = Math.min(scale(8), 0.14 * layout.widthColumn);
  const tops = isHeader ? [layout.heightPlayerLine - height] : [-height, 0, height];
  return (
    <PlayerColumns>
      {(_, column) =>
        tops.map((top) => (
          <Image
            key={top}
            aria-hidden
            source={ribbons[mode]}
            resizeMode="stretch"
            style={[
              styles.ribbon,
              { top, height: height + overlap, width, left: -width / 2 },
              { transform: [{ scaleY: column % 2 ? -1 : 1 }] },
            ]}
          />
        ))
      }
    </PlayerColumns>
  );
}

/** So that no gap shows between two pieces. */
const overlap = 1;

const styles = StyleSheet.create({ ribbon: { position: "absolute" } });
