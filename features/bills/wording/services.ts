import { formatCents, toCents } from "@quarvel/core/utils/pure";
import type { BillService } from "@quarvel/features/bills/model";
import { type Amount, isCredit, owedCents, ServiceIcons } from "@quarvel/features/payments/model";

export const isServiceHasError = ({ error }: BillService): boolean => Boolean(error);

export const isAutoPayAccount = ({ isAutoPay, autoPayDetails }: BillService): boolean =>
  Boolean(isAutoPay ?? autoPayDetails?.enrolled);

export const isCombinedUnlinked = ({ combinedAccountType, combinedIcon }: BillService): boolean =>
  combinedAccountType === "Combined" && combinedIcon === ServiceIcons.EXCLAMATION_TRIANGLE_ORANGE;

/** The card that stands for all members of a unified bill, each of which has its own due date. */
export const isMainUnifiedCard = ({ combinedAccountType, innerServices }: BillService): boolean =>
  combinedAccountType === "Unified" && Boolean(innerServices?.services?.length);

/** An amount that is no number is owed all the same. */
export const mayOwe = (service: BillService): boolean =>
  !isCredit(service) && (toCents(service.amount?.amountDue) ?? 1) > 0;

/** Such as "N/A". */
export const isAmountUnknown = ({ amount }: BillService): boolean =>
  amount !== undefined && toCents(amount.amountDue) === undefined;

/**
 * In cents, by the balance summary, whose amounts have no mark of their own: a credit asks for nothing. A late bill
 * without new charges has all of it in the second.
 */
export function billedCents(service: BillService): number {
  const { amountDue, amountPastDue } = service.accountBalanceSummaryDetails ?? {};
  return isCredit(service) ? 0 : Math.max(toCents(amountDue) ?? 0, toCents(amountPastDue) ?? 0);
}

/** "1,234.50": a card draws the currency before it, and tells a credit by colour and word. "N/A" stays as it is. */
export function bareAmount(decimal: string | undefined): string {
  const cents = toCents(decimal);
  return cents === undefined ? decimal || "0.00" : formatCents(Math.abs(cents)).slice(1);
}

export const currencyOf = ({ amountDue, currency }: Partial<Amount> = {}): string =>
  amountDue && toCents(amountDue) === undefined ? "" : currency || "$";

/** For a row that tells a credit by its minus. */
export const signedAmount = (amount: Amount): string =>
  (Number(owedCents(amount)) < 0 ? "-" : "") + currencyOf(amount) + bareAmount(amount.amountDue);

/** How analytics names a service: "Wireless_Paused_BalanceDue_PastDueBalance". */
export function getBanInFocusServiceName({
  serviceName = "",
  autoPayDetails,
  isPastDue,
}: BillService): string {
  const states = [autoPayDetails?.autoPayStatus, isPastDue && "PastDueBalance"];
  return [serviceName, ...states.filter(Boolean)].join("_");
}
