import { AgnosticIntent } from "@quarvel/features/buying/names";
import { type TradeInCardData, TradeInOptionRows, useTradeInOption } from "@quarvel/features/trade-in/option";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import { useSkeletonMultiSelector, useUpdateSkeletonState } from "@quarvel/frame/pages/skeleton-page/context";
import { useLayoutEffect } from "react";
import { getCapacityPrice } from "../choice/optionTexts";
import type { DevicePageState } from "../devicePage";

interface TradeInCardProps {
  data?: TradeInCardData;
}

type TradeInScreen = "AgnosticTradeInFlow" | "AgnosticTradeInFlowFS";

/** Whether a phone comes in for the new one, with its steps on a screen over the page. */
function TradeInCard({ data, screen }: TradeInCardProps & { screen: TradeInScreen }) {
  const share = useUpdateSkeletonState();
  const page = useSkeletonMultiSelector((state: DevicePageState) => ({
    selectedSku: state.selectedSku,
    productKey: state.productKey,
    currentDeviceMake: state.currentDeviceMake,
    isNewLine: state.agnosticIntent === AgnosticIntent.AAL,
    capacity: state.selectedCapacity,
    installment: state.selectedInstallment,
    trevant: state.selectedTrevant,
  }));
  const { price, contractLength } = page.capacity ?? {};
  const option = useTradeInOption({
    card: data,
    currentDeviceMake: page.currentDeviceMake,
    newSkuId: page.selectedSku,
    newProductId: page.productKey,
    price: price && getCapacityPrice(price, page.installment, page.trevant),
    months: contractLength,
    isNewLine: page.isNewLine,
    keepsAnswers: screen === "AgnosticTradeInFlowFS",
    openFlow: (params) => rootNavigation.navigate(screen, params),
  });
  // Without this card nobody can answer it: the page then goes on without a trade-in.
  useLayoutEffect(() => {
    share({ isTradeInOffered: true });
    return () => share({ isTradeInOffered: false });
  }, [share]);
  return <TradeInOptionRows option={option} />;
}

export const AgnosticTradeInFSCard = ({ data }: TradeInCardProps) => (
  <TradeInCard data={data} screen="AgnosticTradeInFlowFS" />
);

export const AgnosticTradeInCard = ({ data }: TradeInCardProps) => (
  <TradeInCard data={data} screen="AgnosticTradeInFlow" />
);
