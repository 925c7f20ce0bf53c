import { Template } from "../../frame/Template";
import type { ScorePicture } from "../../items";
import { BandTitle } from "../../pieces/BandTitle";

const title: ScorePicture = {
  type: "raster",
  src: require("../../../../assets/games/dictopia/title.png"),
  width: 579,
  height: 88,
  coeff: 0.75,
};

export const DictopiaSheet = () => <Template childrenExtraTop={<BandTitle title={title} />} />;
