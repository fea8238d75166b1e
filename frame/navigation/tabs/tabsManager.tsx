/*
 * Collects screens and icons for each tab and draws them. Every manager has its own `Live` value;
 * the adder methods all write to it through `addTabInfo`, and `TabsNavigator` reads it with
 * `useValue`, so that tabs filled after the first render appear too.
 */
import { Live } from "@quarvel/core/config";
import { logger } from "@quarvel/core/logger";
import type { ScreenEntry } from "@quarvel/frame/navigation/screen-registry";
import { lazy, Suspense } from "react";
import { iconsMap } from "./iconsMap";
import { TabScreenName } from "./tabScreenName";
import type { TabAdder, TabEntry, TabIcon, TabInfo, TabsManager } from "./types";

/**
 * The navigator's code is loaded when a `TabsNavigator` first renders, not when a manager is made.
 */
const Tabs = lazy(() => import("./Tabs"));

const getDefaultTabScreens = (icons: Partial<Record<TabScreenName, TabIcon>>): TabInfo =>
  Object.fromEntries(Object.entries(icons).map(([tab, icon]) => [tab, { icon, screens: [] }]));

/** The tabs that have an icon, without screens yet. */
export const defaultTabScreens = getDefaultTabScreens(iconsMap);

export function createTabsManager(initial: TabInfo): TabsManager {
  const tabs = new Live<TabInfo>({});

  function addTabInfo(tab: TabScreenName, { screens, icon }: TabEntry) {
    const before = tabs.value[tab];
    logger.debug(`Current "${tab}" tab info`, describe(before));
    // Screens are appended, while an icon replaces the former one only if given. Bill added after
    // Feed gives [Feed, Bill], and the order matters because a stack opens with its first screen.
    // A screen added twice is listed twice.
    const entry = { screens: [...(before?.screens ?? []), ...screens], icon: icon ?? before?.icon };
    // Replaced rather than changed in place, so the object last rendered stays as it was.
    tabs.value = { ...tabs.value, [tab]: entry };
    logger.debug(`New info added to "${tab}" Tab`, describe(entry));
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

  // Has to come after `adder` is assigned, because `addTabInfo` returns it. Going through
  // `addTabInfo` also copies the screen lists, so managers made from the same defaults do not
  // share them.
  for (const [tab, entry] of Object.entries(initial)) addTabInfo(tab as TabScreenName, entry);

  function TabsNavigator() {
    return (
      <Suspense fallback={null}>
        <Tabs tabs={tabs.useValue()} />
      </Suspense>
    );
  }

  // Chained calls return the adder, which has no `TabsNavigator`, so callers must keep the manager
  // itself.
  return { ...adder, TabsNavigator };
}

/** Screens hold components, which JSON would drop or choke on: their names tell enough. */
const describe = (entry: TabEntry | undefined) =>
  JSON.stringify(entry && { screens: entry.screens.map((screen) => screen.name), hasIcon: !!entry.icon });
