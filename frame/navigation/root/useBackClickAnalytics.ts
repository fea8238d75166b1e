import { AnalyticsManager } from "@quarvel/core/analytics";
import { logger } from "@quarvel/core/logger";
import type { NavigationAction, NavigationState } from "@react-navigation/native";
import type { StackNavigatorProps } from "@react-navigation/stack";
import { useCallback, useRef } from "react";
import { getActiveRoutePath } from "./activeRoute";
import { wholeStateOf } from "./wholeStateOf";

/** Screens whose removal is not logged: payment details pass through their events. */
const beforeRemoveEventFilterList = [
  "makePaymentAddCreditDebitCard",
  "makePaymentAddBankAccount",
  "payWithBankAccountModal",
];

type ScreenListeners = StackNavigatorProps["screenListeners"];
type ListenersOfScreen = Extract<ScreenListeners, (...args: never[]) => unknown>;

function getActualRouteName(state: NavigationState): string | undefined {
  const name = getActiveRoutePath(wholeStateOf(state)).at(-1);
  return name === "Home" ? "MainFeed" : name;
}

/**
 * Tells analytics which page shows and when the customer goes back from one. Gives the listeners that the navigator
 * sets on each of its screens, those of its owner included.
 */
export function useBackClickAnalytics(own?: ScreenListeners): ListenersOfScreen {
  const reported = useRef<string>(undefined);

  return useCallback<ListenersOfScreen>(
    (screen) => {
      const owners = typeof own === "function" ? own(screen) : own;
      return {
        ...owners,
        state(event) {
          const name = getActualRouteName(event.data.state);
          if (name && name !== reported.current) {
            reported.current = name;
            AnalyticsManager.setLatestRouteName(name);
          }
          // What the owner reports now is this route's page.
          owners?.state?.(event);
        },
        beforeRemove(event) {
          owners?.beforeRemove?.(event);
          const name = getActualRouteName(screen.navigation.getState());
          reportRemoval(name, event.data.action);
        },
      };
    },
    [own],
  );
}

function reportRemoval(name: string | undefined, action: NavigationAction) {
  const payload = action.payload as { name?: string; skipAnalytics?: boolean } | undefined;
  if (name && !beforeRemoveEventFilterList.includes(name)) {
    // The rest of an action are screens' parameters: accounts, documents, what a customer has typed.
    const { type } = action;
    logger.info("navigation beforeRemove event detected. event data:", { type, to: payload?.name });
  }
  if (action.type === "GO_BACK" && !payload?.skipAnalytics) AnalyticsManager.setBackFromRouteName(name);
}
