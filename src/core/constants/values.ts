/** The allowed values of every choice, in the order in which the screens step through them. */

export const playersColors = [
  "red",
  "orange",
  "yellow",
  "green",
  "teal",
  "blue",
  "purple",
  "pink",
  "brown",
  "black",
  "gray",
  "white",
] as const;

export const backgroundSlugs = [
  "adventures",
  "arrows",
  "butterflies",
  "civilization",
  "fruits",
  "futuristic",
  "leaves",
  "medieval",
  "monsters",
  "random",
  "school",
] as const;

export const backgroundIntensities = [
  "invisible",
  "veryLight",
  "light",
  "moderate",
  "intense",
  "veryIntense",
] as const;

export const clockValues = [
  "instantStopwatch",
  "continuousStopwatch",
  "instantTimer",
  "continuousTimer",
] as const;

export const displayOrders = ["standard", "ranking", "reverseRanking"] as const;
export const dataToDisplayValues = ["scores", "points", "averagesScores", "averagesPoints"] as const;
export const curveShapes = ["linear", "natural", "step"] as const;
export const handednessValues = ["rightHanded", "leftHanded"] as const;
export const timerEndAlerts = ["SoundAndVibration", "None", "SoundOnly", "VibrationOnly"] as const;
export const vibrationIntensities = ["Disabled", "Light", "Medium", "Heavy"] as const;
export const vibrationLocations = ["Omnipresent", "CountingButtons"] as const;

/** Where the system has no dark mode of its own, only the last two. */
export const modeSettings = ["system", "light", "dark"] as const;
