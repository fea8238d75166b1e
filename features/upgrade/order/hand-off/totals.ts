/*
 * Adds up what the upgrade costs each month and today, from the phone's prices and the extras
 * chosen on the page. Until a phone is selected, the page's default one is priced.
 */
import { extrasOf } from "@quarvel/features/buying/choice";
import { getAccessoriesPrice, getPhonePrices, type PhonePrices } from "@quarvel/features/buying/price";
import type { NativeUpgradePdpContext, PriceData } from "./context";

/** The phone alone. */
export const phonePricesOf = (page: NativeUpgradePdpContext, { variants }: PriceData) =>
  getPhonePrices(variants, {
    skuId: page.selectedSku ?? page.defaultSkuId,
    installment: page.selectedInstallment,
    trevant: page.selectedTrevant,
    tradeIn: page.selectedTradeIn,
  });

/** The phone with its protection each month, and what accessories or a payment at once cost today. */
export function totalsOf(page: NativeUpgradePdpContext, priceData: PriceData): PhonePrices | undefined {
  // Without a price for the phone there is no total at all, rather than one made of the extras
  // alone.
  const phone = phonePricesOf(page, priceData);
  if (!phone) return undefined;
  const { selectedInsurance, selectedAccessory } = extrasOf(page);
  // Protection goes onto both monthly prices, so the saving stays the same: 30 against 35 with
  // protection at 10 becomes 40 against 45.
  const protection = selectedInsurance?.price ?? 0;
  const accessories = getAccessoriesPrice(selectedAccessory?.selectedAccessories) ?? 0;
  return {
    monthlyPrice: phone.monthlyPrice + protection,
    formerMonthlyPrice: phone.formerMonthlyPrice + protection,
    todayPrice: phone.todayPrice + accessories,
  };
}
