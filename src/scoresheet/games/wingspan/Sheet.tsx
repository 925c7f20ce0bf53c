/*
 * Builds the wingspan sheets, which differ in the groups of rows named on the strip at the left.
 */
import { t } from "@/core/language";
import { useSheet } from "../../frame/sheet";
import { Template } from "../../frame/Template";
import { RowGroups } from "../../pieces/RowGroups";
import { widthGroups } from "./style";

/** What the rows count, by how many of them count it. */
type Group = { rows: number; name: "AmountOnCards" | "OnePointEach" | "FiveDividedByTwo" };

/**
 * Returns a component, so call it once per game at module level; a call during render would make a
 * new component type each time and remount the sheet.
 */
export const wingspanSheet = (groups: Group[]) => () => (
  <Template childrenScoresLinesAhead={<Groups groups={groups} />} />
);

function Groups({ groups }: { groups: Group[] }) {
  // Names are translated at render, not when the groups are defined.
  const { look } = useSheet();
  return (
    <RowGroups
      isUpright
      isFramed
      width={widthGroups}
      fontSize={0.7 * widthGroups}
      groups={groups.map(({ rows, name }) => ({
        rows,
        name: t(`Games.wingspan.${name}`),
        color: look.color1,
      }))}
    />
  );
}
