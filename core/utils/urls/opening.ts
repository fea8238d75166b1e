import { logger } from "@quarvel/core/logger";
import { dialledNumber, getErrorMessage } from "@quarvel/core/utils/pure";
import { canOpen, open } from "@quarvel/platform/links";

/** Whether an app on this device opens the address. */
export const canOpenDeepUrl = (url: string): Promise<boolean> => canOpen(url);

/** Opens another app where it is installed, otherwise a page such as its place in the store. */
export async function deepLinkCallback(fallbackUrl: string, appUrl?: string): Promise<void> {
  if (!appUrl) return open(fallbackUrl);
  // After a yes a failure may be the customer's own "Cancel".
  if (await canOpen(appUrl)) return open(appUrl);
  try {
    // Phones say no to every app that the build hasn't declared.
    await open(appUrl);
  } catch {
    await open(fallbackUrl);
  }
}

/** Opens the dialler with a number as people write it, or as a "tel:" link. A device that can't call shows the number. */
export function openPhone(number: string): void {
  dial(dialledNumber(number)).catch((error) => logger.warn("openPhone failed", getErrorMessage(error)));
}

async function dial(number: string): Promise<void> {
  // Android takes a bare "#" for the address's end and drops it.
  const link = `tel:${number.replaceAll("#", "%23")}`;
  // Asked before, as an iPhone's "Cancel" fails like a call that can't be made.
  if (await canOpen(link)) return open(link);
  const { showNumber } = await import("./showNumber");
  await showNumber(number);
}
