/*
 * Draws the one screen behind new, modified and repeated games: an optional count of players, the
 * player rows, the setting fields and the launch button. It reads the form from the context around
 * it, so it must be rendered inside the form's provider. The name typed or stored leads to a
 * catalogue game, which in turn locks fields, disables surplus rows and writes settings into the
 * form. The height worked out from rows, fields and dice, together with the scroll position,
 * drives the launch button's width. The launch itself is the caller's.
 */
import type { Href } from "expo-router";
import type { ComponentRef, Ref } from "react";
import { useWatch } from "react-hook-form";
import { NumberOfPlayers } from "@/components/fields";
import { HeaderCustom, HeaderResetGame } from "@/components/header";
import { slugs1P2P } from "@/core/catalogue";
import type { FieldInfo } from "@/core/constants";
import { closeKeyboard } from "@/core/device";
import { t } from "@/core/language";
import type { CounterSettings, GameFormValues, GameRecord } from "@/core/records";
import { useIsFirstRender, useKeyboardAwareScrollViewStyle } from "@/hooks";
import { KeyboardAwareScrollView } from "@/platform/keyboard";
import { sheetOf } from "@/scoresheet/sheetOf";
import { c, sf } from "@/theme";
import { calculateHeightContent } from "../builders";
import { useCatalogueGame } from "../hooks/useCatalogueGame";
import { useGameAnim } from "../hooks/useGameAnim";
import type { ShownPlayers } from "../hooks/useGameNbPlayers";
import type { GameForm as Form } from "../hooks/useGameRhf";
import { Separator } from "../Separator";
import { GameField, type GameFormKind } from "./GameField";
import { Launch } from "./Launch";
import { PlayerRows } from "./PlayerRows";

export type FormScrollView = ComponentRef<typeof KeyboardAwareScrollView>;

type GameFormProps = {
  /**
   * Sets the title and some of the locks and placeholders. Whether the players and the button are
   * worded for a new game depends on the stored game instead, so a new game form has to come
   * without one.
   */
  kind: GameFormKind;
  form: Form;
  /** What empty fields keep. */
  counterSettings: CounterSettings;
  /** The stored game that is modified or played again. */
  game?: GameRecord;
  /**
   * Already cut to the current number of players, in the order shown.
   */
  shownPlayers: ShownPlayers;
  /**
   * Drawn in this order and also counted for the height; the slug is the key, so it may not occur
   * twice.
   */
  fields: FieldInfo[];
  /**
   * Shown when left out; pass false to hide the count and its separator.
   */
  hasCountField?: boolean;
  /**
   * Must settle once the submit has been answered, as the launch button awaits it before it closes
   * the keyboard.
   */
  onLaunch: () => Promise<void>;
  backRoute?: Href;
  backCallback?: () => void;
  /**
   * Lets the caller scroll the form.
   */
  scrollView?: Ref<FormScrollView>;
};

/** The screen of every form that starts a game: players, then settings, then the launch. */
export function GameForm({ kind, counterSettings, game, shownPlayers, fields, ...props }: GameFormProps) {
  const { numberOfPlayers } = shownPlayers;
  const { hasCountField = true, scrollView, form, onLaunch } = props;
  // True during the first drawing, so that fields present from the start appear without an
  // animation.
  const animDisabled = useIsFirstRender();
  // A game counted on cards keeps its settings open, whatever its name.
  const isOnCards = kind === "modifyGame" && game && !sheetOf(game);
  // An empty name stands for no stored game. A name typed into the form is still looked up, so it
  // can bring a catalogue game even here.
  const catalogueGame = useCatalogueGame(isOnCards ? "" : game?.settings.gameNameValue);
  // Watched because the number of dice changes the form's height, and with it the point where the
  // button widens.
  const numberOfDices = useWatch<GameFormValues, "numberOfDicesValue">({ name: "numberOfDicesValue" });
  // The height is calculated, not measured: a field whose size changes without the builder knowing
  // would widen the button too early or too late. The scroll view below reports its offset about
  // every 16 ms, roughly once per frame at 60 Hz.
  const { scrollHandler, progressValue } = useGameAnim(
    calculateHeightContent({ hasCountField, numberOfPlayers, fields, numberOfDices }),
  );
  const keyboardStyle = useKeyboardAwareScrollViewStyle("withLaunchButtonOffset");

  return (
    <>
      <HeaderCustom
        title={t(`HeaderCustom.${kind}`)}
        numberOfRightIcons={1}
        RightButtons={HeaderResetGame}
        OnPressTitleOrLogo={closeKeyboard}
        backRoute={props.backRoute}
        backCallback={props.backCallback}
      />
      <KeyboardAwareScrollView
        ref={scrollView}
        style={[c.flex1, keyboardStyle]}
        contentContainerStyle={sf.gamesScreen.contentContainerStyle}
        bottomOffset={sf.gamesScreen.bottomOffset}
        keyboardShouldPersistTaps="handled"
        showsVerticalScrollIndicator={false}
        onScroll={scrollHandler}
        scrollEventThrottle={16}
      >
        {hasCountField && (
          <>
            <NumberOfPlayers
              numberOfPlayersValue={counterSettings.numberOfPlayersValue}
              disabled={slugs1P2P.includes(catalogueGame?.slug ?? "")}
              animDisabled={animDisabled}
            />
            <Separator animDisabled={animDisabled} />
          </>
        )}
        <PlayerRows
          {...shownPlayers}
          isNewGame={!game}
          most={catalogueGame?.numberOfPlayersMax}
          animDisabled={animDisabled}
        />
        <Separator animDisabled={animDisabled} />
        {fields.map((field) => (
          <GameField
            key={field.slug}
            field={field}
            kind={kind}
            counterSettings={counterSettings}
            game={game}
            catalogueGame={catalogueGame}
            animDisabled={animDisabled}
          />
        ))}
      </KeyboardAwareScrollView>
      <Launch
        text={t(game ? "ButtonCustom.LetSStartAgain" : "ButtonCustom.LetSStart")}
        permit={form.permit}
        onLaunch={onLaunch}
        progressValue={progressValue}
      />
    </>
  );
}
