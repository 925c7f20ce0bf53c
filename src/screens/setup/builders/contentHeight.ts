import type { FieldInfo } from "@/core/constants";
import { sc, sf, sg } from "@/theme";

type FormContent = {
  hasCountField: boolean;
  numberOfPlayers: number;
  fields: FieldInfo[];
  numberOfDices: number;
};

/** How high a game form is, known before it is laid out: it decides the launch button's first shape. */
export function calculateHeightContent(content: FormContent) {
  const { paddingTop, paddingBottom, rowGap } = sf.gamesScreen.contentContainerStyle;
  const separators = content.hasCountField ? 2 : 1;
  const rows =
    (content.hasCountField ? 1 : 0) +
    content.numberOfPlayers +
    content.fields.reduce((sum, { slug }) => sum + (slug === "dices" ? content.numberOfDices : 1), 0);
  return (
    paddingTop +
    rows * (sc.buttonWide.height + sg.shadowOffset.md) +
    separators * sc.separator.height +
    (rows + separators - 1) * rowGap +
    paddingBottom
  );
}
