import { useFocusEffect } from "expo-router";
import { useEffect, useRef, useState } from "react";
import { textsLoaded } from "@/core/language";
import { useStoreGlobalSettings, useStoreUI } from "@/core/stores";
import { lockPortrait, unlockOrientation } from "@/platform/orientation";

/** The display mode in force. */
export const useMode = () => useStoreUI((state) => state.mode);

export const useHandedness = () => useStoreGlobalSettings((state) => state.globalSettings.handedness);

/** Follows a value once it has stayed the same for the whole delay. */
export function useDebounce<Value>(value: Value, delay: number) {
  const [debouncedValue, setDebouncedValue] = useState(value);
  const [isDebouncing, setIsDebouncing] = useState(false);

  useEffect(() => {
    setIsDebouncing(true);
    const timer = setTimeout(() => {
      setDebouncedValue(() => value);
      setIsDebouncing(false);
    }, delay);
    return () => clearTimeout(timer);
  }, [value, delay]);

  return { debouncedValue, isDebouncing };
}

const twoDigits = (number: number) => String(number).padStart(2, "0");

function hoursAndMinutes() {
  const now = new Date();
  return `${twoDigits(now.getHours())}:${twoDigits(now.getMinutes())}`;
}

/** The local time, such as 09:05. */
export function useCurrentTime() {
  const [time, setTime] = useState(hoursAndMinutes);

  useEffect(() => {
    const timer = setInterval(() => setTime(hoursAndMinutes()), 60_000);
    return () => clearInterval(timer);
  }, []);

  return time;
}

/** True once all texts are in the user's language. */
export function useTextsLoaded() {
  const [isLoaded, setIsLoaded] = useState(!textsLoaded);
  useEffect(() => {
    textsLoaded?.then(() => setIsLoaded(true));
  }, []);
  return isLoaded;
}

/** True while a view draws for the first time. */
export function useIsFirstRender() {
  "use no memo";
  const isFirst = useRef(true);
  useEffect(() => {
    isFirst.current = false;
  }, []);
  return isFirst.current;
}

/** Keeps the device upright while the screen has the focus. */
export function useLockOrientation() {
  useFocusEffect(lockWhileFocused);
}

function lockWhileFocused() {
  lockPortrait();
  return unlockOrientation;
}
