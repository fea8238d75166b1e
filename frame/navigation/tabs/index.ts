export { getTabBarStyle } from "./getTabBarStyle";
export { TabScreenName } from "./tabScreenName";
export {
  createTabsManager,
  defaultTabScreens,
  type TabEntry,
  type TabIcon,
  type TabInfo,
  type TabsManager,
} from "./tabsManager";
export { tabsScreenOptionsBuilder } from "./tabsScreenOptionsBuilder";
export { useTabBarVisibility } from "./useTabBarVisibility";
