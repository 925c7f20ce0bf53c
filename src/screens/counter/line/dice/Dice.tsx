/*
 * Rolls a player's dice and shows them in the square beside the score, where a press calls back to
 * the parent. The settings give one text per die; the values rolled from them go, with sizes
 * derived from the line height, to the layout for the chosen number of dice.
 */
import { useState } from "react";
import { View } from "react-native";
import { t } from "@/core/language";
import { useMode } from "@/hooks";
import { sf, u } from "@/theme";
import type { CardProps } from "../../cardProps";
import { RightContainer } from "../../RightContainer";
import { randomValue } from "./faces";
import { FourDices, OneDice, ThreeDices, TwoDices } from "./layouts";

/**
 * Ordered by the number of dice: three dice take index 2.
 */
const layouts = [OneDice, TwoDices, ThreeDices, FourDices];

/** Rolled once, when they appear; whatever else happens on the card leaves them as they are. */
export function Dice(props: Omit<CardProps, "gameId"> & { onPress: () => void }) {
  const { player, settings, stylesCard, onPress } = props;
  const { dice1Value, dice2Value, dice3Value, dice4Value } = settings;
  const inputs = [dice1Value, dice2Value, dice3Value, dice4Value];
  // The initializer runs on mount only, so a new roll needs a new mount. All four dice are rolled,
  // however many are shown.
  const [diceValues] = useState(() => inputs.map(randomValue));
  const mode = useMode();
  const { heightLineCard } = stylesCard;
  const fontSizes = {
    base: heightLineCard,
    icon: 0.4 * heightLineCard,
    text: { fontSize: 0.35 * heightLineCard },
    border: 0.035 * heightLineCard,
  };

  // A number outside one to four finds no layout, and the square stays empty.
  const Layout = layouts[settings.numberOfDicesValue - 1];
  const shown = diceValues.slice(0, settings.numberOfDicesValue);
  return (
    <RightContainer
      playerColor={player.color}
      borderRadius={stylesCard.borderRadiusButton}
      onPress={onPress}
      accessibilityLabel={`${shown.join(" ")}\n${t("a11y.IconDice.displayRanking")}`}
    >
      <View style={[u.absoluteFill, u.centerContent, { opacity: sf.scoreIconOpacity(mode) }]}>
        {Layout && <Layout {...props} inputs={inputs} diceValues={diceValues} fontSizes={fontSizes} />}
      </View>
    </RightContainer>
  );
}
