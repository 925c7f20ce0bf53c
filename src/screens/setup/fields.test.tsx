/*
 * Tests the setup fields inside their real form providers, against the real settings and players
 * stores. A test shows some fields, types, leaves or touches them through the helpers, and then
 * compares the stores with what the inputs show. The recurring pattern is that leaving a field
 * saves its text and empties it, so that the stored value returns as the placeholder. The helpers
 * share one rendered screen, so show has to come before any of them. Time is faked and moves on
 * through wait.
 */
import { Profiler, type ReactElement } from "react";
import { useFieldArray } from "react-hook-form";
import { Keyboard, TextInput } from "react-native";
import { act, create, type ReactTestRenderer } from "react-test-renderer";
import { InputBoolean } from "@/components/fields/choices/InputBoolean";
import { InputDisplayOrder } from "@/components/fields/choices/InputDisplayOrder";
import { InputClock } from "@/components/fields/clock/InputClock";
import { InputText } from "@/components/fields/InputText";
import { InputPlayer } from "@/components/fields/player/InputPlayer";
import { defaultCounterSettings, defaultPlayers, fieldsInfos } from "@/core/constants";
import { useStoreCounterSettings, useStorePlayers } from "@/core/stores";
import { RhfProviderDefaultPlayers, RhfProviderDefaultSettings } from "@/screens/setup/providers";

// Loaded at the first check, which no test should have to wait for.
import "@/screens/setup/providers/checks";

// Jest lifts these calls above the imports, so the fields already load the replacements.
jest.mock("@/platform/keyValueStore");
jest.mock("@/components/fields/showErrors");
jest.mock("@/platform/timerSound", () => ({}));
jest.mock("react-native-keyboard-controller", () => require("react-native-keyboard-controller/jest"));

/**
 * Set by show and read by the helpers below; one test has one screen.
 */
let screen: ReactTestRenderer;

const show = (fields: ReactElement) =>
  act(async () => {
    // Created within an asynchronous act, so effects and resolved promises are worked off before a
    // test goes on.
    screen = create(fields);
  });

/**
 * Searched anew at each call, because a redraw brings new props and a swap another order.
 */
const inputs = () => screen.root.findAllByType(TextInput);
const input = (index = 0) => inputs()[index]!.props;
const type = (text: string, index = 0) => act(async () => input(index).onChangeText(text));
const leave = (index = 0) => act(async () => input(index).onBlur());
/**
 * Calls the handler of the first node that has both the label and an onPress, as the same label
 * can sit on several nested nodes. An unknown label fails the test here.
 */
const touch = (label: string) =>
  act(async () => {
    const [control] = screen.root.findAll(({ props }) => props.accessibilityLabel === label && props.onPress);
    control!.props.onPress();
  });
/**
 * Runs the timers due in that time inside act, so the redraws they cause are done when it
 * resolves.
 */
const wait = (milliseconds: number) => act(() => jest.advanceTimersByTimeAsync(milliseconds));

const stored = () => useStoreCounterSettings.getState().counterSettings;

// Stores outlive a test, so both get their defaults back before the next form is shown.
beforeEach(() => {
  jest.useFakeTimers();
  useStoreCounterSettings.setState({ counterSettings: defaultCounterSettings });
  useStorePlayers.setState({ customizedPlayers: defaultPlayers });
});
// A screen left mounted would go on listening to the stores that the next test resets.
afterEach(() => act(async () => screen.unmount()));

/** Shows what is stored, as the default settings' screen does. */
function Delay() {
  const { delayBeforeAddingPointsValue } = useStoreCounterSettings((state) => state.counterSettings);
  return (
    <InputText
      nameValue="delayBeforeAddingPointsValue"
      placeholder={String(delayBeforeAddingPointsValue)}
      autoSave
    />
  );
}

function Players() {
  // The rows and their swap belong to the form around them; the id as key keeps an input with its
  // row when the rows move.
  const { fields, swap } = useFieldArray({ name: "players" });
  return fields.map(({ id }, index) => (
    <InputPlayer key={id} index={index} origin="defaultPlayers" swap={swap} numberOfPlayers={12} autoSave />
  ));
}

test("a default setting saves itself when it is left, and shows as the placeholder", async () => {
  await show(
    <RhfProviderDefaultSettings>
      <Delay />
    </RhfProviderDefaultSettings>,
  );
  // The decimal comma is accepted: "2,5" is stored as the number 2.5.
  await type("2,5");
  await leave();
  expect(stored()).toEqual({ ...defaultCounterSettings, delayBeforeAddingPointsValue: 2.5 });
  expect(input()).toMatchObject({ value: "", placeholder: "2.5" });
});

test("the save of one field leaves alone what is typed into the next", async () => {
  await show(
    <RhfProviderDefaultSettings>
      <Delay />
      <InputText nameValue="scoreInitialValue" placeholder="" autoSave />
    </RhfProviderDefaultSettings>,
  );
  await type("5");
  await leave();
  await type("1", 1);
  // Time enough for a late reset after the first save, which would wipe the "1" just typed.
  await wait(500);
  expect(input(1).value).toBe("1");
  await type("12", 1);
  await leave(1);
  expect(stored()).toMatchObject({ delayBeforeAddingPointsValue: 5, scoreInitialValue: 12 });
  expect(input(1).value).toBe("");
});

test("refused input is shown as such, dropped when it is left, and never saved", async () => {
  await show(
    <RhfProviderDefaultSettings>
      <Delay />
    </RhfProviderDefaultSettings>,
  );
  // One above the limit of 10 seconds, so the message appears while typing, before the field is
  // left.
  await type("11");
  expect(JSON.stringify(screen.toJSON())).toContain("Cannot exceed 10s.");
  await leave();
  expect(input().value).toBe("");
  // Compares identity, not content: even an equal copy would show that something had been written.
  expect(stored()).toBe(defaultCounterSettings);
});

test("a default player's name is saved with all others and becomes the placeholder", async () => {
  await show(
    <RhfProviderDefaultPlayers>
      <Players />
    </RhfProviderDefaultPlayers>,
  );
  await type("Ada", 2);
  await leave(2);
  // The whole list is compared, so a save that dropped or renamed another player would be noticed.
  expect(useStorePlayers.getState().customizedPlayers.map(({ name }) => name)).toEqual(
    defaultPlayers.map(({ name }, index) => (index === 2 ? "Ada" : name)),
  );
  expect(input(2)).toMatchObject({ value: "", placeholder: "Ada" });

  // Moves the third row up to second place, which takes Ada to index 1, where "Bo" is typed over
  // her. The unnamed player pushed down to index 2 is then called by the new position, "Player 3
  // Name?".
  await touch("3\nup");
  await type("Bo", 1);
  expect(
    inputs()
      .map(({ props }) => props.value || props.placeholder)
      .slice(0, 3),
  ).toEqual(["Player 1 Name?", "Bo", "Player 3 Name?"]);
});

// Bob's row is being edited when Cleo's moves above it. "Zed" is valid and moves down as the new
// name; 51 letters are refused, so Bob moves down under the old one.
test.each([
  { typed: "Zed", names: ["Ann", "Cleo", "Zed", "Dan"] },
  { typed: "x".repeat(51), names: ["Ann", "Cleo", "Bob", "Dan"] },
])("a name still being typed is finished in its own row before the rows move", async ({ typed, names }) => {
  const before = ["Ann", "Bob", "Cleo", "Dan"];
  useStorePlayers.setState({
    customizedPlayers: defaultPlayers.map((player, index) => ({ ...player, name: before[index] ?? "" })),
  });
  await show(
    <RhfProviderDefaultPlayers>
      <Players />
    </RhfProviderDefaultPlayers>,
  );
  await type(typed, 1);
  // Closing the keyboard takes the focus from the input, which the test renderer does not do by
  // itself. The arrow must therefore dismiss the keyboard before it swaps, or the blur would reach
  // the wrong row.
  jest.spyOn(Keyboard, "dismiss").mockImplementationOnce(() => input(1).onBlur());
  await touch("3\nup");
  // Value and placeholder are joined, so text left behind in a field would show up beside the
  // name.
  expect(
    inputs()
      .slice(0, 4)
      .map(({ props }) => props.value + props.placeholder),
  ).toEqual(names);
});

test("an order unknown to the application shows as the standard one, and a touch leads on", async () => {
  // The cast lets a value through that the type forbids, as a store could hold one at run time.
  const counterSettings = { ...defaultCounterSettings, displayOrderValue: "zigzag" as "standard" };
  useStoreCounterSettings.setState({ counterSettings });
  await show(
    <RhfProviderDefaultSettings>
      <InputDisplayOrder autoSave />
    </RhfProviderDefaultSettings>,
  );
  await touch("Standard");
  await wait(200);
  expect(stored().displayOrderValue).toBe("ranking");
});

// In faked time the touches come at 0, 100 and 300 ms. The first turns true into false, the second
// comes too soon and is ignored, and the third turns it back to true.
test("two quick touches flip a setting once, and it is saved", async () => {
  const field = fieldsInfos.find(({ slug }) => slug === "rankingCriterion")!;
  await show(
    <RhfProviderDefaultSettings>
      <InputBoolean field={field} autoSave />
    </RhfProviderDefaultSettings>,
  );
  await touch("Highest Score Wins");
  await wait(100);
  await touch("Lowest Score Wins");
  await wait(100);
  expect(stored().rankingCriterionValue).toBe(false);
  await wait(100);
  await touch("Lowest Score Wins");
  await wait(200);
  expect(stored().rankingCriterionValue).toBe(true);
});

test("the step to the next clock saves the seconds typed before, or drops refused ones", async () => {
  useStoreCounterSettings.setState({
    counterSettings: { ...defaultCounterSettings, clockValue: "instantTimer" },
  });
  await show(
    <RhfProviderDefaultSettings>
      <InputClock counterSettings={defaultCounterSettings} autoSave />
    </RhfProviderDefaultSettings>,
  );
  await type("90");
  // The label still names the 60 seconds of the settings passed in, although 90 is typed.
  await touch("Instant Timer, 60s?");
  expect(stored()).toMatchObject({ clockValue: "continuousTimer", instantTimerValue: 90 });

  // Too many seconds to be accepted, so the stored 600 stays.
  await type("360000");
  await touch("Continuous Timer, 600s?");
  expect(stored()).toMatchObject({ clockValue: "continuousTimer", continuousTimerValue: 600 });
});

test("a keystroke redraws its own field only", async () => {
  const redrawn: string[] = [];
  const names = ["scoreInitialValue", "gameNameValue", "dice1Value"] as const;
  await show(
    <RhfProviderDefaultSettings>
      {names.map((name) => (
        <Profiler key={name} id={name} onRender={(id) => redrawn.push(id)}>
          <InputText nameValue={name} placeholder="" />
        </Profiler>
      ))}
    </RhfProviderDefaultSettings>,
  );
  // Forgets the first drawing of all three fields, which would hide what the keystrokes cause.
  redrawn.length = 0;
  await type("a", 1);
  await type("ab", 1);
  // A set, because the number of redraws per keystroke does not matter here, just whose they are.
  expect(new Set(redrawn)).toEqual(new Set(["gameNameValue"]));
});
