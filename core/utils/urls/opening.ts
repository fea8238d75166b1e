import { logger } from "@quarvel/core/logger";
import { dialledNumber, getErrorMessage } from "@quarvel/core/utils/pure";
import { canOpen, open } from "@quarvel/platform/links";

/** Whether an app on this device opens the address. */
export const canOpenDeepUrl = (url: string): Promise<boolean> => canOpen(url);

/** Opens another app where it is installed, otherwise a page such as its place in the store. */
export async function deepLinkCallback(fallbackUrl: string, appUrl?: string): Promise<void> {
  await open(appUrl && (await canOpen(appUrl)) ? appUrl : fallbackUrl);
}

/** Opens the dialler with a number as people write it, or as a "tel:" link. */
export function openPhone(number: string): void {
  open(`tel:${dialledNumber(number)}`).catch((error) =>
    logger.warn("openPhone failed", getErrorMessage(error)),
  );
}
