/*
 * Adds to the shared Template a title band and two thick lines in the secondary colour, one at the
 * foot of the first cell and one above the total.
 */
import { scale } from "@/theme";
import { BorderView } from "../../frame/bars";
import { useSheet } from "../../frame/sheet";
import { Template } from "../../frame/Template";
import { ornament } from "../../items";
import { BandTitle } from "../../pieces/BandTitle";

const title = ornament(require("../../../../assets/games/mixart/title.png"), 0.67);

export const MixartSheet = () => (
  <Template
    childrenExtraTop={<BandTitle title={title} paddingBottom={scale(14)} />}
    childrenFirstCell={<BorderView {...line} position="bottom" />}
    childrenSigmaBehind={<LineAboveTotal />}
  />
);

/** In white, on the black column. */
const line = { horizontal: true, secondary: true, large: true, size: "100%" } as const;

/** Half of it lies on the row above. */
function LineAboveTotal() {
  // With a thickness of 4 the line starts at -2.
  const { thicknessLarge = 0 } = useSheet().look;
  return <BorderView {...line} top={-0.5 * thicknessLarge} />;
}
