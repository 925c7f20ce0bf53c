/*
 * Draws the sign for the total, a word with a small town below it, and hands it to the sigma slot
 * of Template. The sign fills its parent and shares out the height of the last line: 45% for the
 * word, 40% for the town, the rest left free below.
 */
import { StyleSheet, View } from "react-native";
import { t } from "@/core/language";
import { FittedText } from "@/platform/FittedText";
import { c, colors, scale, u } from "@/theme";
import { ImageCustom } from "../../frame/ImageCustom";
import { useSheet } from "../../frame/sheet";
import { Template } from "../../frame/Template";
import { ornament } from "../../items";

export const TinyTownsSheet = () => <Template childrenSigmaAhead={<TotalSign />} />;

const town = ornament(require("../../../../assets/games/tiny-towns/sigmaIcon.png"));

/** The word over a small town. */
function TotalSign() {
  // On a last line of 60 the word gets a band of 27 with letters of 15, and the town gets 24.
  // Without a sigma colour in the look, the mode's own text colour is used.
  const { layout, look, mode } = useSheet();
  const { heightLastLine, widthFirstColumn } = layout;
  return (
    <View style={u.absoluteFill}>
      <View style={[u.centerContent, { height: 0.45 * heightLastLine }]}>
        <FittedText
          width={widthFirstColumn - 2 * scale(3)}
          style={[
            c.textCenter,
            {
              fontFamily: look.font,
              fontSize: 0.25 * heightLastLine,
              color: look.sigma ?? colors[mode].text,
            },
          ]}
        >
          {t("Games.tinyTowns.Total")}
        </FittedText>
      </View>
      <View style={styles.town}>
        <ImageCustom data={town} heightContainer={0.4 * heightLastLine} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({ town: { alignItems: "center" } });
