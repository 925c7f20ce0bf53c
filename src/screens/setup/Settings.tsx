/*
 * Renders the app's settings as a scrolling list of titled sections. A table pairs each title with
 * its control; the screen walks through it and wraps each pair in the same frame of label,
 * separator and content. The controls get no props, so a section is added or moved by editing the
 * table alone.
 */
import type { ReactNode } from "react";
import { ScrollView, StyleSheet, View } from "react-native";
import { InputsContainerAnimated } from "@/components/fields";
import { HeaderCustom } from "@/components/header";
import { t } from "@/core/language";
import { useDimensions, useIsFirstRender } from "@/hooks";
import { c, scale, sg } from "@/theme";
import { Label } from "./Label";
import { Separator } from "./Separator";
import { ButtonsVibration, ButtonTimerEndAlert } from "./settings/alerts";
import { ButtonBackground, ButtonHandedness, ButtonMode } from "./settings/appearance";
import { ButtonNewGame, ButtonsGames } from "./settings/games";
import { HeaderInfoButton } from "./settings/HeaderInfoButton";
import { ButtonsTutorialAndTooltips } from "./settings/help";

/**
 * The order here is the order on screen. The labels are translated once, when the module loads,
 * and also serve as React keys, so two sections must not share a label.
 */
const sections = [
  { label: t("settings.slug.mode"), Control: ButtonMode },
  { label: t("settings.slug.background"), Control: ButtonBackground },
  { label: t("settings.slug.games"), Control: ButtonsGames },
  { label: t("settings.slug.newGame"), Control: ButtonNewGame },
  { label: t("settings.slug.handedness"), Control: ButtonHandedness },
  { label: t("settings.slug.timerEndAlert"), Control: ButtonTimerEndAlert },
  { label: t("settings.slug.hapticFeedback"), Control: ButtonsVibration },
  { label: t("settings.slug.helpAndTips"), Control: ButtonsTutorialAndTooltips },
];

/** Every press takes effect and is saved at once. */
export function Settings() {
  // Passed down to both the container and its separator, so that the two animate, or stay still,
  // together.
  const animDisabled = useIsFirstRender();
  return (
    <>
      <HeaderCustom
        title={t("HeaderCustom.settings")}
        numberOfRightIcons={1}
        RightButtons={HeaderInfoButton}
      />
      <ScrollView
        style={c.flex1}
        contentContainerStyle={styles.sections}
        showsVerticalScrollIndicator={false}
      >
        {sections.map(({ label, Control }) => (
          <ItemContainer key={label} label={label} animDisabled={animDisabled}>
            <Control />
          </ItemContainer>
        ))}
      </ScrollView>
    </>
  );
}

type ItemContainerProps = { label: string; animDisabled: boolean; children: ReactNode };

function ItemContainer({ label, animDisabled, children }: ItemContainerProps) {
  // The label needs a width in numbers, so the padding on both sides is subtracted: a screen of
  // 400 with a padding of 10 leaves 380.
  const { widthScreen } = useDimensions();
  return (
    <InputsContainerAnimated withoutRowGap animDisabled={animDisabled}>
      <Label label={label} width={widthScreen - 2 * sg.paddingScreenContainer} />
      <Separator otherStyles={styles.separator} animDisabled={animDisabled} />
      <View style={styles.control}>{children}</View>
    </InputsContainerAnimated>
  );
}

/**
 * `sections` sets two row gaps between sections. Within one, the separator's margins set the
 * distances, half a gap above it and a full one below, which is why the container is told to go
 * without its own.
 */
const styles = StyleSheet.create({
  sections: {
    rowGap: 2 * sg.rowGapScrollView,
    paddingHorizontal: sg.paddingScreenContainer,
    paddingTop: sg.paddingTopScrollView - scale(4),
    paddingBottom: sg.paddingBottomScrollView,
  },
  separator: { width: "100%", marginTop: 0.5 * sg.rowGapScrollView, marginBottom: sg.rowGapScrollView },
  control: { rowGap: sg.rowGapScrollView },
});
