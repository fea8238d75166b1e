import { HttpStatusCode, isClientErrorStatusCode, isSuccessStatusCode } from "@quarvel/core/network";
import { sessionValue } from "@quarvel/core/session";
import { showToast, ToastIconType } from "@quarvel/ui/library/toast";
import type { RequestStatus } from "./loading";
import { text } from "./texts";

const HARD_FROM_FAILURE = 3;

const errorCounter = sessionValue(() => 0);

export function handleErrorResponseToStatusCode(status: RequestStatus): number {
  if (typeof status === "number") return status;
  return status === "PARSING_ERROR"
    ? HttpStatusCode.BAD_REQUEST_400
    : HttpStatusCode.INTERNAL_SERVER_ERROR_500;
}

export function resetErrorCounter(): void {
  errorCounter.value = 0;
}

/** Tells of each failure while messages are on screen; it stops inviting another try when none is likely to help. */
export function reportOutcome(status: RequestStatus, attempt: "reload" | "change" | "maybeChanged") {
  const statusCode = handleErrorResponseToStatusCode(status);
  if (isSuccessStatusCode(statusCode)) return resetErrorCounter();
  errorCounter.value++;
  const isHard = isClientErrorStatusCode(statusCode) || errorCounter.value >= HARD_FROM_FAILURE;
  const advice = text(isHard ? "messageCenter.toast.hardErrorText" : "messageCenter.toast.softErrorText");
  showToast({
    title: `${text(`messageCenter.toast.${attempt}`)} ${advice}`,
    iconType: isHard ? ToastIconType.URGENT : ToastIconType.WARNING,
    showCloseButton: false,
  });
}
