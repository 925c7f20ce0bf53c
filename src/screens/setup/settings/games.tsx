/*
 * Lays out two rows of joined buttons: one acts on the stored games, the other leads to the
 * screens where the defaults of a new game are edited.
 */
import { router } from "expo-router";
import { t } from "@/core/language";
import { deleteGames, importFile } from "@/screens/history/files";
import { exportFile } from "../exportFile";
import { ButtonMenu } from "./ButtonMenu";
import { ButtonRow } from "./ButtonRow";

/** Each of the three tells the user itself how it went. */
export const ButtonsGames = () => (
  <ButtonRow>
    <ButtonMenu joint="first" title={t("settings.games.Import")} onPress={importFile} />
    <ButtonMenu joint="middle" title={t("settings.games.Export")} onPress={exportFile} />
    <ButtonMenu joint="last" title={t("settings.games.Delete")} onPress={deleteGames} />
  </ButtonRow>
);

/**
 * Both screens are pushed onto the stack, so going back returns to the settings. The joints follow
 * the order in the row.
 */
export const ButtonNewGame = () => (
  <ButtonRow>
    <ButtonMenu
      joint="first"
      title={t("settings.newGame.Players")}
      onPress={() => router.push("/defaultPlayers")}
    />
    <ButtonMenu
      joint="last"
      title={t("settings.newGame.Settings")}
      onPress={() => router.push("/defaultSettings")}
    />
  </ButtonRow>
);
