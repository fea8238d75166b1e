/*
 * Shows a device's name, icon and connection badge, with notes below for a restriction and for
 * priority. Badge and restriction are worked out separately from the same device, so the
 * restriction is left out where it would only repeat the badge.
 */
import { DeviceIconPlate, deviceStatusLine, useDeviceLabels } from "@quarvel/features/home-network/cards";
import { ConnectedDeviceStatus, type NetworkDevice } from "@quarvel/features/home-network/names";
import { Badge } from "@quarvel/ui/design-system/badge";
import { Text } from "@quarvel/ui/design-system/text";
import { getStylesWithColorsHook, Space, useColors, useIsTextLarge } from "@quarvel/ui/design-system/tokens";
import { View } from "react-native";
import { text } from "../texts";
import { getDeviceBadgeOption } from "./deviceBadge";

const DEVICE_DETAILS_ICON_SIZE_96 = 96;

/**
 * With large text the name is cut to one line, otherwise it may wrap freely. A badge with an empty
 * text is not drawn at all.
 */
export function DeviceDetailsHeader({ device }: { device: NetworkDevice }) {
  const styles = useStyles();
  const colors = useColors();
  const labels = useDeviceLabels();
  const badge = getDeviceBadgeOption(device, labels);
  // An active device has no restriction. A paused device on a wire has the badge "Ethernet", so
  // its pause shows up only in this note; on Wi-Fi the badge names the pause itself, and a note
  // with the same words is dropped.
  const restriction =
    device.status === ConnectedDeviceStatus.ACTIVE ? undefined : deviceStatusLine(device, labels);

  return (
    <View style={styles.header}>
      <Text
        styleName="headingLgBold"
        accessibilityRole="header"
        text={device.name}
        numberOfLines={useIsTextLarge() ? 1 : undefined}
        customStyle={styles.name}
      />
      <DeviceIconPlate type={device.type} size={DEVICE_DETAILS_ICON_SIZE_96} />
      {!!badge.text && (
        <View>
          <Badge
            variation="status"
            upperCase={false}
            type={badge.type}
            text={badge.text}
            iconName={badge.icon}
            iconColor={colors[badge.iconColor]}
          />
        </View>
      )}
      {!!restriction && restriction !== badge.text && (
        <Text styleName="bodySmMedium" text={restriction} customStyle={styles.note} />
      )}
      {device.isPriority && (
        <Text styleName="bodySmRegular" text={text("homeDevices.hasPriority")} customStyle={styles.note} />
      )}
    </View>
  );
}

const useStyles = getStylesWithColorsHook((colors) => ({
  header: { alignItems: "center", gap: Space.sm, padding: Space.lg },
  name: { textAlign: "center", color: colors.textHeading },
  note: { textAlign: "center", color: colors.textBodySubtle },
}));
