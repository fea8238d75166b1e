import { useSafeTimeout } from "@quarvel/core/utils/hooks";
import { getErrorStatus } from "@quarvel/core/utils/pure";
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

/** A little more than none at all, which would allow any age. */
export const secondsSince = (time: number | undefined) => time && Math.max(0.001, (Date.now() - time) / 1000);

/** A card's data, kept fresh by the events that its page entry names. */
export function useCardData(item: ListItem, request: CardRequestOptions) {
  const subject = usePageSubject(item);
  const args = useMemo(() => cardDataArgs(item, request, subject), [item, request, subject]);
  const [maxAge] = useState(() => secondsSince(request.freshSince));
  const { currentData, isFetching, isError, error } = useGetPageCardDataQuery(args, {
    refetchOnMountOrArgChange: maxAge,
    refetchOnFocus: request.refetchEnabled,
    refetchOnReconnect: request.refetchEnabled,
  });

  useShouldClearCache({ skeletonCardData: item });
  const refresh = useTriggeredCardAction(
    item,
    useSkeletonSelector((state) => state.triggeredEvent),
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
  };
}
