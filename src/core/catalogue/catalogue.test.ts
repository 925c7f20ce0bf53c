/*
 * Checks the name lookup and the catalogue's data: spellings that must or mustn't find a game,
 * names and slugs that must be unique, and the shape of blank sheets.
 */
import { dbGames, findGameByName } from ".";

test.each([
  ["7 wonders duel", "7-wonders-duel"],
  ["7WONDERSDUEL", "7-wonders-duel"],
  ["Its a Wonderful World", "its-a-wonderful-world"],
  ["It’s a Wonderful World", "its-a-wonderful-world"],
  ["Agricola™", "agricola"],
  ["Ακροπολις", "akropolis"],
  ["a la gloire dodin", "a-feast-for-odin"],
  ["世界の七不思議:デュエル", "7-wonders-duel"],
  ["7 Wonders Duel Agora", undefined],
  ["Alhambra", undefined],
  ["Agricolla", undefined],
  [" \u3000", undefined],
  [undefined, undefined],
])("the name %j stands for %s", (name, slug) => {
  // A lookup that finds nothing gives undefined, which the last rows expect.
  expect(findGameByName(name)?.slug).toBe(slug);
});

test("every available game is found by each of its names, so no two share one", () => {
  // The index keeps the first game for a name, so the later of two namesakes gets the other game
  // back and its name lands here.
  const lost = dbGames
    .filter(({ available }) => available)
    .flatMap((game) => Object.values(game.name).filter((name) => findGameByName(name) !== game));
  expect(lost).toEqual([]);
});

test("no slug stands twice", () => {
  const slugs = dbGames.map(({ slug }) => slug);
  expect(slugs.filter((slug, index) => slugs.indexOf(slug) !== index)).toEqual([]);
});

test("blank sheets end with a total of 0, but for the sheets that keep it elsewhere or start without one", () => {
  // Compared in catalogue order, so moving one of these games can fail the test.
  const others = dbGames.filter(({ scores }) => scores.at(-1) !== 0).map(({ slug }) => slug);
  expect(others).toEqual(["dorfromantik", "dorfromantik-sakura", "dorfromantik-the-duel", "space-lab"]);
});
