import { toNumber } from "@/core/ranking";
import { add, type Formula, type Rule } from "@/core/scoring";
import { span, total } from "../../rules/blocks";

/** Games stored earlier can hold lost points without a minus. */
const lost =
  (group: number[]): Formula =>
  (cells) =>
    add(group.map((cell) => -Math.abs(toNumber(cells[cell]))));

/** What brings points, then what costs some. */
export const aFeastForOdin: Rule = {
  derived: [
    [9, total(span(0, 8))],
    [14, lost(span(10, 13))],
    [15, total([9, 14])],
  ],
};
