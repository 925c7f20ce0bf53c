/*
 * Fills the bands above and below the shared template with a drawn title and a scoring table.
 */
import { Template } from "../../frame/Template";
import { drawing } from "../../items";
import { BandTitle } from "../../pieces/BandTitle";
import { titlePath } from "./paths";
import { ScoringAid } from "./ScoringAid";

/**
 * Made once at load and reused by every render.
 */
const title = drawing(titlePath, 166.5, 65.5, 0.8);

export const AqualinSheet = () => (
  <Template childrenExtraTop={<BandTitle title={title} />} childrenExtraBottom={<ScoringAid />} />
);
