import type { NavigationState } from "@react-navigation/native";
import { type AnyNavigationState, getFocusedStates } from "./activeRoute";
import { getNavigator } from "./rootNavigationRef";

/** A focused navigator's state with those below it: its own lacks that of a flow until a second page opens there. */
export const wholeStateOf = (state: NavigationState): AnyNavigationState =>
  getFocusedStates(getNavigator()?.getRootState()).find(({ key }) => key === state.key) ?? state;
