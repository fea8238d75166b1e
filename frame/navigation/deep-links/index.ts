export { REFERRER_QUERY_PARAMETER_NAME, sendDeepLinkAnalytics } from "./deepLinkAnalytics";
export { getDeepLinksItem } from "./deepLinksItem";
export {
  addPPODeeplinkParamUrl,
  buildSeoUpgradeDeviceWebviewLink,
  buildUpgradeDeviceNativeLink,
  getUpgradableDeviceSkuid,
  getUpgradableDevices,
  isSupportedUpgradableDevice,
  isUserEligibleForDeviceUpgrade,
} from "./deviceUpgrade";
export { externalLink } from "./externalLink";
export type { ExternalLinkHandler } from "./handler";
export { getExternalLinkHandler } from "./handlerChain";
export { NativeDeepLinksHandler } from "./nativeDeepLinksHandler";
export { checkIfUserLoggedInAndPromptIfNot, manageLoginStateTransition } from "./signInPrompt";
