import { logger } from "@quarvel/core/logger";
import { getErrorMessage } from "@quarvel/core/utils/pure";
import { openPhone } from "@quarvel/core/utils/urls";
import { canOpen, open } from "@quarvel/platform/links";
import { ToastIconType } from "@quarvel/ui/library/toast-model";
import { text } from "./texts";

async function say(title: string, advice?: string): Promise<void> {
  // Links are followed from the first page on, which needs no toasts.
  const { showToast } = await import("@quarvel/ui/library/toast");
  showToast({ title, text: advice, iconType: ToastIconType.WARNING });
}

export const sayNotOpened = () => say(text("otherApps.notOpened"));

/** For a document that could not be written. */
export const sayNotShared = () => say(text("otherApps.notShared"), text("otherApps.needsSpace"));

/** Hands an address to the browser, the dialler, the mail or another app, and says so where this device has none for it. */
export async function openOutside(url: string): Promise<void> {
  if (/^tel:/i.test(url)) return openPhone(url);
  if (!(await canOpen(url))) return sayNotOpened();
  // Without the address, which may be personal. Whoever changes their mind at the system's question is told nothing.
  await open(url).catch((error) => logger.warn("openOutside failed", getErrorMessage(error).replace(url, "")));
}
