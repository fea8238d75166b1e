/*
 * Shows a device as a row with its icon, name, a line on its state and a mark for its connection,
 * and opens its page when pressed. The line and the mark are worked out separately from the same
 * fields, by `deviceStatusLine` and `ConnectionMark`. Both let a block count before being offline,
 * and being offline before the other states, so a change to that order in one needs the same
 * change in the other.
 */
import {
  ConnectedDeviceStatus,
  ConnectionTypes,
  type NetworkDevice,
} from "@quarvel/features/home-network/names";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import { InternetStackScreenName } from "@quarvel/frame/navigation/screen-names";
import { Text } from "@quarvel/ui/design-system/text";
import {
  BorderWidth,
  getStylesWithColorsHook,
  IconSize,
  Space,
  useColors,
} from "@quarvel/ui/design-system/tokens";
import { wiredIcon } from "@quarvel/ui/icons/home-network";
import { View } from "react-native";
import { DeviceCardTouchable } from "./DeviceCardTouchable";
import { DeviceIconPlate } from "./DeviceIconPlate";
import { type DeviceLabels, useDeviceLabels } from "./deviceLabels";
import { formatPauseUntilLabel } from "./pauseUntilLabel";
import { DevicesStatusIcon, getWifiSpeedLabel, WifiIconByStrength } from "./signalIcons";
import { text } from "./texts";

interface ConnectedDevicesItemProps {
  device: NetworkDevice;
  /** The home in whose list it stands: another one may have it, too. */
  ban: string;
  /** Opens the device's page unless told otherwise. */
  onPress?: () => void;
}

/** A row of the card that lists a home's devices. */
export function ConnectedDevicesItem({ device, ban, onPress }: ConnectedDevicesItemProps) {
  const styles = useStyles();
  // Joins what there is: "A1B2" and "Offline" give "A1B2 · Offline", one part alone stands without
  // the dot, and with neither the line is not drawn.
  const secondLine = [device.addressEnd, deviceStatusLine(device, useDeviceLabels())]
    .filter(Boolean)
    .join(" · ");
  // `ban` goes along with `macId` because the device alone does not tell from which home's list it
  // was opened.
  const openPage = () =>
    rootNavigation.navigate(InternetStackScreenName.DEVICE_DETAILS, { macId: device.macId, ban });
  return (
    <DeviceCardTouchable onPress={onPress ?? openPage} customContainerStyles={styles.row}>
      <DeviceIconPlate type={device.type} />
      <View style={styles.words}>
        <Text styleName="bodyBaseRegular" text={device.name} customStyle={styles.name} />
        {!!secondLine && <Text styleName="bodySmRegular" text={secondLine} customStyle={styles.status} />}
        {device.isNew && (
          <Text
            styleName="bodyXsMedium"
            text={text("homeNetworkCards.recentlyJoined")}
            customStyle={styles.notice}
          />
        )}
      </View>
      <View aria-hidden style={styles.mark}>
        <ConnectionMark device={device} />
      </View>
    </DeviceCardTouchable>
  );
}

/** What keeps a device off the network, else how it is connected. */
export function deviceStatusLine(device: NetworkDevice, labels: DeviceLabels): string | undefined {
  // The first match wins, so the order of these checks is the order of importance.
  const { status, lastTimeConnectedFormatted: time } = device;
  // Stands before the check of `online`, so a blocked device that is offline still reads as
  // blocked.
  if (status === ConnectedDeviceStatus.BLOCKED) return labels.blockedLabel;
  // From here on the device is online. A paused one that is offline has ended here, with its last
  // connection if that time is known, and its pause is not mentioned.
  if (!device.online) return time ? text("homeNetworkCards.lastConnected", { time }) : labels.offlineLabel;
  if (status === ConnectedDeviceStatus.PAUSED)
    return formatPauseUntilLabel(
      device.pausedUntil,
      labels.pausedLabel,
      labels.pausedUntilToday,
      labels.pausedUntilTomorrow,
    );
  if (status === ConnectedDeviceStatus.SCHEDULED_PAUSE) return text("homeNetworkCards.downtime");
  if (status === ConnectedDeviceStatus.SUSPENDED) return text("homeNetworkCards.suspended");
  // Reached by a device that is online and in none of the states above. Whatever is not wired is
  // described by the strength of its Wi-Fi signal.
  return device.connectionType === ConnectionTypes.WIRED
    ? labels.wiredConnectionText
    : getWifiSpeedLabel(device.strength, labels);
}

function ConnectionMark({ device: { status, online, connectionType, strength } }: { device: NetworkDevice }) {
  const green = useColors("iconSuccess");
  // An offline device has no mark unless it is blocked, while its line of text still says that it
  // is offline.
  if (!online && status !== ConnectedDeviceStatus.BLOCKED) return null;
  // Any state but active has its own icon, so the wired and Wi-Fi marks below appear only for an
  // active device that is online.
  if (status !== ConnectedDeviceStatus.ACTIVE) return <DevicesStatusIcon status={status} />;
  if (connectionType === ConnectionTypes.WIRED) return wiredIcon(green, IconSize._MD, IconSize._MD);
  return <WifiIconByStrength strength={strength} useStandardColors />;
}

/**
 * `mark` keeps its width even when it is empty, so the names take the same room in rows with and
 * without an icon.
 */
const useStyles = getStylesWithColorsHook((colors) => ({
  // The card around the rows brings frame and inset.
  row: {
    minHeight: 0,
    gap: Space.sm,
    paddingHorizontal: Space.none,
    paddingVertical: Space.sm,
    borderWidth: BorderWidth.none,
    backgroundColor: "transparent",
  },
  words: { flex: 1, gap: Space._3Xs },
  name: { color: colors.textHeading },
  status: { color: colors.textBodySubtle },
  notice: { color: colors.textActive },
  mark: { width: IconSize._MD, alignItems: "center" },
}));
