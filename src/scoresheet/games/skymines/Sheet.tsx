/*
 * Lays a faint symbol over each name in the players' row and leaves the rest of the sheet to
 * `Template`. `PlayerColumns` calls back with a column index, and that index alone picks the
 * symbol, so it belongs to the position on the sheet and not to the player.
 */
import { View } from "react-native";
import { u } from "@/theme";
import { ImageCustom } from "../../frame/ImageCustom";
import { useSheet } from "../../frame/sheet";
import { Template } from "../../frame/Template";
import { drawing } from "../../items";
import { PlayerColumns } from "../../pieces/PlayerColumns";

export const SkyminesSheet = () => <Template childrenPlayersLineAhead={<Symbols />} />;

/** Each player's, as on the pieces of the game. */
const symbols = [
  drawing("M12 0L24 12L12 24L0 12Z", 24, 24, 0.7),
  drawing("M11 0L13.6 8L22 8L15.2 13L17.8 21L11 16L4.2 21L6.8 13L0 8L8.4 8Z", 22, 21, 0.7),
  drawing("M15 0L30 26H0Z", 30, 26, 0.7),
  drawing("M0 12a12 12 0 0 1 24 0a12 12 0 0 1-24 0Z", 24, 24, 0.7),
];

/** Faintly over the names. */
function Symbols() {
  // Symbol and cell share the layout's column width and row height, which keeps each drawing
  // centred over its name.
  const { look, layout } = useSheet();
  return (
    <PlayerColumns>
      {(_, column) => (
        <View style={[u.centerContent, { height: layout.heightPlayerLine }]}>
          <ImageCustom
            data={symbols[column]}
            widthContainer={layout.widthColumn}
            heightContainer={layout.heightPlayerLine}
            colorSvg={look.color1}
          />
        </View>
      )}
    </PlayerColumns>
  );
}
