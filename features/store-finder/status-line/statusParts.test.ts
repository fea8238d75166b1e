import { expect, it } from "vitest";
import { getStatusLabelWithRegex } from "./statusParts";

it.each([
  { text: "Closes at 9:00 p.m.", parts: ["Closes at", "9:00", "p.m"] },
  { text: "Opens at 10:00 a.m. tomorrow", parts: ["Opens at", "10:00", "a.m"] },
  { text: "Cierra a las 9:00 p.m.", parts: ["Cierra a las", "9:00", "p.m"] },
  { text: "Abre mañana a las 10:00 a. m.", parts: ["Abre mañana a las", "10:00", "a. m"] },
  { text: "Opens at 10:00 AM", parts: ["", "", ""] },
  { text: "Closed", parts: ["", "", ""] },
  { text: undefined, parts: ["", "", ""] },
])("“$text” is taken apart as $parts", ({ text, parts }) => {
  expect(Object.values(getStatusLabelWithRegex(text))).toEqual(parts);
});
