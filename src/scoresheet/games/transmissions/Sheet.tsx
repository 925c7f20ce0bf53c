/*
 * Puts the title picture in a band in the extra space at the top; the rest is plain Template.
 */
import { scale } from "@/theme";
import { Template } from "../../frame/Template";
import { ornament } from "../../items";
import { BandTitle } from "../../pieces/BandTitle";

const title = ornament(require("../../../../assets/games/transmissions/title.png"), 0.8);

export const TransmissionsSheet = () => (
  <Template childrenExtraTop={<BandTitle title={title} paddingBottom={scale(14)} />} />
);
