/*
 * Shows the trade-in steps as a screen of their own and reports the customer's experiment group
 * when it opens.
 */
import { trackAgnosticABTestSplit } from "@quarvel/core/analytics";
import { getAgnosticExperimentStatusGroup } from "@quarvel/core/flags";
import { TradeInNavigationContainer } from "@quarvel/features/trade-in/classic";
import { tradeInScreen } from "@quarvel/features/trade-in/offers";
import type { ScreenProps } from "@quarvel/frame/navigation/screens";
import { useEffect } from "react";

/**
 * Built once, outside the component: made during a render it would be a new component type each
 * time, and React would discard the steps' state.
 */
const Steps = tradeInScreen(TradeInNavigationContainer);

/** The steps of a trade-in, over the upgrade's page. */
export function TradeInFlowScreen({ route }: Pick<ScreenProps<"TradeInFlow">, "route">) {
  useEffect(
    () => trackAgnosticABTestSplit(true, "TradeInFlowScreen", "Upgrade", getAgnosticExperimentStatusGroup()),
    [],
  );
  return <Steps route={route} />;
}
