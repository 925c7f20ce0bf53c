import type { CounterSettings, PlayerRecord } from "@/core/records";
import type { CardStyles } from "@/hooks";

/** What every part of a player card is given. What changes during play is read from the counter store. */
export type CardProps = {
  /** As the player was when the cards were laid out: its uuid, seat, colour and name. */
  player: PlayerRecord;
  settings: CounterSettings;
  numberOfPlayers: number;
  stylesCard: CardStyles;
  gameId: string;
};
