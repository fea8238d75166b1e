import { logger } from "@quarvel/core/logger";

const told = new Set<string>();

/** Nothing shows where nobody draws a card: the log alone says that the server and the app name it otherwise. */
export function tellUnknownCard(name: string): void {
  if (told.has(name)) return;
  told.add(name);
  logger.warn("Nobody draws the card", name);
}
