/*
 * Checks the fitting of texts into boxes, the line counts of labels and the size shared among
 * similar texts. The made-up letter measures make each expected size plain arithmetic, without a
 * real font.
 */
import { fitText, mostLinesOf, shareAmong, type TextBox, usualLinesOf } from "./fitText";

/** Every letter is half as wide as high, and lines have no gap. */
const letters = { widthOf: (text: string) => text.length / 2, lineHeight: 1 };

// "Total score" has 11 letters and so is 5.5 times its font size wide: in a width of 55 it gets
// size 10. No size exceeds the designed 20.
test.each<[string, string, TextBox, number, string[]]>([
  ["what fits keeps its size", "Total", { width: 50, numberOfLines: 1 }, 20, ["Total"]],
  ["a line shrinks to the width", "Total score", { width: 55, numberOfLines: 1 }, 10, ["Total score"]],
  ["a line shrinks to the height", "Total", { width: 90, height: 15, numberOfLines: 1 }, 15, ["Total"]],
  ["words go on", "Total score now", { width: 115, numberOfLines: 2 }, 20, ["Total score", "now"]],
  ["only where a line ends", "Total score", { width: 110, numberOfLines: 2 }, 20, ["Total score"]],
  ["words stay whole", "Extrapoints", { width: 55, numberOfLines: 2 }, 10, ["Extrapoints"]],
  ["but for a hyphen", "Extra-points", { width: 60, numberOfLines: 2 }, 20, ["Extra-", "points"]],
  [
    "after any of its hyphens",
    "End-of-round goals",
    { width: 35, numberOfLines: 3 },
    10,
    ["End-of-", "round", "goals"],
  ],
  ["if it helps much", "Extra-points", { width: 114, numberOfLines: 2 }, 19, ["Extra-points"]],
  ["no last number alone", "Shop 2 / Bay 3", { width: 120, numberOfLines: 2 }, 20, ["Shop 2 /", "Bay 3"]],
  ["one line where two are too high", "To be", { width: 25, height: 12, numberOfLines: 2 }, 10, ["To be"]],
  ["two lines where one is too wide", "To be", { width: 20, height: 40, numberOfLines: 2 }, 20, ["To", "be"]],
  ["its own lines count", "A\nlong one", { width: 80, numberOfLines: 1 }, 20, ["A", "long one"]],
  [
    "Japanese breaks between letters",
    "合計点数、はい",
    { width: 40, numberOfLines: 2 },
    20,
    ["合計点", "数、はい"],
  ],
  ["Thai breaks between words", "เกมใหม่!", { width: 50, numberOfLines: 2 }, 20, ["เกม", "ใหม่!"]],
])("%s", (_, text, box, fontSize, lines) => {
  // Breaking at a hyphen must gain more than a tenth: in a width of 114 "Extra-points" fits whole
  // at 19, and 20 is too little gain; in 60 it grows from 10 to 20.
  expect(fitText(text, box, letters, 20)).toEqual({ fontSize, lines, isFitting: true });
});

test("a text that is still too long in the smallest letters is left to be cut", () => {
  // The fitting size would be 30 / 5.5, about 5.5, so the smallest size 10 is returned instead.
  expect(fitText("Total score", { width: 30, numberOfLines: 1 }, letters, 20, 10)).toMatchObject({
    fontSize: 10,
    isFitting: false,
  });
});

// The line after a final break counts though it is empty. "= +2" can break at its space, but has
// no letter and so counts once in a narrow column.
test.each([
  ["Total score", 2, 2],
  ["Beasts\n", 2, 2],
  ["Extra-points", 2, 2],
  ["Long-\nest\n= +2", 4, 3],
  ["最長\n= +2", 4, 2],
])("%j stands on %i lines at most, on %i in a narrow column", (text, most, usual) => {
  expect([mostLinesOf(text), usualLinesOf(text)]).toEqual([most, usual]);
});

test.each([
  ["takes the size of the longest", 1, [1, 0.6], undefined, 0.6],
  ["gives way only so far", 1, [1, 0.6], 0.8, 0.8],
  ["is itself the longest", 0.6, [1, 0.6], 0.8, 0.6],
])("among its like a text %s", (_, own, others, least, share) => {
  // The least share limits only what the others demand; a text's own smaller share still wins, as
  // 0.6 does over 0.8.
  expect(shareAmong(own, others, least)).toBe(share);
});
