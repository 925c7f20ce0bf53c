import type { ViewProps } from "react-native";

/** For what fingers swipe: a button for keys and screen readers, through which touches pass. */
export const pressedByKeys = (press: () => void) =>
  ({
    accessible: true,
    accessibilityRole: "button",
    focusable: true,
    pointerEvents: "none",
    dataSet: { onlyKeys: true },
    onClick: press,
    // iPhones know no click.
    onAccessibilityTap: press,
  }) as ViewProps;
