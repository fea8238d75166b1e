export { domivoAnalytics, getDomivoFriendlyName, getDomivoPageUrl } from "./domivoAnalytics";
export {
  formResponseStatus,
  sendErrorEventAnalytics,
  sendEventAnalytics,
  sendLinkClickAnalytics,
  sendPageLoadAnalytics,
} from "./pageEvents";
export {
  getAlertPageURL,
  getEventCode,
  getFriendlyName,
  getPageByActionType,
  getPageUrl,
  Links,
  Pages,
} from "./pageMap";
