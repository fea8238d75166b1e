import { centsToDecimal, type Dollars, formatMoney, toCents } from "@quarvel/core/utils/pure";

/** "1,200" or "1,200.50", to stand after a currency sign; empty for what is no amount. */
export const getPrice = (amount: Dollars): string =>
  formatMoney(amount).replace("$", "").replace(/\.00$/, "");

/** A trade-in's credit for one month, which is never more than the price that it lowers. */
export function getMonthlyDiscountedPrice(
  totalDiscount: number,
  months: number | undefined,
  devicePrice: Dollars,
): string {
  const credit = months ? Math.round((totalDiscount * 100) / months) : 0;
  if (credit <= 0) return "0";
  return centsToDecimal(Math.min(credit, toCents(devicePrice) || credit));
}
