/*
 * Turns a case's status into a badge style, and shows nothing for a case without a label.
 */
import type { SupportCase } from "@quarvel/features/support/state";
import { Badge } from "@quarvel/ui/design-system/badge";

const BADGES = {
  actionRequired: "badgeSecondaryUrgent",
  open: "badgeSecondaryActive",
  closed: "badgeSecondaryNeutral",
} as const;

/**
 * A missing or unknown status looks open.
 */
export const StatusBadge = ({ status = "open", statusLabel }: SupportCase) =>
  statusLabel ? <Badge variation="status" type={BADGES[status] ?? BADGES.open} text={statusLabel} /> : null;
