import { logger } from "@quarvel/core/logger";

/** A missing or broken pattern lets everything pass: no text could help the customer past it. */
export function matchesPattern(value: string, pattern: string | undefined): boolean {
  try {
    return new RegExp(pattern ?? "").test(value);
  } catch {
    logger.warn("A card's input has a broken pattern", pattern);
    return true;
  }
}
