/*
 * Ties the trade-in rows to the phone that is chosen on the page, so that the offer follows its
 * SKU, payment and price.
 */
import { creditedPriceOf, usePagePrices } from "@quarvel/features/buying/price";
import { type TradeInCardData, TradeInOptionRows, useTradeInOption } from "@quarvel/features/trade-in/option";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import { useSkeletonMultiSelector } from "@quarvel/frame/pages/skeleton-page/context";
import type { UpgradePageContext } from "../pageContext";

interface TradeInCardProps {
  data?: TradeInCardData;
}

/** Whether the old phone comes in for the new one. */
export function NativePdpTradeInCard({ data }: TradeInCardProps) {
  // Before a choice is made the default SKU stands in, so the option has a phone to refer to from
  // the start.
  const page = useSkeletonMultiSelector((state: UpgradePageContext) => ({
    skuId: state.selectedSku ?? state.defaultSkuId,
    productKey: state.productKey,
    make: state.currentDeviceMake,
    installment: state.selectedInstallment,
    trevant: state.selectedTrevant,
  }));
  const variants = usePagePrices();
  // `page` also passes its installment and programme choice to `creditedPriceOf`. The fields that
  // come back are spread after the ones above and would win over equal names, but not over
  // `openFlow`.
  const option = useTradeInOption({
    card: data,
    currentDeviceMake: page.make,
    newSkuId: page.skuId,
    newProductId: page.productKey,
    ...creditedPriceOf(variants, page.skuId, page),
    openFlow: (params) => rootNavigation.navigate("TradeInFlow", params),
  });
  return <TradeInOptionRows option={option} />;
}
