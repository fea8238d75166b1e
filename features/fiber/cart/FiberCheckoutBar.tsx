/*
 * Shows the price and the payment button below the checkout's cards. The price card supplies the
 * amounts and the link through the page's shared state, while the address cards decide whether a
 * press goes on.
 */
import { useBroadbandCheckout } from "@quarvel/features/broadband/checkout";
import { AtLowerEdge, PriceBar } from "@quarvel/features/buying/pieces";
import { openWebView } from "@quarvel/features/cart";
import { reportClick } from "@quarvel/frame/pages/plain-page";
import { useSkeletonSelector } from "@quarvel/frame/pages/skeleton-page/context";
import { openOnSite } from "@quarvel/frame/web/browser";
import { checkoutPriceOf } from "./FiberCheckoutPriceCard";
import { text } from "./texts";

/** The way to the payment, once it is settled where everything goes. The site's cart leads there, too. */
export function FiberCheckoutBar() {
  // Before the price card has shared its record, and after it has withdrawn it, each of these is
  // undefined.
  const { monthlyPrice, todayText, buttonText, checkoutUrl, analytics } =
    useSkeletonSelector(checkoutPriceOf) ?? {};
  const { areCardsValid, emphasizeMissingData } = useBroadbandCheckout();
  // Undefined draws no bar at all; false draws it as incomplete, and a press then points out the
  // missing data.
  if (areCardsValid === undefined) return null;

  function goOn() {
    if (!areCardsValid) return emphasizeMissingData();
    reportClick(analytics?.button);
    void (checkoutUrl ? openOnSite(checkoutUrl) : openWebView());
  }
  return (
    <AtLowerEdge>
      <PriceBar
        monthlyPrice={monthlyPrice}
        todayText={todayText}
        buttonLabel={buttonText || text("fiberCartPage.pay")}
        isIncomplete={!areCardsValid}
        onPress={goOn}
      />
    </AtLowerEdge>
  );
}
