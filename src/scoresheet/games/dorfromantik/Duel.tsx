/*
 * Fills the shared sheet template with a glyph for each scoring row, lines behind the player names
 * and a shadow of its own. The glyphs come from one list, which also pairs each with a word. Small
 * components wrap the lines, the shadow and the glyphs because their sizes come from hooks.
 */
import { useDimensions } from "@/hooks";
import { EdgeShadow } from "../../frame/EdgeShadow";
import { useSheet } from "../../frame/sheet";
import { Template } from "../../frame/Template";
import type { ScoreText } from "../../items";
import { LinesAboveNames } from "../../pieces/LinesAboveNames";
import { Glyph, type GlyphName } from "./Glyph";

/** What rows 1 to 7 count: drawn as a piece, and said as a word. */
export const pieces: { glyph: GlyphName; word: ScoreText }[] = [
  { glyph: "forest", word: { type: "text", key: "Rows.Forest" } },
  { glyph: "grain", word: { type: "text", key: "Rows.Grain" } },
  { glyph: "village", word: { type: "text", key: "Rows.Village" } },
  { glyph: "track", word: { type: "text", key: "Rows.Railway" } },
  { glyph: "stream", word: { type: "text", key: "Rows.Stream" } },
  { glyph: "ring", word: { type: "text", key: "Rows.Ring" } },
  { glyph: "six", word: { type: "text", content: "6" } },
];

/**
 * The leading null keeps row 0 empty, so the first piece lands on row 1 and the seventh on row 7.
 */
export const DorfromantikTheDuelSheet = () => (
  <Template
    childrenPlayersLineBehind={<HeaderLines />}
    childrenPlayersLineAhead={<SteadyShadow />}
    childrenHeaderShadow={null}
    childrenItems={[null, ...pieces.map(({ glyph }) => <Piece key={glyph} name={glyph} />)]}
  />
);

/** Up to the screen's edge. */
const HeaderLines = () => <LinesAboveNames height={useDimensions().heightScreen} />;

/** By day it lies under the names before anything is scrolled, too. */
function SteadyShadow() {
  // Placed at 100% from the top, the shadow begins right below its container. Its height follows
  // the names' line: 40 gives a shadow of 8. In dark mode there is none.
  const { layout, mode } = useSheet();
  if (mode === "dark") return null;
  return <EdgeShadow opacity from="top" height={0.2 * layout.heightPlayerLine} style={{ top: "100%" }} />;
}

/**
 * Takes 0.7 of a line's base height, which leaves 0.15 free above and below when centred.
 */
function Piece({ name }: { name: GlyphName }) {
  const { layout } = useSheet();
  return <Glyph name={name} height={0.7 * layout.heightLineBase} />;
}
