/*
 * Fills the common template with drawn labels and a tie-breaker below; gaps yield undefined but
 * still count as rows.
 */
import { Template } from "../../frame/Template";
import { RowLabel } from "./RowLabel";
import { rowsWithGaps } from "./rows";
import { TieBreaker } from "./TieBreaker";

export const BeyondTheSunSheet = () => (
  <Template
    childrenItems={rowsWithGaps.map((scoring, row) => scoring && <RowLabel {...scoring} row={row} />)}
    childrenExtraBottom={<TieBreaker />}
  />
);
