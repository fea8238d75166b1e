export { RedirectionType as HandoffType } from "@quarvel/frame/web/types";
export { isLinkSupported, type NavigateToUrlOptions } from "./buildLink";
export { CTAActionTypes, CTAParamTypes, type NavigationAction, opensWebPage } from "./navigationActions";
export { onUnhandledNavigation, openSupportPage } from "./supportFallback";
export { type UrlNavigationConsumer, urlNavigationHandler } from "./urlNavigationHandler";
