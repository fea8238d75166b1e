import { PhonePriceBar } from "@quarvel/features/buying/pieces";
import { nativePdpPriceSummaryTestIds } from "../testIds";
import type { PriceSummaryData } from "./priceSummary";
import { useOrderUpgrade } from "./useOrderUpgrade";

/** What all choices come to, and the order. */
export const NativePdpPriceSummaryCard = ({ data }: { data: PriceSummaryData }) => (
  <PhonePriceBar {...useOrderUpgrade(data)} labels={data.labels} testIDs={nativePdpPriceSummaryTestIds} />
);
