/*
 * Checks how placeholders in a short legal text are filled, how HTML is told from plain text, and
 * how the words of a link are held together. Tables of cases drive the first two, and each row
 * names its own test.
 */
import { expect, it } from "vitest";
import { formatShortLegal, isHtmlStructured, nonBreakText } from "./legalTexts";

it.each([
  { template: "Pay [[price]]/mo. for [[months]] mos.", text: "Pay $10/mo. for 36 mos." },
  { template: "[[price]] and again [[price]]", text: "$10 and again [[price]]" },
  { template: "[[gone]]Pay [[unknown]]", text: "Pay [[unknown]]" },
  { template: "[[outer]]", text: "$& costs 36" },
  { template: undefined, text: "" },
])("$template reads '$text'", ({ template, text }) => {
  // The order counts: outer comes before months, so the "[[months]]" in its value is still filled,
  // to "$& costs 36". With no entry for unknown, its placeholder stays.
  const values = { price: "$10", gone: null, outer: "$& costs [[months]]", months: 36 };
  expect(formatShortLegal(values, template)).toBe(text);
});

it.each([
  { text: "\n <p>Terms\napply.</p>", isHtml: true },
  { text: "Terms <b>apply</b>.", isHtml: false },
  { text: "< 3 GB", isHtml: false },
  { text: undefined, isHtml: false },
])("'$text' is HTML: $isHtml", ({ text, isHtml }) => {
  expect(isHtmlStructured(text)).toBe(isHtml);
});

it("keeps a link together, but not its lines", () => {
  expect(nonBreakText("See price details\nhere")).toBe("See\u00a0price\u00a0details\nhere");
  expect(nonBreakText(undefined)).toBeUndefined();
});
