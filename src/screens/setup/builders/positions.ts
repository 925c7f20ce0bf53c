/** The seats of the form's rows: the order around the table stays, only the first seat may be drawn. */
export function positions(numberOfPlayers: number, randomFirstPlayer: boolean): number[] {
  const offset = randomFirstPlayer ? Math.floor(Math.random() * numberOfPlayers) : 0;
  return Array.from({ length: numberOfPlayers }, (_, row) => ((row + offset) % numberOfPlayers) + 1);
}
