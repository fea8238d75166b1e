/**
 * Ties each status name to its string value and derives a union type from those values.
 */
export const DeviceStatus = {
  UPGRADE_READY: "upgradeReady",
  TURN_IN_READY: "turnInReady",
  SUSPENDED: "suspended",
  OFFER_AVAILABLE: "offerAvailable",
  PENDING_ACTIVATION: "pendingActivation",
} as const;
export type DeviceStatus = (typeof DeviceStatus)[keyof typeof DeviceStatus];
