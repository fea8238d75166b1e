/*
 * Gives the component kit its few calls into the app's navigation; SetupMain hands the object
 * over, so the kit need not import the navigation itself.
 */
import { useScopedSelector } from "@quarvel/core/store";
import { selectRibbonHeaderHeight } from "@quarvel/frame/navigation/headers/state";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import type { UiHost } from "@quarvel/ui/library/host";

/** The navigation, as the older component kit knows it. */
export const navigationForUi: UiHost = {
  // Wrapped in a function, so that the method is looked up and called on rootNavigation only at
  // the moment of use.
  pop: () => rootNavigation.pop(),
  getCurrentRouteParams: () => rootNavigation.getCurrentRouteParams(),
  // A hook like the one it calls: use it only while a component renders.
  useRibbonHeaderHeight: () => useScopedSelector(selectRibbonHeaderHeight),
};
