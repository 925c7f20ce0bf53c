/*
 * Draws a bubble with a coloured rim and up to four pointers, all measured in multiples of one
 * size. Tooltip lays a face over a pressable box in the rim's colour and hands each numbered group
 * of pointer props to a TriangleWithShadow. That component picks one side and stacks two
 * Triangles, the rim's below the face's. Pointers are placed against the outer box, not the face,
 * so their offsets count from the rim's outer edge.
 */
import { type DimensionValue, Pressable, StyleSheet, View } from "react-native";
import { useMode } from "@/hooks";
import { Text } from "@/platform/Text";
import { c, colors, u } from "@/theme";

/** A distance along a side of the box: from its left edge, or from its top edge. */
type Offset = number | `${number}%`;

/** Up to four pointers, each on at most one side of the box. */
type Pointers = { [side in `triangle${1 | 2 | 3 | 4}${"Top" | "Right" | "Left" | "Bottom"}`]?: Offset };

/**
 * The sizes and offsets go to the box's style as they are. A numeric pointer offset has to fit the
 * width or height given here: in a box 300 wide, a pointer 40 from the right edge needs a top or
 * bottom offset of 260.
 */
export type TooltipPlacement = Pointers & {
  width?: DimensionValue;
  height?: DimensionValue;
  minHeight?: DimensionValue;
  left?: DimensionValue;
  right?: DimensionValue;
  top?: DimensionValue;
  bottom?: DimensionValue;
};

type TooltipColors = { colorBorder?: string; colorBackground?: string };

type TooltipProps = TooltipPlacement &
  TooltipColors & {
    text: string;
    /** The unit of the rim, the letters and the pointers. */
    size: number;
    /** Kept free around the box, besides its offsets. */
    marginTutorial?: number;
    handlePress?: () => void;
    colorText?: string;
    fontSemibold?: boolean;
  };

/** The speech bubble of the guided tours; without offsets its parent places it. */
export function Tooltip(props: TooltipProps) {
  const { text, size, marginTutorial, handlePress, fontSemibold } = props;
  const { width, height, minHeight, left, right, top, bottom } = props;
  const theme = colors[useMode()];
  // Defaults cover only colours that are left out; the theme follows the current mode.
  const { colorBorder = theme.shadow, colorBackground = theme.background, colorText = theme.text } = props;
  const triangle = { size, colorBorder, colorBackground };

  // The rim is the box's own background showing through its padding. With a size of 10 the padding
  // is 2 and the outer radius 5, so the face's radius of 3 keeps the corners concentric. The
  // pointers precede the face in the tree, so the face covers the parts of them that reach under
  // it.
  return (
    <Pressable
      accessibilityRole="button"
      onPress={handlePress}
      style={[
        styles.box,
        u.zTooltip,
        { width, height, minHeight, left, right, top, bottom, margin: marginTutorial },
        { padding: 0.2 * size, borderRadius: 0.5 * size, backgroundColor: colorBorder },
      ]}
    >
      <TriangleWithShadow
        {...triangle}
        triangleTop={props.triangle1Top}
        triangleRight={props.triangle1Right}
        triangleLeft={props.triangle1Left}
        triangleBottom={props.triangle1Bottom}
      />
      <TriangleWithShadow
        {...triangle}
        triangleTop={props.triangle2Top}
        triangleRight={props.triangle2Right}
        triangleLeft={props.triangle2Left}
        triangleBottom={props.triangle2Bottom}
      />
      <TriangleWithShadow
        {...triangle}
        triangleTop={props.triangle3Top}
        triangleRight={props.triangle3Right}
        triangleLeft={props.triangle3Left}
        triangleBottom={props.triangle3Bottom}
      />
      <TriangleWithShadow
        {...triangle}
        triangleTop={props.triangle4Top}
        triangleRight={props.triangle4Right}
        triangleLeft={props.triangle4Left}
        triangleBottom={props.triangle4Bottom}
      />
      <View style={[styles.face, { borderRadius: 0.3 * size, backgroundColor: colorBackground }]}>
        <Text
          style={[
            fontSemibold ? c.fontSemibold : c.fontMedium,
            c.textCenter,
            { color: colorText, fontSize: 1.5 * size, margin: 0.45 * size },
          ]}
        >
          {text}
        </Text>
      </View>
    </Pressable>
  );
}

type TriangleProps = Required<TooltipColors> & {
  size: number;
  triangleTop?: Offset;
  triangleRight?: Offset;
  triangleLeft?: Offset;
  triangleBottom?: Offset;
};

/** A pointer: the face's colour within the rim's, so that the rim runs around it. */
function TriangleWithShadow({ size, colorBorder, colorBackground, ...sides }: TriangleProps) {
  // Only the four triangle props are left in `sides`, which is what makes the built key valid. If
  // several sides are set, the first in this order is taken and the others are ignored.
  const side = (["Top", "Right", "Left", "Bottom"] as const).find((name) => sides[`triangle${name}`]);
  if (!side) return null;
  const place = { side, offset: sides[`triangle${side}`]! };
  // With a size of 10 the rim's triangle is 12 high with its tip 9.6 outside, and the face's is 10
  // high with its tip 7 outside. The inner one thus reaches 3 into the box, past the padding of 2,
  // and opens the rim where the pointer joins the face. Swapping the two would hide the inner one.
  return (
    <>
      <Triangle {...place} color={colorBorder} height={1.2 * size} outside={0.96 * size} />
      <Triangle {...place} color={colorBackground} height={size} outside={0.7 * size} />
    </>
  );
}

type Side = "Top" | "Right" | "Left" | "Bottom";
type TriangleShape = { side: Side; offset: Offset; color: string; height: number; outside: number };

/** Twice as wide as it is high; its tip lies `outside` the box. */
function Triangle({ side, offset, color, height, outside }: TriangleShape) {
  const isUpright = side === "Top" || side === "Bottom";
  const edge = side.toLowerCase() as Lowercase<Side>;
  // The shape is made of borders around an empty view: the border towards the tip has no width,
  // the opposite one is coloured, and the two others stay transparent and form the slopes. The
  // negative margin centres the tip on the offset: with an offset of 40 and a height of 12, the
  // base runs from 28 to 52.
  return (
    <View
      style={[
        styles.triangle,
        { borderWidth: height, [`border${side}Width`]: 0, [`border${opposite[side]}Color`]: color },
        { [edge]: -outside, [isUpright ? "left" : "top"]: offset },
        isUpright ? { marginLeft: -height } : { marginTop: -height },
      ]}
    />
  );
}

const opposite = { Top: "Bottom", Bottom: "Top", Left: "Right", Right: "Left" } as const;

/**
 * The face grows to fill a box that is made higher than its text, so the rim keeps its thickness.
 * The shared centring style is flattened because spreading needs a plain object.
 */
const styles = StyleSheet.create({
  box: { position: "absolute" },
  face: { flexGrow: 1, ...StyleSheet.flatten(u.centerContent) },
  triangle: { position: "absolute", width: 0, height: 0, borderColor: "transparent" },
});
