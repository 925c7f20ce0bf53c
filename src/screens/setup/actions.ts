import { router } from "expo-router";
import { t } from "@/core/language";
import type { GameRecord, ValidGameFormValues } from "@/core/records";
import { useStoreCounter, useStoreGlobalSettings, useStoreModal } from "@/core/stores";
import { isSameGame, losesScores, onSubmitMG, onSubmitNG, onSubmitRG, type PressOrigin } from "./builders";

/** Checks the form and runs the action only when every field is valid. */
type Submit = (action: (values: ValidGameFormValues) => void) => () => Promise<void>;

/** True while a form may launch: once for each visit, so that a double tap starts one game. */
export type LaunchPermit = { current: boolean };

type Form = { handleSubmit: Submit; reset: () => void; permit: LaunchPermit };

/* New game */

export function createNewGame(values: ValidGameFormValues, marksFirstPlayer?: boolean) {
  startGame(onSubmitNG(values, marksFirstPlayer));
}

export const handlePressNG = ({ handleSubmit, permit }: Omit<Form, "reset">, scrollToTop: () => void) =>
  handleSubmit((values) =>
    launchOnce(permit, () => {
      createNewGame(values, useStoreGlobalSettings.getState().globalSettings.tutorial);
      setTimeout(scrollToTop, 500);
    }),
  )();

/* Stored game played again */

export const handlePressRG = ({ handleSubmit, reset, permit }: Form, game: GameRecord) =>
  handleSubmit((values) =>
    launchOnce(permit, () => {
      startGame(onSubmitRG(values, game));
      reset();
    }),
  )();

/* Stored game modified */

export const handlePressMG = (form: Form, game: GameRecord, origin: PressOrigin) =>
  form.handleSubmit((values) => {
    let mayLoseScores = false;

    /** Builds the game anew at each step: it starts running then, and another tab may have counted since the last. */
    const goOn = (step: (changed: GameRecord, stored: GameRecord) => void) => {
      const stored = useStoreCounter.getState().findGame(game.id);
      if (!stored) return;
      const changed = onSubmitMG(playedOn(values, game, stored), stored, origin);
      if (mayLoseScores || !losesScores(stored, changed)) return step(changed, stored);
      useStoreModal.getState().openModalAlert({
        title: t("Modal.title.ModifyGame"),
        subtitle: t("Modal.subtitle.WithTheseNewSettingsAtLeastOnePlayerSScoreWillBeLost"),
        onConfirmPress: () => {
          mayLoseScores = true;
          goOn(step);
        },
      });
    };

    const saveAndLeave = () =>
      goOn((changed) => {
        useStoreCounter.getState().replaceGame(changed);
        toHistory();
      });

    goOn((changed, stored) => {
      if (origin === "launchButton") return launchModified(form, changed);
      if (isSameGame(stored, changed)) return toHistory();
      useStoreModal.getState().openModalAlert({
        title: t("Modal.title.SaveChanges"),
        onConfirmPress: saveAndLeave,
        onCancelPress: toHistory,
      });
      form.reset();
    });
  })();

const launchModified = ({ reset, permit }: Form, changed: GameRecord) =>
  launchOnce(permit, () => {
    useStoreCounter.getState().replaceGame(changed);
    router.navigate("/counter");
    reset();
  });

const toHistory = () => router.push("/history");

/** The values of a form that was filled from `game`, as if it had been filled from what is stored now. */
const playedOn = (
  values: ValidGameFormValues,
  game: GameRecord,
  stored: GameRecord,
): ValidGameFormValues => ({
  ...values,
  durationValue: values.durationValue === String(game.duration) ? "" : values.durationValue,
  players: values.players.map((row) => {
    const player = stored.players.find(({ uuid }) => uuid === row.uuid);
    if (!player) return row;
    const { scores, time, cardOrientation, isLastActivePlayer } = player;
    return { ...row, scores, time, cardOrientation, isLastActivePlayer };
  }),
});

/* Shared */

function startGame(game: GameRecord) {
  useStoreCounter.getState().addGame(game);
  router.navigate("/counter");
}

function launchOnce(permit: LaunchPermit, launch: () => void) {
  if (!permit.current) return;
  permit.current = false;
  launch();
}
