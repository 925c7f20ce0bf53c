/*
 * Draws the last band of the page: the team's name, a date, a short heading and the final total.
 * The name is that of the first player, who stands for the team on this sheet. The columns are not
 * those of the bands above, as the total is widened here at the cost of the name.
 */
import { StyleSheet, View } from "react-native";
import { language, latinDigits, t } from "@/core/language";
import { useStoreCounter } from "@/core/stores";
import { FittedText } from "@/platform/FittedText";
import { c } from "@/theme";
import { useSheet } from "../../frame/sheet";
import { type BandProps, Column, margin, Title, Total } from "./Column";

/**
 * Created once when the module loads, with the language of that moment. It shows two digits each
 * for day and month, in the order usual in that language, and no year.
 */
const day = new Intl.DateTimeFormat(language, { ...latinDigits, month: "2-digit", day: "2-digit" });

/** Who played, when they last counted, and the result. */
export function Team(band: BandProps) {
  const { pad, height, widthTitle, widthKind, fontSizeTitles } = band;
  const { look, players } = useSheet();
  // Undefined while there is no current game; the date shown is then today's.
  const updatedAt = useStoreCounter(({ currentGame }) => currentGame?.updatedAt);
  // Shares of the whole width without the totals' column. With 300 here and 60 for the totals, the
  // date gets 66, the result's heading 48 and the total 60 + 27 = 87, which leaves 159 for the
  // name, and 360 in all.
  const width = widthTitle + pad.kinds.length * widthKind;
  const widthDate = 0.22 * width;
  const widthResult = 0.16 * width;
  // The result mostly has three digits: it takes room from the team's name.
  const extraWidth = 0.45 * band.widthTotal;
  return (
    <View style={[c.flexRow, { height, backgroundColor: look.backgroundColor?.lastLine }]}>
      <Column>
        <Entry
          {...band}
          label={t("Games.dorfromantik.TeamName")}
          width={width - widthDate - widthResult - extraWidth}
        >
          {players[0]!.name}
        </Entry>
      </Column>
      <Column width={widthDate}>
        <Entry {...band} label={t("Games.dorfromantik.Date")} width={widthDate}>
          {day.format(new Date(updatedAt ?? Date.now()))}
        </Entry>
      </Column>
      <Column width={widthResult}>
        <Title width={widthResult - 2 * margin} fontSize={1.4 * fontSizeTitles}>
          {t("Games.dorfromantik.R")}
        </Title>
      </Column>
      <Total
        {...band}
        widthTotal={band.widthTotal + extraWidth}
        cell={pad.cells.total}
        fontSize={1.4 * fontSizeTitles}
      />
    </View>
  );
}

type EntryProps = BandProps & { label: string; width: number; children: string };

function Entry({ label, width, height, fontSizeTitles, fontSizePoints, children }: EntryProps) {
  const { look } = useSheet();
  // Label and value get half the height each, so together they fill the band and neither can push
  // the other out.
  const box = { width: width - 2 * margin, height: height / 2 };
  return (
    <View style={styles.entry}>
      <FittedText
        {...box}
        style={{ color: look.textItems, fontFamily: look.font, fontSize: 0.75 * fontSizeTitles }}
      >
        {label}
      </FittedText>
      <FittedText
        {...box}
        style={[
          c.textCenter,
          { color: look.textInputPoints, fontFamily: look.font, fontSize: fontSizePoints },
        ]}
      >
        {children}
      </FittedText>
    </View>
  );
}

const styles = StyleSheet.create({ entry: { justifyContent: "center" } });
