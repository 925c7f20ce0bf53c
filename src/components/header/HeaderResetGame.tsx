import { useFormContext, useFormState, useWatch } from "react-hook-form";
import { Icon } from "@/components/text";
import { handleHaptics } from "@/core/device";
import { t } from "@/core/language";
import type { GameFormValues } from "@/core/records";
import { useMode } from "@/hooks";
import { colors, scale } from "@/theme";
import { HeaderRightButtonContainer } from "./HeaderRightButtonContainer";

/** Puts the game form around it back to its default values. */
export function HeaderResetGame() {
  const { control, reset } = useFormContext<GameFormValues>();
  const { isDirty } = useFormState({ control });
  const gameName = useWatch({ control, name: "gameNameValue" });
  const { headerIconActive, headerIconInactive } = colors[useMode()];
  // A name picked from the games list doesn't mark its field as changed.
  const isActive = isDirty || gameName !== "";

  const handlePress = () => {
    handleHaptics();
    reset();
  };

  return (
    <HeaderRightButtonContainer
      disabled={!isActive}
      onPress={handlePress}
      decreaseOpacityOnPress
      accessibilityRole="button"
      accessibilityLabel={t("a11y.HeaderResetSettings")}
    >
      <Icon name="refresh" size={scale(26)} color={isActive ? headerIconActive : headerIconInactive} />
    </HeaderRightButtonContainer>
  );
}
