/*
 * Mounts whole score sheets whose fields and texts are mocks: they draw nothing, but note what
 * they say in one shared list. That list tells both how often something was drawn and in which
 * order. Opening a sheet empties it just before the first drawing.
 */
import { SafeAreaProvider } from "react-native-safe-area-context";
import { act, create, type ReactTestRenderer } from "react-test-renderer";
import { findGameBySlug } from "@/core/catalogue";
import { useStoreCounter } from "@/core/stores";
import { makeGame, makePlayer } from "@/core/testing/games";
import { ScoreSheet } from "./ScoreSheet";

jest.mock("expo-router", () => ({ useFocusEffect: () => {} }));

/** How often each field and each text was drawn, by what it says. */
const drawn: string[] = [];
jest.mock("@/platform/TextInput", () => ({
  TextInput: (props: { accessibilityLabel: string }) => {
    drawn.push(props.accessibilityLabel);
    return null;
  },
}));
jest.mock("@/platform/FittedText", () => ({
  FittedText: ({ children }: { children: string }) => {
    drawn.push(children);
    return null;
  },
}));

/**
 * Without these the provider would wait for a measurement before it draws its children.
 */
const phone = {
  frame: { x: 0, y: 0, width: 390, height: 844 },
  insets: { top: 0, right: 0, bottom: 0, left: 0 },
};

let sheet: ReactTestRenderer;
afterEach(() => act(async () => sheet.unmount()));

const open = async (slug: string, names: string[]) => {
  const { name, scores } = findGameBySlug(slug)!;
  const players = names.map((player, seat) =>
    makePlayer({ name: player, uuid: player, position: seat + 1, scores: [...scores] }),
  );
  const game = makeGame({ counter: name.en, players });
  useStoreCounter.getState().setCurrentGame(game);
  drawn.length = 0;
  await act(async () => {
    sheet = create(
      <SafeAreaProvider initialMetrics={phone}>
        <ScoreSheet game={game} slug={slug} onPull={() => {}} />
      </SafeAreaProvider>,
    );
  });
};

test("a digit redraws its own field and its player's total", async () => {
  await open("brew", ["Ada", "Ben", "Cleo"]);
  const field = sheet.root.findByProps({ accessibilityLabel: "VP Tokens, Ben" });
  const type = (text: string) => act(async () => field.props.onChangeText(text));
  // The first digit's drawings are dropped, so that only a change from one number to another
  // counts.
  await type("1");
  drawn.length = 0;
  await type("12");
  // Digits sort before letters. Anything drawn twice would stand here twice.
  expect(drawn.sort()).toEqual(["12", "VP Tokens, Ben"]);
});

test.each(["abyss", "beer-and-bread", "new-york-slice", "space-lab", "symbiose"])(
  "the keyboard's arrows lead through one player's fields of %s, then through the other's",
  async (slug) => {
    await open(slug, ["Ada", "Ben"]);
    const players = drawn.flatMap((label) => label.match(/, (Ada|Ben)$/)?.[1] ?? []);
    // An empty list would pass the next check, too.
    expect(players.length).toBeGreaterThan(3);
    // Ada, Ada, Ben, Ben equals its sorted copy; Ada, Ben, Ada, Ben, drawn row by row, doesn't.
    expect(players).toEqual([...players].sort());
  },
);
