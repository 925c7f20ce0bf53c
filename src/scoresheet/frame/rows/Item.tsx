import { StyleSheet, View } from "react-native";
import { FittedText } from "@/platform/FittedText";
import { c, colors, scale, u } from "@/theme";
import type { ScoreItem, ScoreText } from "../../items";
import { ImageCustom } from "../ImageCustom";
import { textOf } from "../SignText";
import { useSheet } from "../sheet";
import { useReadable } from "../useReadable";

type ItemProps = { row: number; height: number };

/** A row's label: a text, a picture, or two or three pictures one above the other. */
export function Item({ row, height }: ItemProps) {
  const { game, look, layout } = useSheet();
  const items = game.items ?? [];
  const item = items[row];
  const translateX = layout.widthFirstColumn * (look.itemsTranslateX ?? 0);
  if (!item) return null;
  if (Array.isArray(item)) return <PictureGroup pictures={item} row={row} height={height} />;
  if (item.type === "text") return <Label text={item} row={row} height={height} />;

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
  const { fontSize, color, ...ownStyle } =
    StyleSheet.flatten(look.itemTextStyle?.(heightLineBase, row, mode)) ?? {};
  const size = fontSize ?? heightLineBase * (look.fontSizeItems ?? 0.5);
  const ownColor = typeof color === "string" ? color : (look.textItems ?? colors[mode].text);
  const view = StyleSheet.flatten(look.itemViewStyle?.(height, row, heightLineBase));
  const margins = Number(view?.paddingLeft ?? margin) + Number(view?.paddingRight ?? margin);
  return (
    <View style={[u.absoluteFill, u.centerContent, view]}>
      <FittedText
        numberOfLines={look.itemTextNumberOfLines?.(row) ?? 2}
        width={widthFirstColumn - margins}
        height={height}
        style={[
          c.textCenter,
          {
            color: readable(ownColor, { zone: "item", row }, size),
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

type PictureGroupProps = ItemProps & { pictures: ScoreItem[] };

function PictureGroup({ pictures, row, height }: PictureGroupProps) {
  const { game, look, layout } = useSheet();
  const { itemsTranslateX = 0, thickness = 0 } = look;
  const sameSize = (other: unknown) => Array.isArray(other) && other.length === pictures.length;
  const ordinal = (game.items ?? []).slice(0, row).filter(sameSize).length;
  const translateX = layout.widthFirstColumn * itemsTranslateX;
  const [top, middle, bottom] = pictures.length === 3 ? pictures : [pictures[0], undefined, pictures[1]];

  if (!middle) {
    const share = look.itemsGroup2CoeffHeightScoreLine?.[ordinal] ?? 0.5;
    const own = look.itemsGroup2OtherStyles?.[ordinal];
    return (
      <View style={[styles.pair, { transform: [{ translateX }] }, look.itemsGroup2ContainerStyles?.(height)]}>
        <ImageCustom data={top} heightContainer={height * share} otherStyles={own?.itemTop} />
        <ImageCustom data={bottom} heightContainer={height * (1 - share)} otherStyles={own?.itemBottom} />
      </View>
    );
  }
  const own = look.itemsGroup3OtherStyles?.[ordinal];
  const lower = { position: "absolute", bottom: scale(6) - thickness / 2 } as const;
  const upper = { position: "absolute", top: scale(6) } as const;
  return (
    <View style={[u.absoluteFill, u.centerContent, { transform: [{ translateX }] }]}>
      {/* In a low row they shrink before they would cover one another. */}
      <ImageCustom data={bottom} heightContainer={0.45 * height} otherStyles={[lower, own?.itemBottom]} />
      <ImageCustom data={top} heightContainer={0.45 * height} otherStyles={[upper, own?.itemTop]} />
      <ImageCustom data={middle} heightContainer={0.6 * height} otherStyles={own?.itemMiddle} />
    </View>
  );
}

const styles = StyleSheet.create({
  pair: { ...u.absoluteFill, alignItems: "center", justifyContent: "space-evenly" },
});
