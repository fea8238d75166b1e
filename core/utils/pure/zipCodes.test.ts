import { expect, it } from "vitest";
import { asPostalCode, asZipCode, isPostalCode } from "./zipCodes";

it.each([
  ["94107-1234", "94107"],
  [" 941071234", "94107"],
  ["CA 94107", "94107"],
  ["941", "941"],
])("every field takes the ZIP code %j as %s", (typed, zip) => {
  expect([asZipCode(typed), asPostalCode(typed)]).toEqual([zip, zip]);
  expect(isPostalCode(zip)).toBe(zip.length === 5);
});

it.each([
  ["k1a 0b1 ", "K1A 0B1", true],
  ["K1A", "K1A", false],
  ["Austin", "AUSTIN", false],
])("a stored card's field takes %j as %s, which is whole: %s", (typed, code, isWhole) => {
  expect(asPostalCode(typed)).toBe(code);
  expect(isPostalCode(code)).toBe(isWhole);
});
