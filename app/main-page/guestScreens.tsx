import { NavigationTabs, SharedTabsScreensStackScreenName } from "@quarvel/frame/navigation/screen-names";
import { type AnyStack, toScreenElements } from "@quarvel/frame/navigation/screen-registry";
import { tabComponent } from "./tabComponent";

const guestScreens = [
  { name: NavigationTabs.SHOP_MAKEOVER, component: tabComponent("shop") },
  { name: SharedTabsScreensStackScreenName.TRYQUARVEL_DASHBOARD, component: tabComponent("trialDashboard") },
  { name: SharedTabsScreensStackScreenName.POLICIES_AND_PERMISSIONS, component: tabComponent("more") },
];

/** What a guest without a home tab can reach beside the sign-in. */
export const getGuestScreens = (Stack: AnyStack) => toScreenElements(Stack, guestScreens);
