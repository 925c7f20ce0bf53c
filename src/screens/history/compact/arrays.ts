import {
  booleanCodes,
  clockCodes,
  colorCodes,
  displayOrderToNum,
  numToDisplayOrder,
  uuidCodes,
} from "./codes";

/** A record written as a list: each field has its place, and may have a conversion either way. */

type Convert = (value: unknown) => unknown;
type Field = string | { name: string; write?: Convert; read?: Convert };

const described = (field: Field) => (typeof field === "string" ? { name: field } : field);

export const compactArray = (records: object[], fields: Field[]): unknown[][] =>
  records.map((record) =>
    fields.map(described).map(({ name, write }) => {
      const value = (record as Record<string, unknown>)[name];
      return write && value !== undefined ? write(value) : (value ?? null);
    }),
  );

/** Fields that the list is too short for are left out: an earlier version wrote it. */
export const restoreArray = (lists: unknown[][], fields: Field[]): Record<string, unknown>[] =>
  lists.map((list) =>
    Object.fromEntries(
      fields
        .slice(0, list.length)
        .map(described)
        .map(({ name, read }, place) => [name, read ? read(list[place]) : list[place]]),
    ),
  );

const flag = (name: string): Field => ({ name, ...booleanCodes });

export const playerFields: Field[] = [
  "name",
  { name: "uuid", ...uuidCodes },
  "position",
  { name: "color", ...colorCodes },
  "scores",
  "ranking",
  "time",
];

/** In alphabetical order, whatever the order elsewhere; later fields at the end. */
export const settingsFields: Field[] = [
  { name: "clockValue", ...clockCodes },
  "continuousTimerValue",
  "delayBeforeAddingPointsValue",
  "dice1Value",
  "dice2Value",
  "dice3Value",
  "dice4Value",
  flag("directionValue"),
  { name: "displayOrderValue", write: displayOrderToNum, read: numToDisplayOrder },
  flag("durationCalculationValue"),
  "gameNameValue",
  "incrementDown0Value",
  "incrementDown1Value",
  "incrementDown2Value",
  "incrementUp0Value",
  "incrementUp1Value",
  "incrementUp2Value",
  "instantTimerValue",
  flag("lastActivePlayerIndicatorValue"),
  "multiplierFactorLongPressValue",
  "numberOfDicesValue",
  "numberOfPlayersValue",
  flag("randomFirstPlayerValue"),
  flag("rankingCriterionValue"),
  "scoreInitialValue",
  flag("showRankingValue"),
];
