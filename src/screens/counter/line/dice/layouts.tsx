/*
 * Arranges one to four dice in the square beside the score. A single die fills the square; several
 * are placed by row and side, with rules drawn between them. Texts and rolled values are parallel
 * arrays: the text decides between pips and writing, the value is what appears.
 */
import { View, type ViewStyle } from "react-native";
import { Icon } from "@/components/text";
import { useMode } from "@/hooks";
import { colors } from "@/theme";
import type { CardProps } from "../../cardProps";
import { DiceIcon, DiceValue } from "./DiceFace";
import { diceStyles } from "./diceStyles";
import { showDiceIcons } from "./faces";

type DicesProps = Omit<CardProps, "gameId"> & {
  /** The texts that describe the four dice. */
  inputs: string[];
  /** What they show. */
  diceValues: string[];
  /**
   * All derive from the line height: for 40, base is 40, icon 16, text 14 and border 1.4.
   */
  fontSizes: { base: number; icon: number; text: { fontSize: number }; border: number };
};

export function OneDice({ inputs, diceValues, fontSizes, ...card }: DicesProps) {
  const { text } = colors[useMode()];
  const [value = ""] = diceValues;
  // The test looks at the die's text, not at the value rolled. A die described by "20" that shows
  // 4 is still written as a number, so its faces all look alike.
  if (showDiceIcons(inputs[0]!)) return <DiceIcon value={value} size={0.9 * fontSizes.base} />;
  return (
    <>
      <DiceValue value={value} stylesCard={card.stylesCard} />
      {card.numberOfPlayers > 2 && card.settings.showRankingValue && (
        // Among ranks, a bare number could be taken for one.
        <Icon name="dice-outline" size={0.3 * fontSizes.base} color={text} style={diceStyles.diceIcon1P} />
      )}
    </>
  );
}

export function TwoDices(props: DicesProps) {
  return (
    <>
      <Die {...props} index={0} row="top" />
      <Die {...props} index={1} row="bottom" />
      <HorizontalRule {...props} />
    </>
  );
}

/**
 * The first die has the upper half to itself, so only the lower half gets a vertical rule.
 */
export function ThreeDices(props: DicesProps) {
  return (
    <>
      <Die {...props} index={0} row="top" />
      <Die {...props} index={1} row="bottom" side="left" />
      <Die {...props} index={2} row="bottom" side="right" />
      <HorizontalRule {...props} />
      <VerticalRule {...props} place={diceStyles.separatorBottom} />
    </>
  );
}

/**
 * Two short vertical rules instead of a long one: each is 35% high and begins 8% from its edge,
 * which leaves a gap around the horizontal rule.
 */
export function FourDices(props: DicesProps) {
  return (
    <>
      <Die {...props} index={0} row="top" side="left" />
      <Die {...props} index={1} row="top" side="right" />
      <Die {...props} index={2} row="bottom" side="left" />
      <Die {...props} index={3} row="bottom" side="right" />
      <HorizontalRule {...props} />
      <VerticalRule {...props} place={diceStyles.separatorTop} />
      <VerticalRule {...props} place={diceStyles.separatorBottom} />
    </>
  );
}

/**
 * Without a side, the die takes the whole width of its row.
 */
type DieProps = DicesProps & { index: number; row: "top" | "bottom"; side?: "left" | "right" };

/** One of several dice, in its part of the square. */
function Die({ inputs, diceValues, fontSizes, stylesCard, index, row, side }: DieProps) {
  const value = diceValues[index]!;
  // The style names are put together from row and side, "bottom" and "left" giving bottomDice with
  // leftDiceIcon or leftDiceText. Keep them in step with the keys in diceStyles.
  const line = diceStyles[`${row}Dice`];
  if (showDiceIcons(inputs[index]!)) {
    return (
      <DiceIcon
        value={value}
        size={fontSizes.icon}
        otherViewStyle={[line, side && diceStyles[`${side}DiceIcon`]]}
      />
    );
  }
  return (
    <DiceValue
      value={value}
      stylesCard={stylesCard}
      otherTextStyle={fontSizes.text}
      otherViewStyle={[line, side && diceStyles[`${side}DiceText`]]}
    />
  );
}

type RuleProps = Pick<DicesProps, "fontSizes">;

function HorizontalRule({ fontSizes }: RuleProps) {
  const backgroundColor = colors[useMode()].text;
  return <View style={[diceStyles.separatorHorizontal, { height: fontSizes.border, backgroundColor }]} />;
}

function VerticalRule({ fontSizes, place }: RuleProps & { place: ViewStyle }) {
  const backgroundColor = colors[useMode()].text;
  return <View style={[diceStyles.separatorVertical, place, { width: fontSizes.border, backgroundColor }]} />;
}
