import { BottomTabBarHeightContext } from "@react-navigation/bottom-tabs";
import { useContext } from "react";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { useBottomBarConfig } from "./bottomBarConfig";

export const TAB_BAR_HEIGHT = 56;

/** The bar with the strip beneath it that belongs to the phone. */
export const useAppBottomTabBarHeight = () => TAB_BAR_HEIGHT + useSafeAreaInsets().bottom;

/** Keeps the end of a page clear of what lies over the bottom of the screen. */
export function useBottomPaddingStyle() {
  const isInTabs = useContext(BottomTabBarHeightContext) !== undefined;
  const { bottom } = useSafeAreaInsets();
  const barHeight = useAppBottomTabBarHeight();
  const { isAnimateBottomBarEnabled, isCurvedBarEnabled } = useBottomBarConfig();

  if (!isInTabs) return { paddingBottom: bottom };
  // A bar that neither moves nor curves stands below the page, not over it.
  return { paddingBottom: isAnimateBottomBarEnabled || isCurvedBarEnabled ? barHeight : 0 };
}
