/*
 * Paints what lies behind the rows: a picture for the whole screen, and colour layers for the area
 * of the sheet alone. Both components take the game, its look and the mode from the sheet, and
 * leave their pictures out in dark mode. The sheet's ground is placed by measured heights, so it
 * has to follow the layout when a band or the banner changes.
 */
import { Image, StyleSheet, View } from "react-native";
import { useDimensions } from "@/hooks";
import { u } from "@/theme";
import { generic } from "../games/backgrounds";
import { useSheet } from "./sheet";

/** The picture behind the whole screen, in light mode. */
export function BackgroundImage() {
  const { game, template, mode, look } = useSheet();
  // A template shows the generic picture even if its game has a background.
  const picture = template ? generic : game.background;
  if (mode === "dark" || !picture) return null;
  return (
    <Image
      aria-hidden
      source={picture}
      resizeMode={look.backgroundImageContentFit === "fill" ? "stretch" : "cover"}
      style={u.absoluteFill}
    />
  );
}

/** The sheet's own ground between the bands above and below it: its colours, or a picture in light mode. */
export function BackgroundScoreSheet() {
  const { game, mode, look, layout } = useSheet();
  const { heightLayoutCounter, heightStatusBar, paddingScreenContainer, heightGameStatus } = useDimensions();
  const { heightExtraTop, heightExtraBottom, status } = layout;
  const colors = look.backgroundColor ?? {};
  const top = heightExtraTop + heightStatusBar + paddingScreenContainer / 2;
  const height = heightLayoutCounter - heightExtraTop - heightExtraBottom;
  // The first layer starts lower by the banner and is shorter by as much, so both layers end at
  // the same edge: with a height of 600 and a banner of 50 it is 550 high. The static layer comes
  // second and is drawn over it.
  const banner = status ? heightGameStatus : 0;

  return (
    <>
      <View
        style={[
          styles.layer,
          { top: top + banner, height: height - banner, backgroundColor: colors.scoreSheetDynamic },
        ]}
      />
      <View style={[styles.layer, { top, height, backgroundColor: colors.scoreSheetStatic }]}>
        {status && (
          <View
            style={[styles.layer, { height: heightGameStatus, backgroundColor: colors.gameStatusTemplate }]}
          />
        )}
        {mode === "light" && game.grid && (
          <Image aria-hidden source={game.grid} resizeMode="cover" style={u.absoluteFill} />
        )}
      </View>
    </>
  );
}

const styles = StyleSheet.create({ layer: { position: "absolute", width: "100%" } });
