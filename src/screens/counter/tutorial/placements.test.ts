/*
 * Checks that a tooltip points to the half of the card where the explained control lies, for
 * either hand and for different numbers of players. It uses the real card styles for a portrait
 * screen of 390 by 844.
 */
import { cardStyles } from "@/hooks/cardStyles";
import { screenMetrics } from "@/hooks/screenMetrics";
import { tutorialPlacement } from "./placements";

const metrics = screenMetrics({ width: 390, height: 844, insets: { top: 0, bottom: 0 } }, "portrait");

/** Which half of the card the first pointer's tip lies in. */
function pointedHalf(slug: Parameters<typeof tutorialPlacement>[0], players: number, isLeftHanded: boolean) {
  const stylesCard = cardStyles(players, metrics, "portrait");
  const inner = stylesCard.widthCard - 2 * (stylesCard.paddingCard + stylesCard.borderWidthCard);
  const box = tutorialPlacement(slug, stylesCard, players, "0deg", isLeftHanded);
  const width = Number(box.width);
  // A box held at the right begins where its width ends short of the inner edge; any other counts
  // from the left.
  const start = box.right === 0 ? inner - width : 0;
  const shares = { Left: "0%", Right: "100%", Top: box.triangle1Top, Bottom: box.triangle1Bottom };
  const side = (["Left", "Right", "Top", "Bottom"] as const).find((name) => box[`triangle1${name}`])!;
  // With an inner width of 300, a box of 200 at the right and a pointer on top at 20%, the tip
  // lies at 100 + 40 = 140, left of the middle at 150.
  return start + (width * Number.parseFloat(`${shares[side]}`)) / 100 < inner / 2 ? "left" : "right";
}

test.each([
  ["changeCardOrientation", 3, "left", "right"],
  ["addPointsImmediately", 3, "right", "left"],
  ["deleteLastEntry", 3, "right", "left"],
  ["toggleClockAndScore", 3, "left", "right"],
  ["viewScoreHistory", 3, "left", "left"],
  ["addPointsImmediately", 2, "left", "right"],
  ["deleteLastEntry", 2, "left", "right"],
  ["actionsBasedOnVisibility", 2, "right", "right"],
] as const)("%s, %i players: %s for the right hand, %s for the left", (slug, players, right, left) => {
  expect(pointedHalf(slug, players, false)).toBe(right);
  expect(pointedHalf(slug, players, true)).toBe(left);
});
