/*
 * Builds the first column of the sheet: each row's text, an optional badge in front of it, and
 * whatever else belongs below. Label is the entry point and places a BadgeRow; Note and Leftovers
 * go in as its children. All text passes through LabelText, and letters, badges and pictures are
 * measured from one font size, so they grow and shrink together.
 */
import type { ReactNode } from "react";
import { Image, StyleSheet, View } from "react-native";
import { t } from "@/core/language";
import { FittedText } from "@/platform/FittedText";
import { c, colors, scale, u } from "@/theme";
import { BorderDashed } from "../../frame/bars";
import { useSheet } from "../../frame/sheet";
import { useRowText } from "../../pieces/useRowText";
import { DragonPoint, Flag } from "./drawings";

const gap = scale(4);
const widthBadge = scale(20);

/** Of all letters before the rows: a share of an ordinary row, not of the tall ones. */
const useFontSize = () => 0.29 * useSheet().layout.heightRow(0);

/**
 * "none" also gives the text the room of the badge; "oneEach" is the dragon badge with a small 1
 * on it.
 */
type Badge = "none" | "point" | "oneEach";

type LabelProps = {
  row: number;
  badge: Badge;
  /** Marks the abilities that count at the end of the game. */
  hasFlag?: boolean;
  children?: ReactNode;
};

/** A row's text beside its badge, with what else belongs to it below. */
export function Label({ row, badge, hasFlag, children }: LabelProps) {
  // useRowText below is a hook although it is called within the JSX, so it has to run on every
  // render and must not end up behind a condition.
  const fontSize = useFontSize();
  return (
    <View style={[u.absoluteFill, c.justifyCenter]}>
      <BadgeRow badge={badge}>{useRowText(row)}</BadgeRow>
      {hasFlag && (
        <View style={[styles.flag, { width: 0.64 * fontSize, height: 0.7 * fontSize }]}>
          <Flag />
        </View>
      )}
      {children}
    </View>
  );
}

type BadgeRowProps = {
  badge: Badge;
  children: string;
  /** Behind the text, which then takes only the room that it needs. */
  pictures?: ReactNode;
};

function BadgeRow({ badge, children, pictures }: BadgeRowProps) {
  const { layout } = useSheet();
  const fontSize = useFontSize();
  const height = 2.3 * fontSize;
  // What stands left of the text: the padding alone, or padding, badge and the gap after it. With
  // a badge that is 4 + 20 + 4 = 28 units of scale, so a column of 120 leaves 120 - 28 - 2 = 90
  // for the text.
  const taken = badge === "none" ? gap : gap + widthBadge + gap;
  return (
    <View style={[styles.row, { height }]}>
      {badge !== "none" && (
        <View style={{ width: widthBadge, height: 1.6 * fontSize }}>
          <DragonPoint isOneEach={badge === "oneEach"} />
        </View>
      )}
      {pictures ? (
        <>
          <LabelText>{children}</LabelText>
          {pictures}
        </>
      ) : (
        <LabelText numberOfLines={2} width={layout.widthFirstColumn - taken - scale(2)} height={height}>
          {children}
        </LabelText>
      )}
    </View>
  );
}

type LabelTextProps = { children: string; width?: number; height?: number; numberOfLines?: number };

/**
 * Width, height and number of lines are optional and go on to FittedText as they come. Between
 * pictures none of them is given.
 */
function LabelText(props: LabelTextProps) {
  const { look, mode } = useSheet();
  const fontSize = useFontSize();
  return (
    <FittedText
      {...props}
      style={{ color: look.textItems ?? colors[mode].text, fontFamily: look.fontItemsText, fontSize }}
    />
  );
}

/** In brackets, across the whole column. */
export function Note({ children }: { children: string }) {
  // Takes off both side paddings of the note style; the two have to change together.
  const { layout } = useSheet();
  return (
    <View style={styles.note}>
      <LabelText width={layout.widthFirstColumn - 2 * gap}>{children}</LabelText>
    </View>
  );
}

/** What is left at the end: coins count one each, everything else by fours. */
export const Leftovers = () => (
  <>
    <Rule />
    <BadgeRow badge="oneEach">{t("Games.wyrmspan.perCoin")}</BadgeRow>
    <Rule />
    <BadgeRow badge="oneEach" pictures={<Items />}>
      {t("Games.wyrmspan.perFour")}
    </BadgeRow>
    <Note>{t("Games.wyrmspan.inAnyCombination")}</Note>
    <Note>{t("Games.wyrmspan.roundDown")}</Note>
  </>
);

function Rule() {
  const { layout } = useSheet();
  // A column of 120 gets a line of 108 that starts at 6, which centres it.
  const length = 0.9 * layout.widthFirstColumn;
  return (
    <View style={styles.rule}>
      <BorderDashed horizontal size={length} left={(layout.widthFirstColumn - length) / 2} top={scale(2)} />
    </View>
  );
}

/** Resources, dragons and caves, with their widths against one another. */
const items = [
  { src: require("../../../../assets/games/wyrmspan/subitem-0.png"), share: 100 },
  { src: require("../../../../assets/games/wyrmspan/subitem-1.png"), share: 78 },
  { src: require("../../../../assets/games/wyrmspan/subitem-2.png"), share: 100 },
];

/**
 * Kept outside the translations, since it is a sign and not a word.
 */
const or = "/";

function Items() {
  // The shares divide the free width: of 278 units the pictures get 100, 78 and 100. All have the
  // same height, and "contain" keeps their proportions. The separator stands before every picture
  // but the first, where index > 0 is false and React draws nothing. Separator and picture are
  // siblings in one array, so each needs a key of its own.
  const fontSize = useFontSize();
  return (
    <View style={[c.flex1, styles.items]}>
      {items.map(({ src, share }, index) => [
        index > 0 && <LabelText key={`before ${src}`}>{or}</LabelText>,
        <Image
          key={src}
          aria-hidden
          source={src}
          resizeMode="contain"
          style={{ flex: share, height: 1.3 * fontSize }}
        />,
      ])}
    </View>
  );
}

/**
 * The left padding and the column gap of row are counted in BadgeRow's taken; another value here
 * would make the text too wide or too narrow.
 */
const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", columnGap: gap, paddingLeft: gap },
  note: { paddingHorizontal: gap },
  flag: { position: "absolute", top: 0, right: scale(2) },
  rule: { height: scale(6) },
  items: { flexDirection: "row", alignItems: "center", columnGap: scale(1.5), paddingRight: scale(2) },
});
