/*
 * Adds a band with the game's title at the foot of the extra space above the players, filled with
 * a vertical gradient. TitleBand picks the pieces by mode and hands a list of colours to Gradient,
 * which turns it into SVG stops. By day a shadow lies above the band; at night a line marks its
 * top, and a second gradient hangs below it while layout.status is set.
 */
import { useId } from "react";
import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import Svg, { Defs, LinearGradient, Rect, Stop } from "react-native-svg";
import { useDimensions } from "@/hooks";
import { scale, twColors, u } from "@/theme";
import { BorderView } from "../../frame/bars";
import { EdgeShadow } from "../../frame/EdgeShadow";
import { ImageCustom } from "../../frame/ImageCustom";
import { useSheet } from "../../frame/sheet";
import { Template } from "../../frame/Template";
import { ornament } from "../../items";

export const MedinaSheet = () => <Template childrenExtraTop={<TitleBand />} />;

const title = ornament(require("../../../../assets/games/medina/title.png"), 0.9);
const heightBand = scale(35);

const { neutral } = twColors;
/**
 * Six whites open the light sky of ten colours, so the band stays plain for five of its nine steps
 * before the blues begin.
 */
const white = "#fafafa";
/** The sky over the town: by day down to the colour of the sheet, at night lit from the banner of a running game. */
const skies = {
  light: [white, white, white, white, white, white, "#fbfeff", "#c1ebfb", "#82d7f7", "#3ac0f3"],
  dark: [...Array(6).fill(neutral[950]), neutral[900], neutral[800], neutral[700], neutral[600]],
};
/**
 * Starts with the 600 that ends the dark sky, so the two gradients meet without a seam. The
 * doubled 600 and 950 keep the first and last of the six steps flat.
 */
const belowBand = ([600, 600, 700, 800, 900, 950, 950] as const).map((step) => neutral[step]);

/** The game's name, at the foot of the band above the players. */
function TitleBand() {
  const { layout, mode } = useSheet();
  const { widthScreen, heightGameStatus } = useDimensions();
  return (
    <View style={styles.band}>
      {mode === "light" && <EdgeShadow opacity={0.3} from="bottom" style={styles.above} />}
      <Gradient colors={skies[mode]} height={heightBand} style={u.absoluteFill} />
      {mode === "dark" && <BorderView horizontal size="screen" position="top" />}
      {mode === "dark" && layout.status && (
        <Gradient colors={belowBand} height={heightGameStatus} style={styles.below} />
      )}
      <ImageCustom data={title} widthContainer={widthScreen} heightContainer={0.9 * heightBand} />
    </View>
  );
}

type GradientProps = { colors: string[]; height: number; style: StyleProp<ViewStyle> };

/** Downwards, in even steps. */
function Gradient({ colors, height, style }: GradientProps) {
  // At night two gradients can be drawn together, so each needs its own id.
  const id = useId();
  return (
    <Svg aria-hidden width="100%" height={height} style={style}>
      <Defs>
        <LinearGradient id={id} x1="0" y1="0" x2="0" y2="1">
          {colors.map((color, step) => {
            // Ten colours give 0, 1/9 and so on up to 1. A single colour would divide 0 by 0, so
            // pass at least two. The offset is also the key, because colours repeat in the lists.
            const offset = step / (colors.length - 1);
            return <Stop key={offset} offset={offset} stopColor={color} />;
          })}
        </LinearGradient>
      </Defs>
      <Rect width="100%" height="100%" fill={`url(#${id})`} />
    </Svg>
  );
}

const styles = StyleSheet.create({
  band: { position: "absolute", bottom: 0, width: "100%", height: heightBand, ...u.centerContent },
  above: { bottom: "100%" },
  below: { position: "absolute", top: "100%" },
});
