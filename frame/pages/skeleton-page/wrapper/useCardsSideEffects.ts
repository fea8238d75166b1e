import { getAppDispatch } from "@quarvel/core/store";
import {
  setFeedLoading,
  WELCOME_CENTER_CARD_NAME,
} from "@quarvel/frame/pages/skeleton-page/account-overview";
import { useSkeletonUtils, useUpdateSkeletonState } from "@quarvel/frame/pages/skeleton-page/context";
import { useEffect } from "react";

/** The page's `emptyCards`: those whose answer holds nothing that the app can draw, so that nobody waits for them. */
export function useTellIfEmpty(cardName: string, isEmpty: boolean): void {
  const { getSkeletonState } = useSkeletonUtils();
  const update = useUpdateSkeletonState();
  useEffect(() => {
    const { emptyCards = [] }: { emptyCards?: string[] } = getSkeletonState();
    if (emptyCards.includes(cardName) === isEmpty) return;
    const others = emptyCards.filter((name) => name !== cardName);
    update({ emptyCards: isEmpty ? [...others, cardName] : others });
  }, [cardName, isEmpty, getSkeletonState, update]);
}

/** The account overview counts as loaded once its welcome card is. */
export function useCardsSideEffects(cardName: string, isLoading: boolean): void {
  useEffect(() => {
    if (cardName === WELCOME_CENTER_CARD_NAME && !isLoading) getAppDispatch()(setFeedLoading(false));
  }, [cardName, isLoading]);
}
