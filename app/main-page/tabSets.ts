import { createIdsMap } from "@quarvel/core/utils/pure";
import { cartModule } from "@quarvel/features/cart";
import { NavigationTabs, ZidaruduTabScreenName } from "@quarvel/frame/navigation/screen-names";
import type { BottomTabNavigationOptions } from "@react-navigation/bottom-tabs";
import type { ComponentType } from "react";
import { tabComponent } from "./tabComponent";

export const mainPageTabIds = createIdsMap(
  [
    "account",
    "shop",
    "support",
    "more",
    "shopMakeover",
    "home",
    "services",
    "devices",
    "personalAssistant",
    "servicesLander",
    "accountLander",
    "activityLander",
  ],
  "MainPageTabs",
);

export interface TabRecord {
  name: string;
  component: ComponentType<object>;
  options?: BottomTabNavigationOptions;
  listeners?: { focus: () => void; blur: () => void };
}

/** Whether a tab carries a badge: 1 or 0. */
export type BadgeRule = (tabName: string) => 0 | 1;

type TabSetBuilder = (
  homeStack: ComponentType<object>,
  isBadgeShown: BadgeRule,
  isActivityLanderOn: boolean,
) => TabRecord[];

// The badge tells how full the cart is: it is read anew when the customer comes to the shop and when they leave it.
const shopListeners = { focus: cartModule.fetchCartMetaData, blur: cartModule.fetchCartMetaData };

const options = (testId: string, badge: 0 | 1): BottomTabNavigationOptions => ({
  tabBarButtonTestID: testId,
  tabBarBadge: badge,
});

export const getTabsData: TabSetBuilder = (homeStack, isBadgeShown, isActivityLanderOn) => [
  {
    name: NavigationTabs.HOME,
    component: homeStack,
    options: options(mainPageTabIds.home, isBadgeShown(NavigationTabs.HOME)),
  },
  {
    name: NavigationTabs.SERVICES,
    component: tabComponent("services"),
    options: options(mainPageTabIds.services, isBadgeShown(NavigationTabs.SERVICES)),
  },
  devicesTab(isBadgeShown, isActivityLanderOn),
  {
    name: NavigationTabs.SHOP_MAKEOVER,
    component: tabComponent("shop"),
    options: options(mainPageTabIds.shopMakeover, isBadgeShown(NavigationTabs.SHOP_MAKEOVER)),
    listeners: shopListeners,
  },
  {
    name: NavigationTabs.MORE,
    component: tabComponent("more"),
    options: options(mainPageTabIds.more, isBadgeShown(NavigationTabs.MORE)),
  },
];

/** The older set with the home tab in the middle. */
export const getNewTabsData: TabSetBuilder = (...situation) => {
  const [home, services, devices, shop, more] = getTabsData(...situation) as [
    TabRecord,
    TabRecord,
    TabRecord,
    TabRecord,
    TabRecord,
  ];
  return [devices, services, home, shop, more];
};

export const getZidaruduTabsData: TabSetBuilder = (homeStack, isBadgeShown, isActivityLanderOn) => [
  {
    name: ZidaruduTabScreenName.HOME,
    component: homeStack,
    options: options(mainPageTabIds.home, isBadgeShown(NavigationTabs.HOME)),
  },
  {
    name: ZidaruduTabScreenName.SERVICES_LANDER,
    component: tabComponent("servicesLander"),
    options: options(mainPageTabIds.servicesLander, isBadgeShown(NavigationTabs.SERVICES_LANDER)),
  },
  { ...devicesTab(isBadgeShown, isActivityLanderOn), name: ZidaruduTabScreenName.CONTROLS },
  {
    name: ZidaruduTabScreenName.SHOP,
    component: tabComponent("shop"),
    options: options(mainPageTabIds.shopMakeover, isBadgeShown(NavigationTabs.SHOP_MAKEOVER)),
    listeners: shopListeners,
  },
  { name: ZidaruduTabScreenName.CHAT, component: tabComponent("chat") },
];

function devicesTab(isBadgeShown: BadgeRule, isActivityLanderOn: boolean): TabRecord {
  const name = isActivityLanderOn ? NavigationTabs.ACTIVITY_LANDER_PAGE : NavigationTabs.DEVICES;
  return {
    name,
    component: tabComponent(isActivityLanderOn ? "activity" : "devices"),
    options: options(
      isActivityLanderOn ? mainPageTabIds.activityLander : mainPageTabIds.devices,
      isBadgeShown(name),
    ),
  };
}
