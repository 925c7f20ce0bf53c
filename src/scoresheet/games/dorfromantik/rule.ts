import type { Rule } from "@/core/scoring";
import { span, sum, total } from "../../rules/blocks";

/** Tasks, flags and achievements. */
export const dorfromantik: Rule = {
  derived: [
    [5, total(span(0, 4))],
    [11, total(span(6, 10))],
    [42, total(span(27, 41))],
    [43, total([5, 11, 42])],
  ],
};

export const dorfromantikSakura: Rule = {
  derived: [
    [7, total(span(0, 6))],
    [14, total(span(8, 13))],
    [44, total(span(29, 43))],
    [45, total([7, 14, 44])],
  ],
};

/** What has been counted so far, before the module and after it. */
export const dorfromantikTheDuel: Rule = {
  derived: [
    [8, sum(span(0, 7))],
    [10, sum([8, 9])],
    [46, total([10])],
  ],
};
