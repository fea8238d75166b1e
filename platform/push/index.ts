export { onPushMessage, onPushPressed, onPushToken, pushToken, setBadgeCount } from "./push";
export type { PushMessage } from "./types";
