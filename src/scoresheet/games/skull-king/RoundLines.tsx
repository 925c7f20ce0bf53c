/*
 * Draws the lines inside one player's round, placed by the same `edges` that position the numbers,
 * so lines and fields move together. Up to four players there are two vertical lines; beyond that
 * both edges fall on the middle of the column and a single one is left.
 */
import { StyleSheet } from "react-native";
import { useDimensions } from "@/hooks";
import { BorderDashed, BorderView } from "../../frame/bars";
import { useSheet } from "../../frame/sheet";
import { Diagonal } from "../../pieces/Diagonal";
import { edges, isWide } from "./parts";

/** The lines within a player's round. Those that part the columns go on where the sheet is pulled past its ends. */
export function RoundLines({ row }: { row: number }) {
  const { layout } = useSheet();
  const { heightScreen } = useDimensions();
  const { widthColumn, numberOfPlayers } = layout;
  const height = layout.heightRow(row);
  const [endOfBids, startOfBonus] = edges(numberOfPlayers);
  const first = endOfBids * widthColumn;
  // Only the first and the last of the ten rows reach out, by a full screen height. The line
  // before the bonus never reaches down: it stops at half the row, since the running total lies
  // across the lower half.
  const above = row === 0 ? heightScreen : 0;
  const below = row === 9 ? heightScreen : 0;

  return (
    <>
      <Diagonal width={first} height={height / 2} style={styles.diagonal} />
      <BorderDashed horizontal size={widthColumn} top={height / 2} left={0} />
      {isWide(numberOfPlayers) && (
        <BorderView vertical size={above + height + below} top={-above} left={first} />
      )}
      <BorderView vertical size={above + height / 2} top={-above} left={startOfBonus * widthColumn} />
    </>
  );
}

const styles = StyleSheet.create({ diagonal: { position: "absolute", top: 0, left: 0 } });
