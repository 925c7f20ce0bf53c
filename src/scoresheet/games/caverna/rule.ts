import { counts, each } from "../../rules/blocks";

export const caverna = counts([
  each(1), // Animals
  each(-2), // Missing farm animal types
  (count) => Math.ceil(count / 2), // Grain
  each(1), // Vegetables
  each(1), // Rubies
  each(1), // Dwarves
  each(-1), // Unused spaces
  each(1), // Furnishings, pastures and mines
  each(1), // Parlours
  each(1), // Storages
  each(1), // Chambers
  each(1), // Gold
  each(-3), // Begging markers
]);
