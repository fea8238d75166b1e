import { featureFlagsManager } from "@quarvel/core/flags";
import { translate } from "@quarvel/core/i18n";
import { failureFate, refusalRecordOf } from "@quarvel/core/network";
import { failureWords } from "@quarvel/frame/failure-words";
import { showToastOfPage } from "@quarvel/frame/navigation/page-toast";
import { showToast, ToastIconType, type ToastRecord } from "@quarvel/ui/library/toast";

const ICONS = {
  success: { newer: ToastIconType.SUCCESS, classic: ToastIconType.SUCCESS },
  /** Another try may work. */
  warning: { newer: ToastIconType.WARNING, classic: ToastIconType.ERROR_ALERT_ICON },
  error: { newer: ToastIconType.URGENT, classic: ToastIconType.ERROR },
};

/** A toast in the look of the payment pages. What the record says wins. */
export function showPaymentToast(kind: keyof typeof ICONS, toast: ToastRecord): void {
  const isNewer = featureFlagsManager.getFeatureFlag("SVC_ENABLE_ACCOUNT_LANDER");
  const { newer, classic } = ICONS[kind];
  // After a failure the second line says what to do, so the toast waits to be closed.
  const hasAdvice = kind !== "success" && Boolean(toast.text);
  const show = hasAdvice && !toast.toastCustomTimeout ? showToastOfPage : showToast;
  show({ iconType: isNewer ? newer : classic, showCloseButton: !isNewer || hasAdvice, ...toast });
}

export function showGeneralErrorToast(): void {
  const [title, text] = [translate("errorMessage.text"), translate("errorMessage.subText")];
  // Nothing here waits for an answer: a single line goes by itself and leaves the page below free.
  const isBrief = featureFlagsManager.getFeatureFlag("SVC_ZIDARUDU_TOAST");
  showPaymentToast("warning", isBrief ? { title: `${title}. ${text}` } : { title, text });
}

export const showOfflineToast = () => showPaymentToast("warning", failureWords("unsent"));

interface FailureWords {
  /** The back end said no. */
  errorTitle?: string;
  errorText?: string;
  /** Nothing was made, and another try may help. */
  warningTitle?: string;
  warningText?: string;
  /** Nobody knows whether it was made. */
  openTitle?: string;
  openText?: string;
}

/** The payment services' messages are for customers, also without a title. */
function refusedWords(error: unknown, { errorTitle, errorText }: FailureWords) {
  const said = refusalRecordOf(error);
  return {
    title: said.errorTitle || errorTitle,
    text: said.errorMessage || failureWords("refused", error)?.text || errorText,
  };
}

/** Says what has become of a change that failed. */
export function showNetworkErrorToast(error: unknown, words: FailureWords): void {
  const unknown = failureWords("unknown");
  const toasts = {
    refused: refusedWords(error, words),
    notMade: { title: words.warningTitle, text: words.warningText },
    unknown: { title: words.openTitle ?? unknown.title, text: words.openText ?? unknown.text },
  };
  const fate = failureFate(error);
  if (fate === "unsent") showOfflineToast();
  else showPaymentToast(fate === "refused" ? "error" : "warning", toasts[fate]);
}
