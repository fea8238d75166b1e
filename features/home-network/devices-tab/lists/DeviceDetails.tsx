/*
 * Draws one device as a pressable row: icon, name, address if there is one, usage bar, badges, and
 * the signs for priority and connection. It keeps no state and reports a press with the `macId`
 * alone. The row is memoized, so it is drawn again only when its device, its `onPress` or
 * something its hooks read has changed. A caller gains from that only if it passes a stable
 * callback.
 */
import { DeviceIconPlate, useDeviceLabels, WifiSignal } from "@quarvel/features/home-network/cards";
import {
  ConnectedDeviceStatus,
  ConnectionTypes,
  type NetworkDevice,
} from "@quarvel/features/home-network/names";
import { Badge } from "@quarvel/ui/design-system/badge";
import { PressableSurface } from "@quarvel/ui/design-system/press";
import { Text } from "@quarvel/ui/design-system/text";
import {
  BorderRadius,
  getStylesWithColorsHook,
  IconSize,
  Opacity,
  Space,
  useColors,
} from "@quarvel/ui/design-system/tokens";
import { getStarIcon, wiredIcon } from "@quarvel/ui/icons/home-network";
import { memo } from "react";
import { View } from "react-native";
import { StatusBadge } from "../StatusBadge";
import { deviceDetailTestIds as ids } from "../testIds";
import { text } from "../texts";

interface DeviceDetailsProps {
  device: NetworkDevice;
  /**
   * Gets the id as an argument, so one function can serve all rows of a list.
   */
  onPress(macId: string): void;
}

/** A row of the list of all devices. Its bar is the device's share of the home's usage. */
export const DeviceDetails = memo(function DeviceDetails({ device, onPress }: DeviceDetailsProps) {
  const styles = useStyles();
  // The rank is used directly as a width in percent: 40 fills two fifths of the track. A device
  // without a rank counts as 0 and shows an empty track.
  const { macId, name, type, dataUsageRank = 0 } = device;
  return (
    <PressableSurface
      onPress={() => onPress(macId)}
      style={(pressed) => [styles.row, pressed && styles.pressed]}
    >
      <DeviceIconPlate type={type} />
      <View style={styles.words}>
        <Text
          styleName="bodyBaseMedium"
          text={name}
          testID={ids.deviceNameTestId}
          customStyle={styles.name}
        />
        {!!device.addressEnd && (
          <Text styleName="bodySmRegular" text={device.addressEnd} customStyle={styles.address} />
        )}
        <View style={styles.track}>
          <View style={[styles.fill, { width: `${dataUsageRank}%` }]} />
        </View>
        <Marks {...device} />
      </View>
      <Signs {...device} />
    </PressableSurface>
  );
});

function Marks({ status, online, vpnProfileId, isNew }: NetworkDevice) {
  const styles = useStyles();
  const { offlineLabel } = useDeviceLabels();
  // An ordinary device gets no marks, and not even their container, which would still take up the
  // column's gap under the bar. One exception is enough to go on: an active, online device that is
  // new gets its badge.
  if (status === ConnectedDeviceStatus.ACTIVE && online && !vpnProfileId && !isNew) return null;
  const isBlocked = status === ConnectedDeviceStatus.BLOCKED;
  const mark = (type: string, label: string, testID?: string) => (
    <Badge variation="status" upperCase={false} type={type} text={label} testID={testID} />
  );
  return (
    <View style={styles.marks}>
      <StatusBadge status={status} testID={isBlocked ? ids.blockTextIconTestId : ids.deviceStatusTestId} />
      {!online && !!offlineLabel && mark("badgeSecondaryNeutral", offlineLabel)}
      {!!vpnProfileId &&
        mark("badgeSecondaryActive", text("devicesTab.myDevices.vpn"), ids.vpnTextIconTestId)}
      {isNew &&
        mark("badgeSecondarySuccess", text("devicesTab.myDevices.recentlyJoined"), ids.recentlyJoinedTestId)}
    </View>
  );
}

/**
 * Any connection type other than WIRED, a missing one included, gets the Wi-Fi sign.
 */
function Signs({ isPriority, online, connectionType, strength }: NetworkDevice) {
  const colors = useColors();
  const labels = useDeviceLabels();
  // The star is drawn in both cases, in the disabled colour when the device has no priority. Only
  // the priority star gets a role and a label, so a screen reader is not told of a priority that
  // isn't set.
  const star = getStarIcon(isPriority, isPriority ? colors.iconWarning : colors.iconNeutralDisabled);
  const size = IconSize._MD;
  return (
    <>
      {isPriority ? (
        <View accessible role="img" aria-label={labels.prioritizedIconAltText}>
          {star}
        </View>
      ) : (
        star
      )}
      {connectionType === ConnectionTypes.WIRED ? (
        wiredIcon(
          online ? colors.iconSuccess : colors.iconNeutralDisabled,
          size,
          size,
          labels.wiredConnectionText,
        )
      ) : (
        <WifiSignal wifiStrength={strength} labels={labels} width={size} height={size} />
      )}
    </>
  );
}

/**
 * Shared by the track and its fill, so that the filled part has the same height and rounding as
 * what it covers.
 */
const BAR = { height: 6, borderRadius: BorderRadius.full };

const useStyles = getStylesWithColorsHook((colors) => ({
  row: { flexDirection: "row", alignItems: "center", gap: Space.sm, paddingVertical: Space.sm },
  pressed: { opacity: Opacity._80 },
  words: { flex: 1, gap: Space.xs },
  name: { color: colors.textHeading },
  address: { color: colors.textBodySubtle },
  track: { ...BAR, backgroundColor: colors.grays300 },
  fill: { ...BAR, backgroundColor: colors.surfaceActive },
  marks: { flexDirection: "row", flexWrap: "wrap", gap: Space._2Xs },
}));
