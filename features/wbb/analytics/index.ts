export {
  getBoostersCardButtonParams,
  getEditPgButtonsParams,
  getMissingInfoLinkParams,
  getPaymentMethodActionSheetParams,
  getPdPgButtonsParams,
  sendWbbTCLinkAnalytics,
  wbbCheckoutButtonParams,
  wbbPdpButtonParams,
} from "./buttons";
export { wbbAnalyticsExtractor } from "./extractor";
export {
  filterWbbOfferItem,
  getAnalyticsCheckoutPaymentDetails,
  getCheckoutAnalyticsItems,
  getItemsForAnalyticsAddToCartSubmitV3,
  sendSubmitCheckoutAnalyticsDataV3,
} from "./items";
export {
  getAnalyticsState,
  getPageLoadParams,
  onChangeStateSendPageLoadAnalytics,
  sendNewCodeLinkClick,
  sendWbbPageAnalytics,
  wbbModal,
  wbbPageLoadOptionalData,
} from "./pages";
export { createStatusCode, DEFAULT_ERROR_STATUS_CODE, NO_ERROR_STATUS_CODE } from "./statusCode";
export { useWbbAnalytics, type WbbAnalyticIds } from "./useWbbAnalytics";
