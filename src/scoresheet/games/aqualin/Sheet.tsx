import { useSheet } from "../../frame/sheet";
import { Template } from "../../frame/Template";
import type { ScoreDrawing } from "../../items";
import { BandTitle } from "../../pieces/BandTitle";
import { titlePath } from "./paths";
import { ScoringAid } from "./ScoringAid";

const title: ScoreDrawing = { type: "vector", path: titlePath, width: 166.5, height: 65.5, coeff: 0.8 };

export function AqualinSheet() {
  const { look } = useSheet();
  return (
    <Template
      childrenExtraTop={<BandTitle title={title} color={look.colorTitle} />}
      childrenExtraBottom={<ScoringAid />}
    />
  );
}
