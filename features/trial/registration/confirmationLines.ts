/*
 * Turns the typed values into the lines that a confirmation shows. Both lists walk the fields of
 * the form's configuration, so order and choice come from there: a value without a configured
 * field is not shown.
 */
import { capitalizeSentence } from "@quarvel/core/utils/pure";
import {
  InputFieldId,
  type RegistrationFormConfig,
  type RegistrationSection,
  type RegistrationValues,
  SectionId,
} from "@quarvel/features/trial/names";

const NAMES = ["firstName", "lastName"];
const { CITY, STATE, ZIP } = InputFieldId;
const LAST_LINE: string[] = [CITY, STATE, ZIP];

/** The contact details, one line each; first and last name share the first. Some lines may be empty. */
export function getInfosSectionsValues(
  config: RegistrationFormConfig | undefined,
  values: RegistrationValues,
): (string | undefined)[] {
  // Contacts are taken from the first section by its place, the address further down by its
  // section's id.
  const fields = config?.sections?.[0]?.fields ?? [];
  const name = fields
    .filter(({ fieldId }) => NAMES.includes(fieldId))
    .map(({ fieldId }) => `${values[fieldId] ?? ""} `)
    .join("")
    .trim();
  const others = fields.map(({ fieldId }) => (NAMES.includes(fieldId) ? undefined : values[fieldId]));
  return name ? [name, ...others] : others;
}

/** The address as on a letter. */
export function getAddressSectionsValues(
  config: RegistrationFormConfig | undefined,
  values: RegistrationValues,
): string[] {
  const section = config?.sections?.find(({ sectionId }) => sectionId === SectionId.ADDRESS);
  if (!section?.fields) return [];
  // An undefined value becomes an empty list, which flatMap drops, so a missing second address
  // line leaves no gap.
  const lines = section.fields
    .filter(({ fieldId }) => !LAST_LINE.includes(fieldId))
    .flatMap(({ fieldId }) => capitalizeSentence(values[fieldId]) ?? []);
  const lastLine = formatAddressStateCityZip(section, values);
  return lastLine ? [...lines, lastLine] : lines;
}

/** "Austin, TX 78704", in the form's order. */
export function formatAddressStateCityZip(
  { fields }: RegistrationSection,
  values: RegistrationValues,
): string {
  // " raleigh ", "NC" and "27608" become "Raleigh, ", "NC " and "27608 "; the last trim takes the
  // space at the end.
  return fields
    .map(({ fieldId }) => {
      const value = LAST_LINE.includes(fieldId) && values[fieldId];
      if (!value) return "";
      return fieldId === CITY ? `${capitalizeSentence(value)?.trim()}, ` : `${value.trim()} `;
    })
    .join("")
    .trim();
}
