import {
  useCachedWbbFeed,
  useGetWbbFeedMutation,
  type WbbFeed,
  type WbbLegals,
} from "@quarvel/features/wbb/feed";
import { useState } from "react";
import { getCheckout } from "../checkoutService";

/** The feed's, and what it lacks as the checkout was answered. */
function legalsOf(feed: WbbFeed | undefined, ofCheckout: WbbLegals | undefined): WbbLegals {
  const ofFeed = feed?.labels?.legalsFooter;
  const termsAndConditionsAgreements = [ofFeed, ofCheckout]
    .map((legals) => legals?.termsAndConditionsAgreements)
    .find((agreements) => agreements?.length);
  return { ...ofCheckout, ...ofFeed, termsAndConditionsAgreements };
}

/** What has to be accepted. Where it is missing, both are asked anew, and all that was entered stays. */
export function useLegals(ofCheckout: WbbLegals | undefined) {
  const feed = useCachedWbbFeed((feed) => feed);
  // Not the feed that the flow draws from: that one stays when this request fails.
  const [askAnew] = useGetWbbFeedMutation();
  const [newest, setNewest] = useState<WbbLegals>();
  const [isReloading, setIsReloading] = useState(false);

  async function reload() {
    setIsReloading(true);
    const { addressInfo: address, flowType } = feed;
    const [{ data }, [, checkout]] = await Promise.all([
      askAnew({ address, flowType }),
      getCheckout(address?.addressId),
    ]);
    setNewest(legalsOf(data, checkout?.legals));
    setIsReloading(false);
  }

  return { legals: newest ?? legalsOf(feed, ofCheckout), isReloading, reload };
}
