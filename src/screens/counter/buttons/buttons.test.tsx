/*
 * Draws the buttons of one card over the real stores and checks what presses do to scores, pending
 * points and dialogs. Each test calls show first, which sets the current game and then mounts the
 * card; after that, buttons are found by their label and the results read from the stores. Time is
 * simulated, so holds can be followed step by step.
 */
import { act, create, type ReactTestRenderer } from "react-test-renderer";
import { findGameByName } from "@/core/catalogue";
import { defaultCounterSettings, defaultGlobalSettings } from "@/core/constants";
import type { GameRecord, ScoreCells } from "@/core/records";
import { useStoreCounter, useStoreGlobalSettings, useStoreModal } from "@/core/stores";
import { makeGame, makePlayer } from "@/core/testing/games";
import { cardStyles } from "@/hooks/cardStyles";
import { screenMetrics } from "@/hooks/screenMetrics";
import { CardButtons } from "./CardButtons";
import { releaseHeldButtons } from "./heldButtons";

// An empty module takes the place of the timer's sound, which these tests do not need.
jest.mock("@/platform/timerSound", () => ({}));

const metrics = screenMetrics({ width: 390, height: 844, insets: { top: 0, bottom: 0 } }, "portrait");
const stylesCard = cardStyles(3, metrics, "portrait");

let card: ReactTestRenderer;

/**
 * The game is set before the card is drawn, because the buttons read the live player from the
 * store. Fields in game override the defaults, such as status for a paused game.
 */
const show = async (scores: ScoreCells, game: Partial<GameRecord> = {}) => {
  const player = makePlayer({ scores });
  useStoreCounter.getState().setCurrentGame(makeGame({ players: [player], ...game }));
  await act(async () => {
    card = create(
      <CardButtons
        player={player}
        settings={defaultCounterSettings}
        numberOfPlayers={3}
        stylesCard={stylesCard}
        gameId="game"
      />,
    );
  });
};

/**
 * Nested components can carry the same role; without deep, only the outermost match of each button
 * is taken.
 */
const buttons = () => card.root.findAllByProps({ accessibilityRole: "button" }, { deep: false });
const labels = () => buttons().map(labelOf);
/**
 * Leaves just the text of the button: "+5 points\nAda" becomes "+5".
 */
const labelOf = ({ props }: { props: { accessibilityLabel?: string } }) =>
  props.accessibilityLabel?.replace(" points\nAda", "");
/**
 * Looked up anew at each call, since labels and handlers change with the state; an unknown label
 * throws.
 */
const button = (label: string) => buttons().find((one) => labelOf(one) === label)!.props;
const press = (label: string) => act(async () => button(label).onPress());
const wait = (milliseconds: number) => act(async () => jest.advanceTimersByTime(milliseconds));

const ada = () => useStoreCounter.getState().currentPlayers[0]!;
const alert = () => {
  const { visible, propsAlert } = useStoreModal.getState();
  return visible ? propsAlert : undefined;
};

// A dialog left open by the test before would keep a hold from starting.
beforeEach(() => {
  jest.useFakeTimers();
  useStoreModal.getState().closeModal();
  useStoreGlobalSettings.setState({ globalSettings: defaultGlobalSettings });
});
// Unmounted while the simulated clock still runs, so that a held button clears its interval on the
// clock that made it.
afterEach(async () => {
  await act(async () => card.unmount());
  jest.useRealTimers();
});

test("the left hand has both rows turned round", async () => {
  await show([0]);
  expect(labels()).toEqual(["0", "+1", "+5", "+10", "X", "-1", "-5", "-10"]);
  await act(async () =>
    useStoreGlobalSettings.setState({
      globalSettings: { ...defaultGlobalSettings, handedness: "leftHanded" },
    }),
  );
  // Each row is reversed by itself: zero and undo move to the right end, and no button changes
  // rows.
  expect(labels()).toEqual(["+10", "+5", "+1", "0", "-10", "-5", "-1", "X"]);
});

test("pending points show until a press adds them; taken back, they can be added as a turn of 0", async () => {
  await show([10]);
  await press("+5");
  await press("-1");
  // 5 - 1 = 4 is pending, so the button reads "+4", and the press makes 10 + 4 = 14.
  await press("+4");
  expect(ada().scores).toEqual([10, 14]);

  await press("+1");
  await press("0");
  expect(ada().scores).toEqual([10, 14]);
  // The player still counts as entering after taking the points back, so the button reads "+0" and
  // not "X".
  await press("+0");
  expect(ada().scores).toEqual([10, 14, 14]);
  await press("0");
  expect(ada().scores).toEqual([10, 14, 14, 14]);
  expect(labels()).toContain("X");
});

test.each([
  ["its release", () => button("-10").onPressOut()],
  ["leaving the counter", releaseHeldButtons],
  ["a dialog", () => useStoreModal.getState().openModalHelp({ title: "", text: "" })],
  ["the card's end", () => card.unmount()],
])("a held button adds its multiple twice a second until %s", async (_, end) => {
  await show([0]);
  await act(async () => button("-10").onLongPress());
  // The first step comes at once, before any time passes: -10 times the multiple of 100.
  expect(ada().points).toBe(-1000);
  await wait(1000);
  // Two more steps at 500 and 1000 milliseconds: -1000 - 2 * 1000 = -3000.
  expect(ada().points).toBe(-3000);
  await act(async () => end());
  await wait(2000);
  expect(ada().points).toBe(-3000);
});

test.each([
  ["a game of one's own", "", [0]],
  ["a published game, whose blank sheet is no turn", "Agricola", findGameByName("Agricola")!.scores],
])("after 200 turns of %s the player is told, and nothing more is added", async (_, counter, start) => {
  // One turn short of the limit of 200; the cells at the start come on top and do not count.
  await show([...start, ...Array(199).fill(0)], { counter });
  // +1 and -1 cancel out, so "0" finds no pending points and adds turn 200, still without a
  // dialog.
  for (const label of ["+1", "-1", "0"]) await press(label);
  expect(alert()).toBeUndefined();
  for (const add of [
    button("+0").onPress,
    button("+1").onPress,
    button("+1").onLongPress,
    button("0").onPress,
  ]) {
    // Closed before each try, so that the alert found afterwards comes from this very press, and
    // so that the hold is not ignored.
    useStoreModal.getState().closeModal();
    await act(async () => add());
    expect(alert()?.subtitle).toContain("200");
  }
  // The refused hold opened a dialog, which ended its repetition; had it gone on, two more steps
  // would fall into this time.
  await wait(1000);
  expect(ada()).toMatchObject({ points: 0, scores: { length: start.length + 200 } });
});

test("the last turn is undone when the player says yes, the initial score never", async () => {
  await show([10, 15]);
  await press("X");
  // Nothing is deleted until the dialog is confirmed.
  expect(ada().scores).toEqual([10, 15]);
  await act(async () => alert()!.onConfirmPress!());
  expect(ada().scores).toEqual([10]);
  await press("X");
  expect(alert()).toMatchObject({ subtitle: "No entry to delete." });
});

test("on a paused game a press only asks to resume it", async () => {
  await show([0], { status: false });
  await press("+5");
  expect(ada().points).toBe(0);
  // Confirming resumes the game but does not make up for the earlier press, so the second +5 gives
  // 5 and not 10.
  await act(async () => alert()!.onConfirmPress!());
  await press("+5");
  expect(ada().points).toBe(5);
});
