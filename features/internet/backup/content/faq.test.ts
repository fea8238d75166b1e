import { expect, it } from "vitest";
import { transformFaqItemsToAccordionData, transformOrderedListsForV5 } from "./faq";

it("keeps the questions of this platform, however it is spelt", () => {
  const items = ["Both", "IOS", "android", undefined].map((faqType) => ({ faqType, question: faqType }));
  const shown = transformFaqItemsToAccordionData(items, "ios");
  expect(shown.map(({ header, descriptiveText }) => [header, descriptiveText])).toEqual([
    ["Both", ""],
    ["IOS", ""],
  ]);
});

it("numbers each ordered list from one, and leaves other lists alone", () => {
  const untouched = "<ul><li>dot</li></ul><ol></ol>";
  const html = transformOrderedListsForV5(
    `<OL type="a">\n<li> A </li>\n<li id="b">B</li></OL><ol><li>C</li></ol>${untouched}`,
  );
  expect(html.endsWith(untouched)).toBe(true);
  expect(html.replace(/<[^>]+>/g, "")).toBe("1)A2)B1)Cdot");
});
