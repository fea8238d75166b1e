export {
  sendAutomaticLogoutAnalyticsEvent,
  sendLoginCompleteAnalyticsEvent,
  sendSessionFailedAnalyticsEvent,
} from "./loginEvents";
export { sendGotoDashboardLinkClick, sendSignInLinkClick, sendSignUpLinkClick } from "./signInClicks";
export { wholeSecondsSince } from "./wholeSecondsSince";
