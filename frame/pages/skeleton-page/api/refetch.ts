import { getAppDispatch, store } from "@quarvel/core/store";
import { type PageCardDataArgs, SkeletonPageApi } from "./skeletonPageApi";

/**
 * Fetches a card's data again; the cards that show it follow. A request that is on its way may have been answered
 * before the change, so another one follows it, unless it left at `changedAt` or later.
 */
export async function refetchPageCard(args: PageCardDataArgs, changedAt?: number): Promise<void> {
  const dispatch = getAppDispatch();
  const { endpoints, util } = SkeletonPageApi;
  const running = dispatch(util.getRunningQueryThunk("getPageCardData", args));
  if (running) {
    const { isUninitialized, startedTimeStamp = 0, originalArgs } = await running;
    // Forgotten meanwhile: the customer has left.
    if (isUninitialized) return;
    const wasThorough = originalArgs?.clearCache || !args.clearCache;
    if (changedAt !== undefined && startedTimeStamp >= changedAt && wasThorough) return;
  }
  await dispatch(endpoints.getPageCardData.initiate(args, { forceRefetch: true, subscribe: false }));
}

/** Fetches again all that is known of the given cards, or of all cards. */
export async function refetchSkeletonPageCards(cardNames?: string[], clearCache?: boolean): Promise<void> {
  const known = SkeletonPageApi.util.selectCachedArgsForQuery(store.getState() as never, "getPageCardData");
  const isWanted = (args: PageCardDataArgs) =>
    !cardNames || (args.groupCardNames ?? args.cardNames).some((name) => cardNames.includes(name));
  await Promise.all(known.filter(isWanted).map((args) => refetchPageCard({ ...args, clearCache })));
}
