import { logger } from "@quarvel/core/logger";

/** The web part's log. Its reports take names and bare addresses: never data, queries or whole messages. */
export const webLogger = {
  info: (text: string, ...detail: unknown[]) => logger.info(text, ...detail),
  error: (text: string, ...detail: unknown[]) => logger.error(text, ...detail),
  reportWebviewOpened: () => logger.info("Web view opened"),
  reportWebviewClosed: () => logger.info("Web view closed"),
  reportWebviewUrl: (addressWithoutQuery: string) => logger.info(`Web view shows ${addressWithoutQuery}`),
  reportWebviewMessage: (moduleAndFunction: string) => logger.info(`Web view message ${moduleAndFunction}`),
};
