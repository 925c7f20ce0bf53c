/*
 * Covers the lower end of the sheet with a band that repeats the backdrop. Its layers are painted
 * in order: the backdrop, a colour over it, the shadow or line at the upper edge, then the
 * children.
 */
import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { useDimensions } from "@/hooks";
import { u } from "@/theme";
import { BackgroundImage } from "./backgrounds";
import { BorderView } from "./bars";
import { EdgeShadow } from "./EdgeShadow";
import { SvgBackground } from "./SvgBackground";
import { useSheet } from "./sheet";

/** The band below the sheet, under which the rows are scrolled: it shows again what lies behind the screen there. */
export function ExtraBottom({ children }: { children?: ReactNode }) {
  const { look, layout, mode } = useSheet();
  const { heightScreen, heightBottom } = useDimensions();
  const { heightExtraBottom } = layout;
  // A layout without a band draws nothing, the children included.
  if (!heightExtraBottom) return null;

  // The backdrop gets the sheet's full height and stands on the band's lower edge, where the band
  // clips it: with 800, 30 and a band of 60 it is 770 high and its lowest 60 show.
  const heightSheet = heightScreen - heightBottom;
  const shadow = look.shadowBorder?.bottom;
  return (
    <View style={[styles.band, { height: heightExtraBottom }]}>
      <View style={[styles.behind, { height: heightSheet }]}>
        {mode === "dark" ? <SvgBackground /> : <BackgroundImage />}
      </View>
      <View
        style={[
          u.absoluteFill,
          { backgroundColor: look.backgroundColor?.extraBottom ?? look.backgroundColor?.screen },
        ]}
      />
      {shadow && mode === "light" && <EdgeShadow opacity={shadow} from="top" />}
      {shadow && mode === "dark" && <BorderView horizontal size="screen" top={0} />}
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  band: { position: "absolute", bottom: 0, width: "100%", overflow: "hidden" },
  behind: { position: "absolute", bottom: 0, width: "100%" },
});
