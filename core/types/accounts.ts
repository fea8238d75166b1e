/**
 * Gives each set of strings a constant and a type under one name, so `ServiceType.FIBER` is a
 * value and `ServiceType` the union of the values.
 */
export const ServiceType = {
  WIRELESS: "wireless",
  WIRELESS_BROADBAND: "wirelessbroadband",
  FIBER: "fiber",
} as const;
export type ServiceType = (typeof ServiceType)[keyof typeof ServiceType];

export const VisitorType = { GUEST: "guest", LINE_LEVEL: "line_level", REGISTERED: "registered" } as const;
export type VisitorType = (typeof VisitorType)[keyof typeof VisitorType];

export const WalStatus = { LOCKED: "LOCKED", UNLOCKED: "UNLOCKED" } as const;
export type WalStatus = (typeof WalStatus)[keyof typeof WalStatus];
