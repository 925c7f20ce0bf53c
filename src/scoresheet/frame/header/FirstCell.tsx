/*
 * Fills the cell at the left of the names with the game's logo, or with a text sign. The ground
 * and the content are separate layers: the ground lies flat in the corner, while the content is
 * raised and takes up the cell's room in the line. A picture is first measured as fitted to the
 * cell, then moved and shrunk by what logoPlace returns, to keep it clear of the icon that clears
 * the sheet.
 */
import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { u } from "@/theme";
import type { ScoreText } from "../../items";
import { BorderView } from "../bars";
import { fitted } from "../ImageCustom";
import { Sign } from "../Sign";
import { useSheet } from "../sheet";
import { logoPlace } from "./logoPlace";

const names: ScoreText = { type: "text", key: "Games.generic.Name" };

/** The game's logo, or a word for the names beside it. */
export function FirstCell({ children }: { children?: ReactNode }) {
  const { game, look, layout, template } = useSheet();
  const { heightPlayerLine, widthFirstColumn, heightLineBase, numberOfPlayers } = layout;
  const { border, borderRadius } = look;
  const cell = { height: heightPlayerLine, width: widthFirstColumn };
  // The logo's own share comes first, then the one for names at this number of players, then 0.7:
  // a line of 50 points gives letters of 35.
  const share = look.fontSizeLogo ?? look.fontSizePlayersNames?.(numberOfPlayers) ?? 0.7;
  // Without a logo only a template gets the word; other games have no sign here.
  const sign = game.logo ?? (template ? names : undefined);
  const isPicture = sign && sign.type !== "text";
  // Stays falsy for a text or a missing sign, which then gets the lift alone. The shifts stand
  // before the scale in the transform, so they count in full points: a lift of 5 and a y of 8 move
  // the picture 13 points down, however much it shrinks.
  const place = isPicture && logoPlace(look, cell, fitted(sign, widthFirstColumn, heightPlayerLine));
  const lift = heightPlayerLine * (look.translateYLogo ?? 0);
  const across = { horizontal: true, size: widthFirstColumn } as const;

  return (
    <>
      <View
        style={[
          styles.ground,
          cell,
          { backgroundColor: look.backgroundColor?.playersLineFirst, borderBottomRightRadius: borderRadius },
        ]}
      />
      <View style={[styles.content, cell]}>
        <View style={[u.absoluteFill, u.centerContent, look.logoStyles?.(heightPlayerLine)]}>
          {children}
          <View
            style={{
              transform: place
                ? [{ translateX: place.x }, { translateY: lift + place.y }, { scale: place.share }]
                : [{ translateY: lift }],
            }}
          >
            <Sign
              sign={sign}
              zone="logo"
              height={heightPlayerLine}
              color={look.logo}
              fontSize={heightPlayerLine * share}
              fontFamily={look.fontLogo ?? look.font}
              textStyle={look.logoTextStyle?.(heightLineBase)}
              pictureStyle={look.logoImageStyles?.(heightPlayerLine)}
            />
          </View>
        </View>
        {border?.logoBottom && <BorderView {...across} position="bottom" />}
        {border?.logoBottomLarge && <BorderView {...across} large position="bottom" />}
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  ground: { position: "absolute", top: 0, left: 0 },
  // A logo may reach over the lines around the cell.
  content: { zIndex: 20 },
});
