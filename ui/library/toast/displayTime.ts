import type { ToastRecord } from "@quarvel/ui/library/toast-model";

const DISPLAY_MS = 5000;

/** How long a toast stays; without an answer it waits for the customer. */
export function displayMs(toast: ToastRecord): number | undefined {
  if (toast.toastCustomTimeout) return toast.toastCustomTimeout * 1000;
  const waits = toast.showCloseButton || toast.linkText || toast.onLinkPress;
  return waits ? undefined : DISPLAY_MS;
}
