/*
 * Runs the IMEI step: it loads the page's texts, has a number checked, and asks for an offer on
 * the phone that this yields. useDeviceId looks after the number and its check; what it returns
 * becomes device, and without a device nothing is sent. A failed offer is kept together with its
 * device, so that it counts for that phone alone. The page receives all of this as one object.
 */
import { AnalyticsManager } from "@quarvel/core/analytics";
import { useSend } from "@quarvel/core/sending";
import {
  askForCamera,
  getErrorLabels,
  getErrorSystemEventData,
  getIsStatusCode4xx,
  getSystemEventData,
  IMEI,
  IMEI_CODE_LENGTH,
  openBarcodeScanner,
  type ScanSettings,
  useDeviceId,
} from "@quarvel/features/buying/device-id";
import {
  setTargetAndGetOffer,
  TradeInFlowRoot,
  TradeInStack,
  type TradeInStepProps,
  useOfferRetry,
} from "@quarvel/features/trade-in/offers";
import { reportClick } from "@quarvel/frame/pages/plain-page";
import { ValidationState } from "@quarvel/ui/library/inputs/form";
import { RetryPositions, useToastMessage } from "@quarvel/ui/library/toast";
import { useRef, useState } from "react";
import { type TradeInImeiDetails, validateTradeInDeviceImei } from "./imeiService";
import { useGetTradeInDeviceImeiQuery } from "./state";
import { imeiLabelsOver } from "./texts";

/** What the page that asks for an IMEI does, in both generations. */
export function useTradeInIMEI({ routeParams }: TradeInStepProps) {
  // Neither goToNextStep nor flowCode is left in flow. Both are handed on by name further down, so
  // that the default flow code is not lost.
  const { goToNextStep, flowCode = TradeInFlowRoot.UpgradeDevice, ...flow } = routeParams;
  const { data: content, isFetching, refetch } = useGetTradeInDeviceImeiQuery(flowCode);
  const { tradeInLabels, analytics } = content ?? {};
  const labels = tradeInLabels && imeiLabelsOver(tradeInLabels);
  const eventCode = analytics?.imeiTypingEventCode ?? "";
  const { showToastNetworkError } = useToastMessage();
  /** The phone for which the partner made no offer: that says nothing about the next one. */
  const [missed, setMissed] = useState<{ device: TradeInImeiDetails; error: Error }>();

  const id = useDeviceId<TradeInImeiDetails>({
    kind: IMEI,
    check: validateTradeInDeviceImei,
    onChecked: (details) => AnalyticsManager.sendRNSystemEvent(getSystemEventData(details, eventCode)),
    onFailed(failure, retry) {
      const errorLabels = getErrorLabels(labels);
      // A 4xx answer, such as 404, is a refusal that the same number would meet again: the toast
      // offers no retry and the error text is reported. Any other failure, such as 503, can be
      // retried and is reported with the warning text.
      const isRefused = getIsStatusCode4xx(failure);
      showToastNetworkError({
        error: failure,
        errorLabels,
        shouldRetry: !isRefused,
        actionData: {
          action: retry,
          actionButtonLabel: labels?.tryAgain,
          actionPosition: RetryPositions.BOTTOM,
        },
      });
      const message = isRefused ? errorLabels.errorText : errorLabels.warningText;
      AnalyticsManager.sendRNSystemEvent(getErrorSystemEventData(failure, eventCode, message));
    },
  });
  const { details } = id;
  /** The phone whose number stands in the field: whoever types on has none. */
  const device = details && details.validationState !== ValidationState.INVALID ? details : undefined;
  const latest = useRef(device);
  // Renewed on every render, so that a request still under way can see which phone stands in the
  // field now, and not just the one it was started with.
  latest.current = device;

  const next = useSend(async () => {
    if (!device) return [undefined, false];
    reportClick(analytics?.continueLinkClick);
    // The result of the check is taken off, so only the phone's own data goes into the offer
    // request.
    const { validationState: _state, displayMessage: _message, ...deviceDetails } = device;
    await setTargetAndGetOffer({
      ...flow,
      flowCode,
      deviceDetails,
      goToNextStep,
      // An undefined error clears the memory; any other is stored with the phone that it belongs
      // to.
      setIsErrorMessage: (error) => setMissed(error && { device, error }),
      // Here device is the one from the moment of the press. If the user has changed the number
      // since, the two are no longer the same object and the answer is not wanted any more.
      isStillWanted: () => latest.current === device,
    });
    return [undefined, true];
  });
  // If the offer for phone A failed and phone B now stands in the field, the devices differ and no
  // error is passed on. With neither a miss nor a device, undefined equals undefined, but the
  // error is undefined as well.
  useOfferRetry(missed?.device === device ? missed?.error : undefined, next.send);

  const scan: ScanSettings = {
    type: "deviceImei",
    title: labels?.scanIMEI ?? "",
    subtitle: labels?.alignFrame ?? "",
    expectedLength: IMEI_CODE_LENGTH,
    analytics: {
      modalPageLoad: analytics?.imeiScanWirelessPageLoadAnalytics,
      systemEventCode: eventCode,
      enterManuallyLinkClick: analytics?.imeiScanLinkClick,
      closeButtonLinkClick: analytics?.closeScanLinkClick,
    },
  };

  async function showImeiScanModal() {
    // Without permission it ends here, so the click is reported only when the scanner is about to
    // open.
    if (!(await askForCamera(labels?.missingCameraPermissionText ?? ""))) return;
    reportClick(analytics?.imeiScanLinkClick);
    await openBarcodeScanner();
  }

  // Loading is over as soon as there is content, so a reload does not hide a page that is already
  // shown. After a failed first load isLoading is false too, and the missing labels are what tells
  // the page.
  return {
    labels,
    isLoading: isFetching && !content,
    reload: refetch,
    id,
    device,
    scan,
    showImeiScanModal,
    onNextCallHyla: next.send,
    isAsking: next.isSending,
    /** To the list of brands. */
    openRegularFlow: () => goToNextStep?.(TradeInStack.SELECT_BRAND_PAGE, { ...flow, flowCode }),
    // Both ways out do nothing if the route params bring no goToNextStep.
    openHelp: () => goToNextStep?.(TradeInStack.HTML_CONTENT, { htmlContent: labels?.imeiHelp }),
  };
}
