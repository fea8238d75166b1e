import { isStatusCode4xx } from "@quarvel/core/network";
import { type ToastFunctions, ToastIconType } from "@quarvel/ui/library/toast";
import type { RingmoatSettingsTexts } from "./ringmoat";

const MAX_RETRIES = 2;
/** With its close button it would otherwise stay, on whatever page the customer is by then. */
const SUCCESS_SECONDS = 5;

interface SaveOutcome<Request> {
  /** The error of each request; none where it succeeded. */
  results: readonly unknown[];
  requests: Request[];
  ringmoatSettings: RingmoatSettingsTexts;
  /** How often saving has failed in a row; lives with the one who saves. */
  failures: { count: number };
  onRetryPress: (requests: Request[]) => void;
}

type Toasts = Pick<ToastFunctions, "showToastGeneralMessage" | "showToastWithButton" | "showToastSuccess">;

/** Tells the customer how a save went, and offers another try while one may help. */
export function handleSaveSettings<Request>({
  results,
  requests,
  ringmoatSettings: texts,
  failures,
  onRetryPress,
  ...toasts
}: SaveOutcome<Request> & Toasts): void {
  const error = results.find(Boolean);
  if (!error) {
    failures.count = 0;
    toasts.showToastSuccess({
      title: texts.successMessage,
      showCloseButton: true,
      toastCustomTimeout: SUCCESS_SECONDS,
    });
  } else if (isStatusCode4xx(error) || failures.count >= MAX_RETRIES) {
    toasts.showToastGeneralMessage({
      title: texts.errorTitle,
      text: texts.errorMessage,
      iconType: ToastIconType.URGENT,
      showCloseButton: true,
    });
  } else {
    failures.count++;
    toasts.showToastWithButton({
      title: texts.tryAgainErrorTitle,
      text: texts.tryAgainErrorMessage,
      iconType: ToastIconType.ERROR_ALERT_ICON,
      linkText: texts.tryAgainAction,
      onLinkPress: () => onRetryPress(requests),
      showCloseButton: false,
    });
  }
}
