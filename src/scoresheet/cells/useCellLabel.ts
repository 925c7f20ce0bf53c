import { t } from "@/core/language";
import { useSheet } from "../frame/sheet";
import { type ScoreItem, textOf } from "../items";

/** What a screen reader calls a cell: its row and its player, such as "Fields, Ann"; nobody's name if it is everyone's. */
export function useCellLabel(row: number, playerUuid: string | undefined, part?: string) {
  const { game, players } = useSheet();
  const items = (game.items ?? []).map((item) => [item].flat()[0]!);
  const item = items[row];
  const name = players.find(({ uuid }) => uuid === playerUuid)?.name;
  return [item ? numbered(item, items) : "", part, name].filter(Boolean).join(", ");
}

/** Rows that bear the same words are counted: "Card 1", "Card 2". */
function numbered(item: ScoreItem, items: ScoreItem[]) {
  const words = wordsOf(item);
  const alike = items.filter((other) => wordsOf(other) === words);
  return words && alike.length > 1 ? `${words} ${alike.indexOf(item) + 1}` : words;
}

const wordsOf = (item: ScoreItem) => {
  if (item.type === "text") return textOf(item).replaceAll("\n", " ").trim();
  return item.label ? t(item.label) : "";
};
