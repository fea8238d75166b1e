import { useAppDispatch, useAppSelector } from "@quarvel/core/store";
import { formatMoney, setTestID } from "@quarvel/core/utils/pure";
import { AtLowerEdge, PriceBar } from "@quarvel/features/buying/pieces";
import {
  selectFiberUserSessionSelectedPlanId,
  setFiberUserSessionCartId,
} from "@quarvel/features/fiber/flow";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import { reportClick } from "@quarvel/frame/pages/plain-page";
import { useEffect } from "react";
import type { PriceSummaryCard } from "../records";

const testIDs = {
  wrapper: setTestID("fiber", "fiberPriceSummary", "PriceView"),
  button: setTestID("fiber", "fiberPriceSummary", "ButtonWithSpinner"),
};

/** What the chosen plan costs each month, and the way on to its extras. */
export function FiberPdpPriceSummaryCard({ cardData, cardLabels, cardAnalytics }: PriceSummaryCard) {
  const dispatch = useAppDispatch();
  const planId = useAppSelector(selectFiberUserSessionSelectedPlanId);
  const price = cardData?.plans?.[planId];
  const cartId = cardData?.cartId;
  useEffect(() => {
    if (cartId) dispatch(setFiberUserSessionCartId(cartId));
  }, [cartId, dispatch]);

  // Without a plan there is neither a price nor a way on.
  if (!price) return null;
  function goOn({ addonsPageName }: typeof price & object) {
    reportClick(cardAnalytics?.plans?.[planId]?.continueButton);
    rootNavigation.navigate(addonsPageName);
  }
  return (
    <AtLowerEdge>
      <PriceBar
        monthlyPrice={formatMoney(price.finalPrice)}
        todayText={cardLabels?.priceSummaryFooterLabel}
        buttonLabel={cardLabels?.buttonLabel ?? ""}
        onPress={() => goOn(price)}
        testIDs={testIDs}
      />
    </AtLowerEdge>
  );
}
