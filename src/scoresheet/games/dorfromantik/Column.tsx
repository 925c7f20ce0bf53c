import type { ReactNode } from "react";
import { type StyleProp, type TextStyle, View, type ViewStyle } from "react-native";
import { FittedText } from "@/platform/FittedText";
import { c, colors, scale, u } from "@/theme";
import { Subtotal } from "../../cells/Subtotal";
import { useSheet } from "../../frame/sheet";
import type { Pad } from "./pads";

/** What each band of the page is drawn from. */
export type BandProps = {
  pad: Pad;
  playerUuid: string;
  height: number;
  /** Of the first column. */
  widthTitle: number;
  /** Of a kind's column, and of the totals'. */
  widthKind: number;
  widthTotal: number;
  fontSizeTitles: number;
  fontSizePoints: number;
};

/** Between the lines and what stands between them. */
export const margin = scale(4);

type ColumnProps = {
  /** With the line at its left edge. Without a width it takes what the others leave, and has no line. */
  width?: number;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
};

export function Column({ width, style, children }: ColumnProps) {
  const { look, mode } = useSheet();
  const borderColor = look.borderColor ?? colors[mode].borderScoreSheet;
  return (
    <View
      style={[
        u.centerContent,
        width === undefined ? c.flex1 : { width, borderLeftWidth: look.thickness, borderColor },
        style,
      ]}
    >
      {children}
    </View>
  );
}

type TitleProps = {
  children: string;
  width: number;
  fontSize: number;
  style?: StyleProp<TextStyle>;
};

export function Title({ children, width, fontSize, style }: TitleProps) {
  const { look } = useSheet();
  return (
    <FittedText
      width={width}
      style={[c.textCenter, { color: look.color7, fontFamily: look.font, fontSize }, style]}
    >
      {children}
    </FittedText>
  );
}

type TotalProps = Pick<BandProps, "playerUuid" | "height" | "widthTotal"> & {
  cell: number;
  fontSize: number;
};

/** The last column of a band. */
export const Total = ({ playerUuid, height, widthTotal, cell, fontSize }: TotalProps) => (
  <Column width={widthTotal}>
    <Subtotal
      playerUuid={playerUuid}
      index={cell}
      width={widthTotal - 1.5 * margin}
      height={height}
      fontSize={fontSize}
    />
  </Column>
);
