/**
 * Turns raw device fields into values for display: a suspension flag and a pause status become one
 * state, and a category becomes an icon name.
 */
export const EquipmentCategory = {
  CAR: "car",
  PHONE: "phone",
  TABLET: "tablet",
  WEARABLE: "wearable",
} as const;

export const DeviceState = {
  ACTIVE: "ACTIVE",
  PAUSE: "PAUSE",
  SUSPEND: "SUSPEND",
  DOWNTIME: "DOWNTIME",
  UNKNOWN: "UNKNOWN",
} as const;
/**
 * The keys can serve as the type because each one equals its value.
 */
export type DeviceState = keyof typeof DeviceState;

export function getDeviceState(isSuspended?: boolean, pauseStatus?: string): DeviceState {
  // Tested first, so a suspended line whose status is "Paused" still gives SUSPEND.
  if (isSuspended) return DeviceState.SUSPEND;
  if (pauseStatus === "Paused") return DeviceState.PAUSE;
  return pauseStatus === "ScheduledPause" ? DeviceState.DOWNTIME : DeviceState.ACTIVE;
}

const CATEGORY_ICONS = new Map<string, string>([
  [EquipmentCategory.CAR, "Car"],
  [EquipmentCategory.TABLET, "Tablet"],
  [EquipmentCategory.WEARABLE, "Smartwatch"],
]);

/**
 * "phone" has no entry in the map and gets the same fallback as an empty or unknown category.
 */
export const mapEquipmentCategoryToMyQuarvelIconName = (category = ""): string =>
  CATEGORY_ICONS.get(category.toLowerCase()) ?? "Smartphone";

/** A bold lead-in and its text, as `FormattedText` reads them. */
export const createFormattedText = (title: string, body: string, hasLineBreak = false): string =>
  `**${title}**${hasLineBreak ? "\n" : ""}${body}`;
