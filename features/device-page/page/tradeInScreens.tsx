import { TradeInNavigationContainer } from "@quarvel/features/trade-in/classic";
import { TradeInNavigationFSContainer } from "@quarvel/features/trade-in/full-screen";
import { TradeInContext } from "@quarvel/features/trade-in/offers";
import type { ScreenProps } from "@quarvel/frame/navigation/screens";

/** A trade-in over the product page, in the older look. */
export function AgnosticTradeInFlowScreen({ route }: Pick<ScreenProps<"AgnosticTradeInFlow">, "route">) {
  const { initialRoute, propsFromParent = {} } = route.params ?? {};
  return (
    <TradeInContext value={propsFromParent}>
      <TradeInNavigationContainer initialRoute={initialRoute} />
    </TradeInContext>
  );
}

/** The same in full screen. */
export function AgnosticTradeInFlowScreenFS({ route }: Pick<ScreenProps<"AgnosticTradeInFlowFS">, "route">) {
  const { initialRoute, propsFromParent = {} } = route.params ?? {};
  return (
    <TradeInContext value={propsFromParent}>
      <TradeInNavigationFSContainer initialRoute={initialRoute} />
    </TradeInContext>
  );
}
