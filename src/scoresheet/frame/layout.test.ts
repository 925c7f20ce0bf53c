import { roundToPixel } from "@/platform/screen";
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
