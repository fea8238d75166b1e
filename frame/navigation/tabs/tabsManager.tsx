import { logger } from "@quarvel/core/logger";
import { WAY_FINDER_TAB_NAVIGATOR_ID } from "@quarvel/frame/navigation/ids";
import type { ScreenEntry } from "@quarvel/frame/navigation/screen-registry";
import { createBottomTabNavigator } from "@react-navigation/bottom-tabs";
import { type ComponentType, type ReactNode, useSyncExternalStore } from "react";
import { iconsMap } from "./iconsMap";
import { TabScreenName } from "./tabScreenName";
import { tabsScreenOptionsBuilder } from "./tabsScreenOptionsBuilder";
import { useTabs } from "./useTabs";

export type TabIcon = (props: { focused: boolean; color: string; size: number }) => ReactNode;

export interface TabEntry {
  screens: ScreenEntry[];
  icon?: TabIcon;
}

export type TabInfo = Partial<Record<TabScreenName, TabEntry>>;

type AddScreens = {
  [Name in TabScreenName as `addScreensTo${Name}Tab`]: (...screens: ScreenEntry[]) => TabAdder;
};

export interface TabAdder extends AddScreens {
  addTabInfo(tab: TabScreenName, entry: TabEntry): TabAdder;
  addCommonScreensToAllTabs(...screens: ScreenEntry[]): TabAdder;
}

export interface TabsManager extends TabAdder {
  TabsNavigator: ComponentType;
}

const getDefaultTabScreens = (icons: Partial<Record<TabScreenName, TabIcon>>): TabInfo =>
  Object.fromEntries(Object.entries(icons).map(([tab, icon]) => [tab, { icon, screens: [] }]));

/** The tabs that have an icon, without screens yet. */
export const defaultTabScreens = getDefaultTabScreens(iconsMap);

export function createTabsManager(initial: TabInfo): TabsManager {
  const Tab = createBottomTabNavigator();
  const listeners = new Set<() => void>();
  let tabs: TabInfo = {};

  const subscribe = (listener: () => void) => {
    listeners.add(listener);
    return () => listeners.delete(listener);
  };

  function addTabInfo(tab: TabScreenName, { screens, icon }: TabEntry) {
    const before = tabs[tab];
    logger.debug(`Current "${tab}" tab info`, describe(before));
    const entry = { screens: [...(before?.screens ?? []), ...screens], icon: icon ?? before?.icon };
    tabs = { ...tabs, [tab]: entry };
    logger.debug(`New info added to "${tab}" Tab`, describe(entry));
    for (const listener of listeners) listener();
    return adder;
  }

  const addScreensTo =
    (tab: TabScreenName) =>
    (...screens: ScreenEntry[]) =>
      addTabInfo(tab, { screens });

  const adder: TabAdder = {
    addTabInfo,
    addScreensToHomeTab: addScreensTo(TabScreenName.HOME),
    addScreensToServicesTab: addScreensTo(TabScreenName.SERVICES),
    addScreensToDevicesTab: addScreensTo(TabScreenName.DEVICES),
    addScreensToProfilesTab: addScreensTo(TabScreenName.PROFILES),
    addScreensToAccountTab: addScreensTo(TabScreenName.ACCOUNT),
    addCommonScreensToAllTabs(...screens) {
      for (const tab of Object.values(TabScreenName)) addTabInfo(tab, { screens });
      return adder;
    },
  };

  for (const [tab, entry] of Object.entries(initial)) addTabInfo(tab as TabScreenName, entry);

  function TabsNavigator() {
    const current = useSyncExternalStore(subscribe, () => tabs);
    const screens = useTabs(Tab, current);
    if (!screens.length) return null;
    return (
      <Tab.Navigator
        id={WAY_FINDER_TAB_NAVIGATOR_ID as never}
        screenOptions={tabsScreenOptionsBuilder(current)}
      >
        {screens}
      </Tab.Navigator>
    );
  }

  return { ...adder, TabsNavigator };
}

/** Screens hold components, which JSON would drop or choke on: their names tell enough. */
const describe = (entry: TabEntry | undefined) =>
  JSON.stringify(entry && { screens: entry.screens.map((screen) => screen.name), hasIcon: !!entry.icon });
