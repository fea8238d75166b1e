import { logger } from "@quarvel/core/logger";

let level = "production";

/** This client's lines in the app's log; the small ones only when it is set to "debug". */
export const Logger = {
  setLogLevel(name: string): void {
    level = name;
  },
  debug(message: string, ...details: unknown[]): void {
    if (level === "debug") logger.debug(message, ...details);
  },
  info: (message: string, ...details: unknown[]): void => logger.info(message, ...details),
  error: (message: string, ...details: unknown[]): void => logger.error(message, ...details),
};
