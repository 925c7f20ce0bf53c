import { games } from "./en/games";
import { rows } from "./en/rows";

/**
 * Every text of the interface, in English. Its keys are the keys of every other language, and it
 * answers for whatever a language lacks. "%{name}" is filled in by the caller.
 */
export const en = {
  a11y: {
    ControllerTextInput: {
      deleteText: "delete text",
    },
    HeaderCustom: {
      back: "back",
    },
    HeaderResetPlayers: "Reset players?",
    HeaderResetSettings: "reset settings",
    HeaderInfoButton: "display information",
    HelpIcons: "Show explanations for this field.",
    IconStopwatch: {
      start: "start stopwatch",
      stop: "stop stopwatch",
    },
    IconTimer: {
      start: "start timer",
      stop: "stop timer",
    },
    IconDice: {
      displayRanking: "display ranking",
    },
    IconRanking: {
      displayDices: "display dice",
    },
    ModalCustom: {
      closeModal: "close modal",
    },
    SquareButtonValue: {
      open: "open color picker",
      close: "close color picker",
    },
    SquareDiceButton: {
      addDie: "add a die",
      removeDie: "remove the die",
    },
    SelectorColorPlayer: {
      red: "red",
      blue: "blue",
      green: "green",
      yellow: "yellow",
      black: "black",
      white: "white",
      orange: "orange",
      purple: "purple",
      pink: "pink",
      brown: "brown",
      gray: "gray",
      teal: "teal",
    },
    SwapButtons: {
      up: "up",
      down: "down",
    },
    charts: {
      linear: "linear chart",
      step: "step chart",
      natural: "natural chart",
      table: "switch data",
    },
    counter: {
      score: "score",
      points: "points",
    },
    defaultSettings: {
      show: "show",
      hide: "hide",
    },
    history: {
      deleteSelectedGames: "delete selected games",
      noGamesToDelete: "no games to delete",
      exportSelectedGames: "export selected games",
      noGamesToExport: "no games to export",
      disableGamesSelection: "disable games selection",
      enableGamesSelection: "enable games selection",
    },
  },
  ButtonCustom: {
    LetSStart: "Let's Start!",
    LetSStartAgain: "Let's Start Again!",
  },
  ButtonHistory: {
    recreate: "Recreate",
    modify: "Modify",
    qrcode: "QR Code",
    cancel: "Cancel",
    d: "d",
    h: "h",
    min: "min",
    s: "s",
  },
  ControllerBoolean: {
    automaticDuration: "Automatic Duration",
    clockwise: "Clockwise",
    counterclockwise: "Counterclockwise",
    firstRandomPlayer: "First Random Player",
    firstNonRandomPlayer: "First Non-Random Player",
    highestScoreWins: "Highest Score Wins",
    lowestScoreWins: "Lowest Score Wins",
    manualDuration: "Manual Duration",
    rankingIsDisplayed: "Ranking Displayed",
    rankingIsNotDisplayed: "Ranking Not Displayed",
    visualIsDisplayed: "Visual Displayed",
    visualIsNotDisplayed: "Visual Not Displayed",
  },
  counter: {
    GameInProgress: "Game in progress",
    SwipeDownToStopTimer: "Swipe down to stop the timer",
  },
  defaultSettings: {
    incrementsUp: "Increments",
    incrementsDown: "",
    clock: "Clock",
    delayBeforeAddingPoints: "Delay before adding",
    dices: "Dice",
    direction: "Direction",
    displayOrder: "Display Order",
    durationCalculation: "Play time",
    gameName: "Game Name",
    InitialScoreNewPlayers: "Initial Score (New Players)",
    lastActivePlayer: "Last Active Player",
    multiplierLongPress: "Multiplier",
    numberOfPlayers: "Number of Players",
    randomFirstPlayer: "First player",
    rankingCriterion: "Ranking Criterion",
    scoreInitial: "Initial Score",
    showRanking: "Ranking",
  },
  HeaderCustom: {
    charts: "Charts",
    defaultPlayers: "Players",
    defaultSettings: "Settings",
    newGame: "New Game",
    modifyGame: "Modify Game",
    recreateGame: "Recreate Game",
    counter: "Counter",
    history: "History",
    settings: "Settings",
  },
  InputsDice: {
    or: "or",
  },
  InputDisplayOrder: {
    standard: "Standard",
    ranking: "Ranking",
    reverseRanking: "Reverse Ranking",
  },
  InputPlayer: {
    PlayerName: "Player Name",
    NamePlayerIndex: "Player %{index} Name?",
  },
  InputText: {
    continuousStopwatch: "Continuous Stopwatch",
    continuousTimer: "Continuous Timer, %{value}s?",
    date: "Date?",
    duration: "Duration?",
    delayBeforeAddingPoints: "Delay before adding? (%{value})",
    gameName: "Game Name?",
    GameNameWithValue: "Game Name? (%{value})",
    InitialScoreNewPlayers: "Initial Score (New Players)? (%{value})",
    instantStopwatch: "Instant Stopwatch",
    instantTimer: "Instant Timer, %{value}s?",
    multiplierLongPress: "Multiplier (%{value})",
    numberOfPlayers: "Number of Players? (%{value})",
    scoreInitial: "Initial Score? (%{value})",
  },
  KeyboardToolbarCustom: {
    CloseKeyboard: "Close",
  },
  Games: games,
  Rows: rows,
  Modal: {
    title: {
      ClearAllEntries: "Clear all entries?",
      DeleteLastEntry: "Delete Last Entry?",
      Error: "Error",
      Export: "Export",
      ExitTutorial: "Exit the tutorial?",
      Import: "Import",
      ModifyGame: "Modify the Game?",
      RemoveGames: "Delete Games?",
      RemoveOneGame: "Delete the Only Game?",
      RemoveValueGames: "Delete All %{value} Games?",
      RemoveSelectedGame: "Delete the Selected Game?",
      RemoveSelectedGames: "Delete the %{value} Selected Games?",
      ResetPlayers: "Reset Players?",
      ResetSettings: "Reset Settings?",
      ResetStopwatch: "Reset Stopwatch?",
      ResetTimer: "Reset Timer?",
      ResumeGame: "Resume Game?",
      SaveChanges: "Save Changes?",
      SharingNotAvailable: "Sharing Not Available",
      UpdateImpossible: "Update Impossible",
    },
    subtitle: {
      NoGamesToExport: "No games to export.",
      UnableToSaveGames: "Unable to save games.",
      UnableToShareGames: "Unable to share games.",
      TheGamesHaveBeenImported: "The games have been imported.",
      UpdateThenTryAgain: "Update the app and try again.",
      TheFileIsTooLarge: "The file is too large (larger than %{value} MB).",
      WithTheseNewSettingsAtLeastOnePlayerSScoreWillBeLost:
        "With these new settings, at least one player's score will be lost.",
      NoGameToRemove: "No game to delete.",
      NoSettingsToReset: "No settings to reset.",
      NoEntryToDelete: "No entry to delete.",
      TheMaximumScoreWouldBeExceeded: "The maximum score (%{value}) would be exceeded.",
      TheMinimumScoreWouldBeExceeded: "The minimum score (%{value}) would be exceeded.",
      MaximumTurnLimitReached: "Maximum turn limit (%{value}) reached.",
    },
    Yes: "Yes",
    No: "No",
    Info: {
      Credits: "Credits",
      ThanksToVeskalineForTheGreekTranslationBoardGamesPlaytesterAnalyzer:
        "Special thanks to Veskaline for the Greek translation (board game playtester/analyser).",
      ThanksToQuenfieldForHisKindPermissionToIncludeTheMedinaScoreSheet:
        "Thanks to Quenfield for his kind permission to include the Medina scoresheet.",
      ThanksToPublisherNameForTheirKindPermissionToIncludeGameNameScoresheet:
        "Thanks to %{publisherName} for their kind permission to include %{gameName} scoresheet.",
      ThanksToPublisherNameForTheirKindPermissionToIncludeGamesNamesScoresheets:
        "Thanks to %{publisherName} for their kind permission to include %{gamesNames} scoresheets.",
      ThanksToRivAzerivOzeviTamskerAndBrulleaufortheirkindpermissiontoincludetheBeyondtheSunscoresheet:
        "Thanks to Riv Azeriv Ozevi, Tamsker, and Brulleau for their kind permission to include the Beyond The Sun scoresheet.",
      PicturesOfTheScoreSheetsMadeFromIcons:
        "Pictures of the score sheets: made from icons by %{authors}, of game-icons.net under the licence CC BY 3.0, recoloured and combined; and from Fluent Emoji by Microsoft.",
      CardenioModernFontByOrrenby: "Cardenio Modern font by Orrenby",
      LicenseCCBYSA40: "License: CC BY-SA 4.0",
    },
  },
  ModalHelp: {
    title: {
      clockValue: "Clocks",
      delayBeforeAddingPointsValue: "Delay before adding points",
      durationCalculationValue: "Game duration",
      multiplierFactorLongPressValue: "Multiplier",
      numberOfDicesValue: "Custom dice",
      scoreSheets: "Score sheets",
    },
    text: {
      clockValue:
        "⏱️ Instant stopwatch\nStarts again from zero each time the clock is shown.\n\n⏱️ Continuous stopwatch\nResumes where it left off. Hold the clock to start again from zero.\n\n⏳ Instant timer\nStarts again from its initial duration each time the clock is shown.\n\n⏳ Continuous timer\nResumes where it left off. Hold the clock to go back to its initial duration.",
      delayBeforeAddingPointsValue:
        "Number of seconds after an entry before the points are added automatically.",
      durationCalculationValue:
        "🤖 Automatic\nCounts the time spent on the counter with the screen on. Swipe down to pause or resume.\n\n✋ Manual\nCounts from the moment the game is created. Each swipe down stops or restarts the count.",
      multiplierFactorLongPressValue:
        "A long press on a counting button multiplies its points by this factor.",
      numberOfDicesValue:
        "🎲 Play with up to 4 dice, each with its own faces.\n\nA number from 2 to 99\n➡️ a classic die with that many faces.\n\nSeveral values separated by spaces\n➡️ a custom die of letters, numbers or symbols.",
    },
  },
  QrCode: {
    export: {
      title: "Share this game",
      tutorial: "→ On the other device :\n1. History tab\n2. QR code button at the top\n3. Scan",
    },
    import: {
      title: "Import a game",
      subtitle: "Scan the QR code",
      permission: "Allow camera access to scan the QR code.",
      blocked: "The camera is blocked. Allow it for this page in your browser's settings, then try again.",
      grant: "Allow",
      invalidData: "Invalid data…\nThis can happen if the apps are not up to date on both devices.",
      toastSuccess: "Game imported",
      tutorial: "→ On the other device :\n1. History tab\n2. Long press on the game\n3. QR code",
    },
  },
  strokedText: {
    NoGameInProgress: "No game in progress.",
    NoGamePlayed: "No game played.",
    NoDataToDisplay: "No data to display.",
    Scores: "Scores",
    Points: "Points",
    AveragesScores: "Average Scores",
    AveragesPoints: "Average Points",
  },
  SearchInput: {
    placeholder: "Search in %{value} Games",
  },
  Stats: {
    Points: "Points",
    Scores: "Scores",
    AveragesPoints: "Average Points",
    AveragesScores: "Average Scores",
  },
  Toast: {
    OneGameDeleted: "Game deleted",
    SeveralGamesDeleted: "%{value} games deleted",
  },
  Tooltip: {
    history: {
      qrCodeButton: "Import a game via a QR code.",
      checkButton: "Show or hide delete and export options.",
      openGame: "Tap to open this game in the Counter tab.",
      flipCard: "Long press to recreate, edit or share this game.",
    },
    charts: {
      curveShape: "Change the curve shape.",
      dataToDisplay: "Change the data displayed.",
      displayInstantValue: "Long press to display the value at a given round.",
    },
  },
  Tutorial: {
    welcomeMessage:
      "Welcome to this tutorial!\nTap the tooltip to proceed, the shaded area to go back, or the cross to exit.",
    counterResetInfo: "This counter will be reset at the end of the tutorial.\nFeel free to try things out!",
    changeCardOrientation: "Tap the name to change the card orientation.",
    enterPointsDelay:
      "Enter a number of points, then wait for the automatic addition (3 seconds by default).",
    addPointsImmediately: "…or tap this button to add the points immediately, without waiting.",
    addZeroPoints: "Add 0 points.",
    deleteLastEntry: "Delete the last entry.",
    holdToMultiplyPoints:
      "By holding the button down, the added value is multiplied by 100 (customizable setting).",
    toggleClockAndScore: "Tap this dial to toggle between the clock and the score.",
    clockDefinition: "Clock = stopwatch or timer, depending on the setting chosen when creating the game.",
    holdToResetClock: "Holding down on the clock resets a continuous stopwatch or timer.",
    actionsBasedOnVisibility: "Score displayed: roll the dice.\nClock displayed: start or stop the clock.",
    customizeClockAndDice: "The clock and dice are customizable when creating the game.",
    viewScoreHistory:
      "View the history of: points ★, scores ★★★ (sum of points), average points ★̅, and average scores ★̅★̅★̅.",
    lastUpdatedCounterHighlight: "Score and borders colored for the last modified counter.",
    automaticDuration:
      "- Automatic Duration -\nThe game duration corresponds to the time spent on the counter tab, with the screen on. Swipe down to pause or resume the stopwatch.",
    manualDuration:
      "- Manual Duration -\nThe time starts when the game is created and stops with a swipe down. Each new swipe restarts or interrupts the stopwatch, resuming where it left off.",
    tutorialEndMessage:
      "Thank you for following this tutorial!\nTo restart it, go to the settings.\n\nEnjoy your game with Pentarvo!",
  },
  settings: {
    slug: {
      background: "Background",
      handedness: "Handedness",
      hapticFeedback: "Haptic Feedback",
      helpAndTips: "Help & Tips",
      mode: "Mode",
      newGame: "New Game",
      games: "Games",
      timerEndAlert: "Timer End Alert",
    },
    background: {
      arrows: "Arrows",
      butterflies: "Butterflies",
      fruits: "Fruits",
      leaves: "Leaves",
      monsters: "Monsters",
      random: "Random",
      school: "School",
      adventures: "Adventures",
      civilization: "Civilization",
      futuristic: "Futuristic",
      medieval: "Medieval",
    },
    backgroundIntensity: {
      invisible: "Invisible",
      veryLight: "Very light",
      light: "Light",
      moderate: "Moderate",
      intense: "Intense",
      veryIntense: "Very intense",
    },
    handedness: {
      leftHanded: "Left-Handed",
      rightHanded: "Right-Handed",
    },
    hapticFeedback: {
      Disabled: "Disabled",
      Light: "Light",
      Medium: "Medium",
      Heavy: "Heavy",
      Omnipresent: "Omnipresent",
      CountingButtons: "Counting Buttons",
    },
    helpAndTips: {
      Tutorial: "Tutorial",
      TooltipsHidden: "Tooltips hidden",
      TooltipsVisible: "Tooltips visible",
    },
    mode: {
      light: "light",
      dark: "dark",
      system: "system",
    },
    newGame: {
      Players: "Players",
      Settings: "Settings",
    },
    reset: {
      ResetSettings: "Reset Settings",
    },
    games: {
      Delete: "Delete",
      Export: "Export",
      Import: "Import",
    },
    timerEndAlert: {
      None: "None",
      SoundOnly: "Sound Only",
      VibrationOnly: "Vibration Only",
      SoundAndVibration: "Sound and Vibration",
    },
    Version: "Version",
  },
  tabs: {
    charts: "Charts",
    newGame: "New Game",
    counter: "Counter",
    history: "History",
    settings: "Settings",
  },
  utils: {
    Player: "Player",
    games: "games",
  },
  zod: {
    MustBeAString: "Must be a string.",
    MustBeANumber: "Must be a number.",
    MustBeAnInteger: "Must be an integer.",
    CannotExceedValue: "Cannot exceed %{value}.",
    CannotBeLessThanValue: "Cannot be less than %{value}.",
    CannotExceedValueSeconds: "Cannot exceed %{value}s.",
    CannotBeLessThanValueSeconds: "Cannot be less than %{value}s.",
    CannotExceedValueCharacters: "Cannot exceed %{value} characters.",
  },
};
