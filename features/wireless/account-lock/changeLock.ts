/*
 * Sends a lock or unlock to the service and passes on how it went: to the customer as a toast, to
 * analytics as a report and to other pages as a refresh. An outcome comes back as a pair, with
 * either the failure or the change filled in. The words for a failure follow from its fate, and
 * lockFailureToast gives them to other callers too.
 */
import { featureFlagsManager } from "@quarvel/core/flags";
import { logger } from "@quarvel/core/logger";
import { failureFate, getErrorCode, NotMade, NotSent, statusOfFailure } from "@quarvel/core/network";
import { getErrorMessage, type ServiceResult } from "@quarvel/core/utils/pure";
import { failureWords } from "@quarvel/frame/failure-words";
import { realTimeUpdateService, UpdateTriggers } from "@quarvel/frame/pages/real-time-updates";
import {
  getNetworkErrorToastIconType,
  showToast,
  ToastIconType,
  type ToastRecord,
} from "@quarvel/ui/library/toast";
import {
  addDeviceCtnToAnalyticsFormResponse,
  changeSubmitEvent,
  sendAnalyticsFormResponse,
} from "./analytics";
import { type AccountLock, type LockLabels, verbOf } from "./lock";
import { showLock } from "./state";
import { text } from "./texts";
import { updateWalStatus } from "./updateWalStatus";

interface Circumstances {
  labels?: LockLabels;
  deviceCTN?: string;
  entrypointLocation?: string;
  /** Keeps the toast clear of what stands at the screen's foot. */
  toastPlace: Pick<ToastRecord, "bottomTabBarHeight" | "toastPosition">;
}

const reloadOtherPages = () =>
  void realTimeUpdateService.invokeRefresh(UpdateTriggers.ACCOUNT_STATUS_CHANGED_EVENT);

/** Locks or unlocks, and tells the customer and the pages beneath, also when the screen has been left meanwhile. */
export async function changeLock(
  change: AccountLock,
  { labels, deviceCTN = "", entrypointLocation, toastPlace }: Circumstances,
): Promise<ServiceResult<AccountLock>> {
  const event = addDeviceCtnToAnalyticsFormResponse(changeSubmitEvent(change, entrypointLocation), deviceCTN);
  const [failure] = await updateWalStatus([change]);
  if (failure) {
    showToast({ ...lockFailureToast(failure, labels), ...toastPlace });
    // Here the lock may have changed although no answer says so, so the other pages have to look
    // again.
    if (failureFate(failure) === "unknown") reloadOtherPages();
    // A change that never left the phone is neither logged nor reported. The toast has to come
    // before this return, or the customer would learn nothing.
    if (failure instanceof NotSent) return [failure, undefined];
    // NotMade carries the lost answer inside, and the code and message for log and report come
    // from there.
    const error = failure instanceof NotMade ? failure.lostAnswer : failure;
    logger.error("updateWalStatus failed", getErrorCode(error, "WAL"));
    sendAnalyticsFormResponse(false, event, String(statusOfFailure(error)), getErrorMessage(error));
    return [failure, undefined];
  }

  sendAnalyticsFormResponse(true, event);
  // Stored before the refresh, so that the new lock is already known when pages reload and the
  // service may still give the old state.
  showLock(change);
  reloadOtherPages();
  const title = text(`wirelessAccountLock.${verbOf(change)}.done`, { ban: change.ban });
  showToast({ title, iconType: ToastIconType.SUCCESS, ...toastPlace });
  return [undefined, change];
}

/** What every page says of locks that could not be changed. */
export function lockFailureToast(failure: unknown, labels?: LockLabels): ToastRecord {
  const fate = failureFate(failure);
  if (fate === "unknown") return unknownToast();
  return fate === "unsent" ? offlineToast() : failureToast(fate === "refused", labels);
}

/**
 * A function, so that the flag is read for each toast and not once at start-up.
 */
const hasNewerToasts = () => featureFlagsManager.getFeatureFlag("SVC_ZIDARUDU_TOAST");

const unknownToast = (): ToastRecord => ({
  title: text("wirelessAccountLock.unknown.title"),
  text: text("wirelessAccountLock.unknown.text"),
  iconType: ToastIconType.WARNING,
  showCloseButton: hasNewerToasts(),
});

// Its second line says what to do, so the newer toast waits to be closed.
const offlineToast = (): ToastRecord => ({
  ...failureWords("unsent"),
  iconType: ToastIconType.WARNING,
  showCloseButton: hasNewerToasts(),
});

/**
 * The fate and not the exact code picks the pair, so a 409 also gets the labels with 400 in their
 * names. Missing labels become empty texts.
 */
const getErrorLabels = (labels?: LockLabels) => ({
  errorTitle: labels?.toastError400Title ?? "",
  errorText: labels?.toastError400Subtitle ?? "",
  warningTitle: labels?.toastError500Title ?? "",
  warningText: labels?.toastError500Subtitle ?? "",
});

/**
 * An empty title falls back on the app's own words, while the second line may stay empty: a
 * refusal without labels shows only the title.
 */
function failureToast(isRefusal: boolean, labels?: LockLabels): ToastRecord {
  const { errorTitle, errorText, warningTitle, warningText } = getErrorLabels(labels);
  return {
    title: (isRefusal ? errorTitle : warningTitle) || text("wirelessAccountLock.notChanged"),
    text: isRefusal ? errorText : warningText,
    iconType: getNetworkErrorToastIconType(isRefusal, hasNewerToasts()),
    showCloseButton: hasNewerToasts(),
  };
}
