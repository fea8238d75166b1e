import { IS_ANDROID, IS_WEB } from "@quarvel/core/utils/pure";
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

type Hint = FieldRules["autoComplete"];

/** Android would take a browser's "address-line1" for the state, and browsers don't know Android's words. */
const onAndroid = (word: Hint, elsewhere: Hint) => (IS_ANDROID ? word : elsewhere);
const inBrowsers = (word: string, elsewhere: Hint) => (IS_WEB ? (word as Hint) : elsewhere);

const RULES: Record<KnownFieldType, FieldRules> = {
  firstName: rules("words", 50, "givenName", "given-name"),
  lastName: rules("words", 50, "familyName", "family-name"),
  email: rules("none", 100, "emailAddress", "email"),
  phone: rules("none", 24, "telephoneNumber", "tel"),
  addressLine1: rules("words", 120, "streetAddressLine1", onAndroid("street-address", "address-line1")),
  addressLine2: rules("words", 120, "streetAddressLine2", onAndroid("postal-address-unit", "address-line2")),
  city: rules("words", 80, "addressCity", inBrowsers("address-level2", "postal-address-locality")),
  state: rules("words", 40, "addressState", inBrowsers("address-level1", "postal-address-region")),
  zip: rules("none", 10, "postalCode", "postal-code"),
};

export const isKnownType = (type: TextFieldType | undefined): type is KnownFieldType =>
  !!type && Object.hasOwn(RULES, type);

const rulesOf = (type: TextFieldType | undefined) => (isKnownType(type) ? RULES[type] : GENERIC);

export const suggestedAutoCapitalize = (type?: TextFieldType) => rulesOf(type).autoCapitalize;
export const suggestedMaxLength = (type?: TextFieldType) => rulesOf(type).maxLength;
export const mapTextContentType = (type?: TextFieldType) => rulesOf(type).textContentType;
export const mapAutoComplete = (type?: TextFieldType) => rulesOf(type).autoComplete;

const INPUT_MODES: Partial<Record<TextFieldType, TextInputProps["inputMode"]>> = {
  phone: "tel",
  email: "email",
};

/** The keyboard for a type; a ZIP code may be Canada's, with letters. */
export const suggestedInputMode = (type: TextFieldType = "") =>
  isKnownType(type) ? INPUT_MODES[type] : undefined;

/** Corrected, an e-mail's address is somebody else's. */
export const suggestedAutoCorrect = (type?: TextFieldType) => (type === "email" ? false : undefined);

/** The caller's placeholder, or what one writes into a field of this type. */
export const getPlaceholderLabel = (type?: TextFieldType, placeholder?: string): string =>
  placeholder || translate(`textField.placeholder.${isKnownType(type) ? type : "generic"}`);
