import { StyleSheet, View } from "react-native";
import Animated, { FadeIn, FadeOut } from "react-native-reanimated";
import Svg, { Path } from "react-native-svg";
import { useIsFirstRender } from "@/hooks";
import { scale, u } from "@/theme";
import { Toggle } from "../../cells/Toggle";
import { useSheet } from "../../frame/sheet";
import { box, tick } from "./paths";

const fadeIn = FadeIn.duration(200);
const fadeOut = FadeOut.duration(200);

type AchievementBoxProps = {
  playerUuid: string;
  cell: number;
  label: string;
  /** Of the area that can be pressed. */
  size: number;
  /** Boxes drawn by hand differ: each is turned another way. */
  turn: number;
};

/** Ticked once the achievement is unlocked; worth nothing itself. */
export function AchievementBox({ playerUuid, cell, label, size, turn }: AchievementBoxProps) {
  const { look } = useSheet();
  const isRound = !!look.color13;
  return (
    <Toggle playerUuid={playerUuid} index={cell} label={label}>
      {(isOn) => (
        <>
          {isRound ? (
            <View
              style={[
                styles.circle,
                { width: 0.66 * size, height: 0.66 * size },
                { backgroundColor: look.color13, borderColor: look.color8 },
              ]}
            />
          ) : (
            <Svg
              aria-hidden
              width={0.67 * size}
              height={0.67 * size}
              viewBox="0 0 16 15"
              style={{ transform: [{ rotate: `${turn * 90}deg` }, { scaleX: turn % 8 < 4 ? 1 : -1 }] }}
            >
              <Path d={box} fill={look.color8} />
            </Svg>
          )}
          <Tick
            isOn={isOn}
            size={(isRound ? 0.44 : 0.72) * size}
            color={isRound ? look.color14 : look.color1}
          />
        </>
      )}
    </Toggle>
  );
}

function Tick({ isOn, size, color }: { isOn: boolean; size: number; color?: string }) {
  const isFirstRender = useIsFirstRender();
  if (!isOn) return null;
  return (
    <Animated.View
      entering={isFirstRender ? undefined : fadeIn}
      exiting={fadeOut}
      style={[u.absoluteFill, u.centerContent, styles.tick]}
    >
      <Svg aria-hidden width={size} height={size} viewBox="0 0 100 88">
        <Path d={tick} fill={color} />
      </Svg>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  circle: { borderWidth: scale(1.5), borderRadius: 100 },
  tick: { pointerEvents: "none" },
});
