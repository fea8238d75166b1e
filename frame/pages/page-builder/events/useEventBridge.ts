import { logger } from "@quarvel/core/logger";
import { store } from "@quarvel/core/store";
import type { PageTreeCardAction } from "@quarvel/core/types";
import type { PageEvent } from "@quarvel/frame/pages/page-builder/registry";
import {
  type PageState,
  SkeletonPageContext,
  selectPageState,
} from "@quarvel/frame/pages/page-builder/state";
import { useContext, useState } from "react";
import { createActionTimer } from "./actionTimer";

type ActionRunner = (action: PageTreeCardAction, event: PageEvent, pageState: PageState | undefined) => void;

/**
 * Runs a card's actions for an event. One that waits gets the page's state as it was when the event arrived, and runs
 * even if the page has closed: the change that the event told of is still to be fetched.
 */
export function useEventBridge(runAction: ActionRunner) {
  const slice = useContext(SkeletonPageContext)?.slice;
  const [timeAction] = useState(createActionTimer);

  return (actions: PageTreeCardAction[], event: PageEvent): void => {
    const pageState = slice && selectPageState(slice)(store.getState());
    logger.debug(`[useEventBridge] Handling actions for event: ${event.eventName} timestamp ${Date.now()}`, {
      capturedStateIsDefined: pageState !== undefined,
    });
    for (const action of actions) timeAction(action, () => runAction(action, event, pageState));
  };
}
