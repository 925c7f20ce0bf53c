import type { PressableProps } from "react-native";

/** For what phones show after a long press: browsers ask for a menu there with a key or the mouse, too. */
export const inPlaceOfMenu = (show: () => void) =>
  ({
    onContextMenu: (event: Event) => {
      event.preventDefault();
      show();
    },
  }) as unknown as PressableProps;
