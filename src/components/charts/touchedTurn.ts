import { create } from "zustand";

/**
 * The turn under the finger, null while the chart isn't touched. Only the dots and the legend's values
 * read it, so that following the finger redraws nothing else.
 */
export const useTouchedTurn = create<{ turn: number | null }>()(() => ({ turn: null }));

export const setTouchedTurn = (turn: number | null) => {
  if (turn !== useTouchedTurn.getState().turn) useTouchedTurn.setState({ turn });
};
