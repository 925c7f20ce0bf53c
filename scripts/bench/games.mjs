// Records as the application stores them, for pages that open on a long history.
const colors = "red orange yellow green teal blue purple pink brown black gray white".split(" ");

/**
 * A complete set of settings. storedGame spreads it into every record and replaces only the game's
 * name and the number of players.
 */
export const counterSettings = {
  clockValue: "continuousStopwatch",
  continuousTimerValue: 1800,
  delayBeforeAddingPointsValue: 3,
  dice1Value: "6",
  dice2Value: "6",
  dice3Value: "6",
  dice4Value: "6",
  directionValue: true,
  displayOrderValue: "standard",
  durationCalculationValue: false,
  gameNameValue: "",
  incrementUp0Value: 1,
  incrementUp1Value: 5,
  incrementUp2Value: 10,
  incrementDown0Value: -1,
  incrementDown1Value: -5,
  incrementDown2Value: -10,
  instantTimerValue: 60,
  lastActivePlayerIndicatorValue: true,
  multiplierFactorLongPressValue: 5,
  numberOfDicesValue: 1,
  numberOfPlayersValue: 4,
  randomFirstPlayerValue: false,
  rankingCriterionValue: true,
  scoreInitialValue: 0,
  showRankingValue: true,
};

/**
 * Writes each number as six hexadecimal digits, so exactly two of them fill the last group: (10,
 * 1) ends in 00000a000001. A game takes 0 as its second number and its players count from 1, so
 * their ids can't meet.
 */
const uuid = (...numbers) =>
  `00000000-0000-4000-8000-${numbers.map((number) => number.toString(16).padStart(6, "0")).join("")}`;

const minute = 60_000;

/** The `index`th newest game, with a name of its own. */
export const storedGame = (index, { numberOfPlayers, turns, status = false }) => {
  // Counted back from a fixed moment, so every run stores the same games. They lie ten hours
  // apart: index 3 begins 30 hours before index 0.
  const date = new Date(Date.UTC(2026, 0, 1) - index * 600 * minute);
  // The history benchmark finds cards and types searches by this name, so the wording has to stay
  // the same in both.
  const counter = `Evening ${index}`;
  // Scores hold one entry more than there are turns and begin at 0, so 0 turns still give [0].
  // They rise by seat + 1 + index % 7: seat 2 of game 8 counts 0, 4, 8. The last seat is therefore
  // ahead and gets ranking 1. Beyond twelve players the colours run out and no more are made.
  return {
    id: uuid(index, 0),
    counter,
    createdAt: date.toUTCString(),
    updatedAt: new Date(date.getTime() + 50 * minute).toUTCString(),
    duration: 50 * minute,
    isStatusTimestamp: date.getTime(),
    numberOfPlayers,
    status,
    players: colors.slice(0, numberOfPlayers).map((color, seat) => ({
      name: color,
      uuid: uuid(index, seat + 1),
      position: seat + 1,
      color,
      scores: Array.from({ length: turns + 1 }, (_, turn) => turn * (seat + 1 + (index % 7))),
      ranking: numberOfPlayers - seat,
      time: 0,
      cardOrientation: "0deg",
      points: 0,
      isLastActivePlayer: false,
    })),
    settings: { ...counterSettings, gameNameValue: counter, numberOfPlayersValue: numberOfPlayers },
  };
};

/** A history as the Speed figures name it: games of 4 players and 30 turns. */
export const longHistory = (numberOfGames) =>
  Array.from({ length: numberOfGames }, (_, index) => storedGame(index, { numberOfPlayers: 4, turns: 30 }));
