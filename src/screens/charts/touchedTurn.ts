import { useEffectEvent, useLayoutEffect } from "react";
import { create } from "zustand";

/** The turn under the finger, null while the chart isn't touched. */
const useTouchedTurn = create<{ turn: number | null }>()(() => ({ turn: null }));

export const setTouchedTurn = (turn: number | null) => {
  if (turn !== useTouchedTurn.getState().turn) useTouchedTurn.setState({ turn });
};

export const useIsTouched = () => useTouchedTurn(({ turn }) => turn !== null);

/** Draws at every turn that the finger comes to; React would take longer than a frame for it. */
export function useFollowTouch(drawAt: (turn: number) => void) {
  const draw = useEffectEvent(({ turn }: { turn: number | null }) => {
    if (turn !== null) drawAt(turn);
  });
  useLayoutEffect(() => {
    draw(useTouchedTurn.getState());
    return useTouchedTurn.subscribe(draw);
  }, []);
}
