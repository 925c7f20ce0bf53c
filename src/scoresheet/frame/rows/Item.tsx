/*
 * Draws what stands in a row's first cell and picks the way by the shape of the item: a list goes
 * to `PictureGroup`, a text to `Label`, and a single picture straight to `ImageCustom`. Groups
 * split again into pairs and threes. Rows are looked up in `game.items` by index, and sizes follow
 * from the row's height and the width of the first column.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { FittedText } from "@/platform/FittedText";
import { c, colors, scale, u } from "@/theme";
import { type ScoreItem, type ScoreText, textOf } from "../../items";
import { fitted, ImageCustom } from "../ImageCustom";
import { useSheet } from "../sheet";
import { useReadable } from "../useReadable";

type ItemProps = { row: number; height: number };

/** A row's label: a text, a picture, or two or three pictures one above the other. */
export function Item({ row, height }: ItemProps) {
  const { game, look, layout } = useSheet();
  const items = game.items ?? [];
  const item = items[row];
  const translateX = layout.widthFirstColumn * (look.itemsTranslateX ?? 0);
  // A row without an item stays empty. The list has to be sorted out before `type` is read, as
  // only single items have one.
  if (!item) return null;
  if (Array.isArray(item)) return <PictureGroup pictures={item} row={row} height={height} />;
  if (item.type === "text") return <Label text={item} row={row} height={height} />;

  // `itemOtherStyles` is indexed without the groups, but texts do count: after a text and a pair,
  // the picture in row 2 takes style 1. `itemColorSvg` goes by the row itself.
  const ordinal = items.slice(0, row).filter((other) => !Array.isArray(other)).length;
  return (
    <ImageCustom
      data={item}
      heightContainer={height}
      translateX={translateX}
      otherStyles={look.itemOtherStyles?.(height)[ordinal]}
      colorSvg={look.itemColorSvg?.[row]}
    />
  );
}

/** Beside a text, where its sheet leaves no other room. */
const margin = scale(3);

function Label({ text, row, height }: ItemProps & { text: ScoreText }) {
  const { look, layout, mode } = useSheet();
  const { heightLineBase, widthFirstColumn } = layout;
  const readable = useReadable();
  // Takes an index instead of using `row`, because `readable` is given `colorOf` to ask for
  // colours by row.
  const styleOf = (index: number) =>
    StyleSheet.flatten(look.itemTextStyle?.(heightLineBase, index, mode)) ?? {};
  // Only a colour given as a string is used; else the look's text colour holds, then that of the
  // mode.
  const colorOf = (index: number) => {
    const { color } = styleOf(index);
    return typeof color === "string" ? color : (look.textItems ?? colors[mode].text);
  };
  // Size and colour are taken out, since `ownStyle` comes last in the list of styles and would
  // otherwise override the colour that `readable` has chosen.
  const { fontSize, color: _, ...ownStyle } = styleOf(row);
  // A size in the sheet's style goes before the share of the base height: 40 * 0.5 = 20 by
  // default.
  const size = fontSize ?? heightLineBase * (look.fontSizeItems ?? 0.5);
  const view = StyleSheet.flatten(look.itemViewStyle?.(height, row, heightLineBase));
  // Three fill a row up to its lines.
  const numberOfLines = look.itemTextNumberOfLines?.(row) ?? 2;
  // A padding of the sheet replaces the default margin on its side, even if it is 0. What is left
  // of the column is the width the text must fit.
  const margins = Number(view?.paddingLeft ?? margin) + Number(view?.paddingRight ?? margin);
  return (
    <View style={[u.absoluteFill, u.centerContent, view]}>
      <FittedText
        numberOfLines={numberOfLines}
        width={widthFirstColumn - margins}
        height={numberOfLines > 2 ? height - 2 * (scale(1) + (look.thickness ?? 0)) : height}
        style={[
          c.textCenter,
          {
            color: readable(colorOf(row), { zone: "item", row }, size, colorOf),
            fontFamily: look.fontItemsText ?? look.font,
            fontSize: size,
          },
          ownStyle,
        ]}
      >
        {textOf(text)}
      </FittedText>
    </View>
  );
}

/**
 * A pair finds its pictures again by the row, while three are handed over. For these the same
 * thickness is taken from the height and set as `bottom`, so that box and pictures agree.
 */
function PictureGroup({ pictures, row, height }: ItemProps & { pictures: ScoreItem[] }) {
  const { look, layout } = useSheet();
  if (pictures.length === 2) return <PicturePair row={row} />;
  // The line below the row stays clear.
  const { thickness = 0, itemsTranslateX = 0 } = look;
  const translateX = layout.widthFirstColumn * itemsTranslateX;
  return (
    <View style={[styles.group, { bottom: thickness, transform: [{ translateX }] }]}>
      <ThreePictures pictures={pictures} height={height - thickness} />
    </View>
  );
}

type PicturePairProps = {
  row: number;
  /** How much of the height the upper one takes. */
  share?: number;
  /**
   * Applied last, so a `transform` in here replaces the sideways shift instead of adding to it.
   */
  style?: StyleProp<ViewStyle>;
};

/** One picture above the other. */
export function PicturePair({ row, share = 0.5, style }: PicturePairProps) {
  const { game, look, layout } = useSheet();
  // Wrapping and flattening lets a single item pass as well as a list: it becomes `top`, and
  // `bottom` is undefined.
  const [top, bottom] = [game.items?.[row]].flat();
  // The two shares always add up to the row: at 50 high and a share of 0.6 they get 30 and 20.
  const height = layout.heightRow(row);
  const translateX = layout.widthFirstColumn * (look.itemsTranslateX ?? 0);
  return (
    <View style={[styles.group, { transform: [{ translateX }] }, style]}>
      <ImageCustom data={top} heightContainer={height * share} />
      <ImageCustom data={bottom} heightContainer={height * (1 - share)} />
    </View>
  );
}

/** Each as large as alone, but for a low row: there all shrink alike. */
function ThreePictures({ pictures, height }: { pictures: ScoreItem[]; height: number }) {
  const { layout } = useSheet();
  // Texts in a group are left out, both from the sum and from the drawing.
  const drawn = pictures.filter((picture) => picture.type !== "text");
  const heights = drawn.map((picture) => fitted(picture, layout.widthFirstColumn, height).height);
  const needed = heights.reduce((sum, one) => sum + one, 0);
  // The pictures may fill 0.86 of the height, and the rest is spread between them. Three of 20 in
  // a row of 50 need 60 but get 43, so each shrinks to about 0.72. Where they need less than that,
  // the share stays 1 and they are not enlarged.
  const share = Math.min(1, (0.86 * height) / needed);
  return drawn.map((picture, place) => (
    <ImageCustom
      // biome-ignore lint/suspicious/noArrayIndexKey: the pictures never move
      key={place}
      data={{ ...picture, coeff: share * (picture.coeff ?? 1) }}
      heightContainer={height}
    />
  ));
}

/**
 * `space-evenly` puts equal room above, between and below the pictures.
 */
const styles = StyleSheet.create({
  group: { ...u.absoluteFill, alignItems: "center", justifyContent: "space-evenly" },
});
