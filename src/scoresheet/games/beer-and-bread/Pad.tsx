import { View } from "react-native";
import { t } from "@/core/language";
import { useDimensions } from "@/hooks";
import { FittedText } from "@/platform/FittedText";
import { c } from "@/theme";
import { InputPoints } from "../../cells/InputPoints";
import { Subtotal } from "../../cells/Subtotal";
import { RefreshButton } from "../../frame/header/RefreshButton";
import { ImageCustom } from "../../frame/ImageCustom";
import { useSheet } from "../../frame/sheet";
import { blocks, heightOfPad, type Line, shares } from "./lines";
import { PadRow } from "./PadRow";

/** Three blocks, as wide as the screen or as its height allows. */
export function Pad({ height }: { height: number }) {
  const { look } = useSheet();
  const { widthScreen } = useDimensions();
  const { thickness = 0, borderColor } = look;
  // Some air stays between the blocks.
  const width = Math.min(widthScreen, (0.94 * height - blocks.length * thickness) / heightOfPad);
  const sides = width < widthScreen && { borderLeftWidth: thickness, borderRightWidth: thickness };

  return (
    <View style={[c.itemsCenter, c.justifyEvenly, { height }]}>
      {blocks.map((lines, block) => (
        <View key={lines[0]!.cell} style={[{ width, borderTopWidth: thickness, borderColor }, sides]}>
          {block === 0 && <Names width={width} />}
          {lines.map((line) => (
            <ScoreLine key={line.cell} line={line} width={width} />
          ))}
        </View>
      ))}
    </View>
  );
}

/** Of the letters, in widths of the pad. */
const letters = 0.075;
const widthCell = 0.33;

function Names({ width }: { width: number }) {
  const { look } = useSheet();
  const height = shares.sum * width;
  const clear = <RefreshButton heightContainer={height} widthContainer={shares.label * width} top={0} />;
  const style = { fontFamily: look.font, fontSize: letters * width, color: look.textPlayersNames };
  return (
    <PadRow width={width} height={height} ground={look.color1} label={clear}>
      {({ name }) => (
        <FittedText width={widthCell * width} style={[c.textCenter, style]}>
          {name}
        </FittedText>
      )}
    </PadRow>
  );
}

function ScoreLine({ line, width }: { line: Line; width: number }) {
  const { look } = useSheet();
  const { cell, label, ground, isSum } = line;
  const height = (isSum ? shares.sum : shares.typed) * width;
  const isTotal = ground === "color4";
  const icon = <ImageCustom data={label} widthContainer={shares.label * width} heightContainer={height} />;
  return (
    <PadRow width={width} height={height} ground={look[ground]} label={icon}>
      {({ uuid }) =>
        isSum ? (
          <Subtotal
            playerUuid={uuid}
            index={cell}
            width={widthCell * width}
            height={height}
            fontSize={(isTotal ? 1.2 : 1) * letters * width}
            color={isTotal ? look.textFinalScore : undefined}
          />
        ) : (
          <InputPoints
            playerUuid={uuid}
            indexLine={cell}
            label={label.label && t(label.label)}
            width={widthCell * width}
            fontSizeScoreLineMin={1.1 * letters * width}
          />
        )
      }
    </PadRow>
  );
}
