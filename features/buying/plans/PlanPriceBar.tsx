import { PhonePriceBar } from "@quarvel/features/buying/pieces";
import type { PlanTestIds } from "./names";
import type { PlanPriceCardData } from "./planPage";
import type { useContinueWithPlan } from "./useContinueWithPlan";

interface PlanPriceBarProps {
  data: PlanPriceCardData | undefined;
  plan: ReturnType<typeof useContinueWithPlan>;
  testIds: PlanTestIds | Record<keyof PlanTestIds, string>;
}

/** What the line comes to with its plan. Both generations keep it at the page's lower edge. */
export const PlanPriceBar = ({ data, plan, testIds }: PlanPriceBarProps) => (
  <PhonePriceBar
    monthlyPrice={plan.monthlyPrice}
    todayPrice={plan.todayPrice}
    todayLabel={data?.labels?.todayLabel}
    continueLabel={data?.labels?.continueLabel}
    isBusy={plan.isSending}
    isIncomplete={plan.isIncomplete}
    isDisabled={plan.isHalted}
    onPress={plan.onPress}
    testIDs={{
      container: testIds.priceCard,
      monthlyPrice: testIds.priceCardMonthlyPrice,
      todayPrice: testIds.priceCardTodayPrice,
      button: testIds.priceCardContinueBtn,
    }}
  />
);
