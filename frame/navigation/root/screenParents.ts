import {
  AccountOverviewRoute,
  MainStackScreenName,
  NavigationTabs,
  ZidaruduTabScreenName,
} from "@quarvel/frame/navigation/screen-names";
import type { ScreenName } from "@quarvel/frame/navigation/screens";

const parents = new Map<string, string>();

/**
 * Tells inside which screen others are found. Navigators that were never shown can't be asked for their screens,
 * so a link could not reach them otherwise.
 */
export function registerScreenParent(parent: ScreenName, ...screens: ScreenName[]) {
  for (const screen of screens) parents.set(screen, parent);
}

export const getScreenParent = (screen: string) => parents.get(screen);

registerScreenParent(MainStackScreenName.MAIN_PAGE, ...Object.values(ZidaruduTabScreenName));

/** Tabs that take each other's place, by generation or flag: links know only one of the names. */
const sameTab: string[][] = [
  // Only the classic home has a screen of this name.
  [AccountOverviewRoute.MainFeed, ZidaruduTabScreenName.HOME],
  [NavigationTabs.SHOP_MAKEOVER, ZidaruduTabScreenName.SHOP],
  [NavigationTabs.SERVICES, ZidaruduTabScreenName.SERVICES_LANDER],
  [ZidaruduTabScreenName.CONTROLS, NavigationTabs.DEVICES, NavigationTabs.ACTIVITY_LANDER_PAGE],
];

export const otherNamesOfTab = (name: string): string[] =>
  sameTab.filter((names) => names.includes(name)).flatMap((names) => names.filter((other) => other !== name));
