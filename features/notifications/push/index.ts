export { currentDeviceToken } from "./deviceToken";
export { pushNotificationRegistrationHandler } from "./PushNotificationRegistrationHandler";
export type { RegistrationBody } from "./pushService";
