import { getAppDispatch } from "@quarvel/core/store";
import type { ServiceResult } from "@quarvel/core/utils/pure";
import {
  beginWbbPurchase,
  type Offer,
  offerOf,
  useWbbFeed,
  type WbbFeed,
  type WbbFeedRequest,
} from "@quarvel/features/wbb/feed";
import { type WbbAddress, WbbFlowType } from "@quarvel/features/wbb/names";
import { useCallback, useEffect, useState } from "react";

/**
 * What can be had at an address. The feed is asked for here alone, and while that happens no screen that needs one is
 * shown: the last address's offer never stands for the next one's.
 */
export function useOffer(address: WbbAddress | undefined) {
  const { getWbbFeed } = useWbbFeed();
  const [offer, setOffer] = useState<Offer | { kind: "loading" | "failed" }>({ kind: "loading" });

  const ask = useCallback(
    async (request: WbbFeedRequest): Promise<ServiceResult<WbbFeed, unknown>> => {
      const { data, error } = await getWbbFeed(request);
      return data ? [undefined, data] : [error, undefined];
    },
    [getWbbFeed],
  );

  const load = useCallback(async () => {
    setOffer({ kind: "loading" });
    const [, feed] = await ask({ address });
    setOffer(feed ? offerOf(feed) : { kind: "failed" });
  }, [ask, address]);

  // biome-ignore lint/correctness/useExhaustiveDependencies: once for each visit
  useEffect(() => {
    getAppDispatch()(beginWbbPurchase());
    void load();
  }, []);

  /** Another address, from the form that stays until there is an offer. */
  async function look(another: WbbAddress): Promise<ServiceResult<WbbFeed, unknown>> {
    const flowType = (offer.kind === "notQualified" && offer.feed.flowType) || WbbFlowType.CROSS_SELL;
    const found = await ask({ address: another, flowType });
    const next = found[1] && offerOf(found[1]);
    if (next && next.kind !== "notQualified") setOffer(next);
    return found;
  }

  return { offer, load, look };
}
