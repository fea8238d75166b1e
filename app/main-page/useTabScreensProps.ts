import { featureFlagsManager, useFeatureFlagEnabled } from "@quarvel/core/flags";
import { useScopedSelector } from "@quarvel/core/store";
import { selectCartItemsCount } from "@quarvel/features/cart";
import { loginModule } from "@quarvel/frame/login/module";
import { LoginState } from "@quarvel/frame/login/types";
import { NavigationTabs } from "@quarvel/frame/navigation/screen-names";
import { type BadgeRule, getNewTabsData, getTabsData, getZidaruduTabsData, type TabRecord } from "./tabSets";
import { useHomeStack } from "./useHomeStack";

/** The five tabs of the main page, as the flags and the sign-in choose them. */
export function useTabScreensProps(): TabRecord[] {
  const isHomeDomain = useFeatureFlagEnabled("SVC_ENABLE_HOME_DOMAIN");
  const isActivityLanderOn = useFeatureFlagEnabled("SVC_ENABLE_ACTIVITY_LANDER");
  const isBadgeShown = useBadgeRules();
  const homeStack = useHomeStack();

  if (isHomeDomain) return getZidaruduTabsData(homeStack, isBadgeShown, isActivityLanderOn);
  const hasNewOrder = featureFlagsManager.getFeatureFlag("SVC_ENABLE_NEW_BOTTOM_NAVIGATION");
  return (hasNewOrder ? getNewTabsData : getTabsData)(homeStack, isBadgeShown, isActivityLanderOn);
}

/** Only the shop has something to tell: that the cart holds what the customer put there. */
export function useBadgeRules(): BadgeRule {
  const isOn = useFeatureFlagEnabled("SVC_DISPLAY_SHOP_TAB_BADGE_DOT_INDICATOR");
  const isSignedIn = loginModule.useLoginState() === LoginState.LOGGED_IN;
  const hasItems = useScopedSelector(selectCartItemsCount) > 0;
  return (tabName) => (isOn && isSignedIn && hasItems && tabName === NavigationTabs.SHOP_MAKEOVER ? 1 : 0);
}
