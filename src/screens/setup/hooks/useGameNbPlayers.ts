import { useWatch } from "react-hook-form";
import { limits } from "@/core/constants";
import { narrowDigits } from "@/core/narrowDigits";
import { usePlayerRows } from "./usePlayerRows";

export type ShownPlayers = ReturnType<typeof useGameNbPlayers>;

/** The player rows shown, in the order that the arrows gave them. */
export function useGameNbPlayers(byDefault: number) {
  const typed = useWatch({ name: "numberOfPlayersValue", compute: typedNumberOfPlayers });
  const { rows, swap } = usePlayerRows();
  const numberOfPlayers = typed ?? Number(byDefault);
  return { numberOfPlayers, rows: rows.slice(0, numberOfPlayers), swap };
}

/** None while the text names no possible number of players. */
function typedNumberOfPlayers(typed: string): number | undefined {
  const count = Number(narrowDigits(typed));
  const isPossible = count >= limits.numberOfPlayersMin && count <= limits.numberOfPlayersMax;
  return typed !== "" && isPossible ? count : undefined;
}
