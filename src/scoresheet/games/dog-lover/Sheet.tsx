import { useSheet } from "../../frame/sheet";
import { Template } from "../../frame/Template";
import type { ScoreDrawing } from "../../items";
import { BandTitle } from "../../pieces/BandTitle";
import { titlePath } from "./paths";

const title: ScoreDrawing = { type: "vector", path: titlePath, width: 71, height: 20, coeff: 0.75 };

export function DogLoverSheet() {
  const { look } = useSheet();
  return <Template childrenExtraTop={<BandTitle title={title} color={look.colorTitle} />} />;
}
