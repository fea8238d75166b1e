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

/** What has to be accepted. Both can be asked anew: all that was entered stays, and terms do if none come. */
export function useLegals(ofCheckout: WbbLegals | undefined) {
  const feed = useCachedWbbFeed((feed) => feed);
  // Not the feed that the flow draws from: that one stays when this request fails.
  const [askAnew] = useGetWbbFeedMutation();
  const [newest, setNewest] = useState<WbbLegals>();
  const [isReloading, setIsReloading] = useState(false);

  const legals = newest ?? legalsOf(feed, ofCheckout);

  async function reload() {
    setIsReloading(true);
    const { addressInfo: address, flowType } = feed;
    const [{ data }, [, checkout]] = await Promise.all([
      askAnew({ address, flowType }),
      getCheckout(address?.addressId),
    ]);
    const answered = legalsOf(data, checkout?.legals);
    if (answered.termsAndConditionsAgreements || !legals.termsAndConditionsAgreements) setNewest(answered);
    setIsReloading(false);
  }

  return { legals, isReloading, reload };
}
