import { useEffect, useSyncExternalStore } from "react";
import { useStoreCounter } from "@/core/stores";
import { sheetOf } from "./sheetOf";

type ScoreSheets = typeof import("./ScoreSheet");

let sheets: ScoreSheets | undefined;
let loading: Promise<ScoreSheets> | undefined;
const listeners = new Set<() => void>();

/** Without a network at the first visit. */
const secondsUntilNextTry = 2;

async function load() {
  for (;;) {
    try {
      return await import("./ScoreSheet");
    } catch {
      await new Promise((resolve) => setTimeout(resolve, 1000 * secondsUntilNextTry));
    }
  }
}

/** The score sheets come after the first screen: two hundred games would make every start wait. */
export const loadScoreSheets = () => {
  loading ??= load().then((loaded) => {
    sheets = loaded;
    for (const listener of listeners) listener();
    return loaded;
  });
  return loading;
};

/** The published game on whose sheet the players of the current game count, if they do. */
export const useCurrentSheet = () =>
  useStoreCounter(({ currentGame }) => (currentGame ? sheetOf(currentGame) : undefined));

const subscribe = (listener: () => void) => {
  listeners.add(listener);
  return () => listeners.delete(listener);
};

/** Everything about score sheets, once it is loaded; asked for with the first view that needs it. */
export function useScoreSheets(isNeeded = true) {
  const loaded = useSyncExternalStore(subscribe, () => sheets);
  useEffect(() => {
    if (isNeeded) loadScoreSheets();
  }, [isNeeded]);
  return loaded;
}
