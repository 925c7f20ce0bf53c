import { z } from "zod";
import { limits } from "@/core/constants";
import { t } from "@/core/language";
import type { GameRecord } from "@/core/records";
import { gameSchema } from "../gameSchema";

/** An error that is a text is meant for the user. */
export type Validation = { success: true; data: GameRecord[] } | { success: false; error: unknown };

export const tooLarge = () => t("Modal.subtitle.TheFileIsTooLarge", { value: limits.importedFileMaxSize });

/** Measured on the compact text, however the file was written. */
export const isTooLarge = (compactText: string) =>
  compactText.length > limits.importedFileMaxSize * 1_000_000;

const games = z.array(gameSchema);

export const validateGames = (value: unknown): Validation => {
  if (isTooLarge(JSON.stringify(value) ?? "")) return { success: false, error: tooLarge() };
  const { success, error } = games.safeParse(value);
  // The games as they were read: their players and settings may hold more than we know of.
  return success ? { success, data: value as GameRecord[] } : { success, error: error.issues };
};
