import { useEffect, useState } from "react";
import { StyleSheet } from "react-native";
import { PressShield } from "@/components/PressShield";

const duration = 400;

/** Takes the first presses on a card that has changed places: they are meant for the one that was there before. */
export function MovedCardShield({ place }: { place: number }) {
  const [settledPlace, setSettledPlace] = useState<number | undefined>(place);
  useEffect(() => {
    const timer = setTimeout(() => setSettledPlace(place), duration);
    return () => {
      clearTimeout(timer);
      // It may also come back to where it was.
      setSettledPlace(undefined);
    };
  }, [place]);
  return place !== settledPlace && <PressShield style={StyleSheet.absoluteFill} />;
}
