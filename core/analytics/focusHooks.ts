import { afterInteractions } from "@quarvel/platform/app-state";
import { NavigationContext, type NavigationProp, type NavigationState } from "@react-navigation/native";
import { type DependencyList, useContext, useEffect, useRef } from "react";
import { AnalyticsManager } from "./AnalyticsManager";

type Navigation = NavigationProp<Record<string, object | undefined>>;
type PartialState = Pick<NavigationState, "routes"> & { index?: number };

/** The screen that the customer sees: the one in focus, or the innermost below it. */
function activeRouteName(navigation: Navigation | undefined): string | undefined {
  let state: PartialState | undefined = navigation?.getState();
  let name: string | undefined;
  while (state) {
    const route: PartialState["routes"][number] | undefined =
      state.routes[state.index ?? state.routes.length - 1];
    name = route?.name;
    state = route?.state as PartialState | undefined;
  }
  return name;
}

/** Runs while the screen has focus. A card outside every navigator counts as always seen. */
function useWhileFocused(begin: () => () => void, dependencies: DependencyList) {
  const navigation = useContext(NavigationContext) as Navigation | undefined;
  const latest = useRef(begin);
  latest.current = begin;

  // What counts as a change is the caller's to say.
  useEffect(() => {
    let end: (() => void) | undefined;
    const start = () => {
      end ??= latest.current();
    };
    const stop = () => {
      end?.();
      end = undefined;
    };
    if (!navigation || navigation.isFocused()) start();
    const leave = [navigation?.addListener("focus", start), navigation?.addListener("blur", stop)];
    return () => {
      stop();
      for (const off of leave) off?.();
    };
  }, [navigation, ...dependencies]);
}

/** Reports a screen each time it gains focus, after telling the manager which screen it is. */
export function useReportPageOnFocus(
  report: () => void,
  dependencies: DependencyList = [],
  isAtOnce = false,
): void {
  const navigation = useContext(NavigationContext) as Navigation | undefined;
  const reportPage = () => {
    const routeName = activeRouteName(navigation);
    if (routeName) AnalyticsManager.setLatestRouteName(routeName);
    report();
  };
  useReportOnFocus(reportPage, dependencies, isAtOnce);
}

/** Calls back each time the screen gains focus: once animations have ended, or at once. */
export function useReportOnFocus(
  report: () => void,
  dependencies: DependencyList = [],
  isAtOnce = false,
): void {
  useWhileFocused(() => {
    if (isAtOnce) {
      report();
      return () => {};
    }
    return afterInteractions(report).cancel;
  }, [isAtOnce, ...dependencies]);
}
