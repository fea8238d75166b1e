import type { NavigationState, PartialState } from "@react-navigation/native";

export type AnyNavigationState = NavigationState | PartialState<NavigationState>;

/** The focused navigators from the outermost to the innermost. */
export function getFocusedStates(state: AnyNavigationState | undefined): AnyNavigationState[] {
  if (!state?.routes.length) return [];
  return [state, ...getFocusedStates(focusedRoute(state)?.state)];
}

/** The names of the focused routes from this navigator down to the innermost one. */
export function getActiveRoutePath(state: AnyNavigationState | undefined): string[] {
  return getFocusedStates(state).flatMap((focused) => focusedRoute(focused)?.name ?? []);
}

export function focusedRoute(state: AnyNavigationState) {
  // A state that was never drawn may lack the index: its last route is the one that will show.
  return state.routes[state.index ?? state.routes.length - 1];
}
