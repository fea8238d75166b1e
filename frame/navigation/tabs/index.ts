export { getTabBarStyle } from "./getTabBarStyle";
export { TabScreenName } from "./tabScreenName";
export { createTabsManager, defaultTabScreens } from "./tabsManager";
export { tabsScreenOptionsBuilder } from "./tabsScreenOptionsBuilder";
export type { TabEntry, TabIcon, TabInfo, TabsManager } from "./types";
