/*
 * Switches off the style of the surrounding tab bar while a page's params ask for it, and clears
 * that setting afterwards.
 */
import { WAY_FINDER_TAB_NAVIGATOR_ID } from "@quarvel/frame/navigation/ids";
import type { BottomTabNavigationOptions } from "@react-navigation/bottom-tabs";
import type { NavigationHelpers, ParamListBase } from "@react-navigation/native";
import { useLayoutEffect } from "react";

/** A page opened with `shouldHideTabBar` has the whole screen for as long as it shows. */
export function useHiddenTabBar(navigation: NavigationHelpers<ParamListBase>, params: object | undefined) {
  const isHidden = !!params && "shouldHideTabBar" in params && !!params.shouldHideTabBar;

  // A layout effect runs before the browser or phone paints, so the bar does not flash over the
  // page first.
  useLayoutEffect(() => {
    if (!isHidden) return;
    const tabs = navigation.getParent(WAY_FINDER_TAB_NAVIGATOR_ID as never) as unknown as
      | { setOptions(options: BottomTabNavigationOptions): void }
      | undefined;
    // Without a tab navigator of that id above, `tabs` is undefined and nothing happens.
    tabs?.setOptions({ tabBarStyle: { display: "none" } });
    return () => tabs?.setOptions({ tabBarStyle: undefined });
  }, [navigation, isHidden]);
}
