import { bands, counts, each, type Worth } from "../../rules/blocks";

const farm = [
  bands(2, 3, 4, 5), // Fields
  bands(1, 2, 3, 4), // Pastures
  bands(1, 4, 6, 8), // Grain
  bands(1, 2, 3, 4), // Vegetables
  bands(1, 4, 6, 8), // Sheep
  bands(1, 3, 5, 7), // Wild boar
  bands(1, 2, 4, 6), // Cattle
];

const horses: Worth = (count) => (count >= 1 ? count : -1);

export const agricola = counts([
  ...farm,
  each(-1), // Unused spaces
  each(1), // Fenced stables
  each(1), // Clay hut rooms
  each(2), // Stone house rooms
  each(3), // Family members
  each(1), // Points for cards
  each(1), // Bonus points
  each(-3), // Begging cards
]);

export const farmersOfTheMoor = counts([
  ...farm,
  horses,
  each(-1), // Unused spaces
  each(1), // Fenced stables
  each(1), // Clay hut rooms
  each(2), // Stone house rooms
  each(3), // Healthy members
  each(1), // Ill members
  each(1), // Points for cards
  each(1), // Bonus points
  each(-3), // Begging cards
]);
