import { useState } from "react";
import { handleHaptics } from "@/core/device";
import type { CardProps } from "../../cardProps";
import { Dice } from "../dice/Dice";
import { Ranking } from "./Ranking";
import { Score } from "./Score";

/** The score, and a square whose press rolls the dice or shows the rank again. */
export function ScoreRankingDiceContainer(props: CardProps & { onPress: () => void }) {
  const [content, setContent] = useState<"ranking" | "dice">("ranking");
  const switchContent = () => {
    handleHaptics();
    setContent(content === "ranking" ? "dice" : "ranking");
  };
  const Square = content === "ranking" ? Ranking : Dice;
  return (
    <>
      <Score {...props} />
      <Square {...props} onPress={switchContent} />
    </>
  );
}
