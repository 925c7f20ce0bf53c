/*
 * Lays the tooltip of the current tutorial step over a card. The index in the tutorial store picks
 * the slug, which in turn picks both the text and the placement, and a press on the tooltip moves
 * on to the next step. With the tutorial switched off, or an index past the last step, nothing is
 * drawn.
 */
import { StyleSheet, View } from "react-native";
import { Tooltip } from "@/components/tour/Tooltip";
import { SLUGS_TOOLTIP_TUTORIAL } from "@/core/constants";
import { t } from "@/core/language";
import type { CardOrientation } from "@/core/records";
import { useStoreGlobalSettings, useStoreTutorial } from "@/core/stores";
import { handlePressNextTooltipTutorial, useBackButtonExitTutorial, useHandedness } from "@/hooks";
import { u } from "@/theme";
import type { CardProps } from "../cardProps";
import { tutorialPlacement } from "./placements";

/**
 * The order of the constant's entries is the order of the steps. Moving one also shifts what the
 * fixed highlightStep index refers to.
 */
const steps = Object.values(SLUGS_TOOLTIP_TUTORIAL);

/** The current step's tooltip, over the card that carries it. */
export function TutorialCounter(props: CardProps & { cardOrientation: CardOrientation }) {
  const { stylesCard, numberOfPlayers, cardOrientation } = props;
  const isOn = useStoreGlobalSettings((state) => state.globalSettings.tutorial);
  const slug = steps[useStoreTutorial((state) => state.index)];
  const isLeftHanded = useHandedness() === "leftHanded";
  useBackButtonExitTutorial();
  // Must stay below the hooks, since React needs the same ones called on every render.
  if (!isOn || !slug) return null;

  const { heightLineCard, paddingCard, borderWidthCard, shadowOffsetCard } = stylesCard;
  // Leaving out the shadow's offset at the right and bottom centres the tooltip on the face of the
  // card.
  return (
    <View
      style={[
        styles.card,
        u.centerContent,
        u.zTooltip,
        { right: shadowOffsetCard, bottom: shadowOffsetCard },
      ]}
    >
      <Tooltip
        text={t(`Tutorial.${slug}`)}
        size={0.2 * heightLineCard}
        marginTutorial={paddingCard + borderWidthCard}
        handlePress={handlePressNextTooltipTutorial}
        {...tutorialPlacement(slug, stylesCard, numberOfPlayers, cardOrientation, isLeftHanded)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  // Presses beside the tooltip reach the card, so that the player can try things out.
  card: { position: "absolute", top: 0, left: 0, pointerEvents: "box-none" },
});
