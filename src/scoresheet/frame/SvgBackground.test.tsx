/*
 * Renders SvgBackground on two mocked screens and reads the transform of its last G.
 */
import { G } from "react-native-svg";
import { act, create, type ReactTestRenderer } from "react-test-renderer";
import { useStoreUI } from "@/core/stores";
import { SvgBackground } from "./SvgBackground";

/**
 * Jest lifts mock calls above the imports, and lets their factories name an outer variable like
 * this one for its mock prefix.
 */
let mockScreen: { widthScreen: number; heightScreen: number };
jest.mock("@/hooks/useDimensions", () => ({
  ...jest.requireActual("@/hooks/useDimensions"),
  useDimensions: () => mockScreen,
}));

// The larger ratio of screen to box sets the scale: 800 / 100 = 8 gives -80 / 8 = -10, and 1000 /
// 100 = 10 gives -8.
test.each([
  ["high", { widthScreen: 400, heightScreen: 800 }, -10],
  ["wide", { widthScreen: 1000, heightScreen: 800 }, -8],
])("on a %s screen a copy moved down shows the pattern at its place", async (_, screen, shift) => {
  mockScreen = screen;
  // Its box is 100 wide and 100 high.
  useStoreUI.setState({ backgroundLabel: "leaves" });
  let background!: ReactTestRenderer;
  await act(async () => {
    background = create(<SvgBackground translateY={80} />);
  });
  const pattern = background.root.findAllByType(G).at(-1)!;
  expect(pattern.props.transform).toBe(`translate(0 ${shift})`);
  await act(async () => background.unmount());
});
