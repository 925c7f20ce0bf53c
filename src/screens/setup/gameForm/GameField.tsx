/*
 * Maps a field's slug to its input on a game form and decides whether the players may change it.
 * The catalogue game, if there is one, can lock inputs; the form's kind and the stored game settle
 * the exceptions. Slugs without a case of their own fall through to a switch or a text field.
 * Nothing here saves itself: the values stay in the form until the launch.
 */
import {
  InputBoolean,
  InputClock,
  InputDate,
  InputDisplayOrder,
  InputDuration,
  InputsDice,
  InputsIncrements,
  InputText,
} from "@/components/fields";
import type { CatalogueGame } from "@/core/catalogue";
import type { FieldInfo } from "@/core/constants";
import type { CounterSettings, GameRecord, TypedSetting } from "@/core/records";
import { getKeyboardType, placeholder } from "../builders";

export type GameFormKind = "newGame" | "modifyGame" | "recreateGame";

type GameFieldProps = {
  field: FieldInfo;
  kind: GameFormKind;
  counterSettings: CounterSettings;
  /**
   * Without a stored game the date and duration fields draw nothing.
   */
  game?: GameRecord;
  catalogueGame?: CatalogueGame;
  animDisabled: boolean;
};

/** One optional field of a game form, as the catalogue game leaves it to the players. */
export function GameField(props: GameFieldProps) {
  const { field, kind, counterSettings, game, catalogueGame, animDisabled } = props;
  // Without a catalogue game nothing is locked.
  const isLocked = catalogueGame?.noInputs ?? false;
  const common = { counterSettings, disabled: isLocked, animDisabled };

  switch (field.slug) {
    case "gameName":
      // No disabled flag is passed, so the name stays editable even when the catalogue game locks
      // the rest; otherwise the players could not type their way out of it.
      return <TextField {...props} blueGameName={catalogueGame !== undefined} />;
    case "date":
      return game && <InputDate updatedAt={game.updatedAt} animDisabled={animDisabled} />;
    case "duration":
      return game && <InputDuration duration={game.duration} animDisabled={animDisabled} />;
    case "rankingCriterion": {
      // A catalogue game that names its own criterion fixes this field even if it leaves the other
      // inputs open.
      const isFixed = isLocked || Boolean(catalogueGame?.rankingCriterion);
      return <InputBoolean field={field} disabled={isFixed} animDisabled={animDisabled} />;
    }
    case "randomFirstPlayer": {
      // Who starts remains a free choice in a new game, even a locked one; the lock counts when a
      // stored game is modified or played again.
      const isFixed = isLocked && kind !== "newGame";
      return <InputBoolean field={field} disabled={isFixed} animDisabled={animDisabled} />;
    }
    case "displayOrder":
      return <InputDisplayOrder disabled={isLocked} animDisabled={animDisabled} />;
    case "clock":
      return <InputClock {...common} />;
    case "dices":
      return <InputsDice {...common} />;
    case "incrementsUp":
      return <InputsIncrements {...common} />;
    case "incrementsDown":
      return null; // The increments field has both rows.
    default:
      return field.category === "boolean" ? (
        <InputBoolean field={field} disabled={isLocked} animDisabled={animDisabled} />
      ) : (
        <TextField {...props} disabled={isLocked} />
      );
  }
}

type TextFieldProps = GameFieldProps & { disabled?: boolean; blueGameName?: boolean };

/**
 * Empty fields show their fallback as the placeholder, which the builder words differently when a
 * game is modified.
 */
const TextField = ({ field, kind, counterSettings, ...props }: TextFieldProps) => (
  <InputText
    nameValue={field.nameValue as TypedSetting}
    placeholder={placeholder(field, counterSettings, kind === "modifyGame")}
    keyboardType={getKeyboardType(field)}
    maxLength={field.maxLength}
    hasIcon={field.hasIcon}
    autoCorrect={field.slug !== "scoreInitial"}
    disabled={props.disabled}
    blueGameName={props.blueGameName}
    animDisabled={props.animDisabled}
  />
);
