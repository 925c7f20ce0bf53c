/*
 * Two header buttons that change the chart settings in the global store: one moves on the curve
 * shape, the other the data that is drawn. A press writes through changeSettings, and both this
 * component and the screen read the result back from the store, so nothing is passed between them.
 * The first icon shows the shape in use now, not the one that a press leads to.
 */
import { View } from "react-native";
import { HeaderRightButtonContainer } from "@/components/header";
import { Icon, type IconName } from "@/components/text";
import { curveShapes, dataToDisplayValues } from "@/core/constants";
import { handleHaptics } from "@/core/device";
import { t } from "@/core/language";
import type { CurveShape } from "@/core/records";
import { changeSettings, following, useStoreGlobalSettings } from "@/core/stores";
import { useMode } from "@/hooks";
import { c, colors, sc } from "@/theme";

/** By the shape that is drawn now; sizes are shares of the header's height. */
const curveShapeItems: Record<CurveShape, { name: IconName; size: number }> = {
  linear: { name: "triangle-wave", size: 0.7 },
  natural: { name: "sine-wave", size: 0.7 },
  step: { name: "square-wave", size: 0.65 },
};

/** Step through the curve shapes and through the data. */
export function RightButton() {
  // The whole object is read, since a press spreads it into the new value: changing one choice has
  // to carry the other along.
  const charts = useStoreGlobalSettings((state) => state.globalSettings.charts);
  const { curveShape, dataToDisplay } = charts;

  return (
    <View style={c.flexRow}>
      <Button
        {...curveShapeItems[curveShape]}
        label={t(`a11y.charts.${curveShape}`)}
        onPress={() =>
          changeSettings({ charts: { ...charts, curveShape: following(curveShapes, curveShape) } })
        }
      />
      <Button
        name="table"
        size={0.9}
        label={t("a11y.charts.table")}
        onPress={() =>
          changeSettings({
            charts: { ...charts, dataToDisplay: following(dataToDisplayValues, dataToDisplay) },
          })
        }
      />
    </View>
  );
}

type ButtonProps = { name: IconName; size: number; label: string; onPress: () => void };

/**
 * Press handling, look and accessibility that both buttons share. The icon holds no text, so the
 * label is what a screen reader has to go by.
 */
function Button({ name, size, label, onPress }: ButtonProps) {
  const press = () => {
    handleHaptics();
    onPress();
  };
  return (
    <HeaderRightButtonContainer
      decreaseOpacityOnPress
      onPress={press}
      accessibilityRole="button"
      accessibilityLabel={label}
    >
      <Icon name={name} size={size * sc.header.heightContent} color={colors[useMode()].headerIconActive} />
    </HeaderRightButtonContainer>
  );
}
