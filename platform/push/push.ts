import type { PushMessage } from "./types";

/** The address of this installation for push messages; nothing where there are none. */
export declare function pushToken(): Promise<string | undefined>;
export declare function onPushToken(listener: (token: string) => void): () => void;
/** A message that arrives while the app is open. */
export declare function onPushMessage(listener: (message: PushMessage) => void): () => void;
/** A message that the customer pressed, the one that started the app included. */
export declare function onPushPressed(listener: (message: PushMessage) => void): () => void;
export declare function setBadgeCount(count: number): Promise<void>;
