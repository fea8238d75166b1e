/*
 * Feeds the price bar with the order that useContinue builds and useTradeInSettled passes on. Both
 * exported cards share one component and differ only in isFullScreen, by which useContinue picks
 * the way on.
 */
import { PhonePriceBar } from "@quarvel/features/buying/pieces";
import { LeaveWithLine } from "@quarvel/features/buying/to-cart";
import { useTradeInSettled } from "@quarvel/features/trade-in/option";
import type { PriceSummaryCardData } from "../devicePage";
import { agnosticPdpPriceSummaryTestIds } from "../testIds";
import { useContinue } from "./useContinue";

interface PriceSummaryProps {
  data: PriceSummaryCardData;
}

/** What the phone comes to, and the one way on. */
function PriceSummary({ data, isFullScreen }: PriceSummaryProps & { isFullScreen: boolean }) {
  // The line is split off because the bar has no use for it. As a key below, a changed line mounts
  // LeaveWithLine anew.
  const { lineInCart, ...order } = useTradeInSettled(useContinue(data, isFullScreen));
  return (
    <>
      {lineInCart && <LeaveWithLine key={lineInCart} losgId={lineInCart} />}
      <PhonePriceBar {...order} labels={data.labels} testIDs={agnosticPdpPriceSummaryTestIds} />
    </>
  );
}

export const AgnosticPdpPriceSummaryFSCard = ({ data }: PriceSummaryProps) => (
  <PriceSummary data={data} isFullScreen />
);

export const AgnosticPdpPriceSummaryCard = ({ data }: PriceSummaryProps) => (
  <PriceSummary data={data} isFullScreen={false} />
);
