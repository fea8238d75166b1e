import type { TextInputProps } from "react-native";
import { getValueMapping, type Mappings } from "./listRecords";
import { text, WORDED_FIELDS } from "./texts";

/**
 * What a field of a form asks for. The service names fields by key and type, and seldom in words. An order's number may
 * have the key of a phone's.
 */
export function fieldLabel({ label, key, type }: { label?: string; key?: string; type?: string }): string {
  const worded = (id?: string) => WORDED_FIELDS.find((name) => name === id);
  const named = type === "orderNumber" ? type : (worded(key) ?? worded(type) ?? "choice");
  return label || text(`dialog.fields.${named}`);
}

const HINTS: Partial<Record<string, TextInputProps["autoComplete"]>> = {
  creditCardNumber: "cc-number",
  expirationDate: "cc-exp",
  securityCode: "cc-csc",
  zipCode: "postal-code",
  BillingZIP: "postal-code",
  phoneNumber: "tel",
};

/** What phone and browser may fill in. */
export const fieldHint = ({ key = "", type = "" }: { key?: string; type?: string }) =>
  HINTS[type] ?? HINTS[key];

/** What an option of a form's list is called. */
export const optionLabel = (option: object, mappings?: Mappings): string =>
  ["displayName", "amount", "submitValue"]
    .map((field) => String(getValueMapping(option, mappings, field, "yields") ?? ""))
    .find(Boolean) ?? "";
