/*
 * Lays out the bar as a row: back button or mascot, then the title, then the caller's buttons. In
 * light mode a shadow with the same corner radius lies behind it. The title's width is calculated
 * from the screen's width and `numberOfRightIcons`, not measured, so that number has to change
 * together with what `RightButtons` draws.
 */
import type { Href } from "expo-router";
import type { ComponentType } from "react";
import { Pressable, StyleSheet, View } from "react-native";
import { closeKeyboard } from "@/core/device";
import type { ThemeMode } from "@/core/records";
import { debugData } from "@/core/switches";
import { useDimensions, useMode, useOrientation } from "@/hooks";
import { colors, sc, sf, sg, twColors, u } from "@/theme";
import { BackButton } from "./BackButton";
import { HeaderShadow } from "./HeaderShadow";
import { HeaderTitle } from "./HeaderTitle";
import { Logo } from "./Logo";

type HeaderCustomProps = {
  title?: string;
  /** How many buttons `RightButtons` draws: the title gets the rest. */
  numberOfRightIcons: number;
  /**
   * A component, not an element: it is rendered without props and must get its state from hooks or
   * stores. Define it outside the render, since a new function each time would make React mount
   * the buttons anew.
   */
  RightButtons?: ComponentType;
  /** With one of these two a back button takes the mascot's place. */
  backRoute?: Href;
  backCallback?: () => void;
  /**
   * Goes to the mascot and the title; the back button doesn't get it.
   */
  OnPressTitleOrLogo?: () => void;
  /**
   * Reaches the title only.
   */
  backgroundDebug?: boolean;
};

/** The bar at the top of a screen; a tap beside its buttons closes the keyboard. */
export function HeaderCustom(props: HeaderCustomProps) {
  const { title, numberOfRightIcons, RightButtons, backRoute, backCallback, OnPressTitleOrLogo } = props;
  const mode = useMode();
  const isPortrait = useOrientation() === "portrait";
  const { widthScreen, heightStatusBar } = useDimensions();
  const { headerBackground, headerShadow, logoDark } = colors[mode];

  // The status bar's height is added to both the height and the top padding, which keeps the row
  // below the status bar. With `debugData` the bar is just as high as the status bar and has no
  // top padding.
  const bar = {
    height: debugData ? heightStatusBar : sc.header.height + heightStatusBar,
    paddingTop: debugData ? 0 : heightStatusBar,
    marginHorizontal: sf.header.marginHorizontal(mode),
    backgroundColor: headerBackground,
    borderColor: headerShadow,
  };

  // The outer view takes its size from the bar, and the shadow fills that view. The pressable bar
  // stays out of the accessibility tree and the tab order, so that the buttons inside it are
  // reached one by one.
  return (
    <View>
      {mode === "light" && <HeaderShadow color={headerShadow} borderRadius={borderRadius} />}
      <Pressable
        accessible={false}
        tabIndex={-1}
        onPress={closeKeyboard}
        style={[styles.bar, styles[mode], bar, !isPortrait && styles.centered]}
      >
        <View style={styles.row}>
          {backRoute || backCallback ? (
            <BackButton backRoute={backRoute} backCallback={backCallback} />
          ) : (
            <Logo
              darkColor={mode === "light" ? twColors.yellowCustom[950] : logoDark}
              onPress={OnPressTitleOrLogo}
            />
          )}
          <HeaderTitle
            title={title}
            widthTitle={widthOfTitle(widthScreen, numberOfRightIcons, mode)}
            OnPressTitleOrLogo={OnPressTitleOrLogo}
            backgroundDebug={props.backgroundDebug}
          />
          {RightButtons && <RightButtons />}
        </View>
      </Pressable>
    </View>
  );
}

/** What the mascot, the buttons and the gaps between them leave of the screen's width. */
function widthOfTitle(widthScreen: number, numberOfRightIcons: number, mode: ThemeMode) {
  // `marginHorizontal` is a function of the mode, so the title's room can differ between light and
  // dark.
  const { sizeIcon, columnGap, paddingHorizontal, marginHorizontal } = sf.header;
  // The one added is the mascot or back button at the left: two right buttons take three icon
  // widths and two gaps.
  const icons = (numberOfRightIcons + 1) * sizeIcon + numberOfRightIcons * columnGap;
  return (
    widthScreen - 2 * paddingHorizontal + 2 * marginHorizontal(mode) - icons - sc.buttonWide.shadowOffset
  );
}

const { borderWidth } = sc.buttonWide;
/**
 * Shared with `HeaderShadow`, whose curve must match the bar's bottom corners.
 */
const borderRadius = 1.25 * sc.buttonWide.borderRadius;

/**
 * `light` and `dark` are looked up with `styles[mode]`, so their names must stay those of the
 * theme modes. The border's colour comes from `bar` at render.
 */
const styles = StyleSheet.create({
  bar: { ...u.zHeader, paddingHorizontal: sf.header.paddingHorizontal },
  light: {
    borderWidth,
    borderTopWidth: 0,
    borderBottomLeftRadius: borderRadius,
    borderBottomRightRadius: borderRadius,
  },
  dark: { borderBottomWidth: sg.borderWidth.xs },
  centered: { justifyContent: "center" },
  row: {
    flexDirection: "row",
    alignItems: "center",
    width: "100%",
    height: sc.header.heightContent,
    columnGap: sf.header.columnGap,
  },
});
