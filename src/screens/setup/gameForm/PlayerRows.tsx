/*
 * Draws one input per player row and gives unnamed rows a placeholder by position.
 */
import { InputPlayer } from "@/components/fields";
import { t } from "@/core/language";
import type { ShownPlayers } from "../hooks/useGameNbPlayers";

type PlayerRowsProps = ShownPlayers & {
  /**
   * Matters for the wording alone: a single player in a new game is asked for a name without a
   * number.
   */
  isNewGame: boolean;
  /** Of the catalogue game; rows beyond it are left out at the launch. */
  most?: number;
  animDisabled: boolean;
};

/**
 * With a most of 4, the rows at index 4 and above are disabled but still shown.
 */
export const PlayerRows = ({ rows, swap, numberOfPlayers, isNewGame, most, animDisabled }: PlayerRowsProps) =>
  rows.map((row, index) => (
    <InputPlayer
      key={row.key}
      index={index}
      origin="game"
      placeholder={row.placeholder || unnamed(index, isNewGame && numberOfPlayers === 1)}
      swap={swap}
      numberOfPlayers={numberOfPlayers}
      disabled={most !== undefined && index >= most}
      animDisabled={animDisabled}
    />
  ));

/**
 * Indexes start at 0, so index 2 asks for player 3.
 */
const unnamed = (index: number, isAlone: boolean) =>
  isAlone ? t("InputPlayer.PlayerName") : t("InputPlayer.NamePlayerIndex", { index: index + 1 });
