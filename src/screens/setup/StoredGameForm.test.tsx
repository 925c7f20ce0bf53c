/*
 * Mounts `StoredGameForm` with a tiny screen that exposes the form, then changes the stored game
 * or picks a catalogue game and reads the form's values. A mocked router stands in for navigation:
 * a number says which visit is going on, and a negative one means that the screen is out of focus.
 * The tests share the `form` variable, which is set anew at each render of the screen.
 */
import * as router from "expo-router";
import { type UseFormReturn, useFormContext } from "react-hook-form";
import { act, create } from "react-test-renderer";
import { defaultCounterSettings } from "@/core/constants";
import type { GameFormValues, GameRecord } from "@/core/records";
import { useStoreGames, useStoreModal } from "@/core/stores";
import { makeGame, makePlayer } from "@/core/testing/games";
import { useCatalogueGame } from "./hooks/useCatalogueGame";
import { useGameRhf } from "./hooks/useGameRhf";
import { StoredGameForm } from "./StoredGameForm";

// Loaded at the first check, which no test should have to wait for.
import "./providers/checks";

jest.mock("@/components/fields/showErrors");
jest.mock("@/platform/keyboard", () => ({ dismissKeyboard: jest.fn() }));
// The modules are required inside the factory because Jest hoists this call above the imports.
jest.mock("expo-router", () => {
  const { useEffect } = jest.requireActual("react");
  const useVisit = jest.requireActual("zustand").create(() => 0);
  // Runs the effect at each new visit and its cleanup when the visit ends, like the real hook on
  // focus and blur. The directive keeps the React Compiler away from it.
  const useFocusEffect = (effect: () => void) => {
    "use no memo";
    const visit = useVisit();
    useEffect(() => (visit < 0 ? undefined : effect()), [effect, visit]);
  };
  return { useFocusEffect, useVisit, useLocalSearchParams: () => ({ gameId: "game" }) };
});
/**
 * The real module's types don't know `useVisit`, which only the mock exports.
 */
const { useVisit } = router as unknown as { useVisit: { setState(visit: number): void } };

let form: UseFormReturn<GameFormValues>;

function Screen({ game }: { game: GameRecord }) {
  form = useFormContext<GameFormValues>();
  useGameRhf();
  useCatalogueGame(game.settings.gameNameValue);
  return null;
}

const away = -1;
/**
 * The async `act` waits until the effects and the updates they cause are done, so the form can be
 * read right after it.
 */
const visit = (number: number) => act(async () => useVisit.setState(number));

const store = (game: Partial<GameRecord>) =>
  act(async () => useStoreGames.setState({ games: [makeGame(game)] }));

const open = async (game: Partial<GameRecord> = {}) => {
  await store(game);
  await act(async () => {
    create(<StoredGameForm Screen={Screen} />);
  });
};

test("every visit takes the game as it was played by then, and keeps edits of an unplayed one", async () => {
  await open();
  await act(async () => form.setValue("players.0.name", "Bea"));
  // The stored game is still the same object, so the new visit leaves the typed name alone.
  await visit(1);
  expect(form.getValues("players.0")).toMatchObject({ name: "Bea", scores: [0] });

  // While away there is no subscription, so the turn with 7 points is noticed only at visit 2,
  // where the game is taken anew and the typed name is dropped.
  await visit(away);
  await store({ players: [makePlayer({ scores: [0, 7] })] });
  await visit(2);
  expect(form.getValues("players.0")).toMatchObject({ name: "", scores: [0, 7] });
  // Played on in another tab of the browser, which leaves alone what is typed; a change of the game itself doesn't.
  await act(async () => form.setValue("players.0.name", "Cleo"));
  // Only scores, times, duration and status differ here, so `unlessOnlyPlayed` keeps the known
  // game and "Cleo" stays. The renamed player after that is a real change: the form is filled
  // again and "Eve" becomes the placeholder.
  const playedOn = {
    players: [makePlayer({ scores: [0, 7, 9], time: 1 })],
    updatedAt: new Date().toUTCString(),
  };
  await store({ ...playedOn, duration: 60_000, status: false });
  expect(form.getValues("players.0.name")).toBe("Cleo");
  await store({ players: [makePlayer({ name: "Eve", scores: [0, 7, 9] })] });
  expect(form.getValues("players.0")).toMatchObject({ name: "", placeholder: "Eve", scores: [0, 7, 9] });
});

/**
 * Sets the name the way the modal does, through the setter that the form has registered in the
 * store.
 */
const pick = (name: string) => act(async () => useStoreModal.getState().setValue?.("gameNameValue", name));

test("a picked catalogue game fills the form in front and lends it its settings", async () => {
  // The stored criterion is false, so the true after the pick can only come from the catalogue,
  // and the false after clearing the name only from the stored game.
  await open({ settings: { ...defaultCounterSettings, rankingCriterionValue: false } });

  await pick("7 Wonders Duel™");
  expect(form.getValues()).toMatchObject({
    numberOfPlayersValue: "2",
    rankingCriterionValue: true,
    durationCalculationValue: false,
  });
  await pick("");
  expect(form.getValues()).toMatchObject({ rankingCriterionValue: false, durationCalculationValue: true });
});

test("a game picked in place of a stored catalogue game brings its own winner", async () => {
  const settings = {
    ...defaultCounterSettings,
    gameNameValue: "Rebel Princess",
    rankingCriterionValue: false,
  };
  // Starts with a catalogue name already stored, so clearing the pick must return to the stored
  // false and not to the true that Agricola brought.
  await open({ settings });
  await pick("Agricola™");
  expect(form.getValues("rankingCriterionValue")).toBe(true);
  await pick("");
  expect(form.getValues("rankingCriterionValue")).toBe(false);
});

test("a form that is reset while a game is picked keeps its own settings", async () => {
  await open();
  // The typed false would return if the pick were merely undone; the reset has to win and bring
  // back true.
  await act(async () => form.setValue("rankingCriterionValue", false));
  await pick("Agricola™");
  await act(async () => form.reset());
  expect(form.getValues()).toMatchObject({ gameNameValue: "", rankingCriterionValue: true });
});
