import { AtLowerEdge, PriceBar } from "@quarvel/features/buying/pieces";
import { formatPrice } from "@quarvel/ui/library/price-summary";
import type { PlanTestIds } from "./names";
import type { PlanPriceCardData } from "./planPage";
import { text } from "./texts";
import type { useContinueWithPlan } from "./useContinueWithPlan";

interface PlanPriceBarProps {
  data: PlanPriceCardData | undefined;
  plan: ReturnType<typeof useContinueWithPlan>;
  testIds: PlanTestIds | Record<keyof PlanTestIds, string>;
}

/** What the line comes to with its plan. Both generations keep it at the page's lower edge. */
export const PlanPriceBar = ({ data, plan, testIds }: PlanPriceBarProps) => (
  <AtLowerEdge>
    <PriceBar
      monthlyPrice={plan.monthlyPrice}
      todayText={`${formatPrice(plan.todayPrice)} ${data?.labels?.todayLabel ?? text("buyingPlans.today")}`}
      buttonLabel={data?.labels?.continueLabel ?? text("buyingPlans.continue")}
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
  </AtLowerEdge>
);
