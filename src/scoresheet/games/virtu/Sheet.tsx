import { useSheet } from "../../frame/sheet";
import { Template } from "../../frame/Template";
import type { ScoreDrawing } from "../../items";
import { BandTitle } from "../../pieces/BandTitle";
import { PlayersFrame } from "../../pieces/PlayersFrame";
import { ornamentPath } from "./paths";

const scrolls: ScoreDrawing = { type: "vector", path: ornamentPath, width: 253, height: 34, coeff: 0.75 };

export function VirtuSheet() {
  const { look } = useSheet();
  return (
    <Template
      childrenExtraTop={<BandTitle title={scrolls} color={look.color1} />}
      childrenPlayersLineBehind={<PlayersFrame />}
    />
  );
}
