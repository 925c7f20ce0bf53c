import type { UseFormReturn } from "react-hook-form";
import type { CatalogueGame } from "@/core/catalogue";
import type { GameFormValues } from "@/core/records";

/** What a catalogue game decides as long as the form is about it. */
export type BorrowedSettings = Pick<
  GameFormValues,
  "rankingCriterionValue" | "durationCalculationValue" | "displayOrderValue"
>;
type Form = Pick<UseFormReturn<GameFormValues>, "getValues" | "setValue" | "getFieldState">;

/** Puts the game's settings into the form and returns those that they replace. */
export function takeSettings(form: Form, game: CatalogueGame): BorrowedSettings {
  const { rankingCriterionValue, durationCalculationValue, displayOrderValue } = form.getValues();
  writeSettings(form, {
    rankingCriterionValue: game.rankingCriterion === "highestScoreWins",
    durationCalculationValue: game.durationCalculation === "automatic",
    displayOrderValue: game.displayOrder,
  });
  return { rankingCriterionValue, durationCalculationValue, displayOrderValue };
}

/** Gives the form its own settings back, unless it has started afresh meanwhile: it has others then. */
export function returnSettings(form: Form, settings: BorrowedSettings) {
  if (form.getFieldState(markedField).isTouched) writeSettings(form, settings);
}

/** Marked as touched while its value is borrowed. The form forgets such marks when it starts afresh. */
const markedField = "displayOrderValue";

function writeSettings({ setValue }: Form, settings: BorrowedSettings) {
  setValue("rankingCriterionValue", settings.rankingCriterionValue);
  setValue("durationCalculationValue", settings.durationCalculationValue);
  setValue(markedField, settings.displayOrderValue, { shouldTouch: true });
}
