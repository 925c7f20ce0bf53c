/*
 * Submits the two default forms, settings and players, through their auto-save functions and
 * checks what ends up stored. Each test builds a form's starting values, changes some of them,
 * submits, and reads the result back from storage. The stores' state is then compared with
 * storage, because a save has to reach both.
 */
import { onSubmitDP, onSubmitDS } from "@/components/fields/autoSave";
import { defaultCounterSettings, defaultGlobalSettings, defaultPlayers } from "@/core/constants";
import { getCounterSettings, getGlobalSettings, getPlayers } from "@/core/storage";
import { useStoreCounterSettings, useStoreGlobalSettings, useStorePlayers } from "@/core/stores";
import { keyValueStore } from "@/platform/keyValueStore";
import { generateDefaultValuesDP, generateDefaultValuesDS } from "./builders/startingValues";
import { createDynamicSchema } from "./schemas";

beforeEach(() => keyValueStore.clearAll());

test("default settings are saved with their eyes, and nothing else changes", () => {
  const { fieldsVisible } = defaultGlobalSettings;
  const form = generateDefaultValuesDS(defaultCounterSettings, fieldsVisible);
  // Typed fields left at "" keep their default, while "2,5" is read with a decimal comma and
  // stored as the number 2.5.
  onSubmitDS(
    createDynamicSchema(defaultCounterSettings).parse({
      ...form,
      delayBeforeAddingPointsValue: "2,5",
      incrementsUpField: true,
      dateField: true,
    }),
  );
  expect(getCounterSettings()).toEqual({ ...defaultCounterSettings, delayBeforeAddingPointsValue: 2.5 });
  // The eyes for increments up and down both end up open, though the test sets only the first.
  expect(getGlobalSettings()).toEqual({
    ...defaultGlobalSettings,
    fieldsVisible: { ...fieldsVisible, incrementsUpField: true, incrementsDownField: true },
  });
  expect(useStoreCounterSettings.getState().counterSettings).toEqual(getCounterSettings());
  expect(useStoreGlobalSettings.getState().globalSettings).toEqual(getGlobalSettings());
});

test("default players are saved in the order of their rows, and only when something changed", () => {
  const { players } = generateDefaultValuesDP(defaultPlayers);
  onSubmitDP({ players });
  // Null depends on the store being cleared before each test: an unchanged submit writes nothing.
  expect(getPlayers()).toBeNull();

  const [first, second, ...rest] = players;
  // The first two rows swap places. One has a typed name, the other only a placeholder, which is
  // stored because its name is empty; colours move with their rows.
  onSubmitDP({ players: [{ ...second!, name: "Ben" }, { ...first!, placeholder: "Ada" }, ...rest] });
  expect(getPlayers()?.slice(0, 3)).toEqual([
    { name: "Ben", color: "orange" },
    { name: "Ada", color: "red" },
    { name: "", color: "yellow" },
  ]);
  expect(useStorePlayers.getState().customizedPlayers).toEqual(getPlayers());
});
