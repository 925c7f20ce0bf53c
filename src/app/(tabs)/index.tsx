/*
 * Sends the start route on to the forced target when there is one, otherwise to the tab for a new
 * game.
 */
import { type Href, Redirect } from "expo-router";
import { forcedRedirection } from "@/core/switches";

export default function Start() {
  return <Redirect href={(forcedRedirection || "/(tabs)/newGame") as Href} />;
}
