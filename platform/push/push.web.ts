import { phoneSituation } from "@quarvel/platform/phone-situation";

const nothing = () => {};

/** The browser build gets no push messages, but a token to register with. */
export async function pushToken(): Promise<string | undefined> {
  return (await phoneSituation()).pushToken || undefined;
}

export function onPushToken(_listener: (token: string) => void): () => void {
  return nothing;
}

export async function dismissPushes(): Promise<void> {}

export function followPushes(_open: (url: string) => void, _name: string): void {}
