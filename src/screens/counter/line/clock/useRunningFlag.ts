import { useIsFocused } from "expo-router";
import { useEffect, useReducer } from "react";
import { useStoreCounter, useStoreModal } from "@/core/stores";

type Flag = { isRunning: boolean; resumes: boolean };

const change = ({ isRunning, resumes }: Flag, event: "hold" | "resume" | "start" | "stop"): Flag => {
  if (event === "hold") return { isRunning: false, resumes: isRunning };
  if (event === "resume") return { isRunning: resumes, resumes };
  return { isRunning: event === "start", resumes: event === "start" };
};

/**
 * Whether a player's clock ticks. A pause of the game and an open dialog only hold it; leaving the counter
 * stops it until its icon is pressed.
 */
export function useRunningFlag() {
  const isGameRunning = useStoreCounter((state) => state.currentGame?.status ?? false);
  const isDialogOpen = useStoreModal((state) => state.visible);
  const isFocused = useIsFocused();
  const [{ isRunning }, send] = useReducer(change, { isRunning: isGameRunning, resumes: true });

  useEffect(() => send(isGameRunning ? "resume" : "hold"), [isGameRunning]);
  useEffect(() => send(isDialogOpen ? "hold" : "resume"), [isDialogOpen]);
  useEffect(() => {
    if (!isFocused) send("stop");
  }, [isFocused]);

  return { isRunning, setIsRunning: (runs: boolean) => send(runs ? "start" : "stop") };
}
