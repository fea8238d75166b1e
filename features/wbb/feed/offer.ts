import { isQualified } from "./fetchVeloraFeed";
import type { WbbFeed } from "./wbbFeed";

/** What a feed says of its address. */
export type Offer =
  | { kind: "noAddress" | "notReady" | "offered" }
  | { kind: "redirected"; url: string }
  | { kind: "notQualified"; feed: WbbFeed };

/** The offer at an address that was typed needn't say that it is sold there: products are word enough. */
export function offerOf(feed: WbbFeed): Offer {
  const { urlRedirect, addressInfo, productsAndOffers } = feed;
  if (urlRedirect) return { kind: "redirected", url: urlRedirect };
  const isRefused = addressInfo?.serviceQualification?.isAddressWbbQualified === false;
  if (productsAndOffers && !isRefused) return { kind: "offered" };
  if (!addressInfo) return { kind: "noAddress" };
  return isQualified(feed) ? { kind: "notReady" } : { kind: "notQualified", feed };
}
