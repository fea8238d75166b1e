/**
 * Holds the English texts of the permission alerts; the type of this object also sets the keys the
 * Spanish table needs.
 */
export const en = {
  permissions: {
    neededTitle: "Permission needed",
    openSettings: "Open settings",
    notNow: "Not now",
    settingsTitle: "App settings",
    settingsMessage: "Choose what myQuarvel may use on this device.",
    browserSettings: "You can change this in your browser's site settings.",
    locationOff: "myQuarvel can't see your location. You can turn it on in your settings.",
  },
};
