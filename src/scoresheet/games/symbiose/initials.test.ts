/*
 * Checks that initials are upper-cased, that equal ones take the seat's number, and that an emoji
 * counts as one character.
 */
import { initialsOf } from "./initials";

test.each([
  [
    ["Ada", "ben", "Y"],
    ["AD", "BE", "Y"],
  ],
  [
    ["Player 1", "Player 2", "Kim"],
    ["P1", "P2", "KI"],
  ],
  [["🦊fox"], ["🦊F"]],
])("%j are told apart", (names, initials) => {
  expect(initialsOf(names)).toEqual(initials);
});
