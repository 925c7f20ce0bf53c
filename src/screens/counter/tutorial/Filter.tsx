import { Pressable } from "react-native";
import {
  handlePressExitTutorial,
  handlePressPrevTooltipTutorial,
  useDimensions,
  useModalBottom,
  useMode,
} from "@/hooks";
import { colors } from "@/theme";

/** Dims the counter around the first seat's card, before which it is drawn; a press goes a step back. */
export function Filter({ zIndex }: { zIndex: number }) {
  const mode = useMode();
  const { heightScreen, paddingTopCounterContainer, paddingScreenContainer } = useDimensions();
  useModalBottom(handlePressPrevTooltipTutorial, handlePressExitTutorial);

  return (
    <Pressable
      accessible={false}
      tabIndex={-1}
      onPress={handlePressPrevTooltipTutorial}
      style={{
        position: "absolute",
        zIndex,
        // Over the list's padding, and over what a pull uncovers above and below the cards.
        top: -paddingTopCounterContainer - heightScreen,
        bottom: -heightScreen,
        left: -paddingScreenContainer,
        right: -paddingScreenContainer,
        backgroundColor: colors[mode].modalFilter,
      }}
    />
  );
}
