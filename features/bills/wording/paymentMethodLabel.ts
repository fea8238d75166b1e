/*
 * Writes a payment method as its name and the end of its number, by the template of the bill
 * labels. A card is tried first, then a bank account.
 */
import { capitalize } from "@quarvel/core/utils/pure";
import type { AutopayMethod } from "@quarvel/features/bills/model";
import { type PaymentMethod, paymentMethods } from "@quarvel/features/payments/model";
import { type BillLabels, fill } from "./labels";

export function formatBankPaymentMethodLabel(
  type: string | undefined,
  number: string | undefined,
  template: string,
  fallback: string,
): string {
  if (!type || !number) return fallback;
  // A type without a known name is written from its own code, so "SAVINGS" becomes "Savings".
  const name = paymentMethods[type as PaymentMethod] ?? capitalize(type.toLowerCase());
  return fill(template, { X: name, Y: number });
}

/** "Visa •••• 1111"; empty where the method is not known. */
export function autopayMethodLabel(
  labels: BillLabels,
  { cardInfo, bankAccountInfo }: AutopayMethod = {},
): string {
  // Cuts "************1111" to "1111". The empty fallback lets the caller go on to the next
  // method.
  const written = (type?: string, number?: string) =>
    formatBankPaymentMethodLabel(type, number?.slice(-4), labels.paymentMethodLabel, "");
  return (
    written(cardInfo?.cardType, cardInfo?.cardNumber) ||
    written(bankAccountInfo?.accountType, bankAccountInfo?.bankAccountNumber)
  );
}
