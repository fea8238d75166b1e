import { centsToDecimal, toCents } from "@quarvel/core/utils/pure";
import { SelectedInstallment, SelectedTrevant } from "@quarvel/features/buying/names";
import { contractOf } from "./contract";
import { getVariantPriceDetails, type Variants } from "./variantPrices";

/** The places that short terms leave open: "Pay [[leaseprice]]/mo for [[leasemo]] mos." */
export const ShortLegalPriceParams = {
  Leasemo: "leasemo",
  Leaseprice: "leaseprice",
  Trevantprice: "trevantprice",
  Tradeindiscount: "tradeindiscount",
} as const;

/** What belongs there for one color and capacity, for `formatShortLegal`. The terms bring the currency themselves. */
export function termPricesOf(
  variants: Variants | undefined,
  skuId: string | undefined,
  tradeIn?: { totalDiscount?: number },
) {
  const monthly = (trevant?: string) =>
    getVariantPriceDetails(variants, skuId, SelectedInstallment.MONTHLY, trevant);
  return {
    [ShortLegalPriceParams.Leasemo]: contractOf(monthly()).contractLength,
    [ShortLegalPriceParams.Leaseprice]: bare(monthly()?.price),
    [ShortLegalPriceParams.Trevantprice]: bare(monthly(SelectedTrevant.TREVANT)?.price),
    [ShortLegalPriceParams.Tradeindiscount]: bare(tradeIn?.totalDiscount),
  };
}

function bare(dollars: number | undefined): string | undefined {
  const cents = toCents(dollars);
  return cents === undefined ? undefined : centsToDecimal(cents);
}
