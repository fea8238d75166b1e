import { SelectedInstallment } from "@quarvel/features/buying/names";
import { getVariantPriceDetails, type Variants } from "@quarvel/features/buying/price";
import { type TradeInCardData, TradeInOptionRows, useTradeInOption } from "@quarvel/features/trade-in/option";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import { useSkeletonMultiSelector } from "@quarvel/frame/pages/skeleton-page/context";
import type { UpgradePageContext } from "../pageContext";

interface TradeInCardProps {
  data?: TradeInCardData & { variants?: Variants };
}

/** Whether the old phone comes in for the new one. */
export function NativePdpTradeInCard({ data }: TradeInCardProps) {
  const page = useSkeletonMultiSelector((state: UpgradePageContext) => ({
    skuId: state.selectedSku ?? state.defaultSkuId,
    productKey: state.productKey,
    make: state.currentDeviceMake,
    installment: state.selectedInstallment,
    trevant: state.selectedTrevant,
  }));
  const { variants } = data ?? {};
  const priceFor = (installment: string | undefined) =>
    getVariantPriceDetails(variants, page.skuId, installment, page.trevant);
  const option = useTradeInOption({
    card: data,
    currentDeviceMake: page.make,
    newSkuId: page.skuId,
    newProductId: page.productKey,
    price: priceFor(page.installment)?.price,
    // Credits come monthly, also to who has paid at once.
    months: Number(priceFor(SelectedInstallment.MONTHLY)?.contractLength) || undefined,
    openFlow: (params) => rootNavigation.navigate("TradeInFlow", params),
  });
  return <TradeInOptionRows option={option} />;
}
