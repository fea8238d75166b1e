/*
 * Turns prices and names into the records that option rows draw. A capacity's row text and its
 * numeric price both go through priceOf, so they follow the same choice of payment and programme.
 */
import { PaymentOptionType, SelectedInstallment, SelectedTrevant } from "@quarvel/features/buying/names";
import type { ItemRecord } from "@quarvel/ui/library/choice/items";
import type { FormattedPrices } from "../devicePage";

const priceOf = (
  price: FormattedPrices | undefined,
  installment: string | undefined,
  trevant: string | undefined,
): string => {
  // Anything but ONETIME, undefined included, reads the monthly prices. A missing price ends as an
  // empty text, which getCapacityPrice turns into 0, while "$1,099.99" becomes 1099.99.
  const { onetime, monthly } = price ?? {};
  if (installment === SelectedInstallment.ONETIME) return onetime?.price ?? "";
  const monthlyPrice = trevant === SelectedTrevant.TREVANT ? monthly?.trevant : monthly?.base;
  return monthlyPrice?.price ?? "";
};

/**
 * An empty or missing subtitle is left out of the record altogether, as happens to the per-month
 * note when the phone is paid in full.
 */
const info = (title: string, subtitle?: string) =>
  ({
    type: "InfoType",
    data: { texts: { title, ...(subtitle && { subtitle }) } },
  }) as const;

/** What the row of a capacity says. */
export const getCardType = (
  price: FormattedPrices | undefined,
  capacity: string,
  capacityDescription: string | undefined,
  perMonth: string | undefined,
  installment: string | undefined,
  trevant: string | undefined,
): ItemRecord => ({
  body: { title: capacity, subtitle: capacityDescription ?? "" },
  rightSide: info(
    priceOf(price, installment, trevant),
    installment === SelectedInstallment.ONETIME ? undefined : perMonth,
  ),
});

/** The same price as a number. */
export const getCapacityPrice = (
  price: FormattedPrices | undefined,
  installment: string | undefined,
  trevant: string | undefined,
): number => Number(priceOf(price, installment, trevant).trim().replace("$", "").replaceAll(",", ""));

/** What the row of a way to pay says. */
export const getInstallmentsCardType = (
  type: PaymentOptionType,
  price: string | undefined,
  title = "",
  perMonth?: string,
): ItemRecord => ({
  body: { title },
  rightSide: info(price ?? "", type === PaymentOptionType.PAY_IN_FULL ? undefined : perMonth),
});
