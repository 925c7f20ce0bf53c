import { createContext, type ReactNode } from "react";
import type { ThemeMode } from "@/core/records";
import { Text } from "@/platform/Text";
import { colors, twColors } from "@/theme";
import { lowerCase } from "../gameTexts";
import { withMarks } from "../writingDirection";

/** What the history is searched for, in lower case. */
export const MarkedQuery = createContext("");

/** Marks the first place where the search found something. */
export const highlightMatches = (text: string, query: string, mode: ThemeMode): ReactNode => {
  const found = query === "" ? null : lowerCase(text).match(withMarks(query));
  if (!found) return text;
  const start = found.index!;
  const end = start + found[0].length;
  const mark = {
    color: twColors.neutral[50],
    backgroundColor: colors[mode].textHistoryBackgroundSearch,
  };
  return (
    <>
      {text.slice(0, start)}
      <Text style={mark}>{text.slice(start, end)}</Text>
      {text.slice(end)}
    </>
  );
};
