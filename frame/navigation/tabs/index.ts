export { getTabBarStyle } from "./getTabBarStyle";
export { tabIcon } from "./iconsMap";
export { TabScreenName } from "./tabScreenName";
export { createTabsManager, defaultTabScreens } from "./tabsManager";
export { tabsScreenOptionsBuilder } from "./tabsScreenOptionsBuilder";
export type { TabEntry, TabIcon, TabInfo, TabsManager } from "./types";
