/*
 * Measures its own area, turns the series and that size into a Plot, and draws axes and curves
 * from it. A touch goes the other way: its position becomes a turn, which is put into the shared
 * touched-turn store, where the dots here and the scores in the legend pick it up. This component
 * subscribes just to whether there is a touch, so it renders again when one starts or ends, not at
 * every turn passed.
 */
import { useState } from "react";
import { type GestureResponderEvent, type LayoutChangeEvent, StyleSheet, View } from "react-native";
import Svg from "react-native-svg";
import { handleHaptics } from "@/core/device";
import type { CurveShape } from "@/core/records";
import { useMode, useOrientation } from "@/hooks";
import { noTextSelection } from "@/platform/press";
import { c, colors, sg } from "@/theme";
import type { PlayerSeries } from "../playerSeries";
import { setTouchedTurn, useIsTouched } from "../touchedTurn";
import { Axes } from "./Axes";
import { Curves } from "./Curves";
import { plotOf, type Size, turnAt } from "./plot";
import { TouchDots } from "./ToolTip";

type ChartProps = { series: PlayerSeries[]; curveType: CurveShape };

/** A touch held on it reads every player's value at the turn under the finger. */
export function Chart({ series, curveType }: ChartProps) {
  // Undefined until the first layout. Until then there is no plot, so nothing is drawn and a touch
  // sets no turn.
  const [size, setSize] = useState<Size>();
  const mode = useMode();
  const orientation = useOrientation();
  const isTouched = useIsTouched();
  const plot =
    size &&
    plotOf(
      series.map(({ values }) => values),
      size,
      orientation === "portrait",
    );

  const measure = ({ nativeEvent }: LayoutChangeEvent) => setSize(nativeEvent.layout);
  // locationX counts from the edge of the view that was touched. The area takes touches as
  // "box-only", so that view is the area itself and not a child, and the position fits the plot's
  // coordinates.
  const follow = ({ nativeEvent }: GestureResponderEvent) => {
    if (plot) setTouchedTurn(turnAt(plot, nativeEvent.locationX));
  };
  const start = (event: GestureResponderEvent) => {
    follow(event);
    // Once for each touch; in follow it would come with every move, even within one turn.
    handleHaptics();
  };
  // Needed for a release and for a touch that the system takes away; otherwise dots and scores
  // would stay at the last turn.
  const end = () => setTouchedTurn(null);

  return (
    <View
      style={[
        styles.card,
        styles[orientation],
        styles[mode],
        { backgroundColor: colors[mode].chartBackground },
      ]}
    >
      <View
        aria-hidden
        onLayout={measure}
        onStartShouldSetResponder={always}
        onResponderGrant={start}
        onResponderMove={follow}
        onResponderRelease={end}
        onResponderTerminate={end}
        onResponderTerminationRequest={never}
        style={[c.flex1, styles.touchArea, noTextSelection]}
      >
        {plot && (
          <>
            <Svg width={size.width} height={size.height} style={c.absolute}>
              <Axes plot={plot} />
              <Curves plot={plot} series={series} curveType={curveType} />
            </Svg>
            {isTouched && <TouchDots plot={plot} series={series} />}
          </>
        )}
      </View>
    </View>
  );
}

const always = () => true;
/**
 * The chart refuses to hand a running touch to another view that asks for it, so a finger can
 * drift while reading values.
 */
const never = () => false;

const { paddingScreenContainer, borderWidth, boxShadow } = sg;

const styles = StyleSheet.create({
  card: { flex: 1, marginHorizontal: paddingScreenContainer, ...boxShadow },
  portrait: { marginTop: 1.5 * paddingScreenContainer },
  landscape: { marginTop: paddingScreenContainer, marginBottom: paddingScreenContainer / 1.25 },
  light: {},
  dark: { borderWidth: borderWidth.xs, borderColor: colors.dark.borderBlack },
  touchArea: { pointerEvents: "box-only" },
});
