import { PhonePriceBar } from "@quarvel/features/buying/pieces";
import type { PlanTestIds } from "./names";
import { type ContinueOptions, useContinueWithPlan } from "./useContinueWithPlan";

interface PlanPriceBarProps extends ContinueOptions {
  testIds: PlanTestIds | Record<keyof PlanTestIds, string>;
}

/** What the line comes to with its plan. Both generations keep it at the page's lower edge. */
export const PlanPriceBar = ({ testIds, ...card }: PlanPriceBarProps) => (
  <PhonePriceBar
    {...useContinueWithPlan(card)}
    labels={card.data?.labels}
    testIDs={{
      wrapper: testIds.priceCard,
      price: testIds.priceCardMonthlyPrice,
      taxesLabel: testIds.priceCardTodayPrice,
      button: testIds.priceCardContinueBtn,
    }}
  />
);
