import { logger } from "@quarvel/core/logger";
import { getErrorMessage, IS_ANDROID, IS_IOS, until } from "@quarvel/core/utils/pure";
import { openAppSettings, sendIntent } from "@quarvel/platform/links";

/** Browsers cannot lead there. */
export const canOpenNetworkSettings = IS_ANDROID || IS_IOS;

/** Android's Wi-Fi settings; on iPhones, which let no app open these, the app's own page. */
export async function openNetworkSettings(): Promise<void> {
  if (IS_ANDROID) {
    const [error] = await until(sendIntent("android.settings.WIFI_SETTINGS"));
    if (!error) return;
    logger.info("Can't open URL, defaulting to fallback. Error - ", getErrorMessage(error));
  }
  await until(openAppSettings());
}
