export { AnalyticsManager } from "./AnalyticsManager";
export { analyticsModule } from "./analyticsModule";
export { buildErrorMessage, findMissingField } from "./checks/mandatoryFields";
export {
  assignOptionalExtraData,
  createOptionalExtraDataForImpressionClick,
  parseAdobeProductString,
} from "./checks/productString";
export {
  getPrevPageLoadEvent,
  isRepeatedImpression,
  isRepeatedPageLoadEvent,
  resetPreviousAnalyticData,
  updatePagePrevPageLoadData,
  updatePrevImpressionData,
} from "./checks/repeats";
export { supportModel } from "./checks/supportModel";
export {
  getAAExperimentTestSuffix,
  getAAFeatureFlagTestSuffix,
  getMainPageAnalytics,
  SuffixValue,
  sendAATestImpression,
  trackAgnosticABTestSplit,
} from "./experiments";
export { useReportOnFocus, useReportPageOnFocus } from "./focusHooks";
export { AnalyticsHandler, analyticsHandler, type Link } from "./handler/analyticsHandler";
export {
  type ButtonAnalytics,
  type CustomAnalytics,
  sendAnalytics,
  sendLinkClickMainUtil,
} from "./handler/sendAnalytics";
export { AnalyticsMORVASK } from "./pipeline/AnalyticsMORVASK";
export { getTokenCookie } from "./pipeline/cookies";
export { morvask } from "./pipeline/morvask";
export { config } from "./pipeline/settings";
export type {
  AnalyticsConfig,
  AnalyticsItem,
  EventRecord,
  FormResponse,
  Impression,
  ImpressionClick,
  LinkClick,
  OptionalData,
  PageLoad,
  PageModel,
  ReportField,
  SystemEvent,
} from "./types";
export {
  AdbReportingPagePropertyNames,
  AdbReportingUserPropertyNames,
  AdobeReportingEvents,
  addToCardEvents,
  cardUpgradeSubmitEvents,
  EVENTS,
  focusBan,
  OptionalDataFields,
  PRODUCTS,
  pageFunctionCatagory,
  pageInfoFlowCode,
  pageInfoLineOfBusiness,
  pageLoadModalKey,
  pageVisitFields,
  TEMPLATE_INDEX,
  upgradeSubmitEvents,
  userUUID,
} from "./vocabulary/fields";
export { FriendlyName, getFriendlyName, getPageUrl, PageName, PageUrl } from "./vocabulary/pages";
export {
  AnalyticsType,
  BackButton,
  ContentSystem,
  FlowCodeValues,
  HeaderAnalyticsKey,
  isEligibleForUpgrade,
  LineOfBusiness,
  LineOfBusinessValues,
  LinkPosition,
  PageFunctionCategoryName,
  PageFunctionCategoryName as PageFunctionValues,
  SuccessfulStatusCodeAndFlag,
  UpgradeEligibilityStatus,
} from "./vocabulary/values";
export { reportedSheet, type SheetReports, useReportedWindow } from "./windows";
