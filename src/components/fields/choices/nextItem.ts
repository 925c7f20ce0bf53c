/** The item after the one with this value, the first after the last and for an unknown value. */
export const nextItem = <Item extends { value: unknown }>(items: Item[], value: Item["value"]): Item =>
  items[(items.findIndex((item) => item.value === value) + 1) % items.length]!;
