import { getAppDispatch, store } from "@quarvel/core/store";
import { type PageCardDataArgs, SkeletonPageApi } from "./skeletonPageApi";

/** Fetches a card's data again; the cards that show it follow. */
export async function refetchPageCard(args: PageCardDataArgs): Promise<void> {
  const { initiate } = SkeletonPageApi.endpoints.getPageCardData;
  await getAppDispatch()(initiate(args, { forceRefetch: true, subscribe: false }));
}

/** Fetches again all that is known of the given cards, or of all cards. */
export async function refetchSkeletonPageCards(cardNames?: string[], clearCache?: boolean): Promise<void> {
  const known = SkeletonPageApi.util.selectCachedArgsForQuery(store.getState() as never, "getPageCardData");
  const isWanted = (args: PageCardDataArgs) =>
    !cardNames || (args.groupCardNames ?? args.cardNames).some((name) => cardNames.includes(name));
  await Promise.all(known.filter(isWanted).map((args) => refetchPageCard({ ...args, clearCache })));
}
