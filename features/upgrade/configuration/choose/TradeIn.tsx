import { useAppSelector } from "@quarvel/core/store";
import { SelectedInstallment } from "@quarvel/features/buying/names";
import { getVariantPriceDetails } from "@quarvel/features/buying/price";
import { TradeInOptionRows, useTradeInOption } from "@quarvel/features/trade-in/option";
import { selectUpgradeDevice } from "@quarvel/features/upgrade/state";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import { useSkeletonSelector } from "@quarvel/frame/pages/skeleton-page/context";
import { selectChoices } from "./choices";
import { usePhone, useUpgrade } from "./usePhone";

/** The phone that is handed in for the new one. */
export function TradeIn() {
  const isUnusable = useAppSelector((state) => selectUpgradeDevice(state).invalidTradeInLabels);
  return isUnusable ? null : <TradeInChoice />;
}

function TradeInChoice() {
  const { line, payload } = useUpgrade();
  const { productKey, selectedSku, prices } = usePhone();
  const installment = useSkeletonSelector((state) => selectChoices(state).selectedInstallment);
  const trevant = useSkeletonSelector((state) => selectChoices(state).selectedTrevant);
  const price = getVariantPriceDetails(prices, selectedSku, installment, trevant);
  // Credits come over as many months, also for a phone that is paid at once.
  const installments = getVariantPriceDetails(prices, selectedSku, SelectedInstallment.MONTHLY);
  const option = useTradeInOption({
    card: { ...payload.tradeIn, labels: payload.labels.tradeIn },
    currentDeviceMake: line.make,
    newSkuId: selectedSku,
    newProductId: productKey,
    price: price?.price,
    months: Number(installments?.contractLength) || undefined,
    openFlow: (params) => rootNavigation.navigate("TradeInFlow", params),
  });
  return <TradeInOptionRows option={option} />;
}
