/*
 * Turns the row definitions of a summary step into the content to list. A row with a payment
 * descriptor is filled from the payment in the answers' facts, with a special case for the refund
 * method; other rows are filled from the answers and the reported device. Both helpers return
 * undefined when there is nothing to show, and summaryRows then drops the row.
 */
import { isCurrentLanguageSpanish } from "@quarvel/core/i18n";
import { Tempo } from "@quarvel/core/utils/pure";
import {
  type CasePayment,
  type Destination,
  CaseCreationInputFieldId as FieldId,
  PaymentId,
  CaseCreationRowId as RowId,
  type Step,
  type SummaryRow,
} from "@quarvel/features/support/case-names";
import { type Answers, factsOf } from "../answers";
import { DATE_FORMAT, getFormattedInput } from "../form/fields";
import { type StepLabel, stepLabels } from "../texts";

interface Content {
  value?: string;
  valueDetails?: (string | undefined)[];
  /** The step on which it is changed. */
  destination?: Destination;
}

/** The rows that have something to show. */
export function summaryRows(step: Step, answers: Answers) {
  const { rows = [] } = step;
  const label = stepLabels(step);
  // flatMap lets one pass both convert and filter: an empty array removes the row, an object stays
  // as one entry.
  return rows.flatMap((row) => {
    const content = row.payment ? paymentContent(row, answers, label) : answerContent(row, answers);
    if (!content) return [];
    return {
      id: row.id,
      title: row.title,
      ...content,
      destination: row.canBeEdited ? content.destination : undefined,
    };
  });
}

function answerContent({ id, maskType }: SummaryRow, answers: Answers): Content | undefined {
  const shown = (field: string) => answers.get(field)?.title;
  const { device } = factsOf(answers);
  // A typed account number takes precedence over the chosen option. Neither this content nor the
  // device's carries a destination, so these rows cannot be pressed even when canBeEdited is set.
  if (id === RowId.TARGET_ACCOUNT && answers.has(RowId.TARGET_ACCOUNT_NUMBER)) {
    return { value: shown(RowId.TARGET_ACCOUNT_NUMBER) };
  }
  if (id === RowId.REPORTED_DEVICE && device) {
    return {
      value: [device.make, device.model].filter(Boolean).join("/"),
      valueDetails: [device.formattedCtn],
    };
  }

  const { title: value, subtitle, destination } = answers.get(id) ?? {};
  // An empty title counts as no answer, so the row disappears.
  if (!value) return undefined;
  // This row's id is also the id of the bank name field, so value is the bank's name and the two
  // numbers go beneath it.
  if (id === RowId.BANK_INFORMATION) {
    const details = [FieldId.ROUTING_NUMBER, FieldId.BANK_ACCOUNT_NUMBER];
    return { value, valueDetails: details.map(shown), destination };
  }
  if (maskType === "datetime") return { value: formatTypedDate(value), destination };
  return { value, valueDetails: [subtitle], destination };
}

function formatTypedDate(typed: string): string {
  const [language, format] = isCurrentLanguageSpanish()
    ? (["es", "D MMM YYYY"] as const)
    : (["en", "MMM D, YYYY"] as const);
  // March 10, 2025 becomes "Mar 10, 2025" in English. Text that the strict parse rejects gives an
  // empty string.
  return Tempo.strict(typed, DATE_FORMAT)?.locale(language).format(format) ?? "";
}

/** Its fields may come as numbers. */
function fieldOf(payment: CasePayment, key: keyof CasePayment): string {
  const field = payment[key] ?? "";
  // A numeric 0 becomes "0.00" and not an empty string, so paymentContent does not take it for a
  // missing amount.
  return key === "amount" && typeof field === "number" ? field.toFixed(2) : String(field);
}

function paymentContent(row: SummaryRow, answers: Answers, label: StepLabel): Content | undefined {
  const refundAccount = answers.get(FieldId.REFUND_ACCOUNT_NUMBER)?.title;
  const { destination } = answers.get(row.id) ?? {};
  if (row.id === PaymentId.REFUND_METHOD) {
    if (refundAccount)
      return { value: label("bankAccountLabel"), valueDetails: [refundAccount], destination };
    // Without a typed refund account the row needs an answer with a destination; it then falls
    // through and shows the payment's own field.
    if (!destination) return undefined;
  }

  const { payment } = factsOf(answers);
  const raw = row.payment && payment && fieldOf(payment, row.payment.key);
  if (!raw) return undefined;
  // Falls back to the raw text when formatting yields nothing.
  const value = getFormattedInput(raw, row.payment?.format) || raw;
  const methodDetail = fieldOf(payment, "methodDetail");
  if (row.id === PaymentId.PAYMENT_AFFECTED && methodDetail) {
    // "Visa", "ending in" and "4242" become "Visa ending in 4242"; a missing name is left out
    // without a stray space.
    const method = [payment.paymentDetail, label("endingLabel"), methodDetail];
    return { value, valueDetails: [method.filter(Boolean).join(" ")], destination };
  }
  // The row's raw value serves as the format for the digits, so a row keyed on methodType formats
  // them by that type.
  const subtitle = row.payment?.subKey && getFormattedInput(methodDetail, raw);
  return { value, valueDetails: [subtitle], destination };
}
