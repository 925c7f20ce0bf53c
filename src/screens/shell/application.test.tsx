/*
 * Runs the real application under Jest, with its own routes, stores and storage, and presses its
 * controls by their labels. Both tests call start, which renders the root on fake timers, then
 * alternate press and pass, as nothing timed happens until pass moves the clock. What the screens
 * show is read from the rendered tree, and what was counted from storage.
 */
import "react-native-gesture-handler/jestSetup";
import { ExpoRoot } from "expo-router";
import { requireContext } from "expo-router/build/testing-library/context-stubs";
import { Text } from "react-native";
import { act, create, type ReactTestRenderer } from "react-test-renderer";
import { defaultGlobalSettings } from "@/core/constants";
import { addGlobalSettings, getAllGames } from "@/core/storage";

jest.mock("react-native-screens", () => ({
  ...jest.requireActual("react-native-screens"),
  enableScreens() {},
}));
// Gives the screen fixed measures, on which the layout and so the place of the tab bar depend.
jest.mock("react-native-safe-area-context", () => ({
  ...jest.requireActual("react-native-safe-area-context"),
  useSafeAreaFrame: () => ({ x: 0, y: 0, width: 390, height: 844 }),
  useSafeAreaInsets: () => ({ top: 47, bottom: 34, left: 0, right: 0 }),
}));

/** A device animates on another thread, and the screen fails when something used there can't be copied. */
jest.mock("react-native-reanimated", () => {
  const library = jest.requireActual("react-native-reanimated");
  // Functions count only when they are worklets, and objects only when plain: a Date fails by its
  // prototype, while numbers, null and shared values pass. Functions inside a plain object are let
  // through.
  const isCopied = (value: unknown): boolean => {
    if (typeof value === "function") return "__workletHash" in value;
    if (typeof value !== "object" || value === null || "_isReanimatedSharedValue" in value) return true;
    const isPlain = Array.isArray(value) || Object.getPrototypeOf(value) === Object.prototype;
    return isPlain && Object.values(value).every((part) => typeof part === "function" || isCopied(part));
  };
  // Wraps a hook so that each variable its first function captures is checked before the real hook
  // runs; the error names the variable.
  const checked =
    (hook: string) =>
    (animation: { __closure: object }, ...others: unknown[]) => {
      for (const [name, value] of Object.entries(animation.__closure)) {
        if (!isCopied(value)) throw new Error(`An animation can't use ${name}`);
      }
      return library[hook](animation, ...others);
    };
  const hooks = ["useAnimatedStyle", "useDerivedValue", "useAnimatedReaction", "useAnimatedScrollHandler"];
  return { ...library, ...Object.fromEntries(hooks.map((hook) => [hook, checked(hook)])), __esModule: true };
});

const routes = requireContext(`${process.cwd()}/src/app`);
// Here, as the first run translates all of the code, which takes longer than a test may.
routes.keys().forEach(routes);

let application: ReactTestRenderer;

const start = async (context: typeof routes) => {
  // The four named here stay real, so that awaited work can go on while the clock stands still.
  jest.useFakeTimers({ doNotFake: ["nextTick", "performance", "queueMicrotask", "setImmediate"] });
  addGlobalSettings({ ...defaultGlobalSettings, tutorial: false });
  await act(async () => {
    application = create(<ExpoRoot context={context} location="/" />);
  });
  // Longer than the second after which TabLayout loads the score sheets.
  await pass(2);
};

const pass = (seconds: number) =>
  act(async () => {
    jest.advanceTimersByTime(1000 * seconds);
  });

/**
 * Several nested elements can carry the same label and handler, so the first match is taken. The
 * handler is called straight from its props; layout and covering views play no part.
 */
const press = async (label: string) => {
  const [control] = application.root.findAll(
    ({ props }) => props.onPress && (props.accessibilityLabel ?? props["aria-label"]) === label,
  );
  if (!control) throw new Error(`There is no ${label}`);
  await act(async () => control.props.onPress());
  await pass(1);
};

const shows = (text: string) => application.root.findAll(({ props }) => props.children === text).length > 0;

test("on a phone a game is set up, launched, counted and found in the history", async () => {
  // Watches from before the launch until after the unmount, so one warning on the way fails the
  // test.
  const complaints = [jest.spyOn(console, "error"), jest.spyOn(console, "warn")];
  await start(routes);

  await press("Let's Start!");
  await press("+10 points\nPlayer 2");
  expect(shows("+10")).toBe(true);
  await pass(5);
  const [game] = getAllGames();
  expect(game?.players.find(({ name }) => name === "Player 2")?.scores).toEqual([0, 10]);

  await press("History");
  await press("Charts");
  await press("Settings");
  expect(shows("Settings")).toBe(true);
  act(() => application.unmount());
  for (const complaint of complaints) expect(complaint).not.toHaveBeenCalled();
}, 60_000);

/**
 * Outside the component, so that the test can mend the screen between two visits.
 */
let isBroken = true;
const Fragile = () => {
  if (isBroken) throw new Error("A bad value");
  return <Text>Mended</Text>;
};

test("a screen that fails says so, leaves the others alone and is tried again at the next visit", async () => {
  jest.spyOn(console, "error").mockImplementation(() => {});
  const route = (key: string) => (key.endsWith("history.tsx") ? { default: Fragile } : routes(key));
  // Gives the wrapper what routes carries besides being callable.
  await start(Object.assign(route, routes));

  await press("History");
  expect(shows("Update the app and try again.")).toBe(true);
  await press("Settings");
  expect(shows("Haptic Feedback")).toBe(true);
  // Mended while Settings is in front; the focus on returning makes ScreenError call retry.
  isBroken = false;
  await press("History");
  expect(shows("Mended")).toBe(true);
  act(() => application.unmount());
}, 60_000);
