import { logger } from "@quarvel/core/logger";
import { getErrorMessage, until } from "@quarvel/core/utils/pure";
import { openPhone } from "@quarvel/core/utils/urls";
import { canOpen, open } from "@quarvel/platform/links";

// The first page can follow links, and needs neither toasts nor these words.
const words = () => import("./say");

export const sayNotOpened = async () => (await words()).notOpened();

/** For a document that could not be written. */
export const sayNotShared = async () => (await words()).notShared();

/** Hands an address to the browser, the dialler, the mail or another app, and says so where this device has none for it. */
export async function openOutside(url: string): Promise<void> {
  if (/^tel:/i.test(url)) return openPhone(url);
  const [error] = await until(open(url));
  if (!error) return;
  // Without the address, which may be personal.
  logger.warn("openOutside failed", getErrorMessage(error).replace(url, ""));
  // Asked only now, as phones deny each app that this build hasn't declared. Whoever has changed their mind at the
  // system's question is told nothing.
  if (!(await canOpen(url))) await sayNotOpened();
}
