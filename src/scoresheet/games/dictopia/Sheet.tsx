/*
 * Places the title image in the extra band at the top of the shared frame.
 */
import { Template } from "../../frame/Template";
import { ornament } from "../../items";
import { BandTitle } from "../../pieces/BandTitle";

const title = ornament(require("../../../../assets/games/dictopia/title.png"), 0.75);

export const DictopiaSheet = () => <Template childrenExtraTop={<BandTitle title={title} />} />;
