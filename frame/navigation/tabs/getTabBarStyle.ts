import type { BottomTabBarProps } from "@react-navigation/bottom-tabs";
import type { StyleProp, ViewStyle } from "react-native";

/** A screen hides or restyles the tab bar through its own options; this is what the focused one asks for. */
export function getTabBarStyle({ descriptors, state }: Pick<BottomTabBarProps, "descriptors" | "state">) {
  const focused = state.routes[state.index];
  return (focused && descriptors[focused.key]?.options.tabBarStyle) as StyleProp<ViewStyle>;
}
