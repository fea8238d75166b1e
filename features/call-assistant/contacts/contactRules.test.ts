/*
 * Checks the rules for contacts as plain functions, without a screen or a service. The tests on
 * numbers build on each other: first the normalised form, then the choice among several numbers,
 * then the rows with their fallback. The rest covers names, grouping, sorting, searching and the
 * split for uploads.
 */
import { expect, it } from "vitest";
import {
  buildDisplayName,
  findFirstAvailableNumber,
  formatContactListNumber,
  getContactsFilteredBySearchValue,
  groupContactsByFirstLetter,
  inPortions,
  rowsOf,
  sortByFirstName,
} from "./contactRules";

// Ten digits get "+1" and a leading "+" is kept. "1 555 123 4567" has eleven digits, so it stays
// without "+", and "0044" is not turned into "+44".
it.each([
  ["(555) 123-4567", "+15551234567"],
  ["555.123.4567", "+15551234567"],
  ["+1 (555) 123-4567", "+15551234567"],
  ["+44 20 7946 0958", "+442079460958"],
  ["1 555 123 4567", "15551234567"],
  ["0044 20 7946 0958", "00442079460958"],
  ["+", "+"],
  ["extension", ""],
  [undefined, ""],
])("%s is normalised to %s", (raw, normalised) => {
  expect(formatContactListNumber(raw)).toBe(normalised);
});

// Eleven digits without "+" are not enough here, twelve are. The result keeps its original
// writing.
it.each([
  { numbers: ["123", "(555) 123-4567"], found: "(555) 123-4567" },
  { numbers: ["1-555-123-4567"], found: "" },
  { numbers: ["123456789012"], found: "123456789012" },
  { numbers: [], found: "" },
])("of the numbers $numbers the assistant knows “$found”", ({ numbers, found }) => {
  expect(findFirstAvailableNumber(numbers.map((number) => ({ number })))).toBe(found);
});

// The fallback puts "+" before the number as it was written, but a usable number wins even when it
// comes later. "25551234567" has eleven digits and no leading 1, so the contact is dropped.
it.each([
  { numbers: ["123", "1-555-123-4567"], shown: ["+1-555-123-4567"] },
  { numbers: ["1-555-123-4567", "(555) 123-4568"], shown: ["(555) 123-4568"] },
  { numbers: ["123", "25551234567"], shown: [] },
])("whoever has the numbers $numbers is listed with $shown", ({ numbers, shown }) => {
  const phoneNumbers = numbers.map((number) => ({ number }));
  const contact = { id: "ann", name: "Ann", phoneNumbers, emails: [] };
  expect(rowsOf([contact]).map(({ phoneNumber }) => phoneNumber)).toEqual(shown);
});

// Missing parts leave their blanks behind: "Ann", an empty middle name and "Lee" are joined with
// two spaces.
it.each([
  { contact: { displayName: "Annie", givenName: "Ann" }, name: "Annie" },
  { contact: { givenName: "Ann", familyName: "Lee" }, name: "Ann  Lee" },
  { contact: { familyName: "Lee" }, name: "  Lee" },
  { contact: {}, name: "" },
])("$contact is called “$name”", ({ contact, name }) => {
  expect(buildDisplayName(contact)).toBe(name);
});

/**
 * The wider return type lets a test mix in {} for a contact without a first name.
 */
const named = (...names: string[]): { givenName?: string }[] => names.map((givenName) => ({ givenName }));

// B precedes A because bob comes first in the input; only digits are sorted. "béa" falls under B,
// as the first sign alone counts.
it("groups by the first letter, digits before all others", () => {
  const groups = groupContactsByFirstLetter([
    ...named("bob", "Alice", "béa", "9 Lives", "Brian", "4th Floor"),
    {},
  ]);
  expect(
    [...groups].map(([letter, contacts]) => [letter, contacts.map(({ givenName }) => givenName)]),
  ).toEqual([
    ["4", ["4th Floor"]],
    ["9", ["9 Lives"]],
    ["B", ["bob", "béa", "Brian"]],
    ["A", ["Alice"]],
    ["", [undefined]],
  ]);
});

// Óscar is compared as "oscar", between "nina" and "pia". Undefined and "" count as equal, so they
// keep their order from the input.
it("sorts as the headings are, those without a first name last", () => {
  const sorted = sortByFirstName([{}, ...named("Óscar", "bob", "", "Nina", "Alice", "Pia")]);
  expect(sorted.map(({ givenName }) => givenName)).toEqual([
    "Alice",
    "bob",
    "Nina",
    "Óscar",
    "Pia",
    undefined,
    "",
  ]);
});

// "Sal" contains "al" but doesn't start with it, and Tom's family name is ignored. Álvaro is found
// without the accent.
it("searches the given names alone, and drops what is left empty", () => {
  const sections = [
    { letter: "A", data: named("Alice", "ALAN", "Álvaro") },
    { letter: "S", data: named("Sal") },
    { letter: "T", data: [{ givenName: "Tom", familyName: "Alvarez" }] },
  ];
  expect(getContactsFilteredBySearchValue("al", sections)).toEqual([sections[0]]);
});

// Accents and curly quotes grow when encoded, "ë" to the six signs "%C3%AB", so the length is
// measured on the encoded parameter.
it("sends contacts in portions that fit into an address, none of them twice", () => {
  const contacts = Array.from({ length: 200 }, (_, index) => ({
    recordID: `${index}`,
    displayName: `Zoë “Zee” Ñandú ${index}`,
    phoneNumber: "+15550100200",
  }));
  const portions = inPortions(contacts);
  // Equality with the input shows that nothing is lost, doubled or reordered.
  expect(portions.flat()).toEqual(contacts);
  for (const portion of portions)
    expect(new URLSearchParams({ contacts: JSON.stringify(portion) }).toString().length).toBeLessThan(8000);
});
