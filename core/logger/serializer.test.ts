/*
 * Checks that the serializer's shortcut, which stops reading values once its room is used up,
 * never shows in the text that is kept.
 */
import { expect, it } from "vitest";
import { serializer } from "./serializer";

const numbers = Array.from({ length: 3000 }, (_, index) => index % 10);

// Undefined fields leave no text, so counting them against the room would end the third case too
// early.
it.each([
  { what: "list", detail: numbers },
  { what: "record", detail: Object.fromEntries(numbers.map((value, index) => [`k${index}`, value])) },
  { what: "list of records with gaps", detail: numbers.map((a) => ({ a, missing: undefined })) },
])("a long $what is cut at its end and nowhere else", ({ detail }) => {
  expect(serializer(detail)).toBe(JSON.stringify(detail).slice(0, 4000));
});
