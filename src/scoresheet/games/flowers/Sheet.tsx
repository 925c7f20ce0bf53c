/*
 * Hands the title picture, wrapped in `BandTitle`, to the template as its extra top.
 */
import { Template } from "../../frame/Template";
import { ornament } from "../../items";
import { BandTitle } from "../../pieces/BandTitle";

const title = ornament(require("../../../../assets/games/flowers/title.png"), 0.95);

export const FlowersSheet = () => <Template childrenExtraTop={<BandTitle title={title} />} />;
