/*
 * Turns a device's connection and status into a single badge, or into nothing. DeviceWirelessIcon
 * picks the words, colours and ground for each case, and DeviceStatusBadge draws them as a pill.
 * Neither keeps state, so the badge follows the props directly.
 */
import {
  formatPauseUntilLabel,
  useDeviceLabels,
  WifiIconByStrength,
} from "@quarvel/features/home-network/cards";
import { ConnectedDeviceStatus, type NetworkDevice } from "@quarvel/features/home-network/names";
import { Text } from "@quarvel/ui/design-system/text";
import { BorderRadius, BorderWidth, Space } from "@quarvel/ui/design-system/tokens";
import { useColors } from "@quarvel/ui/theme";
import { StyleSheet, View, type ViewStyle } from "react-native";
import { DeviceTestIds } from "./testIds";

interface DeviceWirelessIconProps
  extends Pick<NetworkDevice, "status" | "online" | "strength" | "pausedUntil"> {
  /** Of a profile that keeps the device paused; the page then says so in words. */
  deviceProfileStatus?: string;
}

/** The device's status as a badge. In a downtime it counts as offline. */
export function DeviceWirelessIcon({
  status,
  online,
  strength,
  pausedUntil,
  deviceProfileStatus,
}: DeviceWirelessIconProps) {
  const labels = useDeviceLabels();
  const { BLUE, FULL_WIDTH_CARD, GRAY_300, GRAY_600, HIGH_EMPHASIS, MEDIUM_EMPHASIS } = useColors();

  // Being offline outranks the status: an offline device that is Blocked gives a falsy value here,
  // matches no case and ends at the offline badge. An online device with a status not listed below
  // ends there too.
  switch (online && status) {
    // The only case that passes a strength, so the other badges have no Wi-Fi icon.
    case ConnectedDeviceStatus.ACTIVE:
      return (
        <DeviceStatusBadge
          title={labels.onlineLabel}
          color={FULL_WIDTH_CARD}
          ground={{ backgroundColor: BLUE }}
          strength={strength}
        />
      );
    case ConnectedDeviceStatus.BLOCKED:
      return (
        <DeviceStatusBadge
          title={labels.blockedLabel}
          color={MEDIUM_EMPHASIS}
          ground={{ backgroundColor: GRAY_300 }}
        />
      );
    case ConnectedDeviceStatus.PAUSED: {
      // Checked only for a pause; in the other cases a profile's status changes nothing.
      if (deviceProfileStatus) return null;
      // The labels for today and tomorrow go along so that the end of the pause can be worded by
      // its day.
      const title = formatPauseUntilLabel(
        pausedUntil,
        labels.pausedLabel,
        labels.pausedUntilToday,
        labels.pausedUntilTomorrow,
      );
      return (
        <DeviceStatusBadge
          title={title}
          color={GRAY_600}
          ground={{ borderWidth: BorderWidth.lg, borderColor: GRAY_600 }}
        />
      );
    }
    default:
      return (
        <DeviceStatusBadge
          title={labels.offlineLabel}
          color={HIGH_EMPHASIS}
          ground={{ backgroundColor: GRAY_300 }}
        />
      );
  }
}

interface DeviceStatusBadgeProps {
  /**
   * Without a title, or with an empty one, no pill is drawn at all, not even an empty coloured
   * shape.
   */
  title?: string;
  /**
   * Colours the words and the Wi-Fi icon alike, so it has to stand out against the ground.
   */
  color: string;
  /**
   * Laid over the pill's shared style: a filled background in most cases, a border alone for a
   * pause.
   */
  ground: ViewStyle;
  /**
   * Left out or empty, it leaves the title standing alone.
   */
  strength?: string;
}

function DeviceStatusBadge({ title, color, ground, strength }: DeviceStatusBadgeProps) {
  if (!title) return null;
  return (
    <View testID={DeviceTestIds.deviceStatusBadge} style={[styles.pill, ground]}>
      <Text styleName="bodyXsMedium" text={title} customStyle={{ color }} />
      {!!strength && <WifiIconByStrength strength={strength} fill={color} />}
    </View>
  );
}

const styles = StyleSheet.create({
  pill: {
    flexDirection: "row",
    alignItems: "center",
    gap: Space._2Xs,
    paddingVertical: Space._2Xs,
    paddingHorizontal: Space.sm,
    borderRadius: BorderRadius.full,
  },
});
