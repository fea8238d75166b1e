import { formatMoney } from "@quarvel/core/utils/pure";
import { AtLowerEdge, PriceBar } from "@quarvel/features/buying/pieces";
import { nativePdpPriceSummaryTestIds as ids } from "../testIds";
import { text } from "../texts";
import type { PriceSummaryData } from "./priceSummary";
import { useOrderUpgrade } from "./useOrderUpgrade";

/** What all choices come to, and the order. */
export function NativePdpPriceSummaryCard({ data }: { data: PriceSummaryData }) {
  const { monthlyPrice, formerMonthlyPrice, todayPrice, ...button } = useOrderUpgrade(data);
  const { labels = {} } = data;
  return (
    <AtLowerEdge>
      <PriceBar
        monthlyPrice={formatMoney(monthlyPrice)}
        formerPrice={formatMoney(formerMonthlyPrice)}
        todayText={`${formatMoney(todayPrice)} ${labels.today ?? text("upgradePage.today")}`}
        buttonLabel={labels.continue ?? text("upgradePage.continue")}
        isBusy={button.isSending}
        isIncomplete={button.isIncomplete}
        onPress={button.onPress}
        testIDs={{
          container: ids.wrapper,
          monthlyPrice: ids.price,
          todayPrice: ids.taxesLabel,
          button: ids.button,
        }}
      />
    </AtLowerEdge>
  );
}
