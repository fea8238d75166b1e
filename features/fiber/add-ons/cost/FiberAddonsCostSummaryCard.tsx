/*
 * Adds up what the plan and the chosen extras cost per month and offers the button that sends the
 * order. The logic hook takes the plan's price from the record and the extras from the page's
 * shared state, and the card hands the result to one of two designs, picked by a feature flag.
 * Both designs share one press handler and one sending state, but only the classic one is given
 * today's price.
 */
import { useFeatureFlagEnabled } from "@quarvel/core/flags";
import { toDollars } from "@quarvel/core/utils/pure";
import { BroadbandCostSummary } from "@quarvel/features/broadband/add-ons";
import { AtLowerEdge } from "@quarvel/features/buying/pieces";
import { reportClick } from "@quarvel/frame/pages/plain-page";
import { useSkeletonSelector } from "@quarvel/frame/pages/skeleton-page/context";
import { priceOfAddons, selectedItemsOf } from "../choice";
import type { FiberAddonsCostRecord, FiberPriceRecord } from "../records";
import { text } from "../texts";
import { FiberAddonsCostSummaryFs } from "./FiberAddonsCostSummaryFs";
import { useAddItemsAndMoveToCart } from "./useAddItemsAndMoveToCart";

/** "$12.50". Where the price is left out, nothing is due; one that can't be read gives an empty text. */
function priceText({ currencySign = "$", price = 0 }: FiberPriceRecord): string {
  // A price of 0 is still shown, as "$0.00". The test below is for undefined alone; a test for
  // truthiness would blank it.
  const dollars = toDollars(price);
  return dollars === undefined ? "" : currencySign + dollars.toFixed(2);
}

export function useFiberAddonsCostSummaryCardLogic(record: FiberAddonsCostRecord) {
  const { monthlyPrice = {}, todayPrice, button, taxesAndFeesLabel, analytics } = record;
  // If this comes out undefined, the whole total is left out further down, however many extras are
  // chosen. A plan at 50 with extras at 10 gives 60.
  const planPrice = toDollars(monthlyPrice.price);
  // Selected from the shared state, so the total follows when an extra is added or taken back.
  const addonsPrice = useSkeletonSelector((shared) => priceOfAddons(selectedItemsOf(shared).addons));
  const { addItemsAndMoveToCart, isSending } = useAddItemsAndMoveToCart();
  return {
    state: {
      buttonText: button?.title || text("fiberAddOns.continue"),
      // The extras alone are no total.
      monthlyPrice: planPrice !== undefined && {
        ...monthlyPrice,
        title: monthlyPrice.title || text("fiberAddOns.monthlyTotal"),
        price: planPrice + addonsPrice,
      },
      todayPrice,
      taxesAndFeesLabel,
      shouldShowSpinner: isSending,
    },
    actions: {
      // The click is reported first, so it counts even if the sending then fails.
      addItemsAndMoveToCart() {
        reportClick(analytics?.continueButton);
        addItemsAndMoveToCart();
      },
    },
  };
}

/** What plan and extras come to, at the page's lower edge, and the way to the cart. */
export function FiberAddonsCostSummaryCard(record: FiberAddonsCostRecord) {
  const isFullScreen = useFeatureFlagEnabled("SVC_USE_FIBER_BUYFLOW_FS");
  const { state, actions } = useFiberAddonsCostSummaryCardLogic(record);
  // `monthlyPrice` is `false` when there is no plan price. Both designs expect undefined for that,
  // hence the conversions below.
  const { buttonText, monthlyPrice, todayPrice, taxesAndFeesLabel, shouldShowSpinner } = state;
  return (
    <AtLowerEdge>
      {isFullScreen ? (
        <FiberAddonsCostSummaryFs
          btnLabel={buttonText}
          legals={taxesAndFeesLabel ?? ""}
          monthlyPayment={monthlyPrice || undefined}
          onPress={actions.addItemsAndMoveToCart}
          isLoading={shouldShowSpinner}
        />
      ) : (
        <BroadbandCostSummary
          monthlyPriceData={
            monthlyPrice ? { label: monthlyPrice.title, price: priceText(monthlyPrice) } : undefined
          }
          todayPriceData={todayPrice && { label: todayPrice.title ?? "", price: priceText(todayPrice) }}
          subLabel={taxesAndFeesLabel}
          onButtonPressed={actions.addItemsAndMoveToCart}
          isLoading={shouldShowSpinner}
          buttonText={buttonText}
        />
      )}
    </AtLowerEdge>
  );
}
