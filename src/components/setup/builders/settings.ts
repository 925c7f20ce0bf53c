/*
 * Derives two things from a game's settings: a copy with exactly the listed fields, and the
 * starting time of a player's clock. `settingsOf` names each field instead of spreading, so
 * whatever else the given object carries, such as other form values, is dropped and the order of
 * keys does not depend on the source. A new required field of `CounterSettings` has to be added to
 * it, or the type check fails.
 */
import type { CounterSettings } from "@/core/records";

/** The settings alone, in the one order in which every game stores them. */
export const settingsOf = (values: CounterSettings): CounterSettings => ({
  clockValue: values.clockValue,
  continuousTimerValue: values.continuousTimerValue,
  delayBeforeAddingPointsValue: values.delayBeforeAddingPointsValue,
  dice1Value: values.dice1Value,
  dice2Value: values.dice2Value,
  dice3Value: values.dice3Value,
  dice4Value: values.dice4Value,
  directionValue: values.directionValue,
  displayOrderValue: values.displayOrderValue,
  durationCalculationValue: values.durationCalculationValue,
  gameNameValue: values.gameNameValue,
  incrementDown0Value: values.incrementDown0Value,
  incrementDown1Value: values.incrementDown1Value,
  incrementDown2Value: values.incrementDown2Value,
  incrementUp0Value: values.incrementUp0Value,
  incrementUp1Value: values.incrementUp1Value,
  incrementUp2Value: values.incrementUp2Value,
  instantTimerValue: values.instantTimerValue,
  lastActivePlayerIndicatorValue: values.lastActivePlayerIndicatorValue,
  multiplierFactorLongPressValue: values.multiplierFactorLongPressValue,
  numberOfDicesValue: values.numberOfDicesValue,
  numberOfPlayersValue: values.numberOfPlayersValue,
  randomFirstPlayerValue: values.randomFirstPlayerValue,
  rankingCriterionValue: values.rankingCriterionValue,
  scoreInitialValue: values.scoreInitialValue,
  showRankingValue: values.showRankingValue,
});

/** Where a player's clock starts, in seconds. */
export function clockStart(settings: CounterSettings): number {
  // Only the value of the chosen clock counts: with "continuousTimer", 300 and an instant timer of
  // 30, the start is 300.
  if (settings.clockValue === "instantTimer") return settings.instantTimerValue;
  if (settings.clockValue === "continuousTimer") return settings.continuousTimerValue;
  // Every other kind of clock starts from zero.
  return 0;
}
