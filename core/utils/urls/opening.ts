import { logger } from "@quarvel/core/logger";
import { getErrorMessage } from "@quarvel/core/utils/pure";
import { canOpen, open } from "@quarvel/platform/links";

/** Whether an app on this device opens the address. */
export const canOpenDeepUrl = (url: string): Promise<boolean> => canOpen(url);

/** Opens another app where it is installed, otherwise a page such as its place in the store. */
export async function deepLinkCallback(fallbackUrl: string, appUrl?: string): Promise<void> {
  await open(appUrl && (await canOpen(appUrl)) ? appUrl : fallbackUrl);
}

/** Opens the dialler with a number, which may come as a "tel:" link. */
export function openPhone(number: string): void {
  const dialled = number.replace(/^tel:/i, "").replace(/[^\d+*#,;]/g, "");
  open(`tel:${dialled}`).catch((error) => logger.warn("openPhone failed", getErrorMessage(error)));
}
