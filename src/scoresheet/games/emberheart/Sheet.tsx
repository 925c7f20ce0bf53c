/*
 * Draws the Emberheart sheet by filling slots of the common Template: flourishes in the page's
 * corners, a title band, crests and plates behind the names, plates behind the totals, and a flame
 * ornament at each end of the sheet. The Template places these parts, while each one takes its
 * colours and sizes from useSheet and useDimensions. The names and totals themselves are not drawn
 * here, so the plates have to match the text positions set in the style.
 */
import { StyleSheet, View } from "react-native";
import Svg, { Path } from "react-native-svg";
import { useDimensions } from "@/hooks";
import { scale, u } from "@/theme";
import { EdgeShadow } from "../../frame/EdgeShadow";
import { ImageCustom } from "../../frame/ImageCustom";
import { useSheet } from "../../frame/sheet";
import { Template } from "../../frame/Template";
import { drawing, ornament } from "../../items";
import { BandTitle } from "../../pieces/BandTitle";
import { PlayerColumns } from "../../pieces/PlayerColumns";
import { cornerPath, ornamentPath } from "./paths";

export const EmberheartSheet = () => (
  <Template
    childrenTemplateBehind={<Corners />}
    childrenExtraTop={<Top />}
    childrenPlayersLineBehind={<Names />}
    childrenLastLineBehind={<Totals />}
    childrenExtraBottom={<Bottom />}
  />
);

const title = ornament(require("../../../../assets/games/emberheart/title.png"), 0.85);
const flames = drawing(ornamentPath, 343, 15);

/**
 * In the order of the players' columns, since Names picks a crest by the column's index.
 */
const crests = [
  ornament(require("../../../../assets/games/emberheart/iconPlayer_1.png")),
  ornament(require("../../../../assets/games/emberheart/iconPlayer_2.png")),
  ornament(require("../../../../assets/games/emberheart/iconPlayer_3.png")),
  ornament(require("../../../../assets/games/emberheart/iconPlayer_4.png")),
];

/** Flourishes in the upper corners of the page. */
function Corners() {
  const { look } = useSheet();
  const { widthScreen } = useDimensions();
  // A corner takes 15 percent of the screen's width but at most 90 units: a width of 400 gives 60,
  // unless the cap is lower.
  const side = Math.min(0.15 * widthScreen, scale(90));
  // The path is drawn for the left corner. A negative scaleX mirrors it for the right one, so a
  // single path serves both.
  return ["left", "right"].map((edge) => (
    <Svg
      key={edge}
      aria-hidden
      width={side}
      height={side}
      viewBox="0 0 100 100"
      style={[styles.corner, { [edge]: 0, transform: [{ scaleX: edge === "left" ? 1 : -1 }] }]}
    >
      <Path d={cornerPath} fill={look.color1} />
    </Svg>
  ));
}

/** Between the sheet and what lies above or below it. */
const heightOrnament = scale(40);

/**
 * The ornament is positioned absolutely and takes up no room itself. The title's bottom padding
 * and the shadow's offset therefore both use its height, which keeps the title clear of it and the
 * shadow right above it.
 */
function Top() {
  const { mode } = useSheet();
  return (
    <>
      <BandTitle title={title} paddingBottom={heightOrnament} />
      <EdgeShadow opacity={mode === "light" ? 0.25 : 0.5} from="bottom" style={{ bottom: heightOrnament }} />
      <Ornament edge="bottom" />
    </>
  );
}

function Bottom() {
  const { mode } = useSheet();
  return (
    <>
      <Ornament edge="top" />
      <EdgeShadow opacity={mode === "light" ? 0.3 : 0.5} from="top" style={{ top: heightOrnament }} />
    </>
  );
}

/** Its flame points away from the sheet. */
function Ornament({ edge }: { edge: "top" | "bottom" }) {
  // The edge serves as the name of the style property, so "bottom" yields bottom: 0. The drawing
  // fits the bottom edge as it is and is flipped upside down for the top.
  const { look } = useSheet();
  const { widthScreen } = useDimensions();
  return (
    <View
      style={[
        styles.ornament,
        u.centerContent,
        { [edge]: 0, transform: [{ scaleY: edge === "bottom" ? 1 : -1 }] },
        { backgroundColor: look.backgroundColor?.scoreSheetStatic },
      ]}
    >
      <ImageCustom
        data={flames}
        widthContainer={widthScreen}
        heightContainer={scale(20)}
        colorSvg={look.color1}
      />
    </View>
  );
}

/** Every player's crest, and a plate for the name below it. */
function Names() {
  const { look, layout } = useSheet();
  // The crest's box takes 52 percent of the line, padding included, and the plate flexes into the
  // rest. For a height of 100 that is a box of 52 with 4 of padding and an image up to 46 high,
  // leaving 48 for plate and margin.
  const height = layout.heightPlayerLine;
  return (
    <PlayerColumns>
      {(_, column) => (
        <>
          <View style={[u.centerContent, { height: 0.52 * height, paddingTop: 0.04 * height }]}>
            <ImageCustom
              data={crests[column]}
              widthContainer={layout.widthColumn}
              heightContainer={0.46 * height}
            />
          </View>
          <View style={[styles.plate, { marginBottom: scale(7), backgroundColor: look.color2 }]} />
        </>
      )}
    </PlayerColumns>
  );
}

/**
 * Takes the same plate style as the names, so that both line up within a column. Only the upper
 * margin and the colour differ.
 */
function Totals() {
  const { look } = useSheet();
  return (
    <PlayerColumns>
      {() => <View style={[styles.plate, { marginTop: scale(4), backgroundColor: look.color3 }]} />}
    </PlayerColumns>
  );
}

const styles = StyleSheet.create({
  corner: { position: "absolute", top: 0 },
  ornament: { position: "absolute", width: "100%", height: heightOrnament },
  // Nearer to the right, for the columns' lines lie on the left.
  plate: { flex: 1, marginLeft: scale(5), marginRight: scale(3.5), borderRadius: scale(4) },
});
