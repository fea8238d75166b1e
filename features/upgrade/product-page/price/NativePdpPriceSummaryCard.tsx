import { PhonePriceBar } from "@quarvel/features/buying/pieces";
import { nativePdpPriceSummaryTestIds as ids } from "../testIds";
import type { PriceSummaryData } from "./priceSummary";
import { useOrderUpgrade } from "./useOrderUpgrade";

/** What all choices come to, and the order. */
export function NativePdpPriceSummaryCard({ data }: { data: PriceSummaryData }) {
  const { isSending, ...order } = useOrderUpgrade(data);
  return (
    <PhonePriceBar
      {...order}
      isBusy={isSending}
      todayLabel={data.labels?.today}
      continueLabel={data.labels?.continue}
      testIDs={{
        container: ids.wrapper,
        monthlyPrice: ids.price,
        todayPrice: ids.taxesLabel,
        button: ids.button,
      }}
    />
  );
}
