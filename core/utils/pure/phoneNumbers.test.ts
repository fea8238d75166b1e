/*
 * Checks how one number is shown, compared, dialled and kept in a field. Showing and comparing
 * drop a device's tag first, while dialling also turns letters into keys and splits off an
 * extension.
 */
import { expect, it } from "vitest";
import { asPhoneDigits, dialledNumber, formatCtn, isSameDevice, keptPhoneNumber } from "./phoneNumbers";

// The 7 of "_tag7" would be an eleventh digit if the tag were not cut first. A leading 1 is not
// dropped here, so eleven digits give the blank pattern.
it.each([
  { ctn: "555.010.0142_tag7", shown: "(555) 010-0142" },
  { ctn: "15550100142", shown: "(###) ###-####" },
  { ctn: undefined, shown: "(###) ###-####" },
])("the line $ctn is shown as $shown", ({ ctn, shown }) => {
  expect(formatCtn(ctn)).toBe(shown);
});

it("knows a device by the digits before its tag, and none by nothing", () => {
  expect(isSameDevice("5550100142_2", "(555) 010-0142")).toBe(true);
  expect(isSameDevice("", "")).toBe(false);
});

// Letters become keys before the cut after ten digits, so "(toll free)" first turns into digits
// and then falls away. The lone "%" cannot be decoded, so that link is read as written.
it.each([
  ["tel:800.555.0100", "8005550100"],
  ["tel:800%20555%200100", "8005550100"],
  ["tel:*123%23", "*123#"],
  ["tel:800-555-0100%", "8005550100"],
  ["+1 (800) 555-0100", "+18005550100"],
  ["800-QUARVEL", "8007827835"],
  ["1-800-QUARVEL (1-800-782-7835)", "18007827835"],
  ["800-555-0100 (toll free)", "8005550100"],
  ["+52 55 1234 5678", "+525512345678"],
  ["800-555-0100 ext. 12", "8005550100,12"],
  ["800 555 0100 x12", "8005550100,12"],
  ["Llame al 800-555-0100, extensión 12", "8005550100,12"],
  ["*123#", "*123#"],
])("dials %s as %s", (written, dialled) => {
  expect(dialledNumber(written)).toBe(dialled);
});

// Twelve digits or none format to "", which makes the field keep the typed text.
it.each([
  { typed: "+1 (555) 010-0142", kept: "(555) 010-0142", digits: "5550100142" },
  { typed: "\u202a555‑010‑0142\u202c", kept: "(555) 010-0142", digits: "5550100142" },
  { typed: "5550", kept: "(555) 0", digits: "5550" },
  { typed: "+52 55 1234 5678", kept: "+52 55 1234 5678", digits: "525512345678" },
  { typed: "home", kept: "home", digits: "home" },
])("a phone field keeps $kept of $typed, or the digits $digits", ({ typed, kept, digits }) => {
  expect([keptPhoneNumber(typed), asPhoneDigits(typed)]).toEqual([kept, digits]);
});
