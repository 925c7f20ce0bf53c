/*
 * Renders the score line against the real counter, settings and dialog stores, on fake timers, and
 * reads the outcome mainly from the counter store. A test sets up a game with play(), which also
 * switches from score to clock, then lets time go by with pass() and presses areas found by
 * accessibility label. Sound, vibration, icons and screen focus are replaced; the alerts gather in
 * one array, emptied before each test.
 */
import { act, create, type ReactTestRenderer } from "react-test-renderer";
import { defaultCounterSettings } from "@/core/constants";
import type { CounterSettings } from "@/core/records";
import { useStoreCounter, useStoreGlobalSettings, useStoreModal } from "@/core/stores";
import { makeGame, makePlayer } from "@/core/testing/games";
import type { CardStyles } from "@/hooks";
import { ScoreClock } from "./ScoreClock";

/**
 * Jest lifts the jest.mock calls above the imports and accepts these outer variables in their
 * factories because the names begin with "mock". They are read inside functions that run later,
 * once they have their values.
 */
let mockIsFocused = true;
jest.mock("@/components/text", () => ({ Icon: () => null }));
jest.mock("expo-router", () => ({ useIsFocused: () => mockIsFocused }));
const mockAlerts: string[] = [];
jest.mock("@/platform/timerSound", () => ({
  useTimerSound: () => ({ restart: () => mockAlerts.push("sound") }),
}));
jest.mock("@/platform/haptics", () => ({
  impact() {},
  errorNotification: () => mockAlerts.push("vibration"),
}));

const second = 1000;
const stylesCard = { heightLineCard: 40, borderRadiusButton: 8 } as CardStyles;
let view: ReactTestRenderer;

const card = (settings: CounterSettings) => (
  <ScoreClock
    player={makePlayer()}
    settings={settings}
    numberOfPlayers={1}
    stylesCard={stylesCard}
    gameId="game"
  />
);

const store = () => useStoreCounter.getState();
const time = () => store().currentPlayers[0]!.time;
const pass = (seconds: number) => act(() => jest.advanceTimersByTime(seconds * second));
const press = (label: string | RegExp) =>
  act(() => {
    // The label is tried as an unanchored pattern and the first match is pressed, so "-3" finds
    // the clock by the time in its label.
    const [area] = view.root.findAll(
      ({ props }) => props.onPress && new RegExp(label).test(props.accessibilityLabel),
    );
    area!.props.onPress();
  });
const showClock = () => press(/score Ada/);

function play(settings: Partial<CounterSettings>, startTime = 0) {
  const game = makeGame({
    players: [makePlayer({ time: startTime })],
    settings: { ...defaultCounterSettings, ...settings },
  });
  useStoreCounter.setState({ currentGame: game, currentPlayers: game.players });
  act(() => {
    view = create(card(game.settings));
  });
  showClock();
}

beforeEach(() => {
  jest.useFakeTimers();
  mockIsFocused = true;
  mockAlerts.length = 0;
});
afterEach(() => {
  // Unmounting comes first, so that a running clock clears its timeout while the fake timers that
  // made it are still in place.
  act(() => view.unmount());
  jest.useRealTimers();
});

test("a timer announces its end once, runs on below zero and starts anew with the next turn", () => {
  play({ clockValue: "instantTimer", instantTimerValue: 3 }, 3);
  pass(2);
  expect([time(), mockAlerts]).toEqual([1, []]);
  // The clock goes from 1 through 0 to -3. Only the step from above zero to zero announces the
  // end, hence one sound and one vibration.
  pass(4);
  expect([time(), mockAlerts]).toEqual([-3, ["sound", "vibration"]]);
  // Going back to the score unmounts the clock, and its cleanup puts the 3 back.
  press("-3");
  expect(time()).toBe(3);
  pass(5);
  expect(time()).toBe(3);
});

test("the end of a timer follows its own setting, and a timer at its end announces it when started", () => {
  const { globalSettings, setGlobalSettings } = useStoreGlobalSettings.getState();
  setGlobalSettings({
    ...globalSettings,
    timerEndAlert: "VibrationOnly",
    vibration: { ...globalSettings.vibration, intensity: "Disabled" },
  });
  // A timer that starts at 0 announces its end before the first tick, and does so here although
  // the general vibration is disabled.
  play({ clockValue: "continuousTimer" }, 0);
  expect(mockAlerts).toEqual(["vibration"]);
  setGlobalSettings(globalSettings);
});

test("seconds missed while the page slept are counted, and a device clock set back stops nothing", () => {
  play({ clockValue: "continuousTimer" }, 30);
  pass(1);
  jest.setSystemTime(Date.now() + 60 * second);
  pass(1);
  // The late tick counts 61 seconds in one call: 29 - 61 = -32, with a single announcement for the
  // end passed on the way.
  expect([time(), mockAlerts.length]).toEqual([-32, 2]);

  jest.setSystemTime(Date.now() - 3600 * second);
  pass(3);
  expect(time()).toBe(-35);
});

test("pauses and dialogs hold a clock, leaving the counter stops it", () => {
  play({ clockValue: "continuousStopwatch" });
  pass(2);
  act(() => store().updateGameStatus(false));
  pass(5);
  act(() => store().updateGameStatus(true));
  pass(1);
  expect(time()).toBe(3);

  act(() => useStoreModal.getState().openModalAlert({ title: "" }));
  pass(5);
  act(() => useStoreModal.getState().closeModal());
  pass(1);
  expect(time()).toBe(4);

  // Changing the variable renders nothing by itself; the pause that follows does. The lost focus
  // then cancels the resuming that the pause alone would have kept.
  mockIsFocused = false;
  act(() => store().updateGameStatus(false));
  mockIsFocused = true;
  act(() => store().updateGameStatus(true));
  pass(5);
  expect(time()).toBe(4);
  press("start stopwatch");
  pass(1);
  expect(time()).toBe(5);
});

test("the icon of a paused game's clock asks to resume, then both run", () => {
  play({ clockValue: "continuousStopwatch" });
  press("stop stopwatch");
  act(() => store().updateGameStatus(false));
  press("start stopwatch");
  act(() => {
    useStoreModal.getState().propsAlert.onConfirmPress?.();
    useStoreModal.getState().closeModal();
  });
  pass(2);
  expect([store().currentGame?.status, time()]).toEqual([true, 2]);
});

test("the clock of a game that was modified leaves the new one alone", () => {
  play({ clockValue: "instantTimer", instantTimerValue: 60 }, 60);
  pass(2);
  const settings: CounterSettings = {
    ...defaultCounterSettings,
    clockValue: "continuousTimer",
    continuousTimerValue: 90,
  };
  const players = [makePlayer({ time: 90 })];
  act(() =>
    useStoreCounter.setState({ currentGame: makeGame({ players, settings }), currentPlayers: players }),
  );
  // The new settings change the key, so the old clock unmounts. Its cleanup must not write its own
  // 60 over the 90.
  act(() => view.update(card(settings)));
  expect(time()).toBe(90);
  showClock();
  pass(1);
  expect(time()).toBe(89);
});
