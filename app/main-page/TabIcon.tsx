/*
 * Finds a tab's icon by the tab's name and animates how far it is filled, from 0 for a tab in the
 * background to 1 for the one in front. The progress is a shared value, so the icon can follow it
 * without a render for each frame. The shop tab changes to a full bag when the cart's badge rule
 * says so.
 */
import { NavigationTabs, ZidaruduTabScreenName } from "@quarvel/frame/navigation/screen-names";
import {
  chatTabIcon,
  controlsTabIcon,
  moreTabIcon,
  type TabIconProps,
  zidaruduActivityTabIcon,
  zidaruduFullShopTabIcon,
  zidaruduHomeIcon,
  zidaruduServicesIcon,
  zidaruduShopTabIcon,
} from "@quarvel/ui/icons/tabs";
import { type ComponentType, useEffect } from "react";
import { useSharedValue, withTiming } from "react-native-reanimated";
import { useBadgeRules } from "./useTabScreensProps";

const FOCUS_MS = 200;

/**
 * Several names lead to the same icon. A name that is missing here gives an empty place instead of
 * an error, so a new tab needs an entry.
 */
const iconsMap: Record<string, ComponentType<TabIconProps>> = {
  [NavigationTabs.HOME]: zidaruduHomeIcon,
  [NavigationTabs.SERVICES]: zidaruduServicesIcon,
  [NavigationTabs.SERVICES_LANDER]: zidaruduServicesIcon,
  [NavigationTabs.DEVICES]: controlsTabIcon,
  [NavigationTabs.ACTIVITY_LANDER_PAGE]: zidaruduActivityTabIcon,
  [ZidaruduTabScreenName.CONTROLS]: controlsTabIcon,
  [NavigationTabs.SHOP_MAKEOVER]: zidaruduShopTabIcon,
  [ZidaruduTabScreenName.SHOP]: zidaruduShopTabIcon,
  [NavigationTabs.MORE]: moreTabIcon,
  [ZidaruduTabScreenName.CHAT]: chatTabIcon,
};

export function TabIcon({ name, isFocused }: { name: string; isFocused: boolean }) {
  // Starts at its final value, so the tab that is open first is filled at once; a later change of
  // focus runs to 1 or back to 0 within FOCUS_MS.
  const fillProgress = useSharedValue(isFocused ? 1 : 0);
  useEffect(() => {
    fillProgress.value = withTiming(isFocused ? 1 : 0, { duration: FOCUS_MS });
  }, [fillProgress, isFocused]);

  // The hook returns the function that knows the badges. It runs for each tab's icon, not just the
  // shop's, because a hook must not depend on a condition. The rule is asked under SHOP_MAKEOVER,
  // but the bag changes on the tab named SHOP: with 1 it is full, with any other answer it keeps
  // the icon from the map.
  const isCartFull = useBadgeRules()(NavigationTabs.SHOP_MAKEOVER) === 1;
  const isFullBag = isCartFull && name === ZidaruduTabScreenName.SHOP;
  const Icon = isFullBag ? zidaruduFullShopTabIcon : iconsMap[name];
  return Icon ? <Icon fillProgress={fillProgress} /> : null;
}
