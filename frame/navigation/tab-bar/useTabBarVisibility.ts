/*
 * Reaches from a screen up to the tab navigator by its id and writes the bar's style into the
 * options of the tab that holds the screen.
 */
import { useFeatureFlagEnabled } from "@quarvel/core/flags";
import { WAY_FINDER_TAB_NAVIGATOR_ID } from "@quarvel/frame/navigation/ids";
import { useNavigation } from "@react-navigation/native";
import { useLayoutEffect } from "react";
import { useSafeAreaInsets } from "react-native-safe-area-context";

/** Shows or hides the main tab bar for as long as the calling screen says so. */
export function useTabBarVisibility(visible = true) {
  // Outside a navigator with this id there is no parent to find, and the effect below then does
  // nothing.
  const tabs = useNavigation().getParent(WAY_FINDER_TAB_NAVIGATOR_ID as never);
  const { bottom } = useSafeAreaInsets();
  const isHomeDomain = useFeatureFlagEnabled("SVC_ENABLE_HOME_DOMAIN");
  const paddingBottom = isHomeDomain ? undefined : bottom;

  // A layout effect runs before paint, so the bar does not show in its former state first.
  useLayoutEffect(() => {
    const tabBarStyle = visible ? { display: "flex", paddingBottom } : { display: "none" };
    tabs?.setOptions({ tabBarStyle } as object);
  }, [tabs, visible, paddingBottom]);
}
