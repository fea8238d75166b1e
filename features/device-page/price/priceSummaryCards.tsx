import { formatMoney } from "@quarvel/core/utils/pure";
import { AtLowerEdge, PriceBar } from "@quarvel/features/buying/pieces";
import type { PriceSummaryCardData } from "../devicePage";
import { agnosticPdpPriceSummaryTestIds as ids } from "../testIds";
import { text } from "../texts";
import { useContinue } from "./useContinue";

interface PriceSummaryProps {
  data: PriceSummaryCardData;
}

/** What the phone comes to, and the one way on. */
function PriceSummary({ data, isFullScreen }: PriceSummaryProps & { isFullScreen: boolean }) {
  const { monthlyPrice, formerMonthlyPrice, todayPrice, ...button } = useContinue(data, isFullScreen);
  return (
    <AtLowerEdge>
      <PriceBar
        monthlyPrice={formatMoney(monthlyPrice)}
        formerPrice={formatMoney(formerMonthlyPrice)}
        todayText={`${formatMoney(todayPrice)} ${data.labels?.today ?? text("devicePage.today")}`}
        buttonLabel={data.labels?.continue ?? text("devicePage.continue")}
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

export const AgnosticPdpPriceSummaryFSCard = ({ data }: PriceSummaryProps) => (
  <PriceSummary data={data} isFullScreen />
);

export const AgnosticPdpPriceSummaryCard = ({ data }: PriceSummaryProps) => (
  <PriceSummary data={data} isFullScreen={false} />
);
