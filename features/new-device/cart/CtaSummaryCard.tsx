import { PhonePriceBar } from "@quarvel/features/buying/pieces";
import { buyNewDeviceTestIds as ids } from "../configuration/testIds";
import { type CtaSummaryCardAnalytics, type CtaSummaryCardData, useContinue } from "./useContinue";

interface CtaSummaryCardProps {
  data?: CtaSummaryCardData;
  analytics?: CtaSummaryCardAnalytics;
}

/** What the phone comes to, and the way on to the plan. */
export function CtaSummaryCard({ data = {}, analytics }: CtaSummaryCardProps) {
  const { monthlyPrice, formerMonthlyPrice, todayPrice, ...button } = useContinue(data, analytics);
  return (
    <PhonePriceBar
      monthlyPrice={monthlyPrice}
      formerMonthlyPrice={formerMonthlyPrice}
      todayPrice={todayPrice}
      todayLabel={data.labels?.todayLabel}
      continueLabel={data.labels?.continueLabel}
      isBusy={button.isSending}
      isIncomplete={!button.canContinue}
      onPress={button.handleButtonPress}
      testIDs={{ container: ids.CtaSummaryCard, button: ids.CtaSummaryCardContinueButton }}
    />
  );
}
