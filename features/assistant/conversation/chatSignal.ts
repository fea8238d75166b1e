import { sessionValue } from "@quarvel/core/session";

const requests = sessionValue(() => new AbortController());

/** Shared by all requests of one chat: a further question must not cut off a payment. */
export const getChatAPISignal = (): AbortSignal => requests.value.signal;

export function abortChatAPICall(): void {
  requests.value.abort();
  requests.value = new AbortController();
}
