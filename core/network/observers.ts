import { maskSecrets } from "@quarvel/core/secrets";

/** One request as testers see it in the cookie overlay. */
export interface NetworkCall {
  url: string;
  requestCookies: string;
  responseCookies: string;
  /** ISO times, which sort as texts. */
  requestTime: string;
  responseTime?: string;
}

type Observer = (call: NetworkCall, answered?: NetworkCall) => void;

const observers = new Set<Observer>();

/** Tells of each request as it leaves, and again with its answer. */
export function observeNetworkCalls(observer: Observer): () => void {
  observers.add(observer);
  return () => observers.delete(observer);
}

export function observed(url: string, requestCookies: string): (responseCookies: string) => void {
  if (observers.size === 0) return () => {};
  const call: NetworkCall = {
    // The gateway takes a new Wi-Fi password as a query parameter.
    url: maskSecrets(url),
    requestCookies,
    responseCookies: "",
    requestTime: new Date().toISOString(),
  };
  for (const tell of observers) tell(call);
  return (responseCookies) => {
    const answered = { ...call, responseCookies, responseTime: new Date().toISOString() };
    for (const tell of observers) tell(call, answered);
  };
}
