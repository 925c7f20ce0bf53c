/*
 * Checks the layout arithmetic on two fixed screens, one upright and one lying, without drawing a
 * view. The metrics of both screens are compared with sums that can be done by hand, and the same
 * metrics are then handed to the card sizes. The mocked platform gives the theme a fixed screen to
 * scale by.
 */
import { cardStyles } from "./cardStyles";
import { screenMetrics } from "./screenMetrics";
import { keyboardTravel } from "./useDimensions";

// A screen on which a design size is a layout point and a layout point a pixel.
jest.mock("@/platform/screen", () => ({
  roundToPixel: Math.round,
  screenSize: () => ({ width: 350, height: 800 }),
}));

const upright = screenMetrics({ width: 400, height: 800, insets: { top: 24, bottom: 48 } }, "portrait");
const lying = screenMetrics({ width: 800, height: 400, insets: { top: 0, bottom: 0 } }, "landscape");

test("the screen is shared out between bars and content", () => {
  // Of the 800 points the bottom takes 48 + 58 = 106 and the top 24 + 42 = 66, which leaves 628,
  // or 670 without the header.
  expect(upright).toMatchObject({
    heightTabBar: 58,
    heightHeader: 42,
    heightBottom: 106,
    heightTop: 66,
    heightLayout: 628,
    heightLayoutCounter: 670,
    heightLayoutLandscape: 694,
    widthModal: 324,
    widthEmptyPage: 388,
    paddingTopCounterContainer: 24,
    heightGameStatus: 52,
  });
  // The top inset is 0, so the counter and the landscape layout both get 400 - 46 = 354.
  expect(lying).toMatchObject({
    heightTabBar: 46,
    heightBottom: 46,
    heightTop: 42,
    heightLayout: 312,
    heightLayoutCounter: 354,
    heightLayoutLandscape: 354,
    widthModal: 684,
    paddingTopCounterContainer: 6,
  });
});

test("a form grows over the tab bar by its height and what the caller adds", () => {
  // The screen's padding of 6 comes off first: 58 - 6 = 52.
  expect(keyboardTravel(58)).toBe(52);
  expect(keyboardTravel(58, "withLaunchButtonOffset")).toBe(110);
  expect(keyboardTravel(58, -20)).toBe(32);
});

/**
 * Each card adds a gap of 6 to the column: 4 * (138.4 + 6) = 577.6, and 144.4 for one player.
 */
const fourUpright = {
  paddingCard: 6,
  gapButtons: 3,
  borderWidthCard: 2,
  shadowOffsetCard: 2.4,
  heightLineCard: 38,
  heightCard: 138.4,
  heightCardsPortrait: 577.6,
  widthCard: 388,
  widthButton: 44,
  widthScore: 182,
  shadowOffsetButton: 2,
  borderRadiusButton: 8,
  borderWidthButton: 1,
  borderRadiusCard: 11,
};

test.each([
  [4, "portrait", fourUpright],
  [1, "portrait", { ...fourUpright, heightCardsPortrait: 144.4 }],
  [
    2,
    "portrait",
    {
      heightCard: 321.1,
      heightLineCard: 57.62,
      heightCardsPortrait: 654.2,
      widthButton: 91.75,
      widthScore: 318.38,
      borderRadiusCard: 17,
    },
  ],
  [
    1,
    "landscape",
    { heightLineCard: 97.7333, heightCard: 342, widthCard: 788, widthButton: 89.5, widthScore: 370 },
  ],
  [2, "landscape", { heightCard: 335.6, heightLineCard: 60.52, widthCard: 391, widthButton: 92.5 }],
  [
    4,
    "landscape",
    { heightLineCard: 47.8667, heightCard: 168, widthCard: 391, widthButton: 44.375, widthScore: 183.5 },
  ],
] as const)("the cards of %i players in %s", (numberOfPlayers, orientation, expected) => {
  const sizes = cardStyles(numberOfPlayers, orientation === "portrait" ? upright : lying, orientation);
  for (const [name, size] of Object.entries(expected)) {
    // Comparing the name along with the size makes a failure tell which size is off.
    expect([name, sizes[name as keyof typeof sizes]]).toEqual([name, expect.closeTo(size, 3)]);
  }
});
