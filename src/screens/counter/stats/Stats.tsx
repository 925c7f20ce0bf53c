/*
 * Keeps the choice of what is shown in one state and hands it to both the button and the strip, so
 * that stars and columns change together. A press moves the choice on along dataOfStrip. The state
 * lives in the inner row, whose key is the player, because a new key makes React drop the old
 * state.
 */
import { useState } from "react";
import { View } from "react-native";
import { handleHaptics } from "@/core/device";
import { following } from "@/core/stores";
import { c } from "@/theme";
import type { CardProps } from "../cardProps";
import { ButtonStats } from "./ButtonStats";
import { TurnStrip } from "./TurnStrip";
import { dataOfStrip } from "./turnSeries";

/** Every turn of the player, and a button that chooses what is shown of it. */
export function Stats(props: CardProps) {
  // Another player's statistics begin with the points.
  return <StatsRow key={props.player.uuid} {...props} />;
}

function StatsRow(props: CardProps) {
  const { heightLineCard, paddingCard } = props.stylesCard;
  const [data, setData] = useState(dataOfStrip[0]!);
  const showNext = () => {
    handleHaptics();
    setData(following(dataOfStrip, data));
  };
  // An average sets two flags at once: "averagesPoints" gives isPoints and isAverage, which draws
  // one star under the bar.
  return (
    <View style={[c.flexRow, { height: heightLineCard, columnGap: paddingCard }]}>
      <ButtonStats
        {...props}
        onPress={showNext}
        isPoints={data === "points" || data === "averagesPoints"}
        isScores={data === "scores" || data === "averagesScores"}
        isAverage={data === "averagesPoints" || data === "averagesScores"}
      />
      <TurnStrip {...props} data={data} />
    </View>
  );
}
