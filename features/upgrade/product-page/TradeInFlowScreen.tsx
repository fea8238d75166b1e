import { trackAgnosticABTestSplit } from "@quarvel/core/analytics";
import { getAgnosticExperimentStatusGroup } from "@quarvel/core/flags";
import { TradeInNavigationContainer } from "@quarvel/features/trade-in/classic";
import { TradeInContext } from "@quarvel/features/trade-in/offers";
import type { ScreenProps } from "@quarvel/frame/navigation/screens";
import { useEffect } from "react";

/** The steps of a trade-in, over the upgrade's page. */
export function TradeInFlowScreen({ route }: Pick<ScreenProps<"TradeInFlow">, "route">) {
  const { initialRoute, propsFromParent = {} } = route.params ?? {};
  useEffect(
    () => trackAgnosticABTestSplit(true, "TradeInFlowScreen", "Upgrade", getAgnosticExperimentStatusGroup()),
    [],
  );
  return (
    <TradeInContext value={propsFromParent}>
      <TradeInNavigationContainer initialRoute={initialRoute} />
    </TradeInContext>
  );
}
