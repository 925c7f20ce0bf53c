/*
 * Builds checked form values for tests: the starting values of a form, overlaid with the edited
 * fields and run through the real schema. An edit that breaks a rule makes parse throw.
 */
import { defaultCounterSettings, defaultPlayers } from "@/core/constants";
import type { GameFormValues, GameRecord, ValidGameFormValues } from "@/core/records";
import { generateDefaultValuesMRG, generateDefaultValuesNG } from "../builders/startingValues";
import { createDynamicSchema } from "../schemas";

/** The checked values of a form in which only some fields were edited. */

export const newGameForm = (edited: Partial<GameFormValues> = {}): ValidGameFormValues =>
  createDynamicSchema(defaultCounterSettings).parse({
    ...generateDefaultValuesNG(defaultCounterSettings, defaultPlayers),
    ...edited,
  });

/**
 * Empty edits fall back to the game's own settings, not to the app's defaults.
 */
export const storedGameForm = (game: GameRecord, edited: Partial<GameFormValues> = {}): ValidGameFormValues =>
  createDynamicSchema(game.settings).parse({ ...generateDefaultValuesMRG(game), ...edited });
