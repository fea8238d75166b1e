import { logger } from "@quarvel/core/logger";
import { getErrorMessage, IS_ANDROID, IS_IOS, until } from "@quarvel/core/utils/pure";
import { open, openAppSettings, sendIntent } from "@quarvel/platform/links";

/** Browsers cannot lead there. */
export const canOpenNetworkSettings = IS_ANDROID || IS_IOS;

/** The phone's Wi-Fi settings; where it does not open them, the app's own page in its settings. */
export async function openNetworkSettings(): Promise<void> {
  const [error] = await until(
    IS_ANDROID ? sendIntent("android.settings.WIFI_SETTINGS") : open("App-Prefs:WIFI"),
  );
  if (!error) return;
  logger.info("Can't open URL, defaulting to fallback. Error - ", getErrorMessage(error));
  await until(openAppSettings());
}
