import { useSheet } from "../../frame/sheet";
import { Template } from "../../frame/Template";
import type { ScoreText } from "../../items";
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

export const DorfromantikTheDuelSheet = () => (
  <Template childrenItems={[null, ...pieces.map(({ glyph }) => <Piece key={glyph} name={glyph} />)]} />
);

function Piece({ name }: { name: GlyphName }) {
  const { layout } = useSheet();
  return <Glyph name={name} height={0.7 * layout.heightLineBase} />;
}
