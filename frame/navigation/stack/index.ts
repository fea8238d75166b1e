export { createAppStackNavigator } from "./AppStackNavigator";
export { LinkingHelper } from "./LinkingHelper";
export { linkingConfig } from "./linkingConfig";
export { appLinkingHub, type LinkingFeed, useLinkingFeed } from "./linkingHub";
export type { AppStack, AppStackNavigatorProps } from "./types";
export { useBackGuard } from "./useBackGuard";
export { useStatusBarAppearance } from "./useStatusBarAppearance";
export { useStayDuring } from "./useStayDuring";
