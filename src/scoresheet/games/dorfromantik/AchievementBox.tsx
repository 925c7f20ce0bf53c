/*
 * Draws a box that can be toggled, with a tick that fades in when it is on. The toggle holds the
 * state for a player and a cell and hands it to the drawing as a flag. The look decides the shape:
 * a filled circle, or a hand-drawn square that is turned and mirrored.
 */
import { StyleSheet, View } from "react-native";
import Svg, { Path } from "react-native-svg";
import { scale } from "@/theme";
import { Toggle } from "../../cells/Toggle";
import { useSheet } from "../../frame/sheet";
import { Fading } from "../../pieces/Fading";
import { box, tick } from "./paths";

/**
 * The turn counts quarter turns, and the last four of every eight are mirrored as well. Turn 5 is
 * rotated by 450 degrees, which equals 90, and flipped. Eight boxes in a row thus differ, and the
 * ninth looks like the first.
 */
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
  // A style opts into round boxes just by setting this colour, which also fills them.
  const isRound = !!look.color13;
  // For a size of 50 the tick is 22 wide in a circle and 36 in a square, where it sticks out of
  // the box of 33.5.
  const sizeTick = (isRound ? 0.44 : 0.72) * size;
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
          <Fading isOn={isOn}>
            <Svg aria-hidden width={sizeTick} height={sizeTick} viewBox="0 0 100 88">
              <Path d={tick} fill={isRound ? look.color14 : look.color1} />
            </Svg>
          </Fading>
        </>
      )}
    </Toggle>
  );
}

const styles = StyleSheet.create({
  circle: { borderWidth: scale(1.5), borderRadius: 100 },
});
