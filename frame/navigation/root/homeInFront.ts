import { NavigationTabs } from "@quarvel/frame/navigation/screen-names";
import { type AnyNavigationState, focusedRoute } from "./activeRoute";
import { rootNavigationRef } from "./rootNavigationRef";

/** The home tab's own page, with nothing opened from it: what the app brings up by itself waits for that. */
export const isHomeInFront = (): boolean =>
  rootNavigationRef.isReady() && showsHome(rootNavigationRef.getRootState());

function showsHome(state: AnyNavigationState | undefined): boolean {
  const route = state && focusedRoute(state);
  if (!route) return false;
  return route.name === NavigationTabs.HOME ? !route.state?.index : showsHome(route.state);
}
