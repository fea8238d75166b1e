/*
 * Offers the trade-in choice for the phone selected on the page. One inner component gathers the
 * SKU, product, intent and payment choices from the page state, adds the price, and passes it all
 * to the trade-in hook, whose result the rows draw. The two exported cards differ only in the
 * screen they name, which decides both where the steps open and whether answers are kept.
 */
import { AgnosticIntent } from "@quarvel/features/buying/names";
import { creditedPriceOf, usePagePrices } from "@quarvel/features/buying/price";
import { type TradeInCardData, TradeInOptionRows, useTradeInOption } from "@quarvel/features/trade-in/option";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import { useSkeletonMultiSelector } from "@quarvel/frame/pages/skeleton-page/context";
import { type DevicePageState, selectSku } from "../devicePage";

interface TradeInCardProps {
  data?: TradeInCardData;
}

type TradeInScreen = "AgnosticTradeInFlow" | "AgnosticTradeInFlowFS";

/** Whether a phone comes in for the new one, with its steps on a screen over the page. */
function TradeInCard({ data, screen }: TradeInCardProps & { screen: TradeInScreen }) {
  // The whole selected object also goes to creditedPriceOf, so the installment and trevant fields
  // are needed here although the hook call never names them.
  const page = useSkeletonMultiSelector((state: DevicePageState) => ({
    skuId: selectSku(state),
    productKey: state.productKey,
    currentDeviceMake: state.currentDeviceMake,
    isNewLine: state.agnosticIntent === AgnosticIntent.AAL,
    installment: state.selectedInstallment,
    trevant: state.selectedTrevant,
  }));
  const variants = usePagePrices();
  // Fields written after the price spread win over fields of the same name in it.
  const option = useTradeInOption({
    card: data,
    currentDeviceMake: page.currentDeviceMake,
    newSkuId: page.skuId,
    newProductId: page.productKey,
    ...creditedPriceOf(variants, page.skuId, page),
    isNewLine: page.isNewLine,
    keepsAnswers: screen === "AgnosticTradeInFlowFS",
    // The hook builds the parameters; this only picks the kit's own screen to receive them.
    openFlow: (params) => rootNavigation.navigate(screen, params),
  });
  return <TradeInOptionRows option={option} />;
}

export const AgnosticTradeInFSCard = ({ data }: TradeInCardProps) => (
  <TradeInCard data={data} screen="AgnosticTradeInFlowFS" />
);

export const AgnosticTradeInCard = ({ data }: TradeInCardProps) => (
  <TradeInCard data={data} screen="AgnosticTradeInFlow" />
);
