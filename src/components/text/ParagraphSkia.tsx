import { View } from "react-native";
import { useDimensions, useMode, useSkiaPara } from "@/hooks";
import { OutlinedText } from "@/platform/OutlinedText";
import { colors, twColors } from "@/theme";

type ParagraphSkiaProps = {
  text: string;
  fontSize: number;
  /** Where it stands: it is as wide as a dialog's or an empty page's content. */
  origin?: "ModalCustom" | "EmptyPage";
  /** Without an origin; the screen's width when left out. */
  width?: number;
  color?: string;
  colorOutline?: string;
  colorShadow?: string;
  outline?: boolean;
  shadow?: boolean;
};

const black = twColors.neutral[950];

/** Centred lines of heavy, outlined letters on a hard shadow, as many as the text needs. */
export function ParagraphSkia(props: ParagraphSkiaProps) {
  const { text, fontSize, origin, colorOutline = black, colorShadow = black } = props;
  const { widthModal, widthEmptyPage, widthScreen } = useDimensions();
  const theme = colors[useMode()];
  const paragraph = useSkiaPara({
    fontSizeRectified: fontSize,
    text,
    color: props.color ?? theme.textWhite,
    outlineWidth: 0.12 * fontSize,
    colorOutline,
    colorShadow,
  });
  if (!paragraph) return null;

  const widths = { ModalCustom: widthModal, EmptyPage: widthEmptyPage };
  return (
    // A dialog's title is told by the area over it, which closes the dialog.
    <View aria-hidden={origin === "ModalCustom"}>
      <OutlinedText
        {...paragraph}
        maxLines={undefined}
        shadowOffset={0.06 * fontSize}
        width={origin ? widths[origin] : (props.width ?? widthScreen)}
        drawOutline={props.outline}
        drawShadow={props.shadow}
      />
    </View>
  );
}
