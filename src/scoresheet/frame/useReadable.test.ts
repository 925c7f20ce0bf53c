/*
 * Checks that letters of one colour share a tone as long as one can be read on all their rows, and
 * part ways otherwise. Each case gives row colours and a letter colour, from which tonesOn builds
 * a small light sheet.
 */
import type { Look } from "../style/specificStyle";
import { readableIn } from "./useReadable";

const white = "#fafafa";
const black = "#0a0a0a";
const grey = "#666666";

/** The tones of points that share one colour, in rows on these grounds. */
function tonesOn(grounds: string[], color: string) {
  const backgroundColor = Object.fromEntries(grounds.map((ground, row) => [`scoreLine${row + 1}`, ground]));
  const items = grounds.map(() => ({ type: "text", content: "" }) as const);
  const sheet = {
    look: { backgroundColor } as Look,
    mode: "light",
    game: { style: {}, items },
    players: [],
  } as const;
  // Shared tones are remembered by sheet object; the spread makes a new one for each row, so every
  // tone is worked out afresh.
  return grounds.map((_, row) =>
    readableIn({ ...sheet, players: [] }, color, { zone: "item", row }, 12, () => color),
  );
}

test.each([
  ["keep a colour that can be read everywhere", [white, "#dddddd"], black, [black, black]],
  ["all change where it fails once", [white, "#999999"], grey, [black, black]],
  ["go their own ways where no tone serves them all", [white, black], grey, [grey, white]],
])("letters of one colour %s", (_, grounds, color, tones) => {
  expect(tonesOn(grounds, color)).toEqual(tones);
});
