import { expect, it } from "vitest";
import { getPlaceholderLabel, suggestedMaxLength } from "./fieldTypes";
import { REQUIRED_FIELD_MESSAGE, validateValue } from "./validateValue";

const NAME = "Please enter a valid first name";

it.each([
  {
    type: "firstName",
    right: ["Zoë", "Mary-Ann", "O’Neil", "José María", "Davis, Jr."],
    wrong: ["J4ne", "-"],
    message: NAME,
  },
  {
    type: "email",
    right: ["jane.doe+bills@mail.example.com"],
    wrong: ["jane", "jane@example", "jane@example..com", "ja ne@example.com"],
    message: "Invalid email address",
  },
  {
    type: "phone",
    right: ["(555) 014-7723", "+1 555 014 7723", "5550147723", "\u202a(555) 014‑7723\u202c"],
    wrong: ["555-0147", "555014772X"],
    message: "Invalid phone number",
  },
  {
    type: "zip",
    right: ["75201", "75201-4417", "K1A 0B1"],
    wrong: ["7520", "752011", "ABCDE"],
    message: "Invalid ZIP / Postal code",
  },
  {
    type: "addressLine2",
    right: ["Apt. #4-B", "½ Oak", "Bldg: 4 — rear"],
    wrong: ["--", "Oak <b>"],
    message: "Invalid address",
  },
  { type: "state", right: ["TX", "New York"], wrong: ["7"], message: "Invalid state / region" },
  { type: "generic", right: ["<>", "7"], wrong: [], message: "" },
])("$type takes $right and refuses $wrong", ({ type, right, wrong, message }) => {
  for (const value of right) expect(validateValue(type, `  ${value} `, true), value).toEqual({ valid: true });
  for (const value of wrong) expect(validateValue(type, value), value).toEqual({ valid: false, message });
  expect(validateValue(type, "  ")).toEqual({ valid: true });
  expect(validateValue(type, "  ", true)).toEqual({ valid: false, message: REQUIRED_FIELD_MESSAGE });
});

it("refuses a long wrong text at once", () => {
  const start = performance.now();
  validateValue("phone", `${"1 ".repeat(5000)}x`);
  validateValue("email", `${"a.".repeat(5000)}@`);
  validateValue("city", `${"a ".repeat(5000)}1`);
  expect(performance.now() - start).toBeLessThan(100);
});

it("names a field by its type unless the caller does", () => {
  expect(getPlaceholderLabel("zip", "")).toBe("Zip Code");
  expect(getPlaceholderLabel("generic")).toBe("Text Input");
  expect(getPlaceholderLabel("zip", "Where do you live?")).toBe("Where do you live?");
  expect([suggestedMaxLength("zip"), suggestedMaxLength("toString")]).toEqual([10, undefined]);
});
