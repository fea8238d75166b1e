export { onPushToken, pushToken } from "./push";
