/*
 * Shows one input for each default player and hands the form over for saving when the screen loses
 * focus. The layout puts the form provider around the screen, because both the screen and its
 * reset button take the form from context. The reset button compares the stored players with the
 * built-in ones and puts the latter back.
 */
import { useFocusEffect } from "expo-router";
import { useCallback } from "react";
import { useFormContext } from "react-hook-form";
import { InputPlayer } from "@/components/fields";
import { areSamePlayers, handleSubmitDP } from "@/components/fields/autoSave";
import { defaultPlayers } from "@/core/constants";
import { t } from "@/core/language";
import { addPlayers } from "@/core/storage";
import { useStorePlayers } from "@/core/stores";
import { sg } from "@/theme";
import { type DefaultPlayersFormValues, generateDefaultValuesDP } from "./builders";
import { DefaultsForm } from "./defaults/DefaultsForm";
import { HeaderReset } from "./defaults/HeaderReset";
import { usePlayerRows } from "./hooks/usePlayerRows";
import { RhfProviderDefaultPlayers } from "./providers";

export const DefaultPlayersLayout = () => (
  <RhfProviderDefaultPlayers>
    <DefaultPlayers />
  </RhfProviderDefaultPlayers>
);

/** The names and colours that new games offer. */
export function DefaultPlayers() {
  const { handleSubmit } = useFormContext<DefaultPlayersFormValues>();
  const { rows, swap } = usePlayerRows();

  // Nothing happens on focus; the returned cleanup submits when the screen is left or unmounted.
  // `useCallback` keeps the effect the same between renders, as a new one would run the cleanup,
  // and so submit, while the user is still here.
  useFocusEffect(useCallback(() => () => handleSubmitDP(handleSubmit), [handleSubmit]));

  return (
    <DefaultsForm
      title={t("HeaderCustom.defaultPlayers")}
      HeaderReset={HeaderResetDP}
      rowGap={1.5 * sg.rowGapScrollView}
    >
      {rows.map(({ key }, index) => (
        <InputPlayer
          key={key}
          index={index}
          origin="defaultPlayers"
          swap={swap}
          numberOfPlayers={rows.length}
          autoSave
          animDisabled
        />
      ))}
    </DefaultsForm>
  );
}

/**
 * Handed to `DefaultsForm` as a component, so it has to be rendered below the form provider for
 * `useFormContext` to find the form.
 */
function HeaderResetDP() {
  const customizedPlayers = useStorePlayers((state) => state.customizedPlayers);
  const { reset } = useFormContext<DefaultPlayersFormValues>();
  return (
    <HeaderReset
      isActive={!areSamePlayers(customizedPlayers, defaultPlayers)}
      accessibilityLabel={t("a11y.HeaderResetPlayers")}
      question={t("Modal.title.ResetPlayers")}
      reset={() => {
        // Store, storage and form each hold the players. Were the form not reset, its old rows
        // would stay on screen and be submitted on leaving.
        useStorePlayers.getState().setCustomizedPlayers(defaultPlayers);
        addPlayers(defaultPlayers);
        reset(generateDefaultValuesDP(defaultPlayers));
      }}
    />
  );
}
