export { currentDeviceToken } from "./deviceToken";
export { pushNotificationRegistrationHandler } from "./PushNotificationRegistrationHandler";
export type { LiveActivityUpdateBody, RegistrationBody } from "./pushService";
