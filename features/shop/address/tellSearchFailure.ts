import { getStatusCode } from "@quarvel/core/network";
import { showToast, ToastIconType } from "@quarvel/ui/library/toast";
import { text } from "./texts";

/** The service may be out of order for a moment, or not take what was typed. The address can be typed whole either way. */
export function tellSearchFailure(error: Error): void {
  const isOutOfOrder = getStatusCode(error) >= 500;
  showToast({
    title: text(isOutOfOrder ? "shopAddress.failedTitle" : "shopAddress.refusedTitle"),
    text: text(isOutOfOrder ? "shopAddress.failedText" : "shopAddress.refusedText"),
    iconType: isOutOfOrder ? ToastIconType.ERROR : ToastIconType.ERROR_ALERT_ICON,
  });
}
