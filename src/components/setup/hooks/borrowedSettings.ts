/*
 * Lets a catalogue game set up to three form fields and hands back the values it replaced. Nothing
 * is remembered here: the caller keeps the returned record and passes it to the next call.
 */
import type { UseFormReturn } from "react-hook-form";
import type { CatalogueGame } from "@/core/catalogue";
import type { GameFormValues } from "@/core/records";

type SettingName = "rankingCriterionValue" | "durationCalculationValue" | "displayOrderValue";
type Settings = Partial<Pick<GameFormValues, SettingName>>;
type Form = Pick<UseFormReturn<GameFormValues>, "getValues" | "setValue">;

/** Writes the settings that a catalogue game fixes; the answer is what `giveBack` needs afterwards. */
export function takeSettings(form: Form, game: CatalogueGame, former: Settings): Settings {
  const taken = settingsOfCatalogueGame(game);
  // Must run before the write below, which would otherwise be what is read back.
  const replaced = Object.fromEntries(namesOf(taken).map((name) => [name, form.getValues(name)]));
  write(form, taken);
  return { ...former, ...replaced };
}

/**
 * The empty answer takes the place of the caller's record, so giving back again writes nothing.
 */
export function giveBackSettings(form: Form, former: Settings): Settings {
  write(form, former);
  return {};
}

/**
 * A rule that the catalogue game leaves open adds no key, so its form field stays untouched. Named
 * rules become booleans: "highestScoreWins" gives true, any other criterion false.
 */
const settingsOfCatalogueGame = (game: CatalogueGame): Settings => ({
  ...(game.rankingCriterion && { rankingCriterionValue: game.rankingCriterion === "highestScoreWins" }),
  ...(game.durationCalculation && { durationCalculationValue: game.durationCalculation === "automatic" }),
  ...(game.displayOrder && { displayOrderValue: game.displayOrder }),
});

function write(form: Form, settings: Settings) {
  for (const name of namesOf(settings)) form.setValue(name, settings[name]!);
}

const namesOf = (settings: Settings) => Object.keys(settings) as SettingName[];
