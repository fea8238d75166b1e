import { LoadingIndicator, lotties } from "@quarvel/ui/design-system/animation";
import { Badge } from "@quarvel/ui/design-system/badge";
import { type ColorKey, IconSize, Space, useColors } from "@quarvel/ui/design-system/tokens";
import { MyQuarvelIconByName } from "@quarvel/ui/icons/ds";
import { StyleSheet, View } from "react-native";
import type { DashboardHeaderStatus } from "../cardData";
import { text } from "../texts";

interface StatusProps {
  status?: DashboardHeaderStatus;
  isRebooting: boolean;
}

const CIRCLES: { [Status in DashboardHeaderStatus]?: { color: ColorKey; icon?: string } } = {
  OFFLINE: { color: "surfaceUrgent", icon: "ExclamationCircle" },
  SUSPENDED: { color: "iconWarning", icon: "ExclamationCircle" },
  RESTART: { color: "iconInverseLink" },
  OUTAGE: { color: "iconWarning", icon: "WifiOff" },
  BACKUP: { color: "iconInverseLink", icon: "Hotspot" },
};

/** On the gateway's picture. A home that is online has none. */
export function HeaderStatusCircle({ status = "ONLINE", isRebooting }: StatusProps) {
  const colors = useColors();
  const shown = isRebooting ? "RESTART" : status;
  const circle = CIRCLES[shown];
  if (!circle) return null;
  return (
    <View
      accessible
      role="img"
      aria-label={text(`internetDashboard.status.${shown}`)}
      style={[styles.circle, { backgroundColor: colors[circle.color] }]}
    >
      {circle.icon ? (
        <MyQuarvelIconByName name={circle.icon} size={IconSize._MD} colorKey="textInverseBody" />
      ) : (
        <LoadingIndicator variation="spinner" size={IconSize._SM} source={lotties.spinfinityWhite} />
      )}
    </View>
  );
}

const BADGE_TYPES: { [Status in DashboardHeaderStatus]?: string } = {
  ONLINE: "badgePrimarySuccess",
  OFFLINE: "badgePrimaryUrgent",
  RESTART: "badgeSecondaryNeutral",
  OUTAGE: "badgePrimaryWarning",
  BACKUP: "badgePrimaryActive",
};

export function HeaderStatusBadge({ status, isRebooting }: StatusProps) {
  const shown = isRebooting ? "RESTART" : status;
  const type = shown && BADGE_TYPES[shown];
  if (!type) return null;
  return (
    <View style={styles.badge}>
      <Badge
        variation="status"
        type={type}
        text={text(`internetDashboard.status.${shown}`)}
        upperCase={false}
      />
    </View>
  );
}

const DIAMETER = Space.xl + Space.xs;

const styles = StyleSheet.create({
  circle: {
    width: DIAMETER,
    height: DIAMETER,
    borderRadius: DIAMETER / 2,
    alignItems: "center",
    justifyContent: "center",
  },
  badge: { alignSelf: "center" },
});
