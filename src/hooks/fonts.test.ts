/*
 * Tests the retries of settleFace on fake timers. The helper runs the pauses between attempts to
 * their end before it returns the face, which would otherwise stay pending.
 */
import { settleFace } from "./fonts";

jest.mock("@/platform/fontFiles", () => ({ fontFiles: {} }));
jest.useFakeTimers();

const settled = async (face: Promise<void>) => {
  await jest.runAllTimersAsync();
  return face;
};

test("a face that fails is tried again, and given up with an error in the console", async () => {
  const log = jest.spyOn(console, "error").mockImplementation();

  const late = jest.fn().mockRejectedValueOnce(new Error("offline")).mockResolvedValue(undefined);
  await settled(settleFace("Geist-Bold", late));
  expect(late).toHaveBeenCalledTimes(2);
  expect(log).not.toHaveBeenCalled();

  // All three attempts fail, yet the promise resolves and logs once.
  await settled(settleFace("Geist-Bold", jest.fn().mockRejectedValue(new Error("broken file"))));
  expect(log).toHaveBeenCalledTimes(1);
});
