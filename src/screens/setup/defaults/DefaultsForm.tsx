/*
 * Lays out a header, a keyboard-aware scroll area and the keyboard's toolbar around the children
 * that it is given. It keeps no form state of its own: the reset button comes in as a component,
 * and the fields bring their own saving. The header and the back button hook both get the settings
 * route, so a change of the way back has to be made in both places.
 */
import type { ComponentType, ReactNode } from "react";
import { KeyboardToolbarCustom } from "@/components/fields";
import { HeaderCustom } from "@/components/header";
import { closeKeyboard } from "@/core/device";
import { useBackButtonPrevScreen, useKeyboardAwareScrollViewStyle } from "@/hooks";
import { KeyboardAwareScrollView } from "@/platform/keyboard";
import { c, sf, sg } from "@/theme";

type DefaultsFormProps = {
  title: string;
  HeaderReset: ComponentType;
  /**
   * Set between the direct children of the scroll view's content; a fragment adds no gap of its
   * own.
   */
  rowGap: number;
  children: ReactNode;
};

/** The screen of the default settings and players; it is reached from the settings. */
export function DefaultsForm({ title, HeaderReset, rowGap, children }: DefaultsFormProps) {
  const keyboardStyle = useKeyboardAwareScrollViewStyle();
  useBackButtonPrevScreen("/settings");

  return (
    <>
      <HeaderCustom
        title={title}
        numberOfRightIcons={1}
        RightButtons={HeaderReset}
        OnPressTitleOrLogo={closeKeyboard}
        backRoute="/settings"
      />
      <KeyboardAwareScrollView
        style={[c.flex1, keyboardStyle]}
        contentContainerStyle={{
          rowGap,
          paddingHorizontal: sg.paddingScreenContainer,
          paddingTop: sg.paddingTopScrollView,
          paddingBottom: sg.paddingBottomScrollView,
        }}
        bottomOffset={sf.gamesScreen.bottomOffset}
        keyboardShouldPersistTaps="handled"
        showsVerticalScrollIndicator={false}
      >
        {children}
      </KeyboardAwareScrollView>
      <KeyboardToolbarCustom />
    </>
  );
}
