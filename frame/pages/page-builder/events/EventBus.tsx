import { logger } from "@quarvel/core/logger";
import { getErrorMessage } from "@quarvel/core/utils/pure";
import type { PageEvent } from "@quarvel/frame/pages/page-builder/registry";
import { createContext, type ReactNode, useContext, useLayoutEffect, useRef, useState } from "react";

type Listener = (event: PageEvent) => void;

export interface EventBus {
  /** Every card of the page hears of it, the one that tells included. */
  publish: (event: PageEvent) => void;
  /** Gives back the way out. */
  subscribe: (listener: Listener) => () => void;
}

function createEventBus(): EventBus {
  const listeners = new Set<Listener>();
  return {
    publish(event) {
      for (const listener of [...listeners]) {
        try {
          listener(event);
        } catch (error) {
          logger.error(`A card failed on the event ${event.eventName}`, getErrorMessage(error));
        }
      }
    },
    subscribe(listener) {
      listeners.add(listener);
      return () => listeners.delete(listener);
    },
  };
}

const EventBusContext = createContext<EventBus | undefined>(undefined);

/** Each page has a bus of its own. */
export function EventBusProvider({ children }: { children?: ReactNode }) {
  const [bus] = useState(createEventBus);
  return <EventBusContext value={bus}>{children}</EventBusContext>;
}

/** Nothing outside of a page. */
export const useEventBus = (): EventBus | undefined => useContext(EventBusContext);

export function usePageEvents(listener: Listener): void {
  const bus = useEventBus();
  const newest = useRef(listener);
  newest.current = listener;
  // From the first moment that the card is seen: what happens then would otherwise be missed.
  useLayoutEffect(() => bus?.subscribe((event) => newest.current(event)), [bus]);
}
