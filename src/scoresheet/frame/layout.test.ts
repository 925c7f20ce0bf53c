import { roundToPixel } from "@/platform/screen";
import { scale } from "@/theme";
import { sheetLayout } from "./layout";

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
  const header = roundToPixel(screen.paddingScreenContainer / 2) + layout.heightExtraTop;
  const banner = status ? screen.heightGameStatus : 0;
  const lines = layout.heightPlayerLine + layout.heightScoresArray + layout.heightLastLine;
  expect(header + banner + lines + layout.heightExtraBottom).toBe(heightLayoutCounter);
});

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
