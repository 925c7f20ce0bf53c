import { View } from "react-native";
import { t } from "@/core/language";
import type { PlayerRecord } from "@/core/records";
import { FittedText } from "@/platform/FittedText";
import { c, playerColor, twColors, u } from "@/theme";
import { BorderView } from "../../frame/bars";
import { useSheet } from "../../frame/sheet";
import { PlayerColumns } from "../../pieces/PlayerColumns";
import { readable } from "../../style/readable";

/** Above each name the colour in which the player trades, in a word and in that colour. */
export function ColorNames() {
  const { layout, players } = useSheet();
  const heightRow = layout.heightRow(0);
  return (
    <>
      <PlayerColumns>
        {(player) => (
          <>
            <ColorName player={player} />
            <BorderView vertical size={heightRow} bottom={0} />
          </>
        )}
      </PlayerColumns>
      <BorderView
        horizontal
        size={players.length * layout.widthColumn}
        left={layout.widthFirstColumn}
        bottom={heightRow}
      />
    </>
  );
}

/** What the picture and the pattern behind the sheet amount to. */
const ground = { light: "#fcf8f0", dark: "#262626" };
/** For whites, greys and blacks that can't be read there. */
const grey = { light: twColors.neutral[600], dark: twColors.neutral[400] };

function ColorName({ player }: { player: PlayerRecord }) {
  const { look, layout, mode } = useSheet();
  const height = layout.heightPlayerLine - layout.heightRow(0);
  const fontSize = 0.6 * height;
  const color = readable(playerColor(mode, player.color), [ground[mode]], fontSize, grey[mode]);
  return (
    <View style={[u.centerContent, { height }]}>
      <FittedText
        width={0.9 * layout.widthColumn}
        height={height}
        style={[c.textCenter, { color, fontFamily: look.font, fontSize }]}
      >
        {t(`Games.coffeeTraders.${player.color}`)}
      </FittedText>
    </View>
  );
}
