import type { Change, Changeable } from "./changeDirectly.types";

/** Changes what is drawn without React, for what follows a finger. */
export const changeDirectly = (view: Changeable, { text, opacity, scale, translate }: Change) => {
  const transform = [
    ...(translate ? [{ translateX: translate.x }, { translateY: translate.y }] : []),
    ...(scale ? [{ scale }] : []),
  ];
  view?.setNativeProps({ ...(text !== undefined && { text }), style: { opacity, transform } });
};
