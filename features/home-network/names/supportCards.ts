/** What a press on one of the support tools does. */
export const SupportToolsActionType = {
  WIRELESS_REFRESH: "WIRELESS_REFRESH",
  CONNECT_HOTSPOT: "CONNECT_HOTSPOT",
  UNLOCK_DEVICE: "UNLOCK_DEVICE",
  UPGRADE_DEVICE: "UPGRADE_DEVICE",
  REBOOT_ROUTER: "REBOOT_ROUTER",
  SPEED_TEST: "SPEED_TEST",
  CASE_MANAGEMENT: "CASE_MANAGEMENT",
  CASE_CREATION: "CASE_MANAGEMENT_CREATE_TICKETS",
  BROAD_ENTRY_DAAS: "TROUBLESHOOT_WIFI",
} as const;
export type SupportToolsActionType = (typeof SupportToolsActionType)[keyof typeof SupportToolsActionType];

export const ActionTypeDOMIVO = { DEEPLINK: "deepLink", INFO: "info", NAVIGATION: "navigation" } as const;
export type ActionTypeDOMIVO = (typeof ActionTypeDOMIVO)[keyof typeof ActionTypeDOMIVO];

/** The icon of a support card. The back end writes the error's in capitals. */
export const IconType = {
  SUCCESS: "success",
  ERROR: "ERROR",
  WARNING: "warning",
  EQUIPMENT: "equipment",
  WRENCH: "wrench",
  CALENDAR: "calendar",
  GLOBE: "globe",
  WIFI: "wifi",
  THUMBSUP: "thumbsUp",
  WIRELESS_NETWORK: "wirelessNetwork",
  NOWIFI: "wifiOff",
} as const;
export type IconType = (typeof IconType)[keyof typeof IconType];

/** As the gateway's own answer tells it. */
export const RG_STATUS = { online: "online", offline: "offline" } as const;
