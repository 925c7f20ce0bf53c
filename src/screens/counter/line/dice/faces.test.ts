/*
 * Checks which faces a die's text yields and whether they can be drawn with pips.
 */
import { randomValue, showDiceIcons } from "./faces";

const digits = (last: number) => Array.from({ length: last }, (_, index) => `${index + 1}`);

test.each([
  { text: "", faces: digits(6), pips: true },
  { text: " \n", faces: digits(6), pips: true },
  { text: "6", faces: digits(6), pips: true },
  { text: "\u3000 3 ", faces: digits(3), pips: true },
  { text: "８", faces: digits(8), pips: false },
  { text: "2 4 6", faces: ["2", "4", "6"], pips: true },
  { text: "1 1 2", faces: ["1", "1", "2"], pips: true },
  { text: "20", faces: digits(20), pips: false },
  { text: "1 2 7", faces: ["1", "2", "7"], pips: false },
  { text: "0", faces: ["0"], pips: false },
  { text: "06", faces: ["06"], pips: false },
  { text: "100", faces: ["100"], pips: false },
  { text: "♠️  ♥️\t♣️", faces: ["♠️", "♥️", "♣️"], pips: false },
])("the die “$text” shows $faces", ({ text, faces, pips }) => {
  const random = jest.spyOn(Math, "random");
  const rolled = faces.map((_, index) => {
    // Aims just below the upper edge of each face's share: for the second of three, 1.999 / 3
    // leads to index 1. A list of another length would give a different face by the last roll.
    random.mockReturnValueOnce((index + 0.999) / faces.length);
    return randomValue(text);
  });
  expect(rolled).toEqual(faces);
  expect(showDiceIcons(text)).toBe(pips);
  random.mockRestore();
});
