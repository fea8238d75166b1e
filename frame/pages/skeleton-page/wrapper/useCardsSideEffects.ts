import { getAppDispatch } from "@quarvel/core/store";
import {
  setFeedLoading,
  WELCOME_CENTER_CARD_NAME,
} from "@quarvel/frame/pages/skeleton-page/account-overview";
import { useEffect } from "react";

/** The account overview counts as loaded once its welcome card is. */
export function useCardsSideEffects(cardName: string, isLoading: boolean): void {
  useEffect(() => {
    if (cardName === WELCOME_CENTER_CARD_NAME && !isLoading) getAppDispatch()(setFeedLoading(false));
  }, [cardName, isLoading]);
}
