import { logger } from "@quarvel/core/logger";
import { canOpen, open } from "@quarvel/platform/links";

const HARMLESS = /^(https?|tel|mailto):/i;

/** Hands a card's link to the system. One that would start another app or run a script is ignored. */
export async function openCardLink(url = ""): Promise<void> {
  try {
    if (HARMLESS.test(url) && (await canOpen(url))) await open(url);
  } catch (error) {
    logger.warn("openCardLink failed", error);
  }
}
