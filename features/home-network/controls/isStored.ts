import { isRecord } from "@quarvel/core/utils/pure";

/** Whether the back end holds what it was sent. It may have added fields, and list things in an order of its own. */
export function isStored(stored: unknown, sent: unknown): boolean {
  if (Array.isArray(sent)) {
    const list = Array.isArray(stored) ? stored : [];
    return list.length === sent.length && sent.every((one) => list.some((other) => isStored(other, one)));
  }
  if (!isRecord(sent)) return stored === sent;
  return isRecord(stored) && Object.entries(sent).every(([key, value]) => isStored(stored[key], value));
}
