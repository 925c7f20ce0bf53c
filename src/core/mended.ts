import {
  backgroundIntensities,
  backgroundSlugs,
  clockValues,
  curveShapes,
  dataToDisplayValues,
  displayOrders,
  handednessValues,
  modeSettings,
  playersColors,
  timerEndAlerts,
  vibrationIntensities,
  vibrationLocations,
} from "./constants/values";
import { isObject } from "./records";

/** The fields that hold one of several values, wherever they stand. */
const choices: Record<string, readonly unknown[]> = {
  backgroundIntensity: backgroundIntensities,
  backgroundSlug: backgroundSlugs,
  clockValue: clockValues,
  color: playersColors,
  curveShape: curveShapes,
  dataToDisplay: dataToDisplayValues,
  displayOrderValue: displayOrders,
  handedness: handednessValues,
  intensity: vibrationIntensities,
  location: vibrationLocations,
  mode: modeSettings,
  timerEndAlert: timerEndAlerts,
};

const isSound = (field: string, value: unknown, model: unknown): boolean => {
  if (isObject(model)) {
    return isObject(value) && Object.keys(model).every((part) => isSound(part, value[part], model[part]));
  }
  return choices[field]?.includes(value) ?? typeof value === typeof model;
};

/** The record with the model's value wherever its own can't be used. Fields that it lacks stay missing. */
export const mended = <Stored extends object>(stored: Stored, model: Partial<Stored>): Stored => {
  const repairs = Object.entries(model).filter(
    ([field, value]) => field in stored && !isSound(field, stored[field as keyof Stored], value),
  );
  return repairs.length > 0 ? { ...stored, ...Object.fromEntries(repairs) } : stored;
};
