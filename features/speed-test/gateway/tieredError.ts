/*
 * Counts the failures of each speed test step in session state and turns each one into a toast.
 * The gateway run calls handleTieredError when a step fails and learns from the answer whether to
 * give up. Until then the toast is a mild one; the final failure brings the message that the
 * gateway can't be reached.
 */
import { AnalyticsManager } from "@quarvel/core/analytics";
import { sessionValue } from "@quarvel/core/session";
import { getAppSelector } from "@quarvel/core/store";
import type { MetricType } from "@quarvel/features/speed-test/names";
import { SpeedTestModule } from "@quarvel/features/speed-test/navigation";
import { selectSpeedTestHistoryLabels, speedTestClick } from "@quarvel/features/speed-test/state";
import { showToastOfPage } from "@quarvel/frame/navigation/page-toast";
import { ToastIconType, type ToastRecord } from "@quarvel/ui/library/toast";
import type { GatewayRunOptions } from "./gatewayTest";

const NONE = { download: 0, upload: 0 };
/**
 * The count before the failure is compared, so the first and second failures (0 and 1 before) are
 * not final and the third (2 before) is.
 */
const FAILURES_BEFORE_FINAL = 2;

/** They outlast a run, so that trying again and again comes to an end. */
const retryAttempts = sessionValue(() => NONE);

export function forgetFailures(step: MetricType): void {
  retryAttempts.value = { ...retryAttempts.value, [step]: 0 };
}

/** Counts a step's failure and tells who sees its page. Answers whether it is the final one, after which counting begins anew. */
export function handleTieredError(step: MetricType, options: GatewayRunOptions): boolean {
  const before = retryAttempts.value[step];
  const isFinal = before >= FAILURES_BEFORE_FINAL;
  // The final failure clears both steps' counts, not just this one's. Counting comes before the
  // toast and happens even when nobody sees the page.
  retryAttempts.value = isFinal ? NONE : { ...retryAttempts.value, [step]: before + 1 };
  // A caller without isSeen counts as being seen.
  if (options.isSeen?.() ?? true)
    showToastOfPage({ show: true, showCloseButton: true, ...toastOf(isFinal, options) });
  return isFinal;
}

function toastOf(isFinal: boolean, { ban, isZidarudu, isOwnedByScreen }: GatewayRunOptions): ToastRecord {
  const labels = getAppSelector(selectSpeedTestHistoryLabels);
  const toast: ToastRecord = isFinal
    ? {
        text: labels.errorCantReachGatewayToastMsg,
        iconType: isOwnedByScreen ? ToastIconType.ERROR : ToastIconType.URGENT,
      }
    : { text: labels.errorSomethingWrong, iconType: ToastIconType.ERROR_ALERT_ICON };
  if (!isZidarudu) return toast;

  const onClose = () => AnalyticsManager.sendRNLinkClick(speedTestClick("Error_Close", "gateway"));
  // The final toast offers no link for trying again, only the close click is recorded.
  if (isFinal) return { ...toast, onClose };
  return {
    ...toast,
    onClose,
    text: labels.errorZidaruduMsg,
    linkText: labels.errorZidaRuduDescription,
    linkTextBottomPosition: true,
    onLinkPress() {
      AnalyticsManager.sendRNLinkClick(speedTestClick("Please_Try_Again", "gateway"));
      SpeedTestModule.navigateToGatewaySpeedTest({ ban });
    },
  };
}
