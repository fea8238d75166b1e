export { createAppStackNavigator } from "./AppStackNavigator";
export { LinkingHelper } from "./LinkingHelper";
export { linkingConfig } from "./linkingConfig";
export { appLinkingHub, type LinkingFeed, useLinkingFeed } from "./linkingHub";
export type { AppStack, AppStackNavigatorProps } from "./types";
export { STEPS_BACK_AND_TAB, useBackGuard } from "./useBackGuard";
export { useStatusBarAppearance } from "./useStatusBarAppearance";
export { useStayDuring } from "./useStayDuring";
