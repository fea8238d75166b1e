import { ToastIconType } from "./toastRecord";

/** A client error cannot be mended by trying again; the newer look paints both kinds louder. */
export function getNetworkErrorToastIconType(isClientError: boolean, isNewerLook: boolean): ToastIconType {
  if (isNewerLook) return isClientError ? ToastIconType.URGENT : ToastIconType.WARNING;
  return isClientError ? ToastIconType.ERROR : ToastIconType.ERROR_ALERT_ICON;
}
