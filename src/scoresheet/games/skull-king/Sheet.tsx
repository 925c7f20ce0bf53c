/*
 * Draws the first column of a sheet with ten rounds: the round's number in the upper half of each
 * row and a field for the cards dealt in the lower half. What is typed there belongs to a cell
 * that all players share, and the scoring rule reads it for a bid of zero.
 */
import { StyleSheet, View } from "react-native";
import { t } from "@/core/language";
import { FittedText } from "@/platform/FittedText";
import { c, colors, scale, u } from "@/theme";
import { InputPoints } from "../../cells/InputPoints";
import { useSheet } from "../../frame/sheet";
import { Template } from "../../frame/Template";
import { cardsOf } from "./rule";

const rounds = Array.from({ length: 10 }, (_, row) => row);

export const SkullKingSheet = () => (
  <Template childrenItems={rounds.map((row) => <Round key={row} row={row} />)} />
);

/** The round's number, and below it how many cards everyone is dealt: as many, unless the players say otherwise. */
function Round({ row }: { row: number }) {
  // The shared cell is addressed through the first player, so the list of players must not be
  // empty here.
  const { look, layout, players, mode } = useSheet();
  // Also the field's placeholder. It matches the rule, which counts round + 1 cards while the cell
  // is blank: row 4 shows 5 and scores with 5. The size below is the smaller of two limits; a
  // column of 25 at 0.75 allows 18.75, but a row 40 high only 16.
  const number = String(row + 1);
  const width = layout.widthFirstColumn;
  // On a low window the rows leave less room than the column.
  const fontSize = Math.min(width * (look.fontSizeItems ?? 1), 0.4 * layout.heightRow(row));
  return (
    <View style={u.absoluteFill}>
      <View style={[c.flex1, u.centerContent]}>
        <FittedText
          width={width}
          style={[
            c.textCenter,
            { color: look.textItems ?? colors[mode].text, fontFamily: look.font, fontSize },
          ]}
        >
          {number}
        </FittedText>
      </View>
      <View style={c.flex1}>
        <View style={[styles.card, { borderColor: look.color8 }]} />
        <InputPoints
          playerUuid={players[0]!.uuid}
          indexLine={cardsOf(row)}
          row={row}
          label={t("Rows.Cards")}
          width={width + scale(4)}
          fontSizeScoreLineMin={fontSize}
          forcedColor={look.color8}
          placeholder={number}
          placeholderTextColor={look.color8}
        />
      </View>
    </View>
  );
}

/**
 * The card is mere decoration behind the field, and with `pointerEvents` off it takes no touches.
 */
const styles = StyleSheet.create({
  card: {
    position: "absolute",
    top: scale(1),
    bottom: scale(3),
    left: scale(3),
    right: scale(2),
    borderWidth: 1,
    borderRadius: scale(3),
    opacity: 0.5,
    pointerEvents: "none",
  },
});
