import { useReportPageOnFocus } from "@quarvel/core/analytics";
import { useWbbAnalytics } from "@quarvel/features/wbb/analytics";
import { useCachedWbbFeed } from "@quarvel/features/wbb/feed";
import { WbbStackScreenName } from "@quarvel/features/wbb/names";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import { Fetched, Page } from "@quarvel/frame/pages/plain-page";
import { Button } from "@quarvel/ui/design-system/button";
import { Notice } from "@quarvel/ui/page-pieces";
import { createCheckoutPageLoadAnalyticIDs } from "./analyticsIds";
import { CheckoutForm } from "./CheckoutForm";
import { CheckoutPlaceholder } from "./CheckoutPlaceholder";
import { ordersLink } from "./order/ordersLink";
import { mayBeOrdered } from "./order/useOrder";
import { text } from "./texts";
import { useCheckout } from "./useCheckout";

/** The last look at what is bought, and the order itself. */
export function WbbCheckout() {
  const fetching = useCheckout();
  const { pageLoad } = useWbbAnalytics();
  useReportPageOnFocus(() => pageLoad(createCheckoutPageLoadAnalyticIDs()), []);
  return (
    <Fetched
      fetching={fetching}
      errorTitle={text("wbbCheckout.notLoaded")}
      placeholder={<CheckoutPlaceholder />}
    >
      {([checkout]) => (checkout ? <CheckoutForm {...checkout} fetching={fetching} /> : <NotInCart />)}
    </Fetched>
  );
}

function NotInCart() {
  const serviceAddressId = useCachedWbbFeed(({ addressInfo }) => addressInfo?.addressId);
  const isUnsure = mayBeOrdered(serviceAddressId);
  const [title, description] = isUnsure
    ? (["unsureTitle", "goneAfterUnsureText"] as const)
    : (["goneTitle", "goneText"] as const);
  const { text: label, onPress } = ordersLink();
  return (
    <Page>
      <Notice
        isCentred
        pictogram="ShoppingBag"
        title={text(`wbbCheckout.${title}`)}
        description={text(`wbbCheckout.${description}`)}
      >
        {isUnsure && <Button label={label} onPress={onPress} />}
        <Button
          variant={isUnsure ? "secondary" : "primary"}
          label={text("wbbCheckout.seeOffer")}
          // The offer may have changed as well. While a first order is open, its purchase stays: another would be a second one.
          onPress={() =>
            isUnsure
              ? rootNavigation.navigate(WbbStackScreenName.WBB_HOME)
              : rootNavigation.replace(WbbStackScreenName.VELORA_BUY_FLOW, {
                  address: serviceAddressId ? { addressId: serviceAddressId } : undefined,
                })
          }
        />
      </Notice>
    </Page>
  );
}
