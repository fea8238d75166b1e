/*
 * Shows the monthly price and the continue button at the lower edge. The plan id comes from the
 * store, where usePlanSelection writes it, so the bar follows the ring without any link between
 * the two cards. That id is the key to both the price and the click report.
 */
import { useAppDispatch, useAppSelector } from "@quarvel/core/store";
import { formatMoney, setTestID } from "@quarvel/core/utils/pure";
import { AtLowerEdge, PriceBar } from "@quarvel/features/buying/pieces";
import {
  selectFiberUserSessionSelectedPlanId,
  setFiberUserSessionCartId,
} from "@quarvel/features/fiber/flow";
import { FiberAddonsNavigationPageName } from "@quarvel/features/fiber/names";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import { reportClick } from "@quarvel/frame/pages/plain-page";
import { useEffect } from "react";
import type { PriceSummaryCard } from "../records";
import { text } from "../texts";

/** It offers every extra. */
const { FIBER_ADDONS_OPTIONAL_LUMARO_PRO } = FiberAddonsNavigationPageName;

const testIDs = {
  wrapper: setTestID("fiber", "fiberPriceSummary", "PriceView"),
  button: setTestID("fiber", "fiberPriceSummary", "ButtonWithSpinner"),
};

/** What the chosen plan costs each month, and the way on to its extras. */
export function FiberPdpPriceSummaryCard({ cardData, cardLabels, cardAnalytics }: PriceSummaryCard) {
  const dispatch = useAppDispatch();
  const planId = useAppSelector(selectFiberUserSessionSelectedPlanId);
  // With no entry for the plan the bar has no amount, yet its button still leads on.
  const price = cardData?.plans?.[planId];
  const cartId = cardData?.cartId;
  useEffect(() => {
    // This runs even when the component returns null below, so the cart id reaches the store
    // before a plan is chosen.
    if (cartId) dispatch(setFiberUserSessionCartId(cartId));
  }, [cartId, dispatch]);

  // Without a plan there is no way on.
  if (!planId) return null;
  function goOn() {
    reportClick(cardAnalytics?.plans?.[planId]?.continueButton);
    // A plan's own addonsPageName decides; the constant serves plans that name none.
    rootNavigation.navigate(price?.addonsPageName ?? FIBER_ADDONS_OPTIONAL_LUMARO_PRO);
  }
  // A finalPrice of 0 is still formatted as an amount; undefined alone leaves it out.
  return (
    <AtLowerEdge>
      <PriceBar
        monthlyPrice={price?.finalPrice === undefined ? undefined : formatMoney(price.finalPrice)}
        todayText={cardLabels?.priceSummaryFooterLabel}
        buttonLabel={cardLabels?.buttonLabel || text("fiberProduct.continue")}
        onPress={goOn}
        testIDs={testIDs}
      />
    </AtLowerEdge>
  );
}
