import { findGameBySlug } from "@/core/catalogue";
import { t } from "@/core/language";
import { useSheet } from "../frame/sheet";

/** What a screen reader calls a cell: its row and its player, such as "Fields, Ann"; nobody's name if it is everyone's. */
export function useCellLabel(row: number, playerUuid: string | undefined, part?: string) {
  const { slug, rowNames, players } = useSheet();
  const name = row === findGameBySlug(slug)?.totalCell ? t("Rows.Total") : rowNames[row];
  const player = players.find(({ uuid }) => uuid === playerUuid);
  return [name, part, player?.name].filter(Boolean).join(", ");
}
