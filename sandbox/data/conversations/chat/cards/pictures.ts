/**
 * Holds the icons that chat cards may show and builds their full addresses from the call's site.
 */
export const ICONS_PATH = "/zavozudevevezo/global/icons/svg";

/** By its path below `ICONS_PATH`, each icon's glyph. */
export const ICON_GLYPHS = {
  "data-network/functional-icon_wireless-network_32.svg": "cell-tower",
  "data-network/functional-icon_wifi_32.svg": "wifi-high",
  "documents/functional-icon_bill_32.svg": "receipt",
  "chat/calendar.svg": "calendar-dots",
  "chat/lock.svg": "lock-simple",
  "chat/phone.svg": "device-mobile",
  "chat/parcel.svg": "package",
};

/**
 * The key type makes a path without a glyph fail to compile.
 */
export const iconUrl = ({ site }: { site: string }, path: keyof typeof ICON_GLYPHS) =>
  `${site}${ICONS_PATH}/${path}`;
