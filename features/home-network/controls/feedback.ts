/*
 * Tells the customer and the analytics how a change to a device went. The toast functions choose
 * their words, from the server's labels where there are some, and pass them to `tell`. The two
 * priority functions only return a heading and a text and show nothing themselves. Block toasts
 * and block reports need the status from before the change, because it decides between block and
 * unblock.
 */
import { AnalyticsManager, LinkPosition } from "@quarvel/core/analytics";
import { mayHaveArrived } from "@quarvel/core/network";
import { replaceBracketsWithValue } from "@quarvel/core/utils/pure";
import { formResponseStatus, getDomivoPageUrl } from "@quarvel/features/home-network/analytics";
import type { DeviceLabels } from "@quarvel/features/home-network/cards";
import { ConnectedDeviceStatus, EventCode } from "@quarvel/features/home-network/names";
import { failureWords } from "@quarvel/frame/failure-words";
import { InternetStackScreenName } from "@quarvel/frame/navigation/screen-names";
import { showToast, ToastIconType } from "@quarvel/ui/library/toast";
import { text } from "./texts";

/**
 * Drops a toast that has neither title nor text, which is what keeps a success quiet while its
 * labels are missing. The parameter `text` hides the imported function of that name in here.
 */
function tell(iconType: ToastIconType, title?: string, text?: string) {
  if (title || text) showToast({ iconType, title, text });
}

/** Until the server's labels are there a success shows on the page alone; a failure has words of its own. */
export function showOutcomeToast(success: boolean, title?: string, body?: string) {
  // One label is enough for a failure to be shown with the server's words; the words of its own
  // step in only when title and body are both missing.
  if (success) tell(ToastIconType.SUCCESS, title, body);
  else if (title || body) tell(ToastIconType.ERROR_ALERT_ICON, title, body);
  else
    tell(
      ToastIconType.ERROR_ALERT_ICON,
      text("homeControls.failure.title"),
      text("homeControls.failure.text"),
    );
}

export function handleToastResponse(isPause: boolean, success: boolean, labels: DeviceLabels = {}) {
  // A failed pause and a failed resume share the same words, so `isPause` matters for a success
  // alone.
  if (!success) return showOutcomeToast(false, labels.somethingWrongOurEnd, labels.pleaseTryAgainLater);
  showOutcomeToast(true, isPause ? labels.internetPauseSuccess : labels.internetResumeSuccess);
}

/**
 * `wasBlocked` is the state before the change, so true means an unblock: with `success` false it
 * gives `unblockUnsuccessfulText`.
 */
export function getBlockToastMessage(success: boolean, wasBlocked: boolean, labels: DeviceLabels = {}) {
  if (wasBlocked) return success ? labels.unblockSuccessfulText : labels.unblockUnsuccessfulText;
  return success ? labels.blockSuccessfulText : labels.blockUnsuccessfulText;
}

export function showBlockToast(
  success: boolean,
  previousStatus: ConnectedDeviceStatus,
  deviceName: string,
  labels?: DeviceLabels,
) {
  const message = getBlockToastMessage(success, previousStatus === ConnectedDeviceStatus.BLOCKED, labels);
  showOutcomeToast(success, replaceBracketsWithValue(message, deviceName));
}

/** The page shows nothing of a refusal, so it has words of its own until the server's labels are there. */
export const showLimitToast = (kind: "pause" | "block", template: string | undefined, limit: number) =>
  tell(
    ToastIconType.ERROR_ALERT_ICON,
    "",
    (template || text(`homeControls.limit.${kind}`)).replace("[[X]]", String(limit)),
  );

export const showInfoToast = (title?: string, text?: string) => tell(ToastIconType.INFO, title, text);

/** Heading and text of a change of priority. */
export function getHeaderandBody(
  labels: DeviceLabels | undefined,
  isDeprioritize: boolean,
  isEnded: boolean,
  value: string,
): [header: string, text: string] {
  const fill = (key: Exclude<keyof DeviceLabels, "pauseDurationButtons">) =>
    replaceBracketsWithValue(labels?.[key], value);
  // `isEnded` means that the change went through, in either direction. Taking priority away with
  // `isEnded` false therefore gives the "deprioritizeFailed" pair.
  if (isDeprioritize) {
    return isEnded
      ? [fill("deprioritizationEndedHeader"), fill("deprioritizationEndedText")]
      : [fill("deprioritizeFailedModalHeader"), fill("deprioritizeFailedModalText")];
  }
  return isEnded
    ? [fill("prioritizationEndedHeader"), fill("prioritizationEndedText")]
    : [fill("prioritizationFailedHeader"), fill("prioritizationFailedText")];
}

/** The same of a change that has failed, or hasn't. */
export function priorityWords(
  labels: DeviceLabels | undefined,
  isDeprioritize: boolean,
  error: Error | undefined,
  value: string,
): [header: string, text: string] {
  const [header, body] = getHeaderandBody(labels, isDeprioritize, !error, value);
  if (!error) return [header, body];
  // An error after which the change may still have been made must not be called a refusal, so it
  // gets the words for an unknown outcome.
  const words = mayHaveArrived(error) ? failureWords("unknown") : failureWords("refused", error);
  // Title and text fall back separately, so a heading from the failure words can stand above a
  // text from the labels.
  return [words?.title ?? header, words?.text ?? body];
}

const onDevicePage = (linkName: string) => ({
  linkDestinationUrl: getDomivoPageUrl(InternetStackScreenName.DEVICE_DETAILS),
  linkName,
  linkPosition: LinkPosition.BODY,
});

/** Of a device's resume; its pause is reported by the sheet. */
export function sendPauseFormresponse(success: boolean, linkName: string) {
  // The status code stays as `formResponseStatus` gives it, unlike in the report of a block.
  AnalyticsManager.sendRNFormResponse({
    ...onDevicePage(linkName),
    ...formResponseStatus(success),
    eventCode: EventCode.resumeDevice,
  });
}

export function sendBlockFormResponse(
  success: boolean,
  previousStatus: ConnectedDeviceStatus,
  linkName: string,
) {
  // `statusCode` has to come after the spread of `formResponseStatus`, or the code from there
  // would replace "0" and "400".
  AnalyticsManager.sendRNFormResponse({
    ...onDevicePage(linkName),
    ...formResponseStatus(success),
    statusCode: success ? "0" : "400",
    eventCode:
      previousStatus === ConnectedDeviceStatus.BLOCKED
        ? "myQuarvel_SupportInternet_Device_Unblock_Submit"
        : "myQuarvel_SupportInternet_Device_Block_Submit",
  });
}
