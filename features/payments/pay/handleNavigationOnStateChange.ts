import { routeNameToPageType, sendAnalyticsPageLoad } from "@quarvel/features/payments/analytics";
import { routeNameRef } from "@quarvel/frame/navigation/root";
import type { NavigationState } from "@react-navigation/native";

function handleNavigationOnStateChange({ routes, index }: NavigationState): void {
  const routeName = routes[index]?.name ?? null;
  if (routeName && routeNameRef.current !== routeName) sendAnalyticsPageLoad(routeNameToPageType(routeName));
  routeNameRef.current = routeName;
}

/** A payment stack's `screenListeners`: each screen is reported once when it comes to the front. */
export const reportingPageLoads = {
  // Not `focus`: it has passed already when the stack's code comes after its screen has opened.
  state: ({ data }: { data: { state: NavigationState } }) => handleNavigationOnStateChange(data.state),
  // The same flow, opened again, is another visit.
  beforeRemove: () => {
    routeNameRef.current = null;
  },
};
