/*
 * Builds the options for the pickers of the agent forms. Each list is a function, so that the
 * years follow today's date and the worded choices the current language whenever a form is drawn.
 */
import { Tempo } from "@quarvel/core/utils/pure";
import type { PickerOption } from "@quarvel/features/chat/fields";
import { text } from "./texts";

const STATES =
  "AL AK AZ AR CA CO CT DE DC FL GA HI ID IL IN IA KS KY LA ME MD MA MI MN MS MO MT NE NV NH NJ NM NY NC ND OH OK OR PA PR RI SC SD TN TX UT VT VA WA WV WI WY";

const blanks = (count: number) => " ".repeat(count);
/**
 * Counts up or down as strings: `counting(2000, 3, -1)` gives "2000", "1999", "1998".
 */
const counting = (from: number, count: number, step = 1) =>
  Array.from({ length: count }, (_, index) => String(from + index * step));
/**
 * Relies on the date beginning with its four-digit year.
 */
const thisYear = () => Number(Tempo.today().slice(0, 4));
/**
 * The padding goes behind the label alone; the value that is sent stays bare.
 */
const labelled = (values: string[], padding = 0): PickerOption[] =>
  values.map((value) => ({ label: value + blanks(padding), value }));

export const states = () => labelled(STATES.split(" "));
export const days = () => labelled(counting(1, 31), 13);
export const months = () => labelled(counting(1, 12).map((month) => month.padStart(2, "0")));
export const birthYears = () => labelled(counting(thisYear(), 90, -1), 8);
export const licenceExpiryYears = () => labelled(counting(thisYear(), 15), 8);
export const cardExpiryYears = () => labelled(counting(thisYear(), 20), 6);

/** The card-only form sends its year with seven blanks behind it. */
export const paddedCardExpiryYears = () =>
  cardExpiryYears().map(({ label, value }) => ({ label, value: value + blanks(7) }));

/** Choices that are shown in the customer's language and sent as they are named here. */
export const worded = (
  ...values: ("Yes" | "No" | "Debit" | "Credit" | "Checking" | "Savings" | "Debit_Credit_Card")[]
): PickerOption[] => values.map((value) => ({ label: text(`agentForms.choices.${value}`), value }));
