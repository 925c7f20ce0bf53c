import { useState } from "react";
import { View } from "react-native";
import { handleHaptics } from "@/core/device";
import { c } from "@/theme";
import type { CardProps } from "../cardProps";
import { ButtonStats } from "./ButtonStats";
import { TurnStrip } from "./TurnStrip";
import { StatsMode } from "./turnSeries";

/** Every turn of the player, and a button that chooses what is shown of it. */
export function Stats(props: CardProps) {
  // Another player's statistics begin with the points.
  return <StatsRow key={props.player.uuid} {...props} />;
}

function StatsRow(props: CardProps) {
  const { heightLineCard, paddingCard } = props.stylesCard;
  const [mode, setMode] = useState(StatsMode.Points);
  const showNextMode = () => {
    handleHaptics();
    setMode((mode + 1) % 4);
  };
  return (
    <View style={[c.flexRow, { height: heightLineCard, columnGap: paddingCard }]}>
      <ButtonStats
        {...props}
        onPress={showNextMode}
        isPoints={mode === StatsMode.Points || mode === StatsMode.AveragePoints}
        isScores={mode === StatsMode.Scores || mode === StatsMode.AverageScores}
        isAverage={mode === StatsMode.AveragePoints || mode === StatsMode.AverageScores}
      />
      <TurnStrip {...props} mode={mode} />
    </View>
  );
}
