import { onChatOver } from "./lifetime";

const retries = new Map<string, () => unknown>();

onChatOver(() => retries.clear());

export const rememberRetry = (messageID: string, send: () => unknown) => void retries.set(messageID, send);

/** Sends a failed message again, at the end of the transcript. A second press finds nothing to send. */
export function retryMessage(messageID: string) {
  const send = retries.get(messageID);
  if (!send) return;
  retries.delete(messageID);
  send();
}
