import { MONTHLY_COST_POSTFIX } from "@quarvel/features/wireless/line";

const MONTHLY_COST_UOM = "mrc";

export const getAddonPricing = (amount: number, unit?: string) =>
  `$${amount.toFixed(2)}${unit?.toLowerCase() === MONTHLY_COST_UOM ? MONTHLY_COST_POSTFIX : ""}`;
