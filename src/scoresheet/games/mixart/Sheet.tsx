import { scale } from "@/theme";
import { Template } from "../../frame/Template";
import { ornament } from "../../items";
import { BandTitle } from "../../pieces/BandTitle";

const title = ornament(require("../../../../assets/games/mixart/title.png"), 0.67);

export const MixartSheet = () => (
  <Template childrenExtraTop={<BandTitle title={title} paddingBottom={scale(14)} />} />
);
