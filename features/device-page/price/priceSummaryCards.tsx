import { formatMoney } from "@quarvel/core/utils/pure";
import { AtLowerEdge, PriceBar } from "@quarvel/features/buying/pieces";
import { useLeaveWithLine } from "@quarvel/features/buying/to-cart";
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
  const { lineInCart } = button;
  return (
    <>
      {lineInCart && <LeaveWithLine key={lineInCart} losgId={lineInCart} />}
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
    </>
  );
}

/** Where the steps that follow leave no trace, the customer comes back from the site to this page. */
function LeaveWithLine({ losgId }: { losgId: string }) {
  useLeaveWithLine(losgId);
  return null;
}

export const AgnosticPdpPriceSummaryFSCard = ({ data }: PriceSummaryProps) => (
  <PriceSummary data={data} isFullScreen />
);

export const AgnosticPdpPriceSummaryCard = ({ data }: PriceSummaryProps) => (
  <PriceSummary data={data} isFullScreen={false} />
);
