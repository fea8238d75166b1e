/*
 * Checks that the type of a question is compared without regard to case, and that a question
 * without a type is left out.
 */
import { expect, it } from "vitest";
import { transformFaqItemsToAccordionData } from "./faq";

it("keeps the questions of this platform, however it is spelt", () => {
  const items = ["Both", "IOS", "android", undefined].map((faqType) => ({ faqType, question: faqType }));
  const shown = transformFaqItemsToAccordionData(items, "ios");
  expect(shown.map(({ header, descriptiveText }) => [header, descriptiveText])).toEqual([
    ["Both", ""],
    ["IOS", ""],
  ]);
});
