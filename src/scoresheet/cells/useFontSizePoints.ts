import { useSheet } from "../frame/sheet";

/** The size of typed points; the same whether or not the game runs. */
export function useFontSizePoints() {
  const { look, layout } = useSheet();
  return layout.heightLineBaseMin * (look.fontSizeInputsPoints?.(layout.numberOfPlayers) ?? 0.4);
}
