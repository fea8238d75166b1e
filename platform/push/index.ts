export { dismissPushes, followPushes, onPushToken, pushToken } from "./push";
