/*
 * Adds two ornaments to the common template: a thick line across the rows and a bordered plate
 * behind the total in each player's column. Both take sizes from the layout and colours from the
 * look, so they follow the number of players and the mode.
 */
import { StyleSheet, View } from "react-native";
import { scale, u } from "@/theme";
import { BorderView } from "../../frame/bars";
import { useSheet } from "../../frame/sheet";
import { Template } from "../../frame/Template";
import { PlayerColumns } from "../../pieces/PlayerColumns";

export const FarawaySheet = () => (
  <Template
    childrenScoresLinesAhead={<SanctuariesRule />}
    childrenLastLineBehind={<PlayerColumns>{() => <TotalSquare />}</PlayerColumns>}
  />
);

/** Parts the last row from the regions. */
function SanctuariesRule() {
  const { look, layout } = useSheet();
  // Half the thickness is taken off so that the line lies centred on the upper edge of row 8, the
  // last one, and not wholly above it.
  const bottom = layout.heightRow(8) - (look.thicknessLarge ?? 0) / 2;
  return <BorderView horizontal large size="screen" left={0} bottom={bottom} color={look.color1} />;
}

/** What a total stands on; narrower where many play. */
function TotalSquare() {
  const { look, layout } = useSheet();
  const { heightLastLine, widthColumn, numberOfPlayers } = layout;
  const height = numberOfPlayers === 6 ? 0.7 : 0.8;
  // Shares of the last line's height: 0.62 wide by 0.8 high for five players, 0.52 by 0.7 for six,
  // otherwise 0.8 both ways. The cap below keeps 4 scaled units of the column free.
  const width = { 5: 0.62, 6: 0.52 }[numberOfPlayers] ?? height;
  return (
    <View style={[u.centerContent, { height: heightLastLine }]}>
      <View
        style={[
          styles.square,
          {
            height: height * heightLastLine,
            width: Math.min(width * heightLastLine, widthColumn - scale(4)),
            backgroundColor: look.color2,
            borderColor: look.color3,
          },
        ]}
      />
    </View>
  );
}

const styles = StyleSheet.create({ square: { borderWidth: scale(2), borderRadius: scale(8) } });
