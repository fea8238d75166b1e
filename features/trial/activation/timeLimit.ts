import { NETWORK_TIMEOUT } from "@quarvel/core/network";

/** Fails when the outcome takes too long. What is under way goes on, and may still do its work. */
export function within<Value>(limitMs: number, pending: Promise<Value>): Promise<Value> {
  return new Promise((resolve, reject) => {
    const timer = setTimeout(() => reject(new Error(NETWORK_TIMEOUT)), limitMs);
    pending.then(resolve, reject).finally(() => clearTimeout(timer));
  });
}
