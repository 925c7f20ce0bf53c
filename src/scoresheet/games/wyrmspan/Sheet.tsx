/*
 * Fills the shared Template with a hand-made label for each of the eight rows and two footnotes
 * under the sheet. Each Label fetches its own text by row number, so only the badge, the flag and
 * the additions below the text are decided here.
 */
import { View } from "react-native";
import { t } from "@/core/language";
import { useDimensions } from "@/hooks";
import { FittedText } from "@/platform/FittedText";
import { c, colors, scale, u } from "@/theme";
import { useSheet } from "../../frame/sheet";
import { Template } from "../../frame/Template";
import { Label, Leftovers, Note } from "./Labels";

/**
 * The row numbers follow the items in index.ts. Rows 6 and 7 carry extra lines, for which style.ts
 * makes them taller.
 */
export const WyrmspanSheet = () => (
  <Template
    childrenItems={[
      <Label key={0} row={0} badge="none" />,
      <Label key={1} row={1} badge="point" />,
      <Label key={2} row={2} badge="point" hasFlag />,
      <Label key={3} row={3} badge="oneEach" />,
      <Label key={4} row={4} badge="oneEach" />,
      <Label key={5} row={5} badge="oneEach" />,
      <Label key={6} row={6} badge="point">
        <Note>{t("Games.wyrmspan.tiesAreFriendly")}</Note>
      </Label>,
      <Label key={7} row={7} badge="point">
        <Leftovers />
      </Label>,
    ]}
    childrenExtraBottom={<Footnotes />}
  />
);

/**
 * Ends of translation keys; "as const" keeps them as exact strings, so that the composed key stays
 * precise for t.
 */
const footnotes = ["unlessOtherwiseSpecified", "FinalScoreTiebreakerMostDragonsOnPlayerMat"] as const;

function Footnotes() {
  const { look, layout, mode } = useSheet();
  const { widthScreen } = useDimensions();
  // Each note may take 0.45 of this height, so both together leave a tenth free. At scale(48) that
  // is 21.6 units a note, with letters of 12.
  const height = layout.heightExtraBottom;
  return (
    <View style={[u.absoluteFill, c.justifyCenter, { paddingHorizontal: scale(4) }]}>
      {footnotes.map((note) => (
        <FittedText
          key={note}
          numberOfLines={2}
          width={widthScreen - 2 * scale(4)}
          height={0.45 * height}
          style={[
            c.fontRobotoCondensedItalic,
            { fontSize: 0.25 * height, color: look.textItems ?? colors[mode].text },
          ]}
        >
          {t(`Games.wyrmspan.${note}`)}
        </FittedText>
      ))}
    </View>
  );
}
