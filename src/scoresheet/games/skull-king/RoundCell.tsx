import { useRef } from "react";
import { Pressable, StyleSheet, type TextInput, View } from "react-native";
import { t } from "@/core/language";
import { colors, scale, u } from "@/theme";
import { InputPoints } from "../../cells/InputPoints";
import { Subtotal } from "../../cells/Subtotal";
import { useCell, useSheet } from "../../frame/sheet";
import { readable } from "../../style/readable";
import type { CellProps } from "../gameSheet";
import { type Part, partsFor } from "./parts";
import { RoundLines } from "./RoundLines";
import { bidOf } from "./rule";

/** What lies behind the digits: pale planks, or the players' pattern under a shade. */
const ground = { light: "#eddfc3", dark: "#1f1f1f" };

/** On a low window, or with many players, bids and tricks would be too small to read. */
const leastFontSize = scale(11);

/** One player's round. A touch beside its fields leads to the bid, and once that is made to the tricks. */
export function RoundCell({ row, playerUuid }: CellProps) {
  const { layout, mode } = useSheet();
  const { widthColumn, numberOfPlayers, heightLineBaseMin } = layout;
  const height = layout.heightRow(row);
  const bid = useRef<TextInput>(null);
  const tricks = useRef<TextInput>(null);
  const isBidOpen = useCell(playerUuid, bidOf(row)) === "";

  const draw = ({ name, cell, isTyped, color: role, fontSize: share, place }: Part) => {
    const [left, top, width, heightPart] = place;
    const box = {
      left: left * widthColumn,
      top: top * height,
      width: width * widthColumn,
      height: heightPart * height,
    };
    const fontSize = Math.max(share * heightLineBaseMin, leastFontSize);
    const color = readable(colors[mode][role], [ground[mode]], fontSize, colors[mode].text);
    return (
      <View key={name} style={[styles.part, u.centerContent, box, !isTyped && styles.untouched]}>
        {isTyped ? (
          <InputPoints
            ref={name === "Bid" ? bid : name === "Tricks" ? tricks : undefined}
            playerUuid={playerUuid}
            indexLine={cell(row)}
            row={row}
            label={t(`Rows.${name}`)}
            // The digits of this face are narrow.
            width={1.3 * box.width + 2 * scale(2)}
            fontSizeScoreLineMin={fontSize}
            forcedColor={color}
            minusValue={name === "BonusPoints"}
          />
        ) : (
          <Subtotal
            playerUuid={playerUuid}
            index={cell(row)}
            row={row}
            width={box.width - scale(2)}
            height={box.height}
            fontSize={fontSize}
            color={color}
          />
        )}
      </View>
    );
  };

  return (
    <View style={u.absoluteFill}>
      <RoundLines row={row} />
      {/* Behind the fields, or a tap on any of them would reach it, too. */}
      <Pressable
        accessible={false}
        tabIndex={-1}
        onPress={() => (isBidOpen ? bid : tricks).current?.focus()}
        style={u.absoluteFill}
      />
      {partsFor(numberOfPlayers).map(draw)}
    </View>
  );
}

const styles = StyleSheet.create({
  part: { position: "absolute" },
  untouched: { pointerEvents: "none" },
});
