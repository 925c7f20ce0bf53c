import type { GameRecord } from "@/core/records";
import { SheetProvider } from "./frame/sheet";
import { Template } from "./frame/Template";
import { gameSheets } from "./games";

export { gameSheets };

type ScoreSheetProps = {
  game: GameRecord;
  slug: string;
  /** Pauses the running game, or lets it go on. */
  onPull: () => void;
};

/** A game on the score sheet of its own. */
export function ScoreSheet({ game, slug, onPull }: ScoreSheetProps) {
  const sheet = gameSheets[slug];
  if (!sheet) return null;
  const { Sheet = Template } = sheet;
  return (
    <SheetProvider record={game} slug={slug} game={sheet} onPull={onPull}>
      <Sheet />
    </SheetProvider>
  );
}
