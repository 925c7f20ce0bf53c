import type { UseFormReturn } from "react-hook-form";
import type { CatalogueGame } from "@/core/catalogue";
import type { GameFormValues } from "@/core/records";

/** What a catalogue game decides as long as the form is about it. */
export type BorrowedSettings = Pick<
  GameFormValues,
  "rankingCriterionValue" | "durationCalculationValue" | "displayOrderValue"
>;
type Form = Pick<UseFormReturn<GameFormValues>, "getValues" | "setValue">;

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

export function writeSettings({ setValue }: Pick<Form, "setValue">, settings: BorrowedSettings) {
  setValue("rankingCriterionValue", settings.rankingCriterionValue);
  setValue("durationCalculationValue", settings.durationCalculationValue);
  setValue("displayOrderValue", settings.displayOrderValue);
}
