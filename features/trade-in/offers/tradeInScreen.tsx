import type { ComponentType } from "react";
import { TradeInContext } from "./TradeInContext";
import type { TradeInFlowParams } from "./types";

interface TradeInScreenProps {
  route: { params?: TradeInFlowParams };
}

/** A screen that shows a trade-in's steps over the page that offers it. */
export const tradeInScreen = (Steps: ComponentType<Pick<TradeInFlowParams, "initialRoute">>) =>
  function TradeInScreen({ route }: TradeInScreenProps) {
    const { initialRoute, propsFromParent = {} } = route.params ?? {};
    return (
      <TradeInContext value={propsFromParent}>
        <Steps initialRoute={initialRoute} />
      </TradeInContext>
    );
  };
