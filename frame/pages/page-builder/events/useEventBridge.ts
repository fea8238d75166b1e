import { logger } from "@quarvel/core/logger";
import { store } from "@quarvel/core/store";
import type { PageTreeCardAction } from "@quarvel/core/types";
import type { PageEvent } from "@quarvel/frame/pages/page-builder/registry";
import {
  type PageState,
  SkeletonPageContext,
  selectPageState,
} from "@quarvel/frame/pages/page-builder/state";
import { useContext, useRef } from "react";

type ActionRunner = (action: PageTreeCardAction, event: PageEvent, pageState: PageState | undefined) => void;

/**
 * Runs a card's actions for an event, each when its options say: a delay comes before a debounce, a debounce before a
 * throttle. What waits gets the page's state as it was when the event arrived, and runs even if the page has closed:
 * the change that the event told of is still to be fetched.
 */
export function useEventBridge(runAction: ActionRunner) {
  const slice = useContext(SkeletonPageContext)?.slice;
  const timers = useRef(new Map<string, ReturnType<typeof setTimeout>>()).current;
  const lastRuns = useRef(new Map<string, number>()).current;

  return (actions: PageTreeCardAction[], event: PageEvent): void => {
    const pageState = slice && selectPageState(slice)(store.getState());
    logger.debug(`[useEventBridge] Handling actions for event: ${event.eventName} timestamp ${Date.now()}`, {
      capturedStateIsDefined: pageState !== undefined,
    });

    for (const cardAction of actions) {
      const { action, options = {} } = cardAction;
      const [delay, debounce, throttle] = [options.delay, options.debounce, options.throttle].map(Number);
      const run = () => runAction(cardAction, event, pageState);

      if (delay > 0) {
        setTimeout(run, delay);
      } else if (debounce > 0) {
        clearTimeout(timers.get(action));
        timers.set(action, setTimeout(run, debounce));
      } else if (throttle > 0) {
        const now = Date.now();
        if (now - (lastRuns.get(action) ?? Number.NEGATIVE_INFINITY) < throttle) continue;
        lastRuns.set(action, now);
        run();
      } else {
        run();
      }
    }
  };
}
