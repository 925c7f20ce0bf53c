import { StyleSheet } from "react-native";
import Svg, { Line } from "react-native-svg";
import { useDimensions } from "@/hooks";
import { colors } from "@/theme";
import { BorderDashed, BorderView } from "../../frame/bars";
import { useSheet } from "../../frame/sheet";
import { edges, isWide } from "./parts";

/** The lines within a player's round. Those that part the columns go on where the sheet is pulled past its ends. */
export function RoundLines({ row }: { row: number }) {
  const { look, layout, mode } = useSheet();
  const { heightScreen } = useDimensions();
  const { widthColumn, numberOfPlayers } = layout;
  const height = layout.heightRow(row);
  const [first, second] = edges(numberOfPlayers).map((share) => share * widthColumn) as [number, number];
  const above = row === 0 ? heightScreen : 0;
  const below = row === 9 ? heightScreen : 0;

  return (
    <>
      <Svg aria-hidden width={first} height={height / 2} style={styles.diagonal}>
        <Line
          x1={first}
          y1={0}
          x2={0}
          y2={height / 2}
          stroke={look.borderColor ?? colors[mode].borderScoreSheet}
          strokeWidth={0.75 * (look.thickness ?? 0)}
        />
      </Svg>
      <BorderDashed horizontal size={widthColumn} top={height / 2} left={0} />
      {isWide(numberOfPlayers) && (
        <BorderView vertical size={above + height + below} top={-above} left={first} />
      )}
      <BorderView vertical size={above + height / 2} top={-above} left={second} />
    </>
  );
}

const styles = StyleSheet.create({
  diagonal: { position: "absolute", top: 0, left: 0, pointerEvents: "none" },
});
