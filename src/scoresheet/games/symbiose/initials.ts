/** Two letters a player. Names that begin alike are told apart by their seats: "Player 2" is "P2". */
export function initialsOf(names: string[]) {
  const initials = names.map((name) => firstOf(name, 2));
  return initials.map((own, seat) =>
    initials.indexOf(own) === initials.lastIndexOf(own) ? own : `${firstOf(names[seat]!, 1)}${seat + 1}`,
  );
}

const firstOf = (name: string, count: number) => [...name.trim()].slice(0, count).join("").toUpperCase();
