/*
 * Turns the words and numbers that describe an add-on into an icon name and a price text. Both
 * functions depend on their arguments alone and fall back to a default when a value is missing or
 * unknown.
 */
import { formatMoney } from "@quarvel/core/utils/pure";
import type { AddonLink } from "@quarvel/features/wireless/line";

const MONTHLY_COST_UOM = "month";

const ICON_NAMES = {
  HIGH_METER: "HighMeter",
  VEXLON: "Vexlon",
  LUGGAGE: "Luggage",
  HOTSPOT: "Hotspot",
  CLOUD_UPLOAD: "CloudUpload",
  PERSON_GROUP: "PersonGroup",
  VOICE_COMMAND: "VoiceCommand",
  CALL_BLOCKER: "CallBlocker",
  RESTRICTED: "Restricted",
} as const;
export type AddonIconIdentifier = keyof typeof ICON_NAMES;

export interface Addon {
  name?: string;
  description?: string;
  /**
   * The `string & {}` part accepts unknown words, while editors still suggest the known ones.
   */
  icon?: AddonIconIdentifier | (string & {});
  price?: number;
  unitOfMeasure?: string;
  link?: AddonLink;
}

export interface PriceLabels {
  priceSuffix?: string;
  includedText?: string;
}

/**
 * Object.hasOwn keeps inherited keys out: "constructor" gives "Apps", not a function.
 */
export const getAddonIconName = (identifier = ""): string =>
  Object.hasOwn(ICON_NAMES, identifier) ? ICON_NAMES[identifier as AddonIconIdentifier] : "Apps";

export function getAddonPricing(
  price: number | undefined,
  labels: PriceLabels = {},
  unitOfMeasure = "",
): string {
  // Undefined, 0, NaN and negatives all read as included.
  if (!price || price < 0) return labels.includedText ?? "";
  const isMonthly = unitOfMeasure.toLowerCase() === MONTHLY_COST_UOM;
  // 12.5 with "Month" and "/mo." gives "$12.50/mo."; with "year" it stays "$12.50".
  return formatMoney(price) + ((isMonthly && labels.priceSuffix) || "");
}
