export { followPushes, onPushToken, pushToken } from "./push";
