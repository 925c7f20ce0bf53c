/*
 * Draws the trees and cubes of the label column and hands them to Template by row. A drawing's
 * place in childrenItems is its row number, so the list must keep step with the items of the game.
 * Sizes are shares of the cell or of the layout from useSheet.
 */
import type { ReactNode } from "react";
import { View } from "react-native";
import { t } from "@/core/language";
import { FittedText } from "@/platform/FittedText";
import { c, colors, u } from "@/theme";
import { useSheet } from "../../frame/sheet";
import { Template } from "../../frame/Template";
import { Cubes, Tree } from "./drawings";
import { sizeOfLabels } from "./style";

const tree = (
  <Picture>
    <Tree />
  </Picture>
);

/**
 * Spreading Array(6) gives undefined for rows 0 to 5; trees take 6 to 11, the total tree 12, and
 * the cubes 15 after two more gaps.
 */
export const UndergroveSheet = () => (
  <Template
    childrenItems={[
      ...Array(6),
      ...Array(6).fill(tree),
      <TotalTree key="total" />,
      ...Array(2),
      <Picture key="cubes">
        <Cubes />
      </Picture>,
    ]}
  />
);

function Picture({ children }: { children: ReactNode }) {
  return (
    <View style={[u.absoluteFill, u.centerContent]}>
      <View style={{ width: "80%", height: "76%" }}>{children}</View>
    </View>
  );
}

/**
 * Text, gap and tree take 0.5 + 0.05 + 0.3 = 0.85 of the first column, which leaves 0.15 free.
 */
function TotalTree() {
  const { look, layout, mode } = useSheet();
  const { heightLineBase, widthFirstColumn } = layout;
  return (
    <View style={[u.absoluteFill, u.centerContent, c.flexRow, { columnGap: 0.05 * widthFirstColumn }]}>
      <FittedText
        width={0.5 * widthFirstColumn}
        height={heightLineBase}
        style={[
          c.textRight,
          {
            color: look.textItems ?? colors[mode].text,
            fontFamily: look.font,
            fontSize: sizeOfLabels(heightLineBase),
          },
        ]}
      >
        {t("Games.undergrove.Total")}
      </FittedText>
      <View style={{ width: 0.3 * widthFirstColumn, height: "70%" }}>
        <Tree />
      </View>
    </View>
  );
}
