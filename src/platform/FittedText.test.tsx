import { StyleSheet, Text, type TextStyle } from "react-native";
import { act, create, type ReactTestRenderer } from "react-test-renderer";
import { FittedText } from "./FittedText";
import type { FittedTextProps } from "./FittedText.types";

const name = "Ada";

const alike = ["Maximilian"];

test.each<[string, number[], Partial<FittedTextProps>, TextStyle]>([
  ["a long name shrinks no further than it may", [400], {}, { fontSize: 10 }],
  ["a name that fits keeps its size", [80], {}, { fontSize: 20 }],
  ["a short name takes the size of a longer one beside it", [80, 125], { alike }, { fontSize: 16 }],
  [
    "all become narrower before they shrink",
    [80, 125],
    { alike, minimumFontScale: 0, mostSqueezed: 1.5 },
    { fontSize: 20, width: 125, transform: [{ scaleX: 0.8 }] },
  ],
  [
    "they shrink once they are as narrow as they may be",
    [80, 250],
    { alike, minimumFontScale: 0, mostSqueezed: 1.25 },
    { fontSize: 10, width: 125, transform: [{ scaleX: 0.8 }] },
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

  const shown = view.root.findAllByType(Text).at(-1)!;
  expect(StyleSheet.flatten(shown.props.style)).toMatchObject(style);
});
