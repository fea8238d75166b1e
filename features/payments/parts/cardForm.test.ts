/*
 * Pins how an expiry date is completed, corrected and shortened, and which numbers count as an
 * Amex card.
 */
import { asShortExpiry, isAmexCard } from "@quarvel/core/utils/pure";
import { expect, it } from "vitest";
import { formatExpiry } from "./cardForm";

// "01/27" gets its century, while "01/20" stays, as it may be the start of "01/2031" or the like.
it.each([
  ["12", "12"],
  ["12/", "12"],
  ["122", "12/2"],
  ["12/2031", "12/2031"],
  ["1 2a203199", "12/2031"],
  ["01/27", "01/2027"],
  ["01/20", "01/20"],
  ["1/2027", "01/2027"],
])("the expiry %s reads %s", (typed, shown) => expect(formatExpiry(typed)).toBe(shown));

it.each([
  { typed: ["0/2027", "/2027", "1/2027", "11/2027"], shown: "11/2027" },
  { typed: ["103/2027", "110/2027"], shown: "11/2027" },
  { typed: ["03/202", "03/20", "03/203", "03/2031"], shown: "03/2031" },
  { typed: ["1/2031"], shown: "01/2031" },
])("corrects 03/2027 by $typed to $shown", ({ typed, shown }) => {
  // Each result is the next call's before, as in a live field: "103/2027" becomes "10/2027", and
  // then "110/2027" becomes "11/2027".
  expect(typed.reduce((before, text) => formatExpiry(text, before), "03/2027")).toBe(shown);
});

it.each([
  ["12319", "12/31"],
  ["12/2039", "12/39"],
  ["12 / 2039", "12/39"],
  ["12/20", "12/20"],
  ["01/202", "01/202"],
  ["01/2027", "01/27"],
  ["1/2027", "01/27"],
  ["1/", "01"],
  ["0/27", "0/27"],
  ["/27", "/27"],
  ["1/27", "1/27"],
  ["110/27", "11/27"],
])("the expiry %s with a short year reads %s", (typed, shown) => expect(asShortExpiry(typed)).toBe(shown));

// Spaces don't count, and a leading 3 isn't enough: 3400 passes, 3530 doesn't.
it.each([
  ["3 782 8224", true],
  ["3400", true],
  ["3530", false],
  ["4347", false],
])("%s is an American Express card: %s", (number, isAmex) => expect(isAmexCard(number)).toBe(isAmex));
