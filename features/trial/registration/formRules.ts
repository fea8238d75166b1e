import type { TrialActivationRequest } from "@quarvel/features/trial/activation";
import {
  ImeiType,
  InputFieldId,
  type RegistrationField,
  type RegistrationValues,
} from "@quarvel/features/trial/names";
import { suggestedInputMode, validateValue } from "@quarvel/ui/design-system/text-field";
import { text } from "./texts";

const STATES = new Set(
  "AL AK AZ AR CA CO CT DE DC FL GA HI ID IL IN IA KS KY LA ME MD MA MI MN MS MO MT NE NV NH NJ NM NY NC ND OH OK OR PA PR RI SC SD TN TX UT VT VA VI WA WV WI WY".split(
    " ",
  ),
);

/** "(555) 010-0142" or "+1 555 010 0142"; nothing for a number of another kind. */
const lineNumberOf = (typed = "") => /^1?(\d{3})(\d{3})(\d{4})$/.exec(typed.replace(/\D/g, ""))?.slice(1);

/** What the trial service takes more narrowly than a form elsewhere would. */
const NARROWER: Record<string, (value: string) => boolean> = {
  [InputFieldId.PHONE_NUMBER]: (value) => !!lineNumberOf(value),
  [InputFieldId.STATE]: (value) => STATES.has(value),
  [InputFieldId.ZIP]: (value) => /^\d{5}$/.test(value),
};

/** Most people live in a house. */
export const mayBeEmpty = ({ fieldId, isOptional }: RegistrationField): boolean =>
  isOptional ?? fieldId === InputFieldId.ADDRESS2;

/** The trial is for the US, whose ZIP codes are digits alone. */
export const inputModeOf = ({ fieldId, type }: RegistrationField) =>
  fieldId === InputFieldId.ZIP ? "numeric" : suggestedInputMode(type);

/** What is wrong with a field's text, or nothing. */
export function problemOf(field: RegistrationField, value = ""): string | undefined {
  const { valid, message } = validateValue(field.type, value, !mayBeEmpty(field));
  if (!valid) return message;
  const isNarrowEnough = !value.trim() || (NARROWER[field.fieldId]?.(value.trim()) ?? true);
  return isNarrowEnough ? undefined : text(`trialForm.invalid.${field.fieldId as "state"}`);
}

/** The last word of a full name is the last name. */
function namesOf({ firstName, lastName, fullName }: RegistrationValues): [first: string, last: string] {
  if (firstName || lastName) return [firstName ?? "", lastName ?? ""];
  const [, first = "", last = ""] = /^(.*?)\s*(\S*)$/.exec((fullName ?? "").trim()) ?? [];
  return first ? [first, last] : [last, ""];
}

/** What the form says, as the trial service wants it. */
export function requestOf(typed: RegistrationValues): TrialActivationRequest {
  // What was copied may bring signs that nobody sees: to such an e-mail address nothing would arrive.
  const plain = Object.entries(typed).map(([id, value]) => [id, value?.replace(/\p{Cf}/gu, "")]);
  const values: RegistrationValues = Object.fromEntries(plain);
  const of = (id: string) => (values[id] ?? "").trim();
  const [fname, lname] = namesOf(values);
  return {
    fname: fname.trim(),
    lname: lname.trim(),
    phoneNumber: lineNumberOf(values[InputFieldId.PHONE_NUMBER])?.join(".") ?? "",
    email: of(InputFieldId.EMAIL),
    address1: of(InputFieldId.ADDRESS1),
    address2: of(InputFieldId.ADDRESS2),
    city: of(InputFieldId.CITY),
    state: of(InputFieldId.STATE),
    zip: of(InputFieldId.ZIP),
    country: of("country"),
    imeiType: ImeiType.NON_SA_DEVICE,
  };
}
