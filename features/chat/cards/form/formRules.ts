import {
  asZipCode,
  escapeHtml,
  isAmexCard,
  isRecord,
  isSecurityCode,
  securityCodeLength,
} from "@quarvel/core/utils/pure";
import {
  isBankAccountKey,
  isValidCardNumber,
  isValidExpiryDate,
  isValidNumber,
} from "@quarvel/features/chat/fields";
import type { PaymentDue } from "@quarvel/features/chat/wire";
import {
  type DialogPayment,
  getValueMapping,
  type Mappings,
  ValidateAmount,
  withDecimalPoint,
} from "@quarvel/features/dialog";
import { matchesPattern } from "@quarvel/frame/adaptive-cards";
import type { FormField, FormListItem, FormRecord } from "../contents";
import { submitValueOf } from "../selection/choices";
import { shown } from "../shown";

export const isListField = ({ type }: FormField) => type === "optionList" || type === "cardList";

function itemsOf({ choicelist, list }: FormField): FormListItem[] {
  const sent = choicelist ?? list?.values ?? [];
  const [first] = sent;
  const inner = Array.isArray(first) ? undefined : first?.choicelist;
  return [...(inner ?? []), ...sent.flat()];
}

/** The form's fields: each list with its items in `list.values`, each amount as it would be typed. */
export function updateData({ input }: FormRecord): FormField[] {
  const fields = Array.isArray(input) ? input : input.values;
  return fields.map((field) => {
    if (isListField(field)) return { ...field, list: { values: itemsOf(field) } };
    return isAmount(field) && field.val ? { ...field, val: cleanValue(field, String(field.val)) } : field;
  });
}

export const isAmount = ({ type, key }: FormField) => type === "amount" || key === "amount";

/** What the form pays; nothing for one that asks for something else. */
export function paymentOf(
  form: FormRecord,
  fields: FormField[],
  { BanDetermined: accountNumber, Amount }: PaymentDue,
  formId?: string,
): DialogPayment | undefined {
  const amount = fields.find(isAmount);
  if (!amount && form.mappings?.case !== "payments") return undefined;
  const amountAsked = Amount || updateData(form).find(isAmount)?.val;
  return { formId, accountNumber, amount: amount?.val || Amount, amountAsked };
}

/** What a field keeps of what was typed. */
export function cleanValue(field: FormField, typed: string): string {
  const { type, key } = field;
  if (type === "zipCode" || key === "zipCode") return asZipCode(typed);
  if (["phoneNumber", "orderNumber", "securityCode"].includes(type) || key === "routingNumber")
    return typed.replace(/\D/g, "");
  return isAmount(field) ? withDecimalPoint(typed).replace(/[^\d.,]/g, "") : typed;
}

export const withOpenItem = (field: FormField, open: number): FormField => ({
  ...field,
  list: { values: field.list?.values?.map((item, place) => ({ ...item, expand: place === open })) },
});

const cardNumberIn = (fields: FormField[]) => fields.find(({ type }) => type === "creditCardNumber")?.val;

export const hasAmexCard = (fields: FormField[]) => isAmexCard(cardNumberIn(fields));

const DEFAULT_LENGTH = 12;
const BANK_LENGTHS = { routingNumber: 9, bankAccountNumber: 17 };
const EXPECTED_BY_KEY = new Map(Object.entries({ zipCode: 5, CTN: 17, ...BANK_LENGTHS }));
const TAKEN_BY_KEY = new Map(Object.entries(BANK_LENGTHS));
const TAKEN_BY_TYPE = new Map(Object.entries({ zipCode: 5, orderNumber: 17 }));

/** How many characters a field takes. A pattern that names no upper number sets no limit; an amount's counts cents. */
export function getMaxLength(field: FormField, fields: FormField[]): number | undefined {
  const { type, key, maxLength, regexp } = field;
  if (type === "securityCode") return securityCodeLength(cardNumberIn(fields));
  // It may come as a text: with "0" nobody could type.
  if (Number(maxLength)) return Number(maxLength);
  if (!regexp || isAmount(field)) return TAKEN_BY_TYPE.get(type) ?? TAKEN_BY_KEY.get(key) ?? DEFAULT_LENGTH;
  return Number(/\{([\d,]+)\}/.exec(regexp)?.[1]?.split(",").at(-1)) || undefined;
}

interface FormState {
  fields: FormField[];
  /** The older form leaves amounts to the server. */
  judgesAmounts: boolean;
}

/** Pattern, amount, length. With `showErrors` the pattern is skipped and an empty value is judged too. */
export function checkError(field: FormField, form: FormState, expectedLength?: number): string | undefined {
  const { type, key, val = "", showErrors, errorMessage = "" } = field;
  if (!val && !showErrors) return undefined;
  if (!showErrors && !matchesPattern(val, field.regexp)) return errorMessage;
  if (type === "amount") {
    const isGood = ValidateAmount(
      val,
      type,
      field.MaxPaymentAmount,
      field.RequiredMinPaymentAmount,
      field.minCheck,
    );
    return isGood || !form.judgesAmounts ? undefined : errorMessage;
  }
  const isWhole =
    type === "securityCode" && expectedLength === undefined
      ? isSecurityCode(val, cardNumberIn(form.fields))
      : val.length === (expectedLength ?? EXPECTED_BY_KEY.get(key) ?? DEFAULT_LENGTH);
  return isWhole ? undefined : errorMessage;
}

const PHONE_DIGITS = 10;
const ZIP_DIGITS = 5;
const SHORTEST_ACCOUNT = 4;

/** Nothing where `checkError` knows the one right length. Names, accounts and cards have many. */
function expectedLengthOf({ type, key, val = "" }: FormField): number | undefined {
  if (type === "phoneNumber") return PHONE_DIGITS;
  if (type === "zipCode") return ZIP_DIGITS;
  return type === "securityCode" || ["zipCode", "CTN", "routingNumber"].includes(key)
    ? undefined
    : val.length;
}

/** Account numbers have no one length, but a least one. */
const isLongEnough = ({ type, key, val = "" }: FormField) =>
  !isBankAccountKey(key) || isValidNumber(val, type, BANK_LENGTHS.bankAccountNumber, key, SHORTEST_ACCOUNT);

/** Whether the field keeps the form from being sent. */
export function isRefused(field: FormField, form: FormState): boolean {
  if (isListField(field)) return false;
  if (!field.val?.trim()) return field.required !== false;
  if (field.type === "creditCardNumber" && !isValidCardNumber(field.val)) return true;
  if (field.type === "expirationDate" && !isValidExpiryDate(field.val)) return true;
  if (!isLongEnough(field)) return true;
  // A comma that is left may be the point: whoever drops it takes 12,50 for 1250.
  if (isAmount(field) && withDecimalPoint(field.val).includes(",")) return true;
  return checkError({ ...field, showErrors: false }, form, expectedLengthOf(field)) !== undefined;
}

const openItemOf = ({ list }: FormField) => list?.values?.find((item) => item?.expand);

/** A form of lists waits for a choice. */
export function canSubmit(fields: FormField[], mappings: Mappings | undefined): boolean {
  if (mappings?.usecase === "addfibreCrossPlans") return fields.some(openItemOf);
  const items = fields[0]?.list?.values?.filter((item) => isRecord(item)) ?? [];
  return !items[0]?.type || items.some(({ expand }) => expand);
}

/** Each field's value under its key. */
export const formDataOf = (fields: FormField[], mappings: Mappings | undefined): Record<string, string> =>
  Object.fromEntries(
    fields.map((field) => {
      const open = openItemOf(field);
      return [field.key, open ? submitValueOf(open, mappings) : (field.val ?? "")];
    }),
  );

export const CANCELLED_FORM = "Cancelled form";

/** What the bot is told when a button other than the submit is pressed. */
export function cancelMessage({ mappings, button }: FormRecord, label: string): string {
  const hasCancel = button?.values.some(({ type }) => type === "cancel");
  return hasCancel && ["activateDevice", "orderStatus"].includes(mappings?.case ?? "")
    ? CANCELLED_FORM
    : label;
}

/** The text under a chosen protection plan, with its link. */
export function insuranceText(field: FormField, item: FormListItem, mappings: Mappings | undefined) {
  if (mappings?.usecase !== "confirmInsurancePolicyMenu") return undefined;
  const link = shown(getValueMapping(item, mappings, "protectionPlanURL")) || "#";
  return field.CommonContent?.replaceAll("!DynamicHyperlink", () => escapeHtml(link));
}

export function generateTabLabel(form: FormRecord): string | undefined {
  const { tabLabel, translatedLabel = tabLabel, showCount } = form.header?.values[0] ?? {};
  const count = updateData(form).length;
  return tabLabel && (showCount && count > 0 ? `${translatedLabel} (${count})` : translatedLabel);
}

/** As far as form and answer decide it; phone and experiment have their say too. */
export function takesApplePay(
  { header }: FormRecord,
  { merchantId, Amount, BanDetermined }: PaymentDue,
): boolean {
  const paysBill = header?.values.some(({ tabLabel = "" }) => /^(credit card|bank account)$/i.test(tabLabel));
  return Boolean(paysBill && merchantId && Amount && BanDetermined);
}
