/*
 * Turns a backup badge type into the look of a status badge: background style, icon and icon
 * colour. The text comes from the caller and keeps its own capitalisation.
 */
import { Badge, type StatusBadgeType } from "@quarvel/ui/design-system/badge";
import { type ColorKey, useColors } from "@quarvel/ui/design-system/tokens";
import type { IBManageSettingsBadgeType } from "./topCard";

/**
 * satisfies makes the compiler demand an entry for every IBManageSettingsBadgeType, while keeping
 * the literal values narrow. The lookup below has no fallback and relies on this, so a new badge
 * type must be added here too.
 */
const rgBadgeConfig = {
  CONNECTED: { badgeType: "badgeSecondaryActive", iconName: "Hotspot", color: "textActive" },
  BACKUP_DEVICE: { badgeType: "badgeSecondarySuccess", iconName: "CheckCircle", color: "textSuccess" },
  DEVICE_DISABLED: { badgeType: "badgeSecondaryNeutral", iconName: "MinusCircle", color: "textHeading" },
  BACKUP_ENABLED: { badgeType: "badgeSecondaryActive", iconName: "CheckCircle", color: "textActive" },
  OUT_OF_RANGE: { badgeType: "badgeSecondaryNeutral", iconName: "WifiOff", color: "textHeading" },
  TRYING_TO_CONNECT: { badgeType: "badgeSecondaryNeutral", iconName: "Sync", color: "textWarning" },
} satisfies Record<
  IBManageSettingsBadgeType,
  { badgeType: StatusBadgeType; iconName: string; color: ColorKey }
>;

export function IBStatusBadge({
  badgeType,
  badgeText,
}: {
  badgeType: IBManageSettingsBadgeType;
  badgeText: string;
}) {
  const look = rgBadgeConfig[badgeType];
  return (
    <Badge
      variation="status"
      testID="ibStatusBadge"
      type={look.badgeType}
      iconName={look.iconName}
      iconColor={useColors(look.color)}
      text={badgeText}
      upperCase={false}
    />
  );
}
