/*
 * Checks that numbering starts again at one for each ordered list, while bullet lists and ordered
 * lists without items come back unchanged.
 */
import { expect, it } from "vitest";
import { transformOrderedListsForV5 } from "./orderedLists";

it("numbers each ordered list from one, and leaves other lists alone", () => {
  const untouched = "<ul><li>dot</li></ul><ol></ol>";
  const html = transformOrderedListsForV5(
    `<OL type="a">\n<li> A </li>\n<li id="b">B</li></OL><ol><li>C</li></ol>${untouched}`,
  );
  expect(html.endsWith(untouched)).toBe(true);
  expect(html.replace(/<[^>]+>/g, "")).toBe("1)A2)B1)Cdot");
});
