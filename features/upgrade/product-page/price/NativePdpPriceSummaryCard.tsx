import { PhonePriceBar } from "@quarvel/features/buying/pieces";
import { useTradeInSettled } from "@quarvel/features/trade-in/option";
import { nativePdpPriceSummaryTestIds } from "../testIds";
import type { PriceSummaryData } from "./priceSummary";
import { useOrderUpgrade } from "./useOrderUpgrade";

/** What all choices come to, and the order. */
export const NativePdpPriceSummaryCard = ({ data }: { data: PriceSummaryData }) => (
  <PhonePriceBar
    {...useTradeInSettled(useOrderUpgrade(data))}
    labels={data.labels}
    testIDs={nativePdpPriceSummaryTestIds}
  />
);
