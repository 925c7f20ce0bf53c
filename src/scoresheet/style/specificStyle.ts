import type { ImageStyle, StyleProp, TextStyle, ViewStyle } from "react-native";
import type { PlayerColor, ThemeMode } from "@/core/records";
import type { SheetLines } from "./lines";
import type { ZoneColors } from "./zones";

/** A value for each display mode; a side may be left out. */
export type Pair<Value> = { light?: Value; dark?: Value };

/**
 * The look of one published game's score sheet. Every field may be left out. Rows and columns count from 0; the
 * numbers in names such as `textPlayerName3` count from 1. A share is a part of the height that stands beside it.
 * A size that holds in both display modes needs no pair.
 */
export type SpecificStyle = SheetStyle<Pair<string>, Pair<number> | number>;

/** The same in one display mode: what the views draw from. */
export type Look = SheetStyle<string, number>;

/** Of the players line, the totals or the rows, by the number of players. */
type ByPlayers = (numberOfPlayers: number) => number;

type Numbered<Color> = {
  [Name in `textPlayerName${number}` | `textInputPointsLine${number}` | `color${number}`]?: Color;
};

export type SheetStyle<Color, Size> = Numbered<Color> & {
  /* Sizes */
  /** Players line, empty top line, each row, last line, empty bottom line: their parts of the height. */
  coeffsHeightLines?: number[];
  /** Lower than this, rows have no room for what they show: the sheet is scrolled instead. */
  lowestRow?: number;
  /** The bands above and below the sheet. */
  heightExtraTop?: Size;
  heightExtraBottom?: Size;
  /** Left free right of the players, for what the game draws there. */
  widthExtraRight?: Size;
  widthFirstColumn?: (numberOfPlayers: number, heightPlayerLine: number) => number;
  /** Beside the player columns, and between the edges of a column and what it shows. */
  gapHorizontal?: number;
  gapVertical?: number;
  /** How much of a row's height its coloured band takes. */
  coeffRowGap?: number;
  /** Between a field and the keyboard, in heights of a row. */
  bottomOffset?: number;
  borderRadius?: number;

  /* Fonts; `font` stands in for every other */
  font?: string;
  fontPlayersNames?: string;
  fontItemsText?: string;
  fontInputsPoints?: string;
  /** Of the small fields that share a row's cell. */
  fontInputsArray?: string;
  fontSubtotal?: string;
  fontFinalScore?: string;
  fontSigma?: string;
  fontLogo?: string;

  /* Shares: of the players line for names and logo, of a row for items and points, of the last line for totals */
  fontSizePlayersNames?: ByPlayers;
  translateYPlayersNames?: ByPlayers;
  fontSizeLogo?: number;
  translateYLogo?: number;
  fontSizeItems?: number;
  itemTextNumberOfLines?: (indexLine: number) => number;
  /** Of the first column's width: moves its pictures sideways. */
  itemsTranslateX?: number;
  fontSizeInputsPoints?: ByPlayers;
  translateYInputsPoints?: number;
  fontSizeInputsArray?: ByPlayers;
  fontSizeSubtotalParent?: ByPlayers;
  fontSizeSubtotal?: ByPlayers;
  fontSizeFinalScore?: ByPlayers;
  lineHeightFinalScore?: ByPlayers;
  translateYFinalScore?: number;
  fontSizeSigma?: number;

  /* Colours */
  borderColor?: Color;
  borderColorSecondary?: Color;
  textPlayersNames?: Color;
  textInputPoints?: Color;
  textSubtotal?: Color;
  textFinalScore?: Color;
  textItems?: Color;
  /** Fill the drawings before the rows, row by row. */
  itemColorSvg?: (Color | undefined)[];
  logo?: Color;
  sigma?: Color;
  /** The icon that clears the sheet. */
  refreshButton?: Color;
  colorTitle?: Color;
  /** The counter tab while the game is open. */
  tab?: Color;
  /** In light mode; the dark one is the application's own. */
  keyboardToolbar?: { lightBackground: string; lightDisabled: string; lightPrimary: string };
  /** The dialog that asks before the sheet is cleared. */
  modal?: PlayerColor;
  backgroundColor?: ZoneColors<Color>;

  /* Lines and shadows */
  thickness?: Size;
  thicknessThin?: Size;
  thicknessLarge?: Size;
  /** Drawn in `borderColor` and `borderColorSecondary`. */
  border?: SheetLines;
  borderSecondary?: SheetLines;
  borderDashed?: SheetLines & { strokeDasharray?: string; coeffWidthInputsPointsHorizontal?: number };
  /** Where the bands meet the sheet; true is a light one. */
  shadowBorder?: { top?: boolean | number; bottom?: boolean | number };
  darkHeaderShadow?: boolean;

  /* Typing */
  /** Rows that bring points or cost some: they take a minus sign, and one character more for it. */
  minusKeyboardIndexLines?: number[];
  /** Cells that take three digits, whatever their row says. */
  threeDigitsInputPointsIndexLines?: number[];

  /* The last word on single elements */
  refreshButtonStyles?: StyleProp<ViewStyle>;
  gameStatusMessageStyles?: (heightExtraTop: number) => StyleProp<ViewStyle>;
  logoStyles?: (heightPlayerLine: number) => StyleProp<ViewStyle>;
  logoImageStyles?: (heightPlayerLine: number) => StyleProp<ImageStyle>;
  logoTextStyle?: (heightLineBase: number) => StyleProp<TextStyle>;
  playerNameContainerStyles?: (indexColumn: number) => StyleProp<ViewStyle>;
  playerNameViewStyles?: (numberOfPlayers: number) => StyleProp<ViewStyle>;
  itemsContainerStyles?: (heightLine: number) => StyleProp<ViewStyle>;
  itemViewStyle?: (heightLine: number, indexLine: number, heightLineBase: number) => StyleProp<ViewStyle>;
  itemTextStyle?: (heightLineBase: number, indexLine: number, mode: ThemeMode) => StyleProp<TextStyle>;
  /** For the first, second… single picture or text, whatever its row. */
  itemOtherStyles?: (heightLine: number) => StyleProp<ImageStyle>[];
  inputPointsViewStyle?: (indexLine: number, indexColumn: number, mode: ThemeMode) => StyleProp<ViewStyle>;
  inputPointsOtherStyles?: (
    indexLine: number,
    indexColumn: number,
    heightLine: number,
    widthColumn: number,
    numberOfPlayers: number,
  ) => StyleProp<ViewStyle>;
  subtotalTextStyle?: (indexCell: number, mode: ThemeMode) => StyleProp<TextStyle>;
  textFinalScoreOtherStyles?: (
    indexColumn: number,
    widthColumn: number,
    numberOfPlayers: number,
  ) => StyleProp<ViewStyle>;
  sigmaStyles?: (heightLastLine: number, heightLineBase: number) => StyleProp<ViewStyle>;
  sigmaTextStyle?: (heightLineBase: number) => StyleProp<TextStyle>;
  sigmaImageStyles?: StyleProp<ImageStyle>;
  borderFirstColumnHorizontal?: StyleProp<ViewStyle>;
  backgroundImageContentFit?: "fill";
};
