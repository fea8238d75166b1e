export {
  sendAutomaticLogoutAnalyticsEvent,
  sendLoginCompleteAnalyticsEvent,
} from "./loginEvents";
export { sendGotoDashboardLinkClick, sendSignInLinkClick, sendSignUpLinkClick } from "./signInClicks";
