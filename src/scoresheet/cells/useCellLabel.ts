import { useSheet } from "../frame/sheet";

/** What a screen reader calls a cell: its row and its player, such as "Fields, Ann"; nobody's name if it is everyone's. */
export function useCellLabel(row: number, playerUuid: string | undefined, part?: string) {
  const { rowNames, players } = useSheet();
  const player = players.find(({ uuid }) => uuid === playerUuid);
  return [rowNames[row], part, player?.name].filter(Boolean).join(", ");
}
