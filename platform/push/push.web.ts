import { phoneSituation } from "@quarvel/platform/phone-situation";
import type { PushMessage } from "./types";

const nothing = () => {};

/** The browser build gets no push messages, but a token to register with. */
export async function pushToken(): Promise<string | undefined> {
  return (await phoneSituation()).pushToken || undefined;
}

export function onPushToken(_listener: (token: string) => void): () => void {
  return nothing;
}

export function onPushMessage(_listener: (message: PushMessage) => void): () => void {
  return nothing;
}

export function onPushPressed(_listener: (message: PushMessage) => void): () => void {
  return nothing;
}

export async function setBadgeCount(_count: number): Promise<void> {}
