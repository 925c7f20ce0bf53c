/*
 * Adds to the common Template a strip of letters beside the rows. The groups' row counts, 5, 3, 2,
 * 1 and 1, have to add up to the twelve items and follow their order: P, for instance, spans the
 * rows at 5 to 7.
 */
import { useSheet } from "../../frame/sheet";
import { Template } from "../../frame/Template";
import { RowGroups } from "../../pieces/RowGroups";
import { widthOfGroups } from "./style";

export const EverdellSheet = () => <Template childrenScoresLinesAhead={<Expansions />} />;

/** The initials of the game and of the expansions that its rows come from. */
function Expansions() {
  const { look } = useSheet();
  return (
    <RowGroups
      width={widthOfGroups}
      fontSize={1.3 * widthOfGroups}
      groups={[
        { rows: 5, name: "E", color: look.color1 },
        { rows: 3, name: "P", color: look.color2 },
        { rows: 2, name: "S", color: look.color3 },
        { rows: 1, name: "B", color: look.color4 },
        { rows: 1, name: "N", color: look.color5 },
      ]}
    />
  );
}
