import { z } from "zod";
import { limits } from "./constants";
import { t } from "./language";

/** What a form or a file check answers to a value that it refuses. */

export const mustBe = (kind: "AString" | "ANumber" | "AnInteger") => t(`zod.MustBe${kind}`);

export const atLeast = (value: number, unit: "" | "Seconds" = "") =>
  t(`zod.CannotBeLessThanValue${unit}`, { value });

export const atMost = (value: number, unit: "" | "Seconds" | "Characters" = "") =>
  t(`zod.CannotExceedValue${unit}`, { value });

/** A name or a search text, as long as the application keeps it. */
export const shortText = () =>
  z.string(mustBe("AString")).max(limits.charactersMax, atMost(limits.charactersMax, "Characters"));
