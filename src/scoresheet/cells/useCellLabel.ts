import { t } from "@/core/language";
import { textOf } from "../frame/SignText";
import { useSheet } from "../frame/sheet";
import type { ScoreItem } from "../items";

/** What a screen reader calls a cell: its row and its player, such as "Fields, Ann". */
export function useCellLabel(row: number, playerUuid: string, part?: string) {
  const { game, players } = useSheet();
  const item = [game.items?.[row]].flat()[0];
  const name = players.find(({ uuid }) => uuid === playerUuid)?.name;
  return [item ? wordsOf(item) : "", part, name].filter(Boolean).join(", ");
}

const wordsOf = (item: ScoreItem) => {
  if (item.type === "text") return textOf(item).replaceAll("\n", " ");
  return item.label ? t(item.label) : "";
};
