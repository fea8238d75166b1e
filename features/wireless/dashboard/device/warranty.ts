/*
 * Picks the badge style and wording for a warranty from two kinds of input: a status word, or the
 * flag and end date in a device's own record. The texts come from label objects that the caller
 * supplies, and the code decides which key to read.
 */
import { Tempo } from "@quarvel/core/utils/pure";

export const WarrantyStatus = {
  Active: "active",
  Ineligible: "ineligible",
  Void: "void",
  OutOfWarranty: "outOfWarranty",
  NotCovered: "notCovered",
} as const;

type BadgeLabel = `warrantyStatus${"Active" | "Expired" | "Void" | "Ineligible" | "Inactive"}`;
type DescriptionLabel = `warranty${"Expired" | "Void" | "Ineligible" | "Inactive"}Label`;
export type WarrantyLabels = Partial<Record<BadgeLabel | DescriptionLabel, string>>;

/**
 * An active warranty has no second key, so its description stays undefined, while a label that is
 * named but not supplied becomes "".
 */
const WORDS = new Map<string | undefined, [BadgeLabel, DescriptionLabel?]>([
  [WarrantyStatus.Active, ["warrantyStatusActive"]],
  [WarrantyStatus.OutOfWarranty, ["warrantyStatusExpired", "warrantyExpiredLabel"]],
  [WarrantyStatus.Void, ["warrantyStatusVoid", "warrantyVoidLabel"]],
  [WarrantyStatus.Ineligible, ["warrantyStatusIneligible", "warrantyIneligibleLabel"]],
  [WarrantyStatus.NotCovered, ["warrantyStatusInactive", "warrantyInactiveLabel"]],
]);

export function getWarrantyCardData(status: string | undefined, labels: WarrantyLabels = {}) {
  // An undefined or unknown status gets the ineligible badge without a description, unlike
  // "ineligible" itself, which names both.
  const [badge, description] = WORDS.get(status) ?? ["warrantyStatusIneligible"];
  return {
    status: status === WarrantyStatus.Active ? "badgeSecondarySuccess" : "badgeSecondaryUrgent",
    badgeText: labels[badge] ?? "",
    description: description && (labels[description] ?? ""),
  };
}

/** What a device's own record says of its warranty. */
export interface DeviceWarranty extends WarrantyLabels {
  /** "True", in this spelling, or anything else. */
  warrantyActive?: string;
  warrantyEndDate?: string;
}

export const getWarrantyBadgeStatus = (warrantyActive: string | undefined) =>
  warrantyActive === "True" ? "badgeFilledActive" : "badgeFilledSecondaryBgUrgent";

export function getWarrantyBadgeText(warranty: DeviceWarranty, now = Date.now()): string | undefined {
  if (warranty.warrantyActive === "True") return warranty.warrantyStatusActive;
  // The comparison is strict: an end time of 1000 gives the expired text when now is 1001, but the
  // inactive one when now is 1000.
  const hasEnded = Tempo.timeOf(warranty.warrantyEndDate) < now;
  return hasEnded ? warranty.warrantyStatusExpired : warranty.warrantyStatusInactive;
}
