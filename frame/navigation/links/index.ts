export { NativeUrl } from "@quarvel/core/types";
export { getAnalyticsDestinationUrl } from "./analyticsDestinationUrl";
export { isBillPaymentDeepLink } from "./deepLinks";
export { describeLink } from "./describeLink";
export {
  type LinkDescriptor,
  LinkType,
  type LoadRequest,
  NativeRouterActionName,
} from "./linkDescriptor";
export type { LoginPort } from "./loginPort";
export { NATIVE_DISMISS, NATIVE_SCHEME } from "./nativeUrl";
