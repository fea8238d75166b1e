/*
 * Checks the path from typed values to the confirmation lines and to the trial request, with one
 * small configuration for both kinds of lines.
 */
import { InputFieldId, type RegistrationFormConfig, SectionId } from "@quarvel/features/trial/names";
import { expect, it } from "vitest";
import { getAddressSectionsValues, getInfosSectionsValues } from "./confirmationLines";
import { requestOf } from "./formRules";

const { ADDRESS1, ADDRESS2, CITY, STATE, ZIP } = InputFieldId;
const fieldsOf = (...ids: string[]) =>
  ids.map((fieldId) => ({ fieldId, label: fieldId, type: "text" as const }));
/**
 * The section with the names has to come first, since getInfosSectionsValues goes by place. The
 * cast stands in for the properties that these functions don't read.
 */
const config = {
  sections: [
    { sectionId: "infos", fields: fieldsOf("firstName", "lastName", "emailAddress") },
    { sectionId: SectionId.ADDRESS, fields: fieldsOf(ADDRESS1, ADDRESS2, CITY, STATE, ZIP) },
  ],
} as RegistrationFormConfig;

// A lone ZIP code still makes a last line, and no values make no lines at all.
it.each([
  {
    values: { addressLine1: "88 maple row", city: " raleigh ", state: "NC", zip: "27608" },
    lines: ["88 Maple Row", "Raleigh, NC 27608"],
  },
  { values: { zip: "27608" }, lines: ["27608"] },
  { values: {}, lines: [] },
])("writes the address as on a letter: $lines", ({ values, lines }) => {
  // Frozen, so that a write to the values would throw.
  expect(getAddressSectionsValues(config, Object.freeze(values))).toEqual(lines);
});

it("puts the names on one line", () => {
  const values = { firstName: "Maya", lastName: "Torres", emailAddress: "maya@mail.example" };
  // Takes out the gaps that the two name fields leave.
  const lines = getInfosSectionsValues(config, values).filter(Boolean);
  expect(lines).toEqual(["Maya Torres", "maya@mail.example"]);
});

// A full name is split before its last word. Separate names are kept as typed but for outer
// spaces, so "de la Cruz" stays whole.
it.each([
  { typed: { fullName: " Maya Ann  Torres " }, fname: "Maya Ann", lname: "Torres" },
  { typed: { fullName: "Maya" }, fname: "Maya", lname: "" },
  { typed: { firstName: "Maya ", lastName: "de la Cruz" }, fname: "Maya", lname: "de la Cruz" },
])("tells the names of $typed apart", ({ typed, ...names }) => {
  expect(requestOf(typed)).toMatchObject(names);
});

it("sends an e-mail address without the hidden signs that came along when it was copied", () => {
  // Trimming alone would leave both signs in place, as neither counts as white space.
  expect(requestOf({ emailAddress: "\u200bmaya@mail.example\u2060 " }).email).toBe("maya@mail.example");
});
