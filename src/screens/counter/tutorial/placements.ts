/*
 * Turns a player card's measurements into the place, size and pointers of one tutorial step's
 * tooltip. tutorialPlacement picks a table by the number of players, looks up the step, swaps
 * sides for the left hand, fills in defaults, turns the result on a card lying at 180deg, and last
 * flattens the pointers into the tooltip's own properties. Both tables describe an upright card
 * for the right hand, except that boxesOfCard itself moves the score for the left hand. A step
 * without an entry gets a width and, for two steps, a height and a pointer.
 */
import type { TooltipPlacement } from "@/components/tour/Tooltip";
import type { SLUGS_TOOLTIP_TUTORIAL } from "@/core/constants";
import type { CardOrientation } from "@/core/records";
import type { CardStyles } from "@/hooks";
import { scale } from "@/theme";

type Slug = keyof typeof SLUGS_TOOLTIP_TUTORIAL;
type Side = "Top" | "Right" | "Left" | "Bottom";

/** A pointer on a side of the box, at a share of that side's length. */
type Pointer = [side: Side, at: number];
/**
 * Offsets count from the edges of the area within the padding, and pointers stay pairs until
 * withPointers, so that mirroring and turning can work on them as numbers.
 */
type Box = Pick<TooltipPlacement, "height" | "minHeight" | "left" | "right" | "top" | "bottom"> & {
  width?: number;
  pointers?: Pointer[];
};

/** Where a step's tooltip lies on the card, within its padding, and what it points at. */
export function tutorialPlacement(
  slug: Slug,
  stylesCard: CardStyles,
  numberOfPlayers: number,
  cardOrientation: CardOrientation,
  isLeftHanded: boolean,
): TooltipPlacement {
  const { heightLineCard, heightCard, paddingCard, widthCard, borderWidthCard, shadowOffsetCard } =
    stylesCard;
  // Padding and border count on both sides, the shadow once: a card 400 wide with padding 10,
  // border 2 and shadow 4 leaves 372. The pointers' shares are fractions of this width.
  const width = widthCard - 2 * paddingCard - 2 * borderWidthCard - shadowOffsetCard;
  const boxesOnCard =
    numberOfPlayers === 2 ? boxesOfPair(stylesCard, width) : boxesOfCard(stylesCard, width, isLeftHanded);
  const onCard = boxesOnCard[slug];
  if (onCard) {
    // Mirroring is for the steps in stepsOfHand alone. The score's steps stay out of that set
    // because startOfScore has already moved them, and mirroring would move them a second time.
    const forHand = isLeftHanded && stepsOfHand.has(slug) ? mirrored(onCard) : onCard;
    // The defaults stand first so that an entry's own width or minHeight replaces them. An entry
    // that spells out minHeight: undefined thereby drops the default, which leaving the key out
    // would not do.
    const box = { width, minHeight: heightLineCard + 0.5 * paddingCard, ...forHand };
    return withPointers(cardOrientation === "180deg" ? turned(box) : box);
  }
  // The pull that pauses the game goes down, whichever way the card lies.
  const isAboutPull = slug === "automaticDuration" || slug === "manualDuration";
  if (!isAboutPull) return { width: 0.9 * width };
  // With a border of 2 and a card 200 high this gives 204 for two players and 197 for other
  // numbers.
  const height = heightCard + (numberOfPlayers === 2 ? 2 : -1.5) * borderWidthCard;
  return withPointers({ width: 0.8 * width, height, pointers: [["Bottom", 0.5]] });
}

/** What they point at changes sides with the player's hand: the buttons, and the name beside them. */
const stepsOfHand = new Set<Slug>([
  "changeCardOrientation",
  "enterPointsDelay",
  "addPointsImmediately",
  "addZeroPoints",
  "deleteLastEntry",
  "holdToMultiplyPoints",
]);

/** Name and score on the left, the buttons on the right, the statistics below. */
function boxesOfCard(
  stylesCard: CardStyles,
  width: number,
  isLeftHanded: boolean,
): Partial<Record<Slug, Box>> {
  const { heightLineCard, paddingCard, widthButton, gapButtons, widthScore } = stylesCard;
  const below: Box = { top: 2 * heightLineCard + 0.5 * paddingCard };
  // The buttons start at the middle of the width, and each takes its own width plus one gap. With
  // width 400, buttons of 40 and gaps of 10, column 0 has its centre at 0.5 + 25 / 400 = 0.5625
  // and column 1 at 0.6875.
  const underButton = (column: number): Pointer => [
    "Top",
    0.5 + ((column + 0.5) * (widthButton + gapButtons)) / width,
  ];
  // Beside the left hand's buttons the score line lies on the right, and is the same in itself.
  const startOfScore = isLeftHanded ? (width + paddingCard) / 2 : 0;
  const underScore: Pointer = [
    "Top",
    (startOfScore + 0.5 * (widthScore - heightLineCard) + scale(8)) / width,
  ];
  // Column 0 is left out here, as addPointsImmediately points at it on its own.
  const underIncrements: Box = { ...below, pointers: [1, 2, 3].map(underButton) };
  return {
    changeCardOrientation: {
      top: heightLineCard,
      left: 0,
      width: (width - paddingCard) / 2,
      minHeight: heightLineCard,
      pointers: [["Top", 0.5]],
    },
    enterPointsDelay: underIncrements,
    addPointsImmediately: { ...below, pointers: [underButton(0)] },
    addZeroPoints: {
      top: 0,
      left: 0,
      width: widthScore,
      minHeight: heightLineCard - 0.5 * paddingCard,
      pointers: [["Right", 0.5]],
    },
    deleteLastEntry: {
      top: 0,
      right: 0,
      width: 0.5 * width,
      height: heightLineCard - 0.25 * paddingCard,
      minHeight: undefined,
      pointers: [["Bottom", widthButton / width]],
    },
    holdToMultiplyPoints: underIncrements,
    lastUpdatedCounterHighlight: {
      ...below,
      pointers: [underScore, ["Right", 0.5], ["Left", 0.5], ["Bottom", 0.5]],
    },
    toggleClockAndScore: { ...below, pointers: [underScore] },
    clockDefinition: below,
    holdToResetClock: below,
    actionsBasedOnVisibility: {
      ...below,
      pointers: [["Top", (startOfScore + widthScore - 0.5 * heightLineCard) / width]],
    },
    customizeClockAndDice: below,
    viewScoreHistory: {
      top: 0,
      height: 2 * heightLineCard,
      minHeight: undefined,
      pointers: [["Bottom", (0.5 * heightLineCard) / width]],
    },
  };
}

/** Of two players: name, score, statistics and two rows of buttons, one under the other. */
function boxesOfPair(stylesCard: CardStyles, width: number): Partial<Record<Slug, Box>> {
  const { heightLineCard, paddingCard, widthButton, widthScore } = stylesCard;
  const below: Box = { top: 2 * heightLineCard + 1.75 * paddingCard };
  // Four columns share the whole width, so their centres lie at 0.125, 0.375, 0.625 and 0.875.
  const overButton = (column: number): Pointer => ["Bottom", (column + 0.5) / 4];
  // Measured from the bottom edge, to clear both rows of buttons; addPointsImmediately clears just
  // one.
  const overIncrements: Box = {
    bottom: 2 * heightLineCard + 1.5 * paddingCard,
    pointers: [1, 2, 3].map(overButton),
  };
  const score = (0.5 * widthScore + scale(6)) / width;
  return {
    changeCardOrientation: {
      top: heightLineCard,
      left: 0,
      minHeight: heightLineCard + paddingCard,
      pointers: [["Top", 0.5]],
    },
    enterPointsDelay: overIncrements,
    addPointsImmediately: { bottom: heightLineCard + 0.5 * paddingCard, pointers: [overButton(0)] },
    addZeroPoints: {
      top: 4 * heightLineCard + 3.5 * paddingCard,
      left: 0,
      height: heightLineCard,
      minHeight: heightLineCard - 0.5 * paddingCard,
      pointers: [["Top", 0.125]],
    },
    deleteLastEntry: {
      bottom: 0,
      right: 0,
      width: width - widthButton - 0.25 * paddingCard,
      height: heightLineCard + 0.25 * paddingCard,
      minHeight: undefined,
      pointers: [["Left", 0.5]],
    },
    holdToMultiplyPoints: overIncrements,
    lastUpdatedCounterHighlight: {
      top: 0,
      pointers: [
        ["Top", 0.5],
        ["Right", 0.5],
        ["Left", 0.5],
        ["Bottom", score],
      ],
    },
    toggleClockAndScore: { ...below, pointers: [["Top", score]] },
    clockDefinition: below,
    holdToResetClock: below,
    actionsBasedOnVisibility: {
      ...below,
      pointers: [["Top", (widthScore + 0.5 * heightLineCard) / width]],
    },
    customizeClockAndDice: below,
    viewScoreHistory: {
      bottom: 3 * heightLineCard + 2.25 * paddingCard,
      minHeight: undefined,
      pointers: [["Bottom", (0.5 * heightLineCard) / width]],
    },
  };
}

const opposite = { Top: "Bottom", Bottom: "Top", Left: "Right", Right: "Left" } as const;

/** The same place on the left hand's card. */
const mirrored = ({ left, right, pointers, ...box }: Box): Box => ({
  ...box,
  left: right,
  right: left,
  pointers: pointers?.map(([side, at]) =>
    side === "Top" || side === "Bottom" ? [side, 1 - at] : [opposite[side], at],
  ),
});

/** The same place on a card that lies the other way round, whose tooltips stay upright. */
function turned({ left, right, top, bottom, pointers, ...size }: Box): Box {
  // Both axes swap, since half a turn exchanges top with bottom and left with right. The share is
  // counted from the other end: ["Top", 0.25] becomes ["Bottom", 0.75]. Width and heights pass
  // through as they are.
  return {
    ...size,
    left: right,
    right: left,
    top: bottom,
    bottom: top,
    pointers: pointers?.map(([side, at]) => [opposite[side], 1 - at]),
  };
}

function withPointers({ pointers = [], ...box }: Box): TooltipPlacement {
  // Numbering from 1 keeps two pointers on the same side apart: ["Top", 0.5] and ["Top", 0.25]
  // become triangle1Top "50%" and triangle2Top "25%".
  const triangles = pointers.map(([side, at], index) => [`triangle${index + 1}${side}`, `${100 * at}%`]);
  // The compiler does not check these assembled names against TooltipPlacement, so a change to the
  // triangle properties there has to be made here by hand.
  return { ...box, ...Object.fromEntries(triangles) };
}
