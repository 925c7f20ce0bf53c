import { type FieldInfo, fieldsInfos } from "@/core/constants";
import type { FieldsVisible, GameRecord } from "@/core/records";

/** The optional fields of the new game form, in order. */
export const fieldsOfNewGame = (numberOfPlayers: number, fieldsVisible: FieldsVisible) =>
  fieldsInfos.filter(
    (field) =>
      field.slug !== "numberOfPlayers" &&
      fieldsVisible[field.nameField] &&
      suits(field, numberOfPlayers === 1, numberOfPlayers === 2),
  );

/** The fields with which a stored game is modified; only new players need an initial score. */
export const fieldsOfModifiedGame = (game: GameRecord, numberOfPlayers: number, hasNewPlayers: boolean) =>
  fieldsOfStoredGame(game, numberOfPlayers).filter(
    ({ slug }) => slug !== "randomFirstPlayer" && (slug !== "scoreInitial" || hasNewPlayers),
  );

/** The fields with which a stored game is played again. */
export const fieldsOfRecreatedGame = (game: GameRecord, numberOfPlayers: number) =>
  fieldsOfStoredGame(game, numberOfPlayers).filter(({ slug }) => slug !== "date" && slug !== "duration");

const fieldsOfStoredGame = (game: GameRecord, numberOfPlayers: number) =>
  fieldsInfos.filter(
    (field) =>
      field.slug !== "numberOfPlayers" &&
      suits(
        field,
        game.numberOfPlayers === 1 || numberOfPlayers === 1,
        game.numberOfPlayers === 2 || numberOfPlayers === 2,
      ),
  );

const suits = (field: FieldInfo, onePlayer: boolean, twoPlayers: boolean) =>
  (!onePlayer || field.onePlayer) && (!twoPlayers || field.twoPlayers);
