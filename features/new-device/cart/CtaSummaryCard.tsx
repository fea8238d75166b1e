import { formatMoney } from "@quarvel/core/utils/pure";
import { AtLowerEdge, PriceBar } from "@quarvel/features/buying/pieces";
import { buyNewDeviceTestIds as ids } from "../configuration/testIds";
import { text } from "../texts";
import { type CtaSummaryCardAnalytics, type CtaSummaryCardData, useContinue } from "./useContinue";

interface CtaSummaryCardProps {
  data?: CtaSummaryCardData;
  analytics?: CtaSummaryCardAnalytics;
}

/** What the phone comes to, and the way on to the plan. */
export function CtaSummaryCard({ data = {}, analytics }: CtaSummaryCardProps) {
  const device = useContinue(data, analytics);
  const { labels } = data;
  return (
    <AtLowerEdge>
      <PriceBar
        monthlyPrice={formatMoney(device.monthlyPrice)}
        formerPrice={formatMoney(device.formerMonthlyPrice)}
        todayText={`${formatMoney(device.todayPrice)} ${labels?.todayLabel ?? text("newDevice.today")}`}
        buttonLabel={labels?.continueLabel ?? text("newDevice.continue")}
        isBusy={device.isSending}
        isIncomplete={!device.canContinue}
        onPress={device.handleButtonPress}
        testIDs={{ container: ids.CtaSummaryCard, button: ids.CtaSummaryCardContinueButton }}
      />
    </AtLowerEdge>
  );
}
