import { duringSession, onSessionEnd } from "@quarvel/core/session";

// A chat lasts until it is ended or begun anew, or until its customer leaves.
let current = new AbortController();
const listeners = new Set<() => void>();

/** The outcome of `pending`, unless the chat is over by then: then it never settles. */
export const duringChat = <Value>(pending: Promise<Value>) => duringSession(pending, current.signal);

/** For modules that remember something of a chat. */
export const onChatOver = (listener: () => void) => void listeners.add(listener);

export function dropChat() {
  current.abort();
  current = new AbortController();
  for (const listener of listeners) listener();
}

onSessionEnd(dropChat);
