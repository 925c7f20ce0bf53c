import type { FieldInfo } from "@/core/constants";
import { t } from "@/core/language";
import type { CounterSettings } from "@/core/records";
import type { TextIn } from "@/translations";

/** The initial score's minus is the field's own concern. */
export function getKeyboardType({ slug, type }: FieldInfo) {
  if (slug === "scoreInitial" || type === "int") return "number-pad";
  return type === "float" ? "numeric" : "default";
}

/** What an empty text field says: the setting that it keeps. */
export function placeholder(
  { slug, nameValue }: FieldInfo,
  settings: CounterSettings,
  isForNewPlayers = false,
) {
  const value = nameValue === "notApplicable" ? "" : String(settings[nameValue]);
  if (slug === "gameName" && value) return t("InputText.GameNameWithValue", { value });
  if (slug === "scoreInitial" && isForNewPlayers) return t("InputText.InitialScoreNewPlayers", { value });
  return t(`InputText.${slug as TextIn<"InputText">}`, { value });
}
