import { AnalyticsManager } from "@quarvel/core/analytics";
import { useAppSelector } from "@quarvel/core/store";
import {
  type ByodDeviceDetails,
  byodPDPActions,
  byodPDPDispatch,
  selectByodPurchase,
} from "@quarvel/features/buying/choice";
import {
  digitsOf,
  EID,
  EID_CODE_LENGTH,
  getErrorLabels,
  getErrorSystemEventData,
  getIsStatusCode4xx,
  getSystemEventData,
  IMEI,
  useDeviceId,
  validateDeviceEid,
  validateDeviceImei,
} from "@quarvel/features/buying/device-id";
import { useObstacle } from "@quarvel/features/buying/obstacles";
import { useLeaveWithLine } from "@quarvel/features/buying/to-cart";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import { reportClick } from "@quarvel/frame/pages/plain-page";
import { ValidationState } from "@quarvel/ui/library/inputs/form";
import { RetryPositions, useToastMessage } from "@quarvel/ui/library/toast";
import { useEffect } from "react";
import type { ByodFlowParams } from "../names";
import { text } from "../texts";
import type { DeviceInfo } from "./deviceInfo";

const ERROR_TOAST_AUTO_DISMISS_TIMEOUT_SEC = 5;

const found = (details: ByodDeviceDetails | undefined) =>
  details?.validationState === ValidationState.VALID ? details : undefined;

/** The customer's phone by its two numbers, and the way on once the back end knows it. */
export function useDeviceValidation(info: DeviceInfo, flow: ByodFlowParams | undefined) {
  const { showToastNetworkError } = useToastMessage();
  const { systemEvents, nextButton } = info.analytics ?? {};
  // The later steps may have closed behind the customer: then the site leads back here.
  useLeaveWithLine(useAppSelector(selectByodPurchase).cartItemId?.losgid);

  const answering = (eventCode = "") => ({
    onChecked: (answer: ByodDeviceDetails) =>
      AnalyticsManager.sendRNSystemEvent(getSystemEventData(answer, eventCode)),
    onFailed(error: Error, retry: () => void) {
      const labels = getErrorLabels(info);
      showToastNetworkError({
        error,
        errorLabels: labels,
        actionData: {
          action: retry,
          actionButtonLabel: info.tryAgain,
          actionPosition: RetryPositions.BOTTOM,
        },
        toastCustomTimeout: ERROR_TOAST_AUTO_DISMISS_TIMEOUT_SEC,
        shouldRetry: true,
      });
      const message = getIsStatusCode4xx(error) ? labels.errorText : labels.warningText;
      AnalyticsManager.sendRNSystemEvent(getErrorSystemEventData(error, eventCode, message));
    },
  });

  const imei = useDeviceId<ByodDeviceDetails>({
    ...answering(systemEvents?.imei?.eventCode),
    kind: IMEI,
    check: validateDeviceImei,
    // It belonged to the phone that stood here before. Typed ahead of any phone it waits for its own.
    onChanged: () => phone && eid.clear(),
  });
  const phone = found(imei.details);
  const eid = useDeviceId<ByodDeviceDetails>({
    ...answering(systemEvents?.eid?.eventCode),
    kind: EID,
    check: (digits) => phone && validateDeviceEid(digitsOf(imei.value), phone.imeiType ?? "", digits),
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: asked anew for each phone, not at each drawing
  useEffect(() => {
    if (phone) void eid.retry();
  }, [phone]);

  const esim = found(eid.details);
  /** The carrier may know it by the IMEI. A masked one activates nothing. */
  const knownEid = digitsOf(phone?.eid ?? "").length === EID_CODE_LENGTH ? phone?.eid : undefined;
  const isEidNeeded = !!phone && !phone.physicalSimCompatible && !knownEid;
  const missing = whatIsMissing();
  const tellMissing = useObstacle(missing);

  function whatIsMissing() {
    if ([imei, eid].some(({ state }) => state === "checking")) return text("byod.checking");
    // Of a number that was refused it says why.
    if (!phone) return imei.details?.displayMessage || text("byod.phoneMissing");
    if (eid.value && !esim) return eid.details?.displayMessage || text("byod.eidOpen");
    return isEidNeeded && !esim ? text("byod.eidMissing") : undefined;
  }

  /** What the customer should know of the EID before it can be checked. */
  function hintAtEid() {
    if (eid.isWhole && !imei.isWhole) return text("byod.imeiFirst");
    return isEidNeeded && !eid.value ? text("byod.onlyEsim") : undefined;
  }

  function next() {
    const unchecked = [imei, eid].find(({ state }) => state === "failed");
    if (unchecked) return void unchecked.retry();
    if (missing) return tellMissing();
    reportClick(nextButton);
    const deviceDetails = {
      ...phone,
      ...esim,
      // The other one's is about the EID.
      displayMessage: phone?.displayMessage,
      imei: digitsOf(imei.value),
      eid: esim ? digitsOf(eid.value) : knownEid,
    };
    byodPDPDispatch(byodPDPActions.setDeviceDetails(deviceDetails));
    rootNavigation.navigate("ByodNativePDP", {
      deviceDetails,
      isNonWirelessUser: flow?.isNonWirelessUser,
    });
  }

  return { imei, eid, phone, eidHint: hintAtEid(), isIncomplete: !!missing, next };
}
