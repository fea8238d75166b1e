/*
 * Forwards messages from the app-wide update service to the bus of the page it is used in, where
 * cards receive them like any other page event. The subscription lasts as long as the component
 * and its bus; outside a page, messages are logged but go nowhere.
 */
import { logger } from "@quarvel/core/logger";
import realTimeUpdateService from "@quarvel/frame/pages/real-time-updates";
import { useEffect } from "react";
import { useEventBus } from "./EventBus";

/** Tells the page's cards of changes announced anywhere in the app. */
export function useRealtimeEventBridge(): void {
  const bus = useEventBus();

  useEffect(() => {
    logger.debug("[useRealtimeEventBridge] Subscribing to realTimeUpdateService");
    const unsubscribe = realTimeUpdateService.subscribeToInvokeRefresh((trigger, isRepeated) => {
      // Web pages send the name in quotes.
      const eventName = trigger.replaceAll('"', "");
      logger.debug(`[useRealtimeEventBridge] Received message: ${eventName}`);
      // No card sent this, so the section ids are -1 and a fixed source id takes the place of a
      // card's.
      bus?.publish({
        eventName,
        data: {},
        sectionId: -1,
        subSectionId: -1,
        sourceCardId: "REAL_TIME_UPDATE_SERVICE",
        timestamp: Date.now(),
        isRepeated,
      });
    });
    return () => {
      logger.warn("[useRealtimeEventBridge] Unsubscribing from realTimeUpdateService");
      unsubscribe();
    };
  }, [bus]);
}
