import { formatMoney } from "@quarvel/core/utils/pure";

/** "$1234.50"; nothing for what is no amount, since "$0.00" reads as free. */
export const formatPrice = (amount: number | string | undefined | null): string =>
  formatMoney(amount).replaceAll(",", "");
