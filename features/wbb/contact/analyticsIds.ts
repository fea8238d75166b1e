import type { WbbAnalyticIds } from "@quarvel/features/wbb/analytics";
import {
  type MissingInfoSuccessToastMsgs,
  WbbAnalyticsComponentIds,
  WbbAnalyticsPageIds,
} from "@quarvel/features/wbb/names";

const { MissingInfo, MissingInfoPinVerification, Checkout } = WbbAnalyticsPageIds;
const { XClose, NewPhone, DragGesture } = WbbAnalyticsComponentIds.MissingInfo;

const link =
  (componentId: string) =>
  (destinationPageId: string): WbbAnalyticIds => ({ pageId: MissingInfo, componentId, destinationPageId });

export const createCloseButtonLinkClickAnalyticIDs = link(XClose);
export const createGestureCloseLinkClickAnalyticIDs = link(DragGesture);
export const createAddNewNumberButtonLinkClickAnalyticIDs = () => link(NewPhone)(MissingInfo);

const outcomeOf = (isOk: boolean, isSuccess: boolean) => ({
  statusCode: isOk ? "0" : "error code",
  successFlag: isSuccess ? "1" : "0",
});

export const createSaveMissingInfoSubmitEventAnalyticIDs = (
  isOk: boolean,
  isSuccess: boolean,
  missingAttribute: MissingInfoSuccessToastMsgs,
): WbbAnalyticIds => ({
  pageId: MissingInfo,
  eventId: "save",
  destinationPageId: Checkout,
  extraOptionalData: { ...outcomeOf(isOk, isSuccess), missingAttribute },
});

export const createInfoVerificationSubmitEventAnalyticIDs = (
  isOk: boolean,
  isSuccess: boolean,
): WbbAnalyticIds => ({
  pageId: MissingInfoPinVerification,
  eventId: WbbAnalyticsComponentIds.MissingInfoPinVerification.EmailVerification,
  destinationPageId: Checkout,
  extraOptionalData: outcomeOf(isOk, isSuccess),
});
