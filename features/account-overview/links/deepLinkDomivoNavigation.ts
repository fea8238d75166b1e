import { settings } from "@quarvel/core/config";
import { logger } from "@quarvel/core/logger";
import { getErrorMessage, IS_IOS } from "@quarvel/core/utils/pure";
import { deepLinkCallback } from "@quarvel/core/utils/urls";
import { DOMIVO_DEEP_LINK_URL } from "./destLink";

export const DOMIVO_APPSTORE_LINK_IOS = settings.domivoAppStoreUrl;
export const DOMIVO_GOOGLE_PLAY_LINK_ANDROID = settings.domivoGooglePlayUrl;

/** Opens a place in Domivo, or its page in the store where it is not installed. Other links are ignored. */
export function deepLinkDomivoNavigation(link?: string): void {
  if (!link?.startsWith(DOMIVO_DEEP_LINK_URL)) return;
  deepLinkCallback(IS_IOS ? DOMIVO_APPSTORE_LINK_IOS : DOMIVO_GOOGLE_PLAY_LINK_ANDROID, link).catch((error) =>
    logger.warn("deepLinkDomivoNavigation failed", getErrorMessage(error)),
  );
}
