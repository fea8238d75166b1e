import { urlNavigationHandler } from "@quarvel/frame/navigation/url-handler";
import { useEffect } from "react";

/** The plans page for one address. */
export function buildFiberPlansUrlWithAddressQueryParam(url: string, addressId?: string): string {
  if (!addressId) return url;
  const [address = "", fragment] = url.split(/#(.*)/s, 2);
  const query = `${address.includes("?") ? "&" : "?"}addressId=${encodeURIComponent(addressId)}`;
  return address + query + (fragment === undefined ? "" : `#${fragment}`);
}

/** Leads the customer on to a web page as soon as it is drawn. */
export function FiberHandoffUrl({
  url,
  replaceScreenInStack,
}: {
  url: string;
  replaceScreenInStack?: boolean;
}) {
  // Once: the page stays open while the card behind it is drawn again.
  // biome-ignore lint/correctness/useExhaustiveDependencies: see above
  useEffect(() => {
    urlNavigationHandler.navigateToURL({ urlToNavTo: url, requiresAuth: true, replaceScreenInStack });
  }, []);
  return null;
}
