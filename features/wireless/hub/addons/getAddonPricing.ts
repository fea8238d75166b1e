/*
 * Formats a price: 5 with the unit "MRC" gives "$5.00" and the monthly suffix, other units no
 * suffix.
 */
import { text } from "../texts";

const MONTHLY_COST_UOM = "mrc";

export const getAddonPricing = (amount: number, unit?: string) =>
  `$${amount.toFixed(2)}${unit?.toLowerCase() === MONTHLY_COST_UOM ? text("deviceHub.perMonth") : ""}`;
