import { AnalyticsManager } from "@quarvel/core/analytics";
import { forgetHistory } from "@quarvel/platform/links";
import { CommonActions, type NavigationState, StackActions } from "@react-navigation/native";
import { type AnyNavigationState, focusedRoute, getFocusedStates } from "./activeRoute";
import { getNavigator, type Navigator } from "./rootNavigationRef";
import { getScreenParent, otherNamesOfTab } from "./screenParents";
import type { RootNavigation } from "./types";

type Opening = "navigate" | "push" | "replace";

// Names and parameters were checked at the caller's.
type OwnMethods = Record<Opening, (name: string, params?: object) => void> &
  Omit<
    RootNavigation,
    Opening | "canGoBack" | "getCurrentRoute" | "setParams" | "dispatch" | "addListener" | "removeListener"
  >;

/** What the app asks of navigation beyond the library's own methods, or in its own way. */
export function customNavigationMethodsBuilder(navigator: Navigator): OwnMethods {
  const focusedStates = () => getFocusedStates(navigator.getRootState()).reverse();

  const isInFocusedStacks = (name: string) =>
    focusedStates().some((state) => state.type === "stack" && state.routeNames?.includes(name));

  const returnToFirst = (stack: AnyNavigationState | undefined) => {
    // Without the target, a stack that stands at its first screen would pass the action on to the one around it.
    if (stack?.type === "stack" && stack.index)
      navigator.dispatch({ ...StackActions.popToTop(), target: stack.key });
  };

  const methods: OwnMethods = {
    navigate(name, params) {
      const root = navigator.getRootState();
      const known = [name, ...otherNamesOfTab(name)].find((each) => findNavigatorOf(root, each));
      const parent = known ? undefined : getScreenParent(name);
      // Open tabs that lack this one would take the call in silence: nobody could tell that it led nowhere.
      if (parent && !hasOpenTabs(root, parent)) {
        // Not `initial`: the navigator's own first screen stays beneath, to go back to.
        methods.navigate(parent, { screen: name, params, initial: false });
        return;
      }
      const action = CommonActions.navigate(known ?? name, returningToNestedScreen(params), { pop: true });
      const holder = known ? findNavigatorOf(root, known) : undefined;
      const tab = holder?.type === "tab" && holder.routes.find((route) => route.name === known);
      // As when it is pressed: a link to the tab that is open would else leave its own page in front. So would one
      // to a page that only the tab has whose place it took.
      const inner = params && "screen" in params ? String(params.screen) : undefined;
      if (tab && !(inner && tab.state?.routeNames?.includes(inner))) returnToFirst(tab.state);
      navigator.dispatch(known ? { ...action, target: holder?.key } : action);
    },

    goBack(options) {
      const linkClickData = options?.linkClickData;
      if (linkClickData) AnalyticsManager.sendRNLinkClick(linkClickData);
      // A step back that was reported here is not reported again by the stack it leaves.
      navigator.dispatch({ ...CommonActions.goBack(), payload: { skipAnalytics: !!linkClickData } });
    },

    getCurrentRouteName: () => navigator.getCurrentRoute()?.name,
    getCurrentRouteKey: () => navigator.getCurrentRoute()?.key,
    getCurrentRouteParams: <Params>() => navigator.getCurrentRoute()?.params as Params | undefined,

    push(name, params) {
      if (isInFocusedStacks(name)) navigator.dispatch(StackActions.push(name, params));
      else methods.navigate(name, params);
    },

    pop() {
      navigator.dispatch(StackActions.pop());
    },

    popToTop() {
      returnToFirst(focusedStates().find((state) => state.type === "stack"));
    },

    replace(name, params) {
      if (isInFocusedStacks(name)) navigator.dispatch(StackActions.replace(name, params));
      else methods.navigate(name, params);
    },

    resetRoot(state) {
      // A browser's back button would bring the closed screens up again, with the last customer's accounts.
      forgetHistory();
      // With the global header the root stack lies inside another one, which does not know these screens.
      const holder = findNavigatorOf(navigator.getRootState(), state.routes[0]?.name ?? "");
      if (holder) navigator.dispatch({ ...CommonActions.reset(state), target: holder.key });
      else navigator.resetRoot(state);
    },

    removeScreenFromState({ filterBy: { key } }) {
      const holder = key && findRemovable(navigator.getRootState(), key);
      if (!holder) return;
      const { state, routeKey } = holder;
      const focusedKey = focusedRoute(state)?.key;
      const routes = state.routes.filter((route) => route.key !== routeKey);
      const index = routes.findIndex((route) => route.key === focusedKey);
      navigator.dispatch({
        ...CommonActions.reset({ ...state, routes, index: index < 0 ? routes.length - 1 : index }),
        target: state.key,
      });
    },
  };
  return methods;
}

/** Whether a screen can be opened as things stand: its navigator is there. */
export const isScreenThere = (name: string) => !!findNavigatorOf(getNavigator()?.getRootState(), name);

/** The nearest navigator that holds the screen: the focused ones first, from the inside out, then all others. */
function findNavigatorOf(root: NavigationState | undefined, name: string) {
  const holdsIt = (state: AnyNavigationState) => state.routeNames?.includes(name);
  return getFocusedStates(root).reverse().find(holdsIt) ?? allStates(root).find(holdsIt);
}

const hasOpenTabs = (root: NavigationState | undefined, screen: string) =>
  allStates(root).some(({ routes }) =>
    routes.some(({ name, state }) => name === screen && state?.type === "tab"),
  );

function allStates(state: AnyNavigationState | undefined): AnyNavigationState[] {
  if (!state) return [];
  return [state, ...state.routes.flatMap((route) => allStates(route.state))];
}

/** Where a route can be taken out. The only screen of a nested navigator goes together with that navigator. */
function findRemovable(
  state: NavigationState | undefined,
  routeKey: string,
): { state: NavigationState; routeKey: string } | undefined {
  if (!state) return undefined;
  for (const route of state.routes) {
    const nested = route.state as NavigationState | undefined;
    const isOnlyChild = nested?.routes.length === 1 && nested.routes[0]?.key === routeKey;
    if (route.key === routeKey || isOnlyChild) {
      return state.routes.length > 1 ? { state, routeKey: route.key } : undefined;
    }
    const found = findRemovable(nested, routeKey);
    if (found) return found;
  }
  return undefined;
}

/** Nested navigators return to a screen that already lies beneath only when told to. */
function returningToNestedScreen(params: object | undefined): object | undefined {
  if (!params || !("screen" in params) || typeof params.screen !== "string") return params;
  if (!("params" in params)) return { pop: true, ...params };
  return { pop: true, ...params, params: returningToNestedScreen(params.params as object | undefined) };
}
