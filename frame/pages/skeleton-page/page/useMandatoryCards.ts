/*
 * Fetches the mandatory cards through one query and turns its answer into a verdict for each card
 * in the page's record. A new subject or a retry raises `shouldInitMandatoryCards`, and the first
 * settled answer lowers it, so that later refreshes are not judged. Validity is read from the
 * shared status, not from the query.
 */
import { getErrorStatus } from "@quarvel/core/utils/pure";
import { CardPref } from "@quarvel/frame/pages/card-factory/names";
import { useOriginalGetPageCardDataQuery } from "@quarvel/frame/pages/skeleton-page/api";
import { usePageSubject, useUpdateSkeletonState } from "@quarvel/frame/pages/skeleton-page/context";
import type { ListItem } from "@quarvel/frame/pages/skeleton-page/list";
import {
  type CardRequestOptions,
  cardDataArgs,
  type MandatoryCard,
  useMandatoryCardsData,
} from "@quarvel/frame/pages/skeleton-page/wrapper";
import { skipToken } from "@reduxjs/toolkit/query";
import { useEffect } from "react";

/** Fetches the cards without which the page makes no sense, and tells whether they came. */
export function useMandatoryCards(items: ListItem[], request: CardRequestOptions) {
  // The first card can stand for all: `toListItems` puts the mandatory ones in one group and lists
  // their names in `groupCardNames`.
  const first = items.find(({ preference }) => preference === CardPref.MANDATORY);
  const subject = usePageSubject(first);
  const { currentData, isFetching, isError, error, refetch } = useOriginalGetPageCardDataQuery(
    first ? cardDataArgs(first, request, subject) : skipToken,
  );
  const updateContext = useUpdateSkeletonState();
  const status = useMandatoryCardsData();
  const { setShouldInitMandatoryCards, resetMandatoryCardStatus } = status;

  // biome-ignore lint/correctness/useExhaustiveDependencies: each line's cards are judged for themselves
  useEffect(() => {
    setShouldInitMandatoryCards(true);
    resetMandatoryCardStatus();
  }, [subject]);

  useEffect(() => {
    // Later refreshes concern the cards alone: a page that is there stays.
    if (!first?.groupCardNames || isFetching || !status.shouldInitMandatoryCards) return;
    setShouldInitMandatoryCards(false);
    // A card missing from a successful answer has failed too: if the group is A and B and only A
    // came, B alone gets `isError`.
    const mandatoryCards = first.groupCardNames.map((name): MandatoryCard => {
      const hasCome = currentData?.cards?.some((card) => card.name === name);
      return { name, isError: isError || !hasCome, error: { status: getErrorStatus(error) } };
    });
    updateContext({ mandatoryCards });
  }, [first, isFetching, isError, error, currentData, updateContext, status, setShouldInitMandatoryCards]);

  // A refresh with data in hand is not loading, and neither is a page without mandatory cards,
  // whose query is skipped.
  return {
    isLoading: Boolean(first) && !currentData && isFetching,
    isValid: status.mandatoryCardsStatus.isValid,
    error,
    errorStatus: status.mandatoryCardsStatus.errorStatus,
    retry: () => {
      // The flag has to go up again, or the effect above would pass over the new answer.
      setShouldInitMandatoryCards(true);
      resetMandatoryCardStatus();
      refetch();
    },
  };
}
