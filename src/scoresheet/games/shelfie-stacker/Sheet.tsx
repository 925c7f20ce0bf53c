/*
 * Lays out a sheet with three additions passed to `Template`: a banner above the table, a hint
 * below it and coloured cells behind the names. Each piece reads look, layout and mode from
 * `useSheet`, so none of them needs props from the sheet. The rule for the name colours is
 * exported as well, since the game's description hands the same function on.
 */
import { StyleSheet, View } from "react-native";
import { t } from "@/core/language";
import type { PlayerRecord, ThemeMode } from "@/core/records";
import { useDimensions } from "@/hooks";
import { FittedText } from "@/platform/FittedText";
import { c, colors, playerColor, scale, u } from "@/theme";
import { EdgeShadow } from "../../frame/EdgeShadow";
import { ImageCustom } from "../../frame/ImageCustom";
import { useSheet } from "../../frame/sheet";
import { Template } from "../../frame/Template";
import { drawing } from "../../items";
import { PlayersFrame } from "../../pieces/PlayersFrame";
import { titlePath } from "./paths";

export const ShelfieStackerSheet = () => (
  <Template
    childrenExtraTop={<Banner />}
    childrenExtraBottom={<Hint />}
    childrenPlayersLineBehind={<NameCells />}
  />
);

/**
 * Built once, outside the component, as neither the path nor its proportions depend on the mode or
 * the screen; the colour is given when it is drawn.
 */
const title = drawing(titlePath, 100, 45, 0.75);

/**
 * Used three times, and the uses must agree: as the strip's height, as the banner's distance from
 * the bottom, and in the room the banner has to leave free.
 */
const heightStrip = scale(10);

function Banner() {
  const { look, layout, mode } = useSheet();
  const { widthScreen } = useDimensions();
  // The banner is pinned to the bottom of the extra space and must not outgrow it. With 125 units
  // of space the cap of 55 applies; with only 50 the strip takes 10 and the banner gets 40. The
  // letters are sized from this height and shrink along with it.
  const height = Math.min(scale(55), layout.heightExtraTop - heightStrip);
  // `text` serves as the React key and as the end of the translation key; whatever else an entry
  // holds is passed on as text style, so only style properties may be added.
  const lines = [
    { text: "ScoringPad", fontFamily: look.font, fontSize: 0.4 * height },
    { text: "TimeToSeeHowTheScoresStackUp", fontFamily: c.fontDimbo.fontFamily, fontSize: 0.25 * height },
  ] as const;

  return (
    <>
      <EdgeShadow
        opacity={mode === "light" ? 0.2 : 0.3}
        from="bottom"
        height={scale(20)}
        style={{ bottom: height + heightStrip }}
      />
      <View style={[styles.banner, { height, backgroundColor: look.color1 }]}>
        <View style={[u.centerContent, { width: widthScreen / 2 }]}>
          {lines.map(({ text, ...letters }) => (
            <FittedText
              key={text}
              width={widthScreen / 2 - 2 * scale(8)}
              style={[c.textCenter, letters, { color: colors[mode].textWhite }]}
            >
              {t(`Games.shelfieStacker.${text}`)}
            </FittedText>
          ))}
        </View>
        <View style={[u.centerContent, { width: widthScreen / 2 }]}>
          <ImageCustom
            data={title}
            widthContainer={widthScreen / 2}
            heightContainer={height}
            colorSvg={colors[mode].textWhite}
          />
        </View>
      </View>
      <View style={[styles.strip, { backgroundColor: look.color2 }]} />
    </>
  );
}

/**
 * The shadow starts exactly where the hint ends, because both use the same `height`. Where the
 * look has no `textItems` colour, the theme's text colour steps in.
 */
function Hint() {
  const { look, mode } = useSheet();
  const { widthScreen } = useDimensions();
  const height = scale(40);
  return (
    <>
      <View style={[u.centerContent, { height, backgroundColor: look.backgroundColor?.scoreSheetStatic }]}>
        <FittedText
          width={widthScreen - 2 * scale(5)}
          style={[
            c.textCenter,
            {
              color: look.textItems ?? colors[mode].text,
              fontFamily: c.fontDimbo.fontFamily,
              fontSize: 0.35 * height,
            },
          ]}
        >
          {t("Games.shelfieStacker.UseTheShelfieScoringGuideReferenceCardForFurtherClarification")}
        </FittedText>
      </View>
      <EdgeShadow opacity={mode === "light" ? 0.15 : 0.3} from="top" style={{ top: height }} />
    </>
  );
}

/** White itself would not stand out from the sheet. */
const white = { light: "#dddddd", dark: "#bbbbbb" };

/**
 * Only white is swapped, for #dddddd in light and #bbbbbb in dark mode; any other colour goes
 * through `playerColor`.
 */
export const nameGround = ({ color }: PlayerRecord, mode: ThemeMode) =>
  color === "white" ? white[mode] : playerColor(mode, color);

function NameCells() {
  const { mode } = useSheet();
  return <PlayersFrame fill={(player) => nameGround(player, mode)} />;
}

const styles = StyleSheet.create({
  banner: { position: "absolute", bottom: heightStrip, flexDirection: "row" },
  strip: { position: "absolute", bottom: 0, width: "100%", height: heightStrip },
});
