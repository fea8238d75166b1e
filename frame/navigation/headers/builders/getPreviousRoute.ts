import type { NavigationState, PartialState } from "@react-navigation/native";

type AnyState = NavigationState | PartialState<NavigationState>;

const routeBefore = (state: AnyState) => {
  const index = state.index ?? state.routes.length - 1;
  return index > 0 ? state.routes[index - 1] : undefined;
};

/** The route that the customer came from: within the flow that shows, else before that flow. */
export function getPreviousRoute(state: NavigationState) {
  const nested = state.routes[state.index]?.state;
  const nestedBefore = nested?.stale === false ? routeBefore(nested) : undefined;
  return nestedBefore ?? routeBefore(state);
}
