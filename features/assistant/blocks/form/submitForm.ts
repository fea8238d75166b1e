/*
 * Turns the entered inputs into the values to send, or hands them back with their faults marked.
 * Each input first gets a settled value, taken from its checked or chosen options where it has
 * them, and validation judges that value, not the raw entry. Only after that check are phone
 * numbers reduced to digits and missing values turned into null.
 */
import { asShortExpiry } from "@quarvel/core/utils/pure";
import type { Mappings } from "@quarvel/features/dialog";
import type { FormInput, FormOption } from "../records";
import { digitsOf, isFaulty, validateInputValue } from "./fieldChecks";

interface FormValue {
  key: string;
  case?: string;
  value: FormInput["val"];
}

/** The values to send; or, where a required input stops that, the inputs with their faults marked. */
export function submitForm(
  entered: FormInput[],
  mappings?: Mappings,
): { formData: FormValue[] } | { refused: FormInput[] } {
  // Copies are made, so the caller's inputs stay as they were. A refusal returns the settled
  // values too, not the ones entered.
  const inputs = entered.map((input) => ({ ...input, val: settledValue(input, mappings) }));
  // Only a required input can stop the form, but once one does, optional inputs are marked by
  // `isFaulty` as well.
  if (inputs.some((input) => input.required && !validateInputValue(input))) {
    return {
      refused: inputs.map((input) => ({ ...input, showErrors: isFaulty(input) })),
    };
  }
  return { formData: inputs.map((input) => ({ key: input.key, case: input.case, value: sentValue(input) })) };
}

/**
 * A radio without a checked option, or whose checked option has no value, keeps its own `val`.
 */
function settledValue(input: FormInput, mappings?: Mappings): FormInput["val"] {
  const { type, val, list } = input;
  if (type === "radio") return list?.values?.find(({ checked }) => checked)?.value ?? val;
  if (type === "expirationDate" && typeof val === "string") return asShortExpiry(val);
  return type === "optionList" && list?.values ? deriveOptionListValue(input, mappings) : val;
}

/**
 * For payments, one chosen option is sent bare and none as null; two or more go as a list.
 * Elsewhere the result is a list even for one option, and an empty list for none.
 */
function deriveOptionListValue(input: FormInput, mappings?: Mappings): FormInput["val"] {
  const chosen = (input.list?.values ?? [])
    .filter(({ expand }) => expand)
    .map((option) => ({ submitValue: submitValueOf(option, mappings) }));
  return input.case === "payments" && chosen.length <= 1 ? (chosen[0]?.submitValue ?? null) : chosen;
}

/**
 * An option's amount goes before its `submitValue`: one with amount "80.00" and "s0" sends
 * "80.00". Under the mapped use case the named field is read instead, with no fallback, and
 * anything but text or a number becomes undefined.
 */
function submitValueOf(option: FormOption, { usecase, submitValue: field }: Mappings = {}) {
  if (usecase !== "addfibreCrossPlans" || !field) return option.amount ?? option.submitValue;
  const value = option[field];
  return typeof value === "string" || typeof value === "number" ? value : undefined;
}

/**
 * `??` replaces only undefined and null, so an entered 0, `false` or empty text is sent as it is.
 */
const sentValue = ({ type, val }: FormInput) =>
  type === "phoneNumber" && typeof val === "string" ? digitsOf(val) : (val ?? null);
