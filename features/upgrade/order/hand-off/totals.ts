import { getAccessoriesPrice, getPhonePrices, type PhonePrices } from "@quarvel/features/buying/price";
import type { NativeUpgradePdpContext, PriceData } from "./context";

/** The phone with its protection each month, and what accessories or a payment at once cost today. */
export function totalsOf(page: NativeUpgradePdpContext, { variants }: PriceData): PhonePrices {
  const phone = getPhonePrices(variants, {
    skuId: page.selectedSku ?? page.defaultSkuId,
    installment: page.selectedInstallment,
    trevant: page.selectedTrevant,
    tradeIn: page.selectedTradeIn,
  });
  const protection = page.selectedInsurance?.price ?? 0;
  const accessories = getAccessoriesPrice(page.selectedAccessory?.selectedAccessories) ?? 0;
  return {
    monthlyPrice: phone.monthlyPrice + protection,
    formerMonthlyPrice: phone.formerMonthlyPrice + protection,
    todayPrice: phone.todayPrice + accessories,
  };
}
