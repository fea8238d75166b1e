import { routeNameToPageType, sendAnalyticsPageLoad } from "@quarvel/features/payments/analytics";
import { routeNameRef } from "@quarvel/frame/navigation/root";

function handleNavigationOnStateChange(routeName: string): void {
  if (routeNameRef.current !== routeName) sendAnalyticsPageLoad(routeNameToPageType(routeName));
  routeNameRef.current = routeName;
}

/** A payment stack's `screenListeners`: each screen is reported once when it comes to the front. */
export const reportingPageLoads = ({ route }: { route: { name: string } }) => ({
  focus: () => handleNavigationOnStateChange(route.name),
});
