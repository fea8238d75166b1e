import type { TextInputProps } from "react-native";
import { translate } from "./texts";

export const TextFieldTypeValues = {
  FIRST_NAME: "firstName",
  LAST_NAME: "lastName",
  EMAIL: "email",
  PHONE: "phone",
  ADDRESS_LINE_1: "addressLine1",
  ADDRESS_LINE_2: "addressLine2",
  CITY: "city",
  STATE: "state",
  ZIP: "zip",
} as const;

export type KnownFieldType = (typeof TextFieldTypeValues)[keyof typeof TextFieldTypeValues];

/** "generic" and every other word stand for a field without rules of its own. */
export type TextFieldType = KnownFieldType | (string & {});

type FieldRules = {
  autoCapitalize: NonNullable<TextInputProps["autoCapitalize"]>;
  maxLength?: number;
  /** What the system fills in: iOS reads the first, Android and browsers the second. */
  textContentType: NonNullable<TextInputProps["textContentType"]>;
  autoComplete?: TextInputProps["autoComplete"];
};

const rules = (
  autoCapitalize: FieldRules["autoCapitalize"],
  maxLength: number | undefined,
  textContentType: FieldRules["textContentType"],
  autoComplete?: FieldRules["autoComplete"],
): FieldRules => ({ autoCapitalize, maxLength, textContentType, autoComplete });

const GENERIC = rules("none", undefined, "none");

const RULES: Record<KnownFieldType, FieldRules> = {
  firstName: rules("words", 50, "givenName", "given-name"),
  lastName: rules("words", 50, "familyName", "family-name"),
  email: rules("none", 100, "emailAddress", "email"),
  phone: rules("none", 24, "telephoneNumber", "tel"),
  addressLine1: rules("words", 120, "streetAddressLine1", "address-line1"),
  addressLine2: rules("words", 120, "streetAddressLine2", "address-line2"),
  city: rules("words", 80, "addressCity", "postal-address-locality"),
  state: rules("words", 40, "addressState", "postal-address-region"),
  zip: rules("none", 10, "postalCode", "postal-code"),
};

export const isKnownType = (type: TextFieldType | undefined): type is KnownFieldType =>
  !!type && Object.hasOwn(RULES, type);

const rulesOf = (type: TextFieldType | undefined) => (isKnownType(type) ? RULES[type] : GENERIC);

export const suggestedAutoCapitalize = (type?: TextFieldType) => rulesOf(type).autoCapitalize;
export const suggestedMaxLength = (type?: TextFieldType) => rulesOf(type).maxLength;
export const mapTextContentType = (type?: TextFieldType) => rulesOf(type).textContentType;
export const mapAutoComplete = (type?: TextFieldType) => rulesOf(type).autoComplete;

/** The caller's placeholder, or what one writes into a field of this type. */
export const getPlaceholderLabel = (type?: TextFieldType, placeholder?: string): string =>
  placeholder || translate(`textField.placeholder.${isKnownType(type) ? type : "generic"}`);
