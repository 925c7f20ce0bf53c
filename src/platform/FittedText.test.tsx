/*
 * Checks how a text is fitted to its box, by the style that the visible text ends up with. The
 * test renderer lays nothing out, so the first group hands in line widths as the system would
 * report them. The second group needs no measuring and tests lines with a height of their own.
 */
import { StyleSheet, Text, type TextStyle } from "react-native";
import { act, create, type ReactTestRenderer } from "react-test-renderer";
import { FittedText } from "./FittedText";
import type { FittedTextProps } from "./FittedText.types";

const name = "Ada";

const alike = ["Maximilian"];

/** Android draws each of the name's letters up to a pixel wider than measured; here a point has two. */
const room = 1.5;

// The widths belong to the name and then to the one beside it. With 125 in a box of 100 the share
// is 0.8, so 20 becomes 16. Where squeezing by 1.25 is allowed, 250 is fitted into 125: the share
// is 0.5, and the box is 125 wide before it is drawn at 0.8. At the smallest allowed size no room
// is added.
test.each<[string, number[], Partial<FittedTextProps>, TextStyle]>([
  ["a long name shrinks no further than it may", [400], {}, { fontSize: 10, width: 100 }],
  ["a name that fits keeps its size", [80], {}, { fontSize: 20 }],
  [
    "a short name takes the size of a longer one beside it",
    [80, 125],
    { alike },
    { fontSize: 16, width: 100 + room },
  ],
  [
    "all become narrower before they shrink",
    [80, 125],
    { alike, minimumFontScale: 0, mostSqueezed: 1.5 },
    { fontSize: 20, width: 125 + room, transform: [{ scaleX: 0.8 }] },
  ],
  [
    "they shrink once they are as narrow as they may be",
    [80, 250],
    { alike, minimumFontScale: 0, mostSqueezed: 1.25 },
    { fontSize: 10, width: 125 + room, transform: [{ scaleX: 0.8 }] },
  ],
])("on phones %s", (_, widths, props, style) => {
  let view!: ReactTestRenderer;
  act(() => {
    view = create(
      <FittedText width={100} minimumFontScale={0.5} {...props} style={{ fontSize: 20 }}>
        {name}
      </FittedText>,
    );
  });
  const [measured] = view.root.findAll(({ type, props }) => type === Text && props.onTextLayout);
  const lines = widths.map((width) => ({ width, height: 24 }));
  act(() => measured!.props.onTextLayout({ nativeEvent: { lines } }));

  // The hidden measuring text comes first, the visible one last.
  const shown = view.root.findAllByType(Text).at(-1)!;
  expect(StyleSheet.flatten(shown.props.style)).toMatchObject(style);
});

// Two lines in 60 points may be 30 high each, so 40 shrinks to 30 and the letters from 20 to 15.
// Close lines get a quarter of the letter size, 5, on both sides, hence 60 + 10 = 70.
test.each<[string, string, TextStyle, TextStyle]>([
  [
    "lines that are too high for the box shrink with their letters",
    "Long-\nest",
    { lineHeight: 40 },
    { fontSize: 15, lineHeight: 30 },
  ],
  [
    "the tails of letters have room below close lines, which stay in their place",
    "Long",
    { lineHeight: 20 },
    { fontSize: 20, lineHeight: 20, paddingVertical: 5, marginVertical: -5, maxHeight: 70 },
  ],
])("on phones %s", (_, text, own, expected) => {
  let view!: ReactTestRenderer;
  act(() => {
    view = create(
      <FittedText width={100} height={60} numberOfLines={2} style={{ fontSize: 20, ...own }}>
        {text}
      </FittedText>,
    );
  });
  const style = StyleSheet.flatten(view.root.findByType(Text).props.style);
  // The code stays a hair below or above the whole numbers because of Android's rounding, so they
  // are compared loosely.
  for (const [name, value] of Object.entries(expected)) expect(style[name]).toBeCloseTo(value, 1);
});
