/*
 * Adds a title above the sheet, a faint emblem behind the points, and strokes over the rows and
 * the whole template. The title is a picture with lettering, so it is chosen by language.
 */
import Svg, { G, Path } from "react-native-svg";
import { language } from "@/core/language";
import { scale } from "@/theme";
import { useSheet } from "../../frame/sheet";
import { Template } from "../../frame/Template";
import { ornament } from "../../items";
import { BandTitle } from "../../pieces/BandTitle";
import { BehindPoints } from "../../pieces/BehindPoints";
import { crownPath, skullPath } from "./paths";
import { RowStrokes, SheetStrokes } from "./strokes";

/**
 * Kept apart from the table because it is both the fallback and the source of the table's value
 * type.
 */
const english = ornament(require("../../../../assets/games/rebel-princess/titleEN.png"), 0.95);

/** By language; the others show the English one. */
const titles: Partial<Record<string, typeof english>> = {
  fr: ornament(require("../../../../assets/games/rebel-princess/titleFR.png"), 0.95),
  hu: ornament(require("../../../../assets/games/rebel-princess/titleHU.png"), 0.95),
  ko: ornament(require("../../../../assets/games/rebel-princess/titleKO.png"), 0.95),
  uk: ornament(require("../../../../assets/games/rebel-princess/titleUK.png"), 0.95),
};

export const RebelPrincessSheet = () => (
  <Template
    childrenExtraTop={<BandTitle title={titles[language] ?? english} paddingBottom={scale(6)} />}
    childrenScoresLinesBehind={<CrownedSkull />}
    childrenScoresLinesAhead={<RowStrokes />}
    childrenTemplateAhead={<SheetStrokes />}
  />
);

/** Faint behind the points; the crown sits askew. */
function CrownedSkull() {
  // The viewBox starts at -15 to make room for the crown, while the skull is moved down by 30. SVG
  // applies the rightmost transform first, so the crown turns by 18 degrees about its own origin
  // and is then moved; swapping the two would shift it elsewhere.
  const { look } = useSheet();
  return (
    <BehindPoints>
      <Svg aria-hidden width="100%" height="100%" viewBox="-2 -15 95 117" opacity={0.12}>
        <G transform="translate(0 30)">
          <Path d={skullPath} fill={look.color2} />
        </G>
        <G transform="translate(34 -12) rotate(18)">
          <Path d={crownPath} fill={look.color1} />
        </G>
      </Svg>
    </BehindPoints>
  );
}
