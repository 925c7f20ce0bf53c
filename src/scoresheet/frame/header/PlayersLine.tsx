/*
 * Sets the first cell and the row of names side by side and lays the look's horizontal lines over
 * them. The slots let a game put its own content behind the line, in the first cell, behind the
 * names or after them.
 */
import { StyleSheet, View } from "react-native";
import { BorderDashed, BorderView, doubleLineGap } from "../bars";
import { useSheet } from "../sheet";
import type { TemplateSlots } from "../slots";
import { FirstCell } from "./FirstCell";
import { PlayerNames } from "./PlayerNames";

/** The logo over the first column, then the names of the players. */
export function PlayersLine(slots: TemplateSlots) {
  const { look, layout } = useSheet();
  const { heightPlayerLine } = layout;
  const { border, borderDashed, backgroundColor, gapVertical = 0 } = look;
  // The lines run over the whole screen, the first column included.
  const across = { horizontal: true, size: "screen" } as const;

  // The row of names is shorter by the vertical gap and held at the top, so the gap opens below
  // it. A dashed line is twice as thick as a solid one and is lowered by half a thickness to share
  // its middle: at a thickness of 2 it reaches from -1 to 3, the solid one from 0 to 2. The double
  // line is a second solid one, 5 points higher.
  return (
    <View style={[styles.line, { height: heightPlayerLine, backgroundColor: backgroundColor?.playersLine }]}>
      {slots.childrenPlayersLineBehind}
      <FirstCell>{slots.childrenFirstCell}</FirstCell>
      <View style={[styles.names, { height: heightPlayerLine - gapVertical }]}>
        <PlayerNames behind={slots.childrenPlayerNameBehind} />
      </View>

      {border?.playersLineTop && <BorderView {...across} position="top" />}
      {border?.playersLineBottom && <BorderView {...across} position="bottom" />}
      {borderDashed?.playersLineBottom && <BorderDashed {...across} bottom={-0.5 * (look.thickness ?? 0)} />}
      {border?.playersLineBottomDouble && <BorderView {...across} position="bottom" />}
      {border?.playersLineBottomDouble && <BorderView {...across} bottom={doubleLineGap} />}
      {border?.playersLineBottomThin && <BorderView {...across} thin position="bottom" />}
      {slots.childrenPlayersLineAhead}
      {border?.playersLineBottomLarge && <BorderView {...across} large position="bottom" />}
    </View>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: "row", alignItems: "flex-start" },
  names: { flexDirection: "row" },
});
