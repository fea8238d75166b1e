/**
 * Holds the fixed values around push notifications, each set usable both as an object at run time
 * and as a type.
 */
export const PushNotificationStatus = { ON: "ON", OFF: "OFF" } as const;
export type PushNotificationStatus = (typeof PushNotificationStatus)[keyof typeof PushNotificationStatus];

export const DeviceType = { IOS: "IOS", ANDROID: "ANDROID" } as const;
export type DeviceType = (typeof DeviceType)[keyof typeof DeviceType];

export const CategoryType = { TBD1: "TBD1", TBD2: "TBD2" } as const;
export type CategoryType = (typeof CategoryType)[keyof typeof CategoryType];

export const PushNotificationProviderEnum = { SNS: "SNS", NATIVE: "NATIVE" } as const;
export type PushNotificationProviderEnum =
  (typeof PushNotificationProviderEnum)[keyof typeof PushNotificationProviderEnum];

/**
 * Shares no value with `PushNotificationProviderEnum`, so the compiler refuses a "MOCK" where
 * "SNS" or "NATIVE" is expected.
 */
export const PushNotificationDBProviderEnum = { DB: "DB", MOCK: "MOCK" } as const;
export type PushNotificationDBProviderEnum =
  (typeof PushNotificationDBProviderEnum)[keyof typeof PushNotificationDBProviderEnum];
