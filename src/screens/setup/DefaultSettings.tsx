/*
 * Lists the settings that can have a default, each with a control for its visibility above the
 * field itself, and submits the form when the screen loses focus. The form comes from the provider
 * in the layout. The reset button works on the stores instead: it compares them with the built-in
 * defaults and writes those back.
 */
import { useFocusEffect } from "expo-router";
import { useCallback } from "react";
import { useFormContext } from "react-hook-form";
import { StyleSheet, View } from "react-native";
import { onSubmitDS } from "@/components/fields/autoSave";
import { defaultCounterSettings, defaultGlobalSettings, fieldsInfos } from "@/core/constants";
import { t } from "@/core/language";
import type { CounterSettings, FieldsVisible } from "@/core/records";
import { areFlatObjectsEqual } from "@/core/records";
import { addCounterSettings } from "@/core/storage";
import { changeSettings, useStoreCounterSettings, useStoreGlobalSettings } from "@/core/stores";
import { useIsFirstRender } from "@/hooks";
import { sg } from "@/theme";
import type { DefaultSettingsFormValues } from "./builders";
import { DefaultField } from "./defaults/DefaultField";
import { DefaultsForm } from "./defaults/DefaultsForm";
import { HeaderReset } from "./defaults/HeaderReset";
import { LabelAndControllerEye } from "./defaults/LabelAndControllerEye";
import { RhfProviderDefaultSettings } from "./providers";

export const DefaultSettingsLayout = () => (
  <RhfProviderDefaultSettings>
    <DefaultSettings />
  </RhfProviderDefaultSettings>
);

/** What every new game starts from, and which fields its form offers. */
export function DefaultSettings() {
  const animDisabled = useIsFirstRender();
  // The third type is what the submit handler receives after validation: counter settings together
  // with some visibility flags, which differs from the shape of the values being edited.
  const { handleSubmit } = useFormContext<
    DefaultSettingsFormValues,
    unknown,
    CounterSettings & Partial<FieldsVisible>
  >();

  // `handleSubmit(onSubmitDS)` only builds a function, hence the second call. As the cleanup of
  // the focus effect it runs on leaving, and `onSubmitDS` is skipped if the validation fails.
  useFocusEffect(
    useCallback(
      () => () => {
        handleSubmit(onSubmitDS)();
      },
      [handleSubmit],
    ),
  );

  return (
    <DefaultsForm
      title={t("HeaderCustom.defaultSettings")}
      HeaderReset={HeaderResetDS}
      rowGap={2 * sg.rowGapScrollView}
    >
      {fields.map((field) => (
        <View key={field.slug}>
          <LabelAndControllerEye field={field} />
          <View style={styles.controls}>
            <DefaultField field={field} animDisabled={animDisabled} />
          </View>
        </View>
      ))}
    </DefaultsForm>
  );
}

/** A name belongs to one game, date and duration to a played one; both rows of increments have one head. */
const withoutDefault = ["gameName", "date", "duration", "incrementsDown"];
/**
 * Filtered once, when the module loads, as the list doesn't depend on the form or the stores.
 */
const fields = fieldsInfos.filter(({ slug }) => !withoutDefault.includes(slug));

function HeaderResetDS() {
  const counterSettings = useStoreCounterSettings((state) => state.counterSettings);
  const fieldsVisible = useStoreGlobalSettings((state) => state.globalSettings.fieldsVisible);
  // One difference in either group is enough: a hidden field activates the reset even when the
  // counter settings are all at their defaults.
  const isActive =
    !areFlatObjectsEqual(counterSettings, defaultCounterSettings) ||
    !areFlatObjectsEqual(fieldsVisible, defaultGlobalSettings.fieldsVisible);
  return (
    <HeaderReset
      isActive={isActive}
      accessibilityLabel={t("a11y.HeaderResetSettings")}
      question={t("Modal.title.ResetSettings")}
      reset={resetDefaultSettings}
    />
  );
}

/**
 * Reads the store through `getState`, so it needs no hook and can live outside the component. Only
 * `fieldsVisible` is handed to `changeSettings`.
 */
function resetDefaultSettings() {
  useStoreCounterSettings.getState().setCounterSettings(defaultCounterSettings);
  addCounterSettings(defaultCounterSettings);
  changeSettings({ fieldsVisible: defaultGlobalSettings.fieldsVisible });
}

const styles = StyleSheet.create({ controls: { rowGap: sg.rowGapScrollView } });
