/*
 * Keeps track of whether a card has been seen, and sends its impression to analytics. One hook
 * marks the card's name as not sent when it mounts; the other sends the impression when the focus
 * hook runs and the card is viewable, then marks the name as sent. The page state shares these
 * marks among cards by name, while a ref guards each mounted card.
 */
import { AnalyticsManager, useReportOnFocus } from "@quarvel/core/analytics";
import { isEmpty } from "@quarvel/core/utils/pure";
import type { CardAnalytics } from "@quarvel/frame/pages/card-factory/names";
import { useSkeletonPageActions } from "@quarvel/frame/pages/page-builder/state";
import { useEffect, useRef } from "react";

/** Notes that the customer has yet to see the card. */
export function useSetImpressionNotSentItems(cardName: string): void {
  const { setImpressionNotSentItems } = useSkeletonPageActions();
  useEffect(() => {
    setImpressionNotSentItems([cardName]);
  }, [cardName, setImpressionNotSentItems]);
}

interface ReportCardsOptions {
  cardIndex: number;
  cards: { analytics?: CardAnalytics }[];
  isViewable: boolean;
  impressionSent?: boolean;
  cardName?: string;
}

/** Reports, once, that the customer has seen a card on a screen in front. */
export function useReportCards(options: ReportCardsOptions): void {
  const { cardIndex, cards, isViewable, impressionSent = false, cardName } = options;
  const { setImpressionSentItems } = useSkeletonPageActions();
  const isSent = useRef(false);
  // Only ever goes from false to true, so a later render with impressionSent false cannot cause a
  // second report.
  isSent.current ||= impressionSent;

  useReportOnFocus(() => {
    if (isSent.current || !isViewable) return;
    cards.forEach(({ analytics }, position) => {
      if (isEmpty(analytics)) return;
      // Slots count from 1, but cardIndex is passed on unchanged. Spread last, these two override
      // fields of the same name in impressionView.
      const place = { componentOrder: cardIndex, slotOrder: position + 1 };
      AnalyticsManager.sendRNImpression({ ...analytics?.impressionView, ...place });
      isSent.current = true;
    });
    // When no entry has analytics, isSent stays false and the name is not marked, so a later run
    // can still report.
    if (isSent.current && cardName) setImpressionSentItems([cardName]);
  }, [cardIndex, cards, isViewable, impressionSent, cardName]);
}
