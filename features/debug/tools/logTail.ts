import { Live } from "@quarvel/core/config";
import { type LogLine, logger } from "@quarvel/core/logger";

const KEPT = 200;
const lines = new Live<LogLine[]>([]);
let isFollowing = false;

/** The newest lines first, from the first look on. */
export function useLogTail(): LogLine[] {
  if (!isFollowing) {
    isFollowing = true;
    const write = (line: LogLine) => {
      // A line may be written while a screen is drawn.
      queueMicrotask(() => {
        lines.value = [line, ...lines.value].slice(0, KEPT);
      });
    };
    logger.setConfig({ transports: [...logger.getConfig().transports, { write }] });
  }
  return lines.useValue();
}
