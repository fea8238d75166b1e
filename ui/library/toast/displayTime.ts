import type { ToastRecord } from "@quarvel/ui/library/toast-model";

const DISPLAY_MS = 5000;
/** A screen reader first says the toast, and then has to be led to its button. */
const HEARD_MS = 10_000;

/** How long a toast stays; without an answer it waits for the customer. */
export function displayMs(toast: ToastRecord, isScreenReaderOn = false): number | undefined {
  const waits = toast.showCloseButton || toast.linkText || toast.onLinkPress;
  if (waits && !toast.toastCustomTimeout) return undefined;
  const ms = toast.toastCustomTimeout ? toast.toastCustomTimeout * 1000 : DISPLAY_MS;
  return isScreenReaderOn && (toast.action || toast.onLinkPress) ? Math.max(ms, HEARD_MS) : ms;
}
