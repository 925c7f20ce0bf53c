/*
 * Draws what is special to this sheet behind the frame's rows: a dark strip with step numbers, the
 * lines between rows and a faint title. `Strip` is used three times, so that it runs on from the
 * players line through the scores to the last line. `Steps` and `RowLines` both take positions
 * from `rowsOf` and the grouping from `steps`, so numbers and lines follow the rows' heights.
 */
import { StyleSheet, View } from "react-native";
import { useDimensions } from "@/hooks";
import { scale, u } from "@/theme";
import { BorderView } from "../../frame/bars";
import { ImageCustom } from "../../frame/ImageCustom";
import { rowsOf } from "../../frame/rows/rows";
import { useSheet } from "../../frame/sheet";
import { Template } from "../../frame/Template";
import { ornament } from "../../items";
import { doubleGap, widthSteps } from "./style";

/**
 * The order of the siblings matters, as later ones paint over earlier ones: the numbers must
 * follow the strip that they stand on.
 */
export const CooperIslandSheet = () => (
  <Template
    childrenPlayersLineBehind={<Strip />}
    childrenScoresLinesBehind={
      <>
        <Title />
        <Strip side="above" />
        <Steps />
        <RowLines />
      </>
    }
    childrenLastLineBehind={<Strip side="below" />}
  />
);

/** The dark edge on which the steps are numbered. It goes on where the sheet is pulled past its ends. */
function Strip({ side }: { side?: "above" | "below" }) {
  const { look } = useSheet();
  const { heightScreen } = useDimensions();
  // A negative offset stretches the strip a full screen height beyond its parent; without a side
  // both are 0 and it just fills the parent.
  const reach = { top: side === "above" ? -heightScreen : 0, bottom: side === "below" ? -heightScreen : 0 };
  return <View style={[styles.strip, reach, { backgroundColor: look.color1 }]} />;
}

/** The steps of the last scoring, and the rows that each takes. */
const steps = [
  { number: ornament(require("../../../../assets/games/cooper-island/step-1.png")), rows: [0] },
  { number: ornament(require("../../../../assets/games/cooper-island/step-2.png")), rows: [1] },
  { number: ornament(require("../../../../assets/games/cooper-island/step-3.png")), rows: [2, 3] },
  { number: ornament(require("../../../../assets/games/cooper-island/step-4.png")), rows: [4] },
  { number: ornament(require("../../../../assets/games/cooper-island/step-5.png")), rows: [5] },
  { number: ornament(require("../../../../assets/games/cooper-island/step-6.png")), rows: [6] },
];

function Steps() {
  const places = rowsOf(useSheet());
  return steps.map(({ number, rows }) => {
    // The third step takes rows 2 and 3: its box starts at the top of row 2 and is as high as both
    // together, with the number in the middle. Rows of one step must therefore be neighbours.
    const taken = places.filter(({ row }) => rows.includes(row));
    const height = taken.reduce((sum, place) => sum + place.height, 0);
    return (
      <View key={rows[0]} style={[styles.step, { top: taken[0]?.top, height }]}>
        <ImageCustom data={number} widthContainer={widthSteps - 2 * scale(7)} heightContainer={height} />
      </View>
    );
  });
}

/** Under every row; the first and the last line double those of the frame. */
function RowLines() {
  const sheet = useSheet();
  const { look, layout } = sheet;
  // Taken off each `top` below, so that a line lies before the edge it marks: with 2, the upper
  // double stands at 6 - 2 = 4.
  const { thickness = 0 } = look;
  const line = { horizontal: true, size: "screen" } as const;
  return (
    <>
      <BorderView {...line} top={doubleGap - thickness} />
      {rowsOf(sheet)
        .slice(1)
        .map(({ row, top }) => {
          // True for a second or later row of a step, here row 3 alone, at index 1 of [2, 3]. Its
          // line starts to the right of the strip, so that the step's number is not cut through.
          const isWithinStep = steps.some(({ rows }) => rows.indexOf(row) > 0);
          return (
            <BorderView key={row} {...line} top={top - thickness} left={isWithinStep ? widthSteps : 0} />
          );
        })}
      <BorderView {...line} top={layout.heightScoresArray - doubleGap - thickness} />
    </>
  );
}

const title = ornament(require("../../../../assets/games/cooper-island/title.png"));

/** The game's name, hardly to be seen, behind the players' points. */
function Title() {
  const { layout, mode } = useSheet();
  const { widthScreen } = useDimensions();
  const { widthFirstColumn, heightScoresArray } = layout;
  // Comes after both hooks, which React needs called in the same order on every render.
  if (mode === "dark") return null;
  return (
    <View style={[styles.title, { left: widthFirstColumn }]}>
      <ImageCustom
        data={title}
        widthContainer={widthScreen - widthFirstColumn}
        heightContainer={heightScoresArray}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  strip: { position: "absolute", left: 0, width: widthSteps, pointerEvents: "none" },
  step: { position: "absolute", left: 0, width: widthSteps, ...u.centerContent },
  title: { position: "absolute", top: 0, bottom: 0, right: 0, opacity: 0.12, ...u.centerContent },
});
