/*
 * Checks which calls of handleHaptics reach the mocked impact under each vibration setting.
 */
import { impact } from "@/platform/haptics";
import { defaultGlobalSettings } from "./constants";
import { handleHaptics } from "./device";
import type { GlobalSettings } from "./records";
import { useStoreGlobalSettings } from "./stores";

jest.mock("@/platform/haptics");

// Both calls run in every row, so "CountingButtons" lets one through and "Omnipresent" two.
test.each<[GlobalSettings["vibration"], string[]]>([
  [{ intensity: "Disabled", location: "Omnipresent" }, []],
  [{ intensity: "Heavy", location: "CountingButtons" }, ["Heavy"]],
  [{ intensity: "Medium", location: "Omnipresent" }, ["Medium", "Medium"]],
])("with %j a tab and then a counting button vibrate %j", (vibration, impacts) => {
  useStoreGlobalSettings.setState({ globalSettings: { ...defaultGlobalSettings, vibration } });
  // The assertion compares the whole list of calls, so each row starts with none.
  jest.mocked(impact).mockClear();
  handleHaptics();
  handleHaptics("counter");
  expect(jest.mocked(impact).mock.calls.flat()).toEqual(impacts);
});
