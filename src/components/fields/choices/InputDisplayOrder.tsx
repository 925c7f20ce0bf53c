/*
 * Lets the user step through the display orders and pictures the current one. The form's value is
 * first checked against the known orders, and the caption, the icon and the next step all use the
 * checked value. In the icon, one progress drives the colour of the square and three others the
 * lengths of its bars.
 */
import { useController } from "react-hook-form";
import { StyleSheet, View } from "react-native";
import Animated, { type SharedValue, useAnimatedStyle } from "react-native-reanimated";
import { displayOrders } from "@/core/constants/values";
import { t } from "@/core/language";
import type { DisplayOrder } from "@/core/records";
import { useMode } from "@/hooks";
import { colors, displayOrderItems, scale } from "@/theme";
import { FieldContainer } from "../FieldContainer";
import { BlendedSquare, IconsContainer, useProgress } from "../FieldSquare";
import { type FormValues, useIsWrong } from "../form";
import { ChoiceRow } from "./ChoiceRow";
import { nextItem } from "./nextItem";

type InputDisplayOrderProps = { autoSave?: boolean; disabled?: boolean; animDisabled?: boolean };

/** The order in which the counter lays out the players' cards. */
export function InputDisplayOrder({ autoSave, disabled, animDisabled }: InputDisplayOrderProps) {
  // An unknown stored order is shown as "standard" but stays in the form until a press, which then
  // goes on to the item after "standard".
  const { field } = useController<FormValues, "displayOrderValue">({ name: "displayOrderValue" });
  // Stored settings may name an order that doesn't exist.
  const value = displayOrders.includes(field.value) ? field.value : "standard";

  return (
    <FieldContainer isWrong={useIsWrong("displayOrderValue")} disabled={disabled} animDisabled={animDisabled}>
      <ChoiceRow
        caption={t(`InputDisplayOrder.${value}`)}
        icon={<IconsDisplayOrder value={value} />}
        change={() => field.onChange(nextItem(displayOrderItems, value).value)}
        autoSave={autoSave}
        disabled={disabled}
      />
    </FieldContainer>
  );
}

/** The lengths of the icon's bars, from the top. */
const barWidths: Record<DisplayOrder, [number, number, number]> = {
  standard: [100, 100, 100],
  ranking: [100, 70, 40],
  reverseRanking: [40, 70, 100],
};

/** Three bars that picture the order. */
function IconsDisplayOrder({ value }: { value: DisplayOrder }) {
  const mode = useMode();
  // The progress is the position of the order in displayOrderItems. The colours below are listed
  // from the same array, so position and colour stay in step.
  const progress = useProgress(displayOrderItems.findIndex((item) => item.value === value));
  const [top, middle, bottom] = barWidths[value];
  // A colour that is missing for the mode still takes its place in the list, so that the later
  // ones keep their positions.
  const blend = displayOrderItems.map((item) => item.backgroundColor[mode] ?? "");

  return (
    <IconsContainer>
      <BlendedSquare progress={progress} blend={blend}>
        <View style={styles.bars}>
          <Bar width={useProgress(top)} />
          <Bar width={useProgress(middle)} />
          <Bar width={useProgress(bottom)} />
        </View>
      </BlendedSquare>
    </IconsContainer>
  );
}

/**
 * The width arrives as a shared value and is read in the animated style, so the bar can change its
 * length without a render. It is a percentage: going from "standard" to "ranking" takes the middle
 * bar from 100 to 70 and the bottom one from 100 to 40.
 */
function Bar({ width }: { width: SharedValue<number> }) {
  const backgroundColor = colors[useMode()].textWhite;
  const animated = useAnimatedStyle(() => ({ width: `${width.get()}%` }));
  return <Animated.View style={[styles.bar, { backgroundColor }, animated]} />;
}

const styles = StyleSheet.create({
  bars: {
    alignSelf: "stretch",
    rowGap: scale(3.5),
    marginHorizontal: scale(4.5),
  },
  bar: { height: scale(2), borderRadius: scale(1) },
});
