import { useEffect, useRef } from "react";
import { useFormContext, useWatch } from "react-hook-form";
import { type CatalogueGame, findGameByName, findGameBySlug, slugs1P, slugs2P } from "@/core/catalogue";
import type { GameFormValues } from "@/core/records";
import { type BorrowedSettings, returnSettings, takeSettings } from "./borrowedSettings";

/**
 * The catalogue game that the form is about: the one typed or picked, or the stored one while no name is typed.
 * It decides the number of players and some settings as long as it holds.
 */
export function useCatalogueGame(storedName = "") {
  const typedSlug = useWatch({
    name: "gameNameValue",
    compute: (name: string) => findGameByName(name)?.slug,
  });
  const isNameTyped = useWatch({ name: "gameNameValue", compute: (name: string) => name !== "" });
  const typedGame = typedSlug ? findGameBySlug(typedSlug) : undefined;
  const storedGame = findGameByName(storedName);
  const game = isNameTyped ? typedGame : storedGame;

  useForcedNumberOfPlayers(game);
  useNextGame(typedGame);
  usePrevGame(storedGame, isNameTyped);
  return game;
}

function useForcedNumberOfPlayers(game: CatalogueGame | undefined) {
  const { setValue } = useFormContext<GameFormValues>();
  const slug = game?.slug;
  useEffect(() => {
    if (!slug) return;
    if (slugs1P.includes(slug)) setValue("numberOfPlayersValue", "1");
    if (slugs2P.includes(slug)) setValue("numberOfPlayersValue", "2");
  }, [slug, setValue]);
}

/** Lends the form the settings of the typed game, until its name goes. */
function useNextGame(typedGame: CatalogueGame | undefined) {
  const form = useFormContext<GameFormValues>();
  const former = useRef<BorrowedSettings>(undefined);
  useEffect(() => {
    if (typedGame) {
      former.current = takeSettings(form, typedGame);
    } else if (former.current) {
      returnSettings(form, former.current);
      former.current = undefined;
    }
  }, [typedGame]);
}

/** Lends it those of the stored game while no other name is typed. */
function usePrevGame(storedGame: CatalogueGame | undefined, isNameTyped: boolean) {
  const form = useFormContext<GameFormValues>();
  useEffect(() => {
    if (!storedGame || isNameTyped) return;
    const former = takeSettings(form, storedGame);
    // Cleaned up before a picked game lends its settings, which would be overwritten otherwise.
    return () => returnSettings(form, former);
  }, [storedGame, isNameTyped]);
}
