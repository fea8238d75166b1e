/*
 * Builds the lists of tabs for the main page in three arrangements, and adds the tabs' names to
 * the navigation types. The two older arrangements take the same records from olderTabs and differ
 * only in order. The newest has its own list, but reuses the shop and devices records under other
 * route names. Which arrangement applies is left to the caller, who also passes in the home stack,
 * the badge rule and the activity flag.
 */
import { createIdsMap } from "@quarvel/core/utils/pure";
import { cartModule } from "@quarvel/features/cart";
import type { LinkDescriptor } from "@quarvel/frame/navigation/links";
import type { NativeFlowRequest } from "@quarvel/frame/navigation/native-flow";
import { NavigationTabs, ZidaruduTabScreenName } from "@quarvel/frame/navigation/screen-names";
import type { Nested } from "@quarvel/frame/navigation/screens";
import { MyQuarvelMoreTab, MyQuarvelShopMakeoverTab, tabStack } from "@quarvel/frame/navigation/tab-stacks";
import type { BottomTabNavigationOptions } from "@react-navigation/bottom-tabs";
import type { ComponentType } from "react";
import { ChatTab } from "./ChatTab";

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

/** The tabs of the three sets. */
type Tab =
  | "Home"
  | "Services"
  | "ServicesLander"
  | "Devices"
  | "ActivityLanderPage"
  | "Controls"
  | "ShopMakeover"
  | "Shop"
  | "Chat";

/**
 * Declaration merging adds these entries to the Screens interface of that module. Plain tabs take
 * no parameters, while More may carry the link that led to it.
 */
declare module "@quarvel/frame/navigation/screens" {
  interface Screens extends Record<Tab, undefined> {
    More: { originatingLink?: LinkDescriptor } | undefined;
    MainPage: Nested<Tab | "More"> | NativeFlowRequest | undefined;
  }
}

/**
 * The records are built anew at each call, but component should stay the same reference: React
 * mounts a tab afresh when its component changes, and its open pages are lost.
 */
export interface TabRecord {
  name: string;
  component: ComponentType<object>;
  options?: BottomTabNavigationOptions;
  listeners?: { focus: () => void; blur: () => void };
}

/** Whether a tab carries a badge: 1 or 0. */
export type BadgeRule = (tabName: string) => 0 | 1;

/**
 * The shared signature makes the three builders interchangeable. The home stack is an argument
 * because it changes with the sign-in.
 */
type TabSetBuilder = (
  homeStack: ComponentType<object>,
  isBadgeShown: BadgeRule,
  isActivityLanderOn: boolean,
) => TabRecord[];

// The badge tells how full the cart is: it is read anew when the customer comes to the shop and when they leave it.
const shopListeners = { focus: cartModule.fetchCartMetaData, blur: cartModule.fetchCartMetaData };

/**
 * The badge is a number in either case; 0 is falsy, and useShopIndicatorAnalytic takes it as no
 * badge.
 */
const options = (testId: string, badge: 0 | 1): BottomTabNavigationOptions => ({
  tabBarButtonTestID: testId,
  tabBarBadge: badge,
});

export const getTabsData: TabSetBuilder = (...situation) => {
  const { home, services, devices, shop, more } = olderTabs(...situation);
  return [home, services, devices, shop, more];
};

/** The same tabs with home in the middle. */
export const getNewTabsData: TabSetBuilder = (...situation) => {
  const { home, services, devices, shop, more } = olderTabs(...situation);
  return [devices, services, home, shop, more];
};

/**
 * In the reused records the name follows the spread and so replaces the older one. Their badge has
 * been asked for under the older name by then, and their test ids and the shop's listeners stay.
 * Chat has no options here; useTabNavigatorProps gives it a badge for unread messages.
 */
export const getZidaruduTabsData: TabSetBuilder = (homeStack, isBadgeShown, isActivityLanderOn) => [
  {
    name: ZidaruduTabScreenName.HOME,
    component: homeStack,
    options: options(mainPageTabIds.home, isBadgeShown(NavigationTabs.HOME)),
  },
  {
    name: ZidaruduTabScreenName.SERVICES_LANDER,
    component: tabStack("servicesLander"),
    options: options(mainPageTabIds.servicesLander, isBadgeShown(NavigationTabs.SERVICES_LANDER)),
  },
  { ...devicesTab(isBadgeShown, isActivityLanderOn), name: ZidaruduTabScreenName.CONTROLS },
  { ...shopTab(isBadgeShown), name: ZidaruduTabScreenName.SHOP },
  { name: ZidaruduTabScreenName.CHAT, component: ChatTab },
];

/**
 * Taking the parameters from TabSetBuilder keeps this in step with the builders, which pass their
 * arguments on unchanged.
 */
function olderTabs(...[homeStack, isBadgeShown, isActivityLanderOn]: Parameters<TabSetBuilder>) {
  const tab = (name: string, component: ComponentType<object>, testId: string): TabRecord => ({
    name,
    component,
    options: options(testId, isBadgeShown(name)),
  });
  return {
    home: tab(NavigationTabs.HOME, homeStack, mainPageTabIds.home),
    services: tab(NavigationTabs.SERVICES, tabStack("services"), mainPageTabIds.services),
    devices: devicesTab(isBadgeShown, isActivityLanderOn),
    shop: shopTab(isBadgeShown),
    more: tab(NavigationTabs.MORE, MyQuarvelMoreTab, mainPageTabIds.more),
  };
}

function shopTab(isBadgeShown: BadgeRule): TabRecord {
  return {
    name: NavigationTabs.SHOP_MAKEOVER,
    component: MyQuarvelShopMakeoverTab,
    options: options(mainPageTabIds.shopMakeover, isBadgeShown(NavigationTabs.SHOP_MAKEOVER)),
    listeners: shopListeners,
  };
}

/**
 * Name, stack, test id and badge must switch together. With the flag on they are those of the
 * activity tab, otherwise those of devices, so a set holds one of the two and not both.
 */
function devicesTab(isBadgeShown: BadgeRule, isActivityLanderOn: boolean): TabRecord {
  const name = isActivityLanderOn ? NavigationTabs.ACTIVITY_LANDER_PAGE : NavigationTabs.DEVICES;
  return {
    name,
    component: tabStack(isActivityLanderOn ? "activity" : "devices"),
    options: options(
      isActivityLanderOn ? mainPageTabIds.activityLander : mainPageTabIds.devices,
      isBadgeShown(name),
    ),
  };
}
