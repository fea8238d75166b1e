export { AppTabBar } from "./AppTabBar";
export { AppTabCurvedBar } from "./AppTabCurvedBar";
export { BAR_HEIGHT_BOTTOM, BarPosition, useBarAnimation } from "./barAnimation";
export { useBottomBarConfig } from "./bottomBarConfig";
export { FloatingChatIcon } from "./FloatingChatIcon";
export { FloatingTabBar } from "./FloatingTabBar";
export { TabBarIconWrapper, type TabBarIconWrapperProps } from "./TabBarIconWrapper";
export { useAppBottomTabBarHeight, useBottomPaddingStyle } from "./tabBarHeight";
export { TabPressSpring } from "./tabPressSpring";
