/*
 * Checks the form of a hundred new identities, and that no two of them are equal.
 */
import { randomUuid } from "./uuid.web";

test("new identities are random UUIDs of version 4", () => {
  const uuids = Array.from({ length: 100 }, randomUuid);
  for (const uuid of uuids) {
    expect(uuid).toMatch(/^[\da-f]{8}-[\da-f]{4}-4[\da-f]{3}-[89ab][\da-f]{3}-[\da-f]{12}$/);
  }
  expect(new Set(uuids).size).toBe(100);
});
