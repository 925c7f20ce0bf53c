import { useState } from "react";
import { useFieldArray } from "react-hook-form";
import type { FormPlayerRow } from "@/core/records";

/** The form's player rows. A row's key follows it when rows trade places, and outlives a form's new start. */
export function usePlayerRows() {
  const { fields, swap } = useFieldArray<{ players: FormPlayerRow[] }, "players">({ name: "players" });
  const [keys, setKeys] = useState(() => fields.map((_, index) => index));

  return {
    rows: fields.map((row, index) => ({ ...row, key: keys[index] })),
    swap: (index: number, otherIndex: number) => {
      swap(index, otherIndex);
      setKeys((former) =>
        former.map((key, place) => {
          if (place === index) return former[otherIndex]!;
          return place === otherIndex ? former[index]! : key;
        }),
      );
    },
  };
}
