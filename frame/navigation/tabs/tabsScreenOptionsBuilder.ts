/*
 * Gives the tabs one common bar style without labels or headers; only the icon depends on the
 * route.
 */
import type { BottomTabNavigationOptions } from "@react-navigation/bottom-tabs";
import type { TabInfo } from "./types";

export const tabsScreenOptionsBuilder =
  (tabs: TabInfo) =>
  ({ route }: { route: { name: string } }): BottomTabNavigationOptions => ({
    tabBarShowLabel: false,
    tabBarStyle: { marginBottom: 20, paddingTop: 20 },
    // A route without an entry or icon yields undefined instead of throwing.
    tabBarIcon: (icon) => tabs[route.name as keyof TabInfo]?.icon?.(icon),
    headerShown: false,
  });
