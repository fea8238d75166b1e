import type { ConsumedEvent, SkeletonCardAction, SkeletonCardEntry } from "@quarvel/core/types";
import realTimeUpdateService from "@quarvel/frame/pages/real-time-updates";
import { useSkeletonUtils, useUpdateSkeletonState } from "@quarvel/frame/pages/skeleton-page/context";
import { setCurrentDeviceInFocusIfNeeded } from "@quarvel/frame/web/in-focus";
import { type RefObject, useEffect, useRef, useState } from "react";

export const CardActionType = {
  REFRESH_CARD: "refreshCard",
  SET_ACCOUNT_IN_FOCUS: "setAccountInFocus",
} as const;

export const ActionOptionType = { WAIT_TIME: "waitTime", CLEAR_CACHE: "clearCache" } as const;

export const ContextType = { LINE_NUMBER: "lineNumber", ACCOUNT_NUMBER: "accountNumber" } as const;

/** The last event that a card of the page reacts to. */
interface TriggeredEvent {
  event: string;
  data: unknown[];
}

/** A wish to fetch the card again. */
interface CardRefresh {
  timeout?: number | string;
  clearCache?: boolean;
}

const findEvent = (consumedEvents: ConsumedEvent[] = [], name = "") =>
  consumedEvents.find(({ event }) => event.toLowerCase() === name.toLowerCase());

export const getCardEventActions = (
  consumedEvents: ConsumedEvent[] | undefined,
  triggeredEvent: TriggeredEvent | undefined,
): SkeletonCardAction[] => findEvent(consumedEvents, triggeredEvent?.event)?.actions ?? [];

/** Runs what the server wants this card to do on an event; gives the refresh that follows from it. */
export function useTriggeredCardAction(
  card: SkeletonCardEntry,
  triggeredEvent: TriggeredEvent | undefined,
  heard: RefObject<Set<string>>,
): CardRefresh {
  const [refresh, setRefresh] = useState<CardRefresh>({});
  const { getSkeletonState } = useSkeletonUtils();
  // A card that scrolls into view has fresh data and missed nothing.
  const handled = useRef(triggeredEvent);

  useEffect(() => {
    if (handled.current === triggeredEvent) return;
    handled.current = triggeredEvent;
    const state = getSkeletonState();
    // The page's record holds the last event alone, and several may come before the cards are drawn again.
    const events = [...heard.current.add(triggeredEvent?.event ?? "")];
    heard.current.clear();
    const actions = events.flatMap((event) =>
      getCardEventActions(card.events?.consumedEvents, { event, data: [] }),
    );
    for (const { action, options, data = [] } of actions) {
      if (action === CardActionType.REFRESH_CARD) {
        setRefresh({ timeout: options?.waitTime, clearCache: options?.clearCache });
      } else if (action === CardActionType.SET_ACCOUNT_IN_FOCUS) {
        const [ban, lineNumber] = data.map((key) => state[key]);
        setCurrentDeviceInFocusIfNeeded(ban, lineNumber);
      }
    }
  }, [triggeredEvent, card, getSkeletonState, heard]);

  return refresh;
}

/**
 * Listens for changes announced anywhere in the app and tells the page of those that its card is refreshed by.
 * Gives the names of those that the card has not acted on yet.
 */
export function useShouldClearCache({ skeletonCardData }: { skeletonCardData: SkeletonCardEntry }) {
  const heard = useRef(new Set<string>());
  const updateContext = useUpdateSkeletonState();
  const [consumedEvents] = useState(skeletonCardData.events?.consumedEvents);

  useEffect(() => {
    if (!consumedEvents?.length) return undefined;
    return realTimeUpdateService.subscribeToInvokeRefresh((trigger) => {
      // Web pages send the name in quotes.
      const consumed = findEvent(consumedEvents, trigger.replaceAll('"', ""));
      if (!consumed?.actions?.some(({ action }) => action === CardActionType.REFRESH_CARD)) return;
      heard.current.add(consumed.event);
      const triggeredEvent: TriggeredEvent = { event: consumed.event, data: [] };
      updateContext({ triggeredEvent });
    });
  }, [consumedEvents, updateContext]);
  return heard;
}
