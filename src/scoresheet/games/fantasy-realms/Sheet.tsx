/*
 * Puts a strip in front of the score rows that gathers them in threes, one group for each entry of
 * cardSubtotals, so the strip follows the scoring rule. Names count from 1 while the index counts
 * from 0, and the colours alternate from color1.
 */
import { t } from "@/core/language";
import type { TextKey } from "@/translations";
import { useSheet } from "../../frame/sheet";
import { Template } from "../../frame/Template";
import { RowGroups } from "../../pieces/RowGroups";
import { cardSubtotals } from "./rule";
import { widthOfGroups } from "./style";

export const FantasyRealmsSheet = () => <Template childrenScoresLinesAhead={<Cards />} />;

/** The cards of a hand, three rows each. */
function Cards() {
  const { look } = useSheet();
  return (
    <RowGroups
      width={widthOfGroups}
      fontSize={0.35 * widthOfGroups}
      font={look.fontInputsPoints}
      numberOfLines={2}
      isFramed
      groups={cardSubtotals.map((_, card) => ({
        rows: 3,
        name: t(`Games.fantasyRealms.Card${card + 1}` as TextKey),
        color: card % 2 === 0 ? look.color1 : look.color2,
      }))}
    />
  );
}
