/*
 * Shows the trade-in rows of the upgrade, or nothing while the store holds invalid trade-in
 * labels. That check sits in a component of its own, so the hooks that gather line, phone and ways
 * to pay run only where there is something to show. What they gather goes into one trade-in
 * option, which the rows display.
 */
import { useAppSelector } from "@quarvel/core/store";
import { creditedPriceOf } from "@quarvel/features/buying/price";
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
  // SKU and ways to pay are read on each render, so another choice gives the option another
  // credited price.
  const option = useTradeInOption({
    card: { ...payload.tradeIn, labels: payload.labels.tradeIn },
    currentDeviceMake: line.make,
    newSkuId: selectedSku,
    newProductId: productKey,
    ...creditedPriceOf(prices, selectedSku, { installment, trevant }),
    openFlow: (params) => rootNavigation.navigate("TradeInFlow", params),
  });
  return <TradeInOptionRows option={option} />;
}
