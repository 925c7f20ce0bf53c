/*
 * Shows one line of a player's card and lets a press switch it between the score and the clock.
 * The outer component only decides when the line begins anew, through its key; the inner one keeps
 * the choice of view and draws the frame. Both views receive the same switching callback.
 */
import { useState } from "react";
import { View } from "react-native";
import { handleHaptics } from "@/core/device";
import { useLivePlayer, useMode } from "@/hooks";
import { c, colors, playerColor } from "@/theme";
import type { CardProps } from "../cardProps";
import { ClockContainer } from "./clock/ClockContainer";
import { ScoreRankingDiceContainer } from "./score/ScoreRankingDiceContainer";

/** The player's score with rank or dice, or the player's clock. */
export function ScoreClock(props: CardProps) {
  const { player, gameId, settings } = props;
  // These three values are part of the key: a timer changed from 60 to 90 seconds remounts the
  // line, which drops the chosen view and runs the old clock's cleanup.
  const { clockValue, continuousTimerValue, instantTimerValue } = settings;
  // Another player or another clock begins with the score.
  return (
    <ScoreLine
      key={[gameId, player.uuid, clockValue, continuousTimerValue, instantTimerValue].join()}
      {...props}
    />
  );
}

function ScoreLine(props: CardProps) {
  const { player, settings, stylesCard } = props;
  const [showsClock, setShowsClock] = useState(false);
  const isLastActivePlayer = useLivePlayer(player.uuid, (live) => live.isLastActivePlayer);
  const mode = useMode();
  const isMarked = settings.lastActivePlayerIndicatorValue && isLastActivePlayer;

  const switchView = () => {
    handleHaptics();
    setShowsClock(!showsClock);
  };

  // The two views are different components, so switching unmounts the one shown. That is what ends
  // the ticking when the score returns.
  const Content = showsClock ? ClockContainer : ScoreRankingDiceContainer;
  return (
    <View
      style={[
        c.flexRow,
        {
          height: stylesCard.heightLineCard,
          borderWidth: stylesCard.borderWidthButton,
          borderRadius: stylesCard.borderRadiusButton,
          backgroundColor: colors[mode][isMarked ? "scoreBackgroundLastPlayer" : "scoreBackground"],
          borderColor: isMarked ? playerColor(mode, player.color, "Outline") : colors[mode].borderBlack,
        },
      ]}
    >
      <Content {...props} onPress={switchView} />
    </View>
  );
}
