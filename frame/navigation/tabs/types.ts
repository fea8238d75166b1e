/*
 * The shapes that the tabs manager and the navigator share: what a tab holds, and the adder that
 * fills it through chained calls.
 */
import type { ScreenEntry } from "@quarvel/frame/navigation/screen-registry";
import type { ComponentType, ReactNode } from "react";
import type { TabScreenName } from "./tabScreenName";

export type TabIcon = (props: { focused: boolean; color: string; size: number }) => ReactNode;

export interface TabEntry {
  screens: ScreenEntry[];
  icon?: TabIcon;
}

export type TabInfo = Partial<Record<TabScreenName, TabEntry>>;

/**
 * Derives one method per tab, `addScreensToHomeTab` from "Home", so a new tab name also demands a
 * new method of the manager.
 */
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
