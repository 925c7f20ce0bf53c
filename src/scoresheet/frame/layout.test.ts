/*
 * Checks `sheetLayout` by its sums: that header, banner, lines and bands fill the window, when a
 * low window lowers rows or scrolls them, and how far the bands give way. Each table varies the
 * window or the rows and leaves the rest of the sheet fixed.
 */
import { roundToPixel } from "@/platform/screen";
import { scale } from "@/theme";
import { sheetLayout } from "./layout";

/**
 * `heightLayoutCounter` is left out, since the tests add their own.
 */
const screen = { widthScreen: 390, paddingScreenContainer: 7.5, heightGameStatus: 56 };

test.each([
  ["a phone", 779, false],
  ["a phone, while the game runs", 779, true],
  ["a low window, where the bands give way", 520, true],
])("the sheet ends where the band below it begins on %s", (_, heightLayoutCounter, status) => {
  const look = { heightExtraTop: 130, heightExtraBottom: 160 };
  const layout = sheetLayout({
    look,
    screen: { ...screen, heightLayoutCounter },
    status,
    numberOfPlayers: 3,
    numberOfInputLines: 7,
  });
  // The same rounding as in `sheetLayout`. Edges lie on whole pixels, so the sum can be compared
  // exactly.
  const header = roundToPixel(screen.paddingScreenContainer / 2) + layout.heightExtraTop;
  // Without a banner the sheet itself takes that height, so nothing is added here.
  const banner = status ? screen.heightGameStatus : 0;
  const lines = layout.heightPlayerLine + layout.heightScoresArray + layout.heightLastLine;
  expect(header + banner + lines + layout.heightExtraBottom).toBe(heightLayoutCounter);
});

test.each([
  ["rows that lack little are lowered", 0, 16, 416, 416],
  ["rows that would be too low are scrolled", 0, 16, 350, 18 * scale(20)],
  ["a long sheet is scrolled as it is", 0, 22, 490, 24 * scale(20)],
  ["rows too low for what they show are scrolled", scale(24), 16, 416, 18 * scale(24)],
])("on a low window %s", (_, lowestRow, numberOfInputLines, room, expected) => {
  // Adds back what `sheetLayout` takes off for header and banner, so that exactly `room` is left
  // for the lines. The look has no bands to give way.
  const layout = sheetLayout({
    look: { lowestRow },
    screen: { ...screen, heightLayoutCounter: room + roundToPixel(screen.paddingScreenContainer / 2) + 56 },
    status: true,
    numberOfPlayers: 3,
    numberOfInputLines,
  });
  // 16 input lines make 18 parts with the players' line and the totals. The rounded edges allow a
  // difference of less than half a unit.
  const height = layout.heightPlayerLine + layout.heightScoresArray + layout.heightLastLine;
  expect(height).toBeCloseTo(expected, 0);
});

// In units of `scale`, a height of 540 leaves 540 - 3 - 52 = 485. Comfortable rows want 640 - 290
// = 350, so the bands lack 155 but can give only 65 + 80, and end at their halves. At 405 usable
// rows want 270 of 350, which presses both bands to 40.
test.each([
  ["an ordinary phone keeps the bands as they are drawn", 700, [130, 160]],
  ["a low window keeps half of them, for comfortable rows", 540, [65, 80]],
  ["a lower one keeps what its rows can do without", 405, [40, 40]],
])("%s", (_, height, expected) => {
  const { heightExtraTop, heightExtraBottom } = sheetLayout({
    look: { heightExtraTop: scale(130), heightExtraBottom: scale(160) },
    screen: {
      widthScreen: scale(350),
      heightLayoutCounter: scale(height),
      paddingScreenContainer: scale(6),
      heightGameStatus: scale(52),
    },
    status: true,
    numberOfPlayers: 3,
    numberOfInputLines: 7,
  });
  expect([heightExtraTop, heightExtraBottom]).toEqual(expected.map(scale));
});
