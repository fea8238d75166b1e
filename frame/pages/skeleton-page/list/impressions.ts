import { AnalyticsManager, useReportOnFocus } from "@quarvel/core/analytics";
import type { CmsCard } from "@quarvel/frame/pages/card-factory/names";
import { useSkeletonUtils } from "@quarvel/frame/pages/skeleton-page/context";
import { useEffect, useRef } from "react";
import { type ListItemsDispatch, markImpressionSentItems, resetListItems } from "./listItems";

/** Reports that a card was seen: its item's place in the list and its own place in the item. */
export function sendCardViewImpression({
  card,
  componentOrder,
  slotOrder,
}: {
  card: CmsCard;
  componentOrder: number;
  slotOrder: number;
}): void {
  const impression = card.analytics?.impressionView;
  if (impression) AnalyticsManager.sendRNImpression({ ...impression, componentOrder, slotOrder });
}

export interface ReportCardsOnViewOptions {
  positionIndex?: number;
  cards?: CmsCard[];
  dispatch?: ListItemsDispatch;
  isViewable?: boolean;
  impressionSent?: boolean;
  cardName?: string;
}

/** Reports an item's cards once, when the customer has seen them on a screen in front. */
export function useReportCardsOnView(options: ReportCardsOnViewOptions): void {
  const { positionIndex = 0, cards, dispatch, isViewable, impressionSent, cardName } = options;
  useReportOnFocus(() => {
    if (!isViewable || !cards?.length || impressionSent) return;
    cards.forEach((card, index) => {
      sendCardViewImpression({ card, componentOrder: positionIndex, slotOrder: index + 1 });
    });
    if (cardName) dispatch?.(markImpressionSentItems([cardName]));
  }, [isViewable, cards, impressionSent]);
}

/** Cards fetched anew after the page has changed are new to the customer too. */
export function useResetListItems({
  cardName,
  dispatch,
  cards,
}: Pick<ReportCardsOnViewOptions, "cardName" | "dispatch" | "cards">): void {
  const { getSkeletonState } = useSkeletonUtils();
  const seenState = useRef<object | undefined>(undefined);

  useEffect(() => {
    if (!cardName || !cards || !dispatch || seenState.current === getSkeletonState()) return;
    seenState.current = getSkeletonState();
    dispatch(resetListItems([cardName]));
  }, [cards, cardName, dispatch, getSkeletonState]);
}
