import { StyleSheet, Text } from "react-native";
import { act, create, type ReactTestRenderer } from "react-test-renderer";
import { FittedText } from "./FittedText";

const name = "Ada";

test.each([
  ["a long name shrinks no further than it may", [400], undefined, 10],
  ["a name that fits keeps its size", [80], undefined, 20],
  ["a short name takes the size of a longer one beside it", [80, 125], ["Maximilian"], 16],
])("on phones %s", (_, widths, alike, fontSize) => {
  let view!: ReactTestRenderer;
  act(() => {
    view = create(
      <FittedText width={100} minimumFontScale={0.5} alike={alike} style={{ fontSize: 20 }}>
        {name}
      </FittedText>,
    );
  });
  const [measured] = view.root.findAll(({ type, props }) => type === Text && props.onTextLayout);
  const lines = widths.map((width) => ({ width, height: 24 }));
  act(() => measured!.props.onTextLayout({ nativeEvent: { lines } }));

  const shown = view.root.findAllByType(Text).at(-1)!;
  expect(StyleSheet.flatten(shown.props.style)).toMatchObject({ fontSize });
});
