import { useSafeTimeout } from "@quarvel/core/utils/hooks";
import { getErrorStatus, TimeInMs } from "@quarvel/core/utils/pure";
import { useFreshInFront } from "@quarvel/frame/navigation/focus";
import realTimeUpdateService from "@quarvel/frame/pages/real-time-updates";
import {
  type PageCardDataArgs,
  refetchPageCard,
  useGetPageCardDataQuery,
} from "@quarvel/frame/pages/skeleton-page/api";
import { usePageSubject, useSkeletonSelector } from "@quarvel/frame/pages/skeleton-page/context";
import type { ListItem } from "@quarvel/frame/pages/skeleton-page/list";
import type { PageSubject } from "@quarvel/frame/pages/subject";
import { useCallback, useEffect, useMemo, useState } from "react";
import { useShouldClearCache, useTriggeredCardAction } from "./cardActions";

/** How a page fetches its cards. */
export interface CardRequestOptions {
  shouldUseGetCardsV2?: boolean;
  cardsHeaders?: Record<string, string>;
  cardsParams?: PageCardDataArgs["cardsParams"];
  /** What was fetched before this moment is fetched anew. */
  freshSince?: number;
  /** Fetches again when the customer comes back to the app. */
  refetchEnabled?: boolean;
}

/** The request for a card: the same for all cards of a group. */
export function cardDataArgs(
  { name, groupName, groupCardNames }: ListItem,
  { shouldUseGetCardsV2, cardsHeaders, cardsParams }: CardRequestOptions,
  subject: PageSubject,
): PageCardDataArgs {
  return {
    cardNames: [name],
    groupName,
    groupCardNames,
    ...subject,
    shouldUseGetCardsV2,
    cardsHeaders,
    ...(cardsParams && { cardsParams }),
  };
}

const { longestAge, hasChangedSince } = realTimeUpdateService;

/** A page that opens after a payment has heard of no change, and the server's own cache may be from before it. */
const isServerBehind = () => hasChangedSince(Date.now() - 10 * TimeInMs.MINUTE) || undefined;

/** A card's data, kept fresh by the events that its page entry names. */
export function useCardData(item: ListItem, request: CardRequestOptions) {
  const subject = usePageSubject(item);
  const args = useMemo(() => cardDataArgs(item, request, subject), [item, request, subject]);
  // biome-ignore lint/correctness/useExhaustiveDependencies: the age counts when the card is asked for
  const maxAge = useMemo(() => longestAge(request.freshSince), [args]);
  // Decided once: another value later would have a card that is in sight fetched again.
  const [clearCache] = useState(isServerBehind);
  const query = useGetPageCardDataQuery({ ...args, clearCache }, { refetchOnMountOrArgChange: maxAge });
  const { currentData, isFetching, isError, error } = query;
  useFreshInFront(query, request.refetchEnabled);

  const heard = useShouldClearCache({ skeletonCardData: item });
  const refresh = useTriggeredCardAction(
    item,
    useSkeletonSelector((state) => state.triggeredEvent),
    heard,
  );
  const { setSafeTimeout } = useSafeTimeout();
  // biome-ignore lint/correctness/useExhaustiveDependencies: one fetch for each wish
  useEffect(() => {
    if (!("timeout" in refresh)) return;
    const waitMs = Number(refresh.timeout) || 0;
    // The cards of a group wish at the same time, and one request serves them all.
    const changedAt = Date.now() + waitMs;
    setSafeTimeout(() => refetchPageCard({ ...args, clearCache: refresh.clearCache }, changedAt), waitMs);
  }, [refresh]);

  return {
    subject,
    cards: currentData?.cards,
    isLoading: !currentData && isFetching,
    // What was there before a failed refresh is better than nothing.
    hasFailed: !currentData && isError,
    errorStatus: getErrorStatus(error),
    refetchCard: useCallback(() => void refetchPageCard(args), [args]),
    /** For a card that has not come: a request that is under way will do. */
    retryCard: useCallback(() => void refetchPageCard(args, 0), [args]),
  };
}
