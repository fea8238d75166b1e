/*
 * Joins the order to the price bar: what `useOrderUpgrade` makes of the card's data passes through
 * `useTradeInSettled` and is spread into `PhonePriceBar`. Only `lineInCart` is held back, to mount
 * `LeaveWithLine`.
 */
import { PhonePriceBar } from "@quarvel/features/buying/pieces";
import { LeaveWithLine } from "@quarvel/features/buying/to-cart";
import { useTradeInSettled } from "@quarvel/features/trade-in/option";
import { nativePdpPriceSummaryTestIds } from "../testIds";
import type { PriceSummaryData } from "./priceSummary";
import { useOrderUpgrade } from "./useOrderUpgrade";

/** What all choices come to, and the order. */
export function NativePdpPriceSummaryCard({ data }: { data: PriceSummaryData }) {
  const { lineInCart, ...order } = useTradeInSettled(useOrderUpgrade(data));
  // The line's id is also the key, so another line mounts a fresh `LeaveWithLine` instead of
  // updating the old one.
  return (
    <>
      {lineInCart && <LeaveWithLine key={lineInCart} losgId={lineInCart} />}
      <PhonePriceBar {...order} labels={data.labels} testIDs={nativePdpPriceSummaryTestIds} />
    </>
  );
}
