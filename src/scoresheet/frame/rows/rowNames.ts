import { t } from "@/core/language";
import { type ScoreItem, type ScoreItemList, textOf } from "../../items";

/** What a screen reader calls each row. Rows that bear the same words are counted: "Card 1", "Card 2". */
export function rowNamesOf(items: ScoreItemList): string[] {
  const names = items.map((item) => wordsOf([item].flat()[0]));
  return names.map((name, row) => {
    const isAlone = names.indexOf(name) === names.lastIndexOf(name);
    if (!name || isAlone) return name;
    return `${name} ${names.slice(0, row + 1).filter((other) => other === name).length}`;
  });
}

function wordsOf(item?: ScoreItem) {
  if (item?.type === "text") return textOf(item).replaceAll("\n", " ").trim();
  return item?.label ? t(item.label) : "";
}
