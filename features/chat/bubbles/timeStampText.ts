import { Tempo } from "@quarvel/core/utils/pure";

export type Timestamp = number | string | Date | null | undefined;

/** In the device's zone; nothing for a time that cannot be read. */
export function timeStampText(timestamp: Timestamp, isChatHistory = false): string | undefined {
  const time = Tempo(timestamp ?? null);
  return time.isValid() ? time.format(isChatHistory ? "M/D hh:mm A" : "hh:mm A") : undefined;
}
