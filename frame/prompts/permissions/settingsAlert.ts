import { logger } from "@quarvel/core/logger";
import { getErrorMessage, IS_WEB } from "@quarvel/core/utils/pure";
import { showAlert } from "@quarvel/platform/alert";
import { openAppSettings } from "@quarvel/platform/links";
import { translate } from "./texts";

/** Explains what is missing and offers the way to the settings; answers whether it was taken. */
export async function offerSettings(title: string, message: string): Promise<boolean> {
  if (IS_WEB) return showAlert({ title, message: `${message} ${translate("permissions.browserSettings")}` });
  const isWanted = await showAlert({
    title,
    message,
    action: translate("permissions.openSettings"),
    dismiss: translate("permissions.notNow"),
  });
  if (isWanted) {
    await openAppSettings().catch((error) => logger.warn("Opening settings failed", getErrorMessage(error)));
  }
  return isWanted;
}

export function openPermissionsNeededAlert(text: string): void {
  void offerSettings(translate("permissions.neededTitle"), text);
}

export const openCameraPermissionsNeededAlert = openPermissionsNeededAlert;

/** Serves the link to the app's settings, whatever else the link says. */
export function openSettingsPopup(_link?: unknown): void {
  void offerSettings(translate("permissions.settingsTitle"), translate("permissions.settingsMessage"));
}
