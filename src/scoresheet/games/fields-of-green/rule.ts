/*
 * Adds fields up into their rows, then rows into the total, which never reads the fields directly
 * and so counts them once.
 */
import type { Rule } from "@/core/scoring";
import { span, total } from "../../rules/blocks";

export const fieldsOfGreen: Rule = {
  derived: [
    [5, total(span(6, 11))],
    [12, total(span(0, 5))],
  ],
};

export const grandFair: Rule = {
  derived: [
    [5, total(span(8, 13))],
    [6, total(span(14, 17))],
    [7, total(span(18, 21))],
    [22, total(span(0, 7))],
  ],
};
