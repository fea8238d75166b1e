/**
 * Supplies the English status labels, keyed by the string values of `DeviceStatus`.
 */
export const en = {
  deviceStatus: {
    upgradeReady: "Ready for an upgrade",
    turnInReady: "Ready to turn in",
    suspended: "Suspended",
    offerAvailable: "Offer available",
    pendingActivation: "Activation pending",
  },
};
