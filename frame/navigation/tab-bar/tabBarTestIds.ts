/*
 * Test ids for the parts of a tab bar, each built once from a fixed name when the module loads, so
 * that the code drawing a part and the code looking for it can share one constant.
 */
import { getGeneratedTestID } from "@quarvel/core/utils/pure";

export const bottomNavigationTestId = getGeneratedTestID("AppTabBar");
export const tabContainerTestId = getGeneratedTestID("tabContainer");
export const badgeDotIndicatorTestId = getGeneratedTestID("badgeDotIndicator");
export const floatingTabBarTestId = getGeneratedTestID("FloatingTabBar");
export const floatingTabBarChatTestId = getGeneratedTestID("FloatingTabBarChat");
export const chatDotIndicatorTestId = getGeneratedTestID("chatDotIndicator");
export const floatingChatIconWrapper = getGeneratedTestID("floatingChatIconWrapper");
