import { AnalyticsManager, useReportOnFocus } from "@quarvel/core/analytics";
import type { CmsCard } from "@quarvel/frame/pages/card-factory/names";
import { useSkeletonUtils } from "@quarvel/frame/pages/skeleton-page/context";
import { useEffect } from "react";
import { shallowEqual } from "react-redux";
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

interface ReportCardsOnViewOptions {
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

/** What a list's cards came with last. It outlives their drawing, which ends when they have scrolled far away. */
const lastSeen = new WeakMap<ListItemsDispatch, Map<string, { cards: CmsCard[]; state: object }>>();

/** Cards fetched anew after the page has changed are new to the customer too. */
export function useResetListItems({
  cardName,
  dispatch,
  cards,
}: Pick<ReportCardsOnViewOptions, "cardName" | "dispatch" | "cards">): void {
  const { getSkeletonState } = useSkeletonUtils();

  useEffect(() => {
    if (!cardName || !cards || !dispatch) return;
    const seen = lastSeen.get(dispatch) ?? new Map();
    lastSeen.set(dispatch, seen);
    const last = seen.get(cardName);
    if (shallowEqual(last?.cards, cards)) return;
    const state = getSkeletonState();
    seen.set(cardName, { cards, state });
    if (last?.state !== state) dispatch(resetListItems([cardName]));
  }, [cards, cardName, dispatch, getSkeletonState]);
}
