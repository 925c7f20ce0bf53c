/*
 * Fills the place of the total sign with a tractor and a word side by side. Their sizes are shares
 * of the first column and the last line, so they grow with the sheet.
 */
import { StyleSheet, View } from "react-native";
import { t } from "@/core/language";
import { FittedText } from "@/platform/FittedText";
import { c, colors, u } from "@/theme";
import { ImageCustom } from "../../frame/ImageCustom";
import { useSheet } from "../../frame/sheet";
import { Template } from "../../frame/Template";
import { drawing } from "../../items";
import { tractorPath } from "./paths";

export const FieldsOfGreenSheet = () => <Template childrenSigmaAhead={<Total />} />;

/**
 * Made once for the module, since it depends on nothing in the sheet.
 */
const tractor = drawing(tractorPath, 100, 82);

/** A tractor brings in what was earned. */
function Total() {
  const { look, layout, mode } = useSheet();
  const { heightLastLine, widthFirstColumn } = layout;
  // In a column 100 wide the tractor may take 25, the gap 5 and the word 55, which leaves 15 to be
  // split between the two sides.
  return (
    <View style={[u.absoluteFill, u.centerContent, styles.row]}>
      <ImageCustom
        data={tractor}
        widthContainer={0.25 * widthFirstColumn}
        heightContainer={0.45 * heightLastLine}
      />
      <FittedText
        width={0.55 * widthFirstColumn}
        height={heightLastLine}
        style={[
          c.textCenter,
          { fontSize: 0.45 * heightLastLine, fontFamily: look.fontSigma, color: colors[mode].text },
        ]}
      >
        {t("Games.fieldsOfGreen.Total")}
      </FittedText>
    </View>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: "row", columnGap: "5%" } });
