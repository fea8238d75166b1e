/*
 * Draws the back arrow that closes the whole speed test instead of stepping back one screen. A
 * press reports the click, closes the stack and then navigates to a target screen, provided that
 * one exists and is not in front already.
 */
import { AnalyticsManager, getPageUrl, LinkPosition, PageName } from "@quarvel/core/analytics";
import { useAccessibilityFocus } from "@quarvel/core/utils/hooks";
import { createIdsMap } from "@quarvel/core/utils/pure";
import type { SpeedTestParams } from "@quarvel/features/speed-test/names";
import { HeaderBackButton } from "@quarvel/frame/navigation/headers/app-header";
import {
  getActiveRoutePath,
  isScreenThere,
  rootNavigation,
  rootNavigationRef,
} from "@quarvel/frame/navigation/root";
import { SupportStackScreenName } from "@quarvel/frame/navigation/screen-names";
import { screenFromServer } from "@quarvel/frame/navigation/screens";
import { View } from "react-native";

const SpeedTestTestId = createIdsMap(["speedTestNavBackArrow"], "SpeedTest");
const FOCUS_DELAY_MS = 300;

/**
 * closeStack should report no click of its own, since leave has already sent one.
 */
interface BackHeaderProps extends Pick<SpeedTestParams, "isWireless" | "backNavigationScreen"> {
  closeStack: () => void;
}

/** Leaves the speed test as a whole, from whichever of its screens. */
export function BackHeader({ isWireless, backNavigationScreen, closeStack }: BackHeaderProps) {
  const ref = useAccessibilityFocus<View>(FOCUS_DELAY_MS);

  function leave() {
    AnalyticsManager.sendRNLinkClick({
      linkName: "Back_Arrow",
      linkPosition: LinkPosition.HEADER,
      linkDestinationUrl: getPageUrl(isWireless ? PageName.WIRELESS_PLAN_DETAILS_PAGE : PageName.INTERNET),
      optionalData: {},
    });
    // Comes before the active path is read below, so that the check is made after the stack has
    // been told to close.
    closeStack();
    // A line's plan details lie beneath, or there is no line to show: they are never opened from here.
    const target =
      backNavigationScreen ?? (isWireless ? undefined : SupportStackScreenName.INTERNET_MULTI_BAN);
    // A wireless test without a backNavigationScreen has no target and ends here; an internet test
    // falls back to INTERNET_MULTI_BAN.
    if (!target || !isScreenThere(target)) return;
    // If the closed stack has uncovered the target, it is part of the active path and a further
    // navigation would be needless.
    const isInFront = getActiveRoutePath(rootNavigationRef.current?.getRootState()).includes(target);
    if (!isInFront) rootNavigation.navigate(screenFromServer(target));
  }

  return (
    <View ref={ref} testID={SpeedTestTestId.speedTestNavBackArrow}>
      <HeaderBackButton labelVisible={false} onPress={leave} />
    </View>
  );
}
