/*
 * Supplies the pieces that device cards are put together from: picture, connection mark, status
 * mark and a usage bar. `DeviceMarks` lines up the connection, the end of the address and the
 * status, and passes the same props to both icons. A status mark is found in two steps, from the
 * device to a trouble and from the trouble to its look, and the trouble's name also picks its
 * words from `labels`.
 */
import { getDeviceConnectivityLabel, isCellular } from "@quarvel/features/device-groups/actions";
import type { DeviceDetails, GroupDevice, GroupLabels } from "@quarvel/features/device-groups/names";
import { DataUsageIcon } from "@quarvel/features/home-network/cards";
import {
  ConnectionTypes,
  DeviceGroups,
  ConnectedDeviceStatus as Status,
} from "@quarvel/features/home-network/names";
import { RemoteImage } from "@quarvel/ui/design-system/media";
import { Text } from "@quarvel/ui/design-system/text";
import {
  BorderRadius,
  type ColorKey,
  getStylesWithColorsHook,
  IconSize,
  Space,
  useColors,
} from "@quarvel/ui/design-system/tokens";
import { UsageIndicator } from "@quarvel/ui/design-system/usage";
import { type IconName, MyQuarvelIconByName } from "@quarvel/ui/icons/ds";
import { View } from "react-native";
import { DeviceTestIds } from "../testIds";

export interface DeviceProps {
  device: GroupDevice;
  labels: GroupLabels;
}

/**
 * Sizes both the remote picture and the plate behind the fallback icon, so the row keeps its
 * layout whichever of them is drawn.
 */
const PICTURE_SIZE = 60;
const MARK_SIZE = 12;

/**
 * The fallback is a full plate with an icon for the device's type, handed to `RemoteImage` for
 * when it has no picture to draw. `||` turns any falsy type into `OTHER`.
 */
export function DeviceImage({ device: { imageUrl = "", type } }: Pick<DeviceProps, "device">) {
  const styles = useStyles();
  const icon = (
    <View style={[styles.picture, styles.plate]}>
      <DataUsageIcon type={type || DeviceGroups.OTHER} />
    </View>
  );
  return <RemoteImage uri={imageUrl} fallback={icon} resizeMode="contain" style={styles.picture} />;
}

export function DeviceConnectionIcon({ device, labels }: DeviceProps) {
  const styles = useStyles();
  // Anything not wired counts as Wi-Fi here, a missing connection type included. A cellular device
  // gets a value too, but the `isCellular` check below goes first and discards it.
  const onNetwork = device.connectionType === ConnectionTypes.WIRED ? "Ethernet" : "Wifi";
  return (
    <View style={styles.row}>
      <View testID={DeviceTestIds.connectivityTypeIcon} style={styles.circle}>
        <MyQuarvelIconByName
          name={isCellular(device) ? "MobileTower" : onNetwork}
          size={MARK_SIZE}
          colorKey="fixedGrays800"
        />
      </View>
      <Text
        testID={DeviceTestIds.connectivityTypeText}
        styleName="bodyXsMedium"
        text={getDeviceConnectivityLabel(device, labels)}
      />
    </View>
  );
}

interface Look {
  icon: IconName;
  circle: ColorKey;
  /** The icon's colour, else white. */
  mark?: ColorKey;
  text: ColorKey;
}

/**
 * Each name is a key of `TROUBLES` and of the labels alike. A new one needs a text in
 * `GroupLabels`, and `TROUBLES` does not compile until it has a look for it.
 */
type Trouble = "offlineLabel" | "pausedLabel" | "downtimeEnabled" | "suspendedLabel" | "blockedLabel";

/**
 * `pausedLabel` alone sets a `mark`: its circle is white, and the default white icon would vanish
 * on it.
 */
const TROUBLES: Record<Trouble, Look> = {
  offlineLabel: { icon: "WifiOff", circle: "iconWarning", text: "textWarning" },
  pausedLabel: { icon: "PauseFilled", circle: "fixedGraysWhite", mark: "iconUrgent", text: "textUrgent" },
  downtimeEnabled: { icon: "Downtime", circle: "iconSuccess", text: "textSuccess" },
  suspendedLabel: { icon: "PhoneOff", circle: "iconUrgent", text: "textUrgent" },
  blockedLabel: { icon: "Restricted", circle: "iconUrgent", text: "textUrgent" },
};

/**
 * Statuses left out give undefined, which `DeviceStatusIcon` takes to mean that there is nothing
 * to show.
 */
const TROUBLE_OF_STATUS: Partial<Record<Status, Trouble>> = {
  [Status.PAUSED]: "pausedLabel",
  [Status.SCHEDULED_PAUSE]: "downtimeEnabled",
  [Status.SUSPENDED]: "suspendedLabel",
  [Status.BLOCKED]: "blockedLabel",
};

/**
 * Compares with `false` strictly, so a device whose `online` is undefined does not count as
 * offline. Cellular devices are never offline by this test, whatever `online` says.
 */
export const isOffline = (device: GroupDevice) => !isCellular(device) && device.online === false;

/** Why a device has no internet; nothing while it has. */
export function DeviceStatusIcon({ device, labels }: DeviceProps) {
  const [styles, colors] = [useStyles(), useColors()];
  // Being offline goes before the status: a paused device with `online: false` shows
  // `offlineLabel`, and shows `pausedLabel` once it is back online.
  const trouble = isOffline(device) ? "offlineLabel" : TROUBLE_OF_STATUS[device.status];
  if (!trouble) return null;
  const { icon, circle, text, mark = "iconInverseNeutral" } = TROUBLES[trouble];
  return (
    <View style={styles.row}>
      <View style={[styles.circle, { backgroundColor: colors[circle] }]}>
        <MyQuarvelIconByName name={icon} size={MARK_SIZE} colorKey={mark} />
      </View>
      <Text styleName="bodyXsMedium" text={labels[trouble]} customStyle={{ color: colors[text] }} />
    </View>
  );
}

/**
 * The marks wrap on narrow cards. `!!` turns an empty `addressEnd` into false, since React Native
 * does not accept a bare string outside a `Text`.
 */
export function DeviceMarks(props: DeviceProps) {
  const styles = useStyles();
  return (
    <View style={styles.marks}>
      <DeviceConnectionIcon {...props} />
      {!!props.device.addressEnd && <Text styleName="bodyXsMedium" text={props.device.addressEnd} />}
      <DeviceStatusIcon {...props} />
    </View>
  );
}

/**
 * The bar shows this device's share of the total as a percentage: 250 of 1000 gives 25. A missing
 * or zero total gives 0, where the division would otherwise yield NaN or Infinity. The text is
 * `dataUsage24h` as delivered and is not computed from the raw numbers.
 */
export function DeviceUsage({ deviceDetails }: { deviceDetails: DeviceDetails }) {
  const styles = useStyles();
  const { dataUsage24h, dataUsage24hRaw = 0, totalUsage24hRaw = 0 } = deviceDetails;
  return (
    <View style={styles.row}>
      <Text
        testID={DeviceTestIds.dataUsageText}
        styleName="bodyXsMedium"
        text={dataUsage24h}
        customStyle={styles.amount}
      />
      <View style={styles.bar}>
        <UsageIndicator
          variation="gradient"
          value={totalUsage24hRaw > 0 ? (dataUsage24hRaw / totalUsage24hRaw) * 100 : 0}
        />
      </View>
    </View>
  );
}

/**
 * The blue of `circle` is a default that the connection icon keeps; `DeviceStatusIcon` puts its
 * own colour later in the style array, and the later entry wins.
 */
const useStyles = getStylesWithColorsHook((colors) => ({
  picture: { width: PICTURE_SIZE, height: PICTURE_SIZE, borderRadius: BorderRadius._8 },
  plate: { alignItems: "center", justifyContent: "center", backgroundColor: colors.uiButtonsPrimaryBg },
  marks: { flexDirection: "row", flexWrap: "wrap", columnGap: Space.xs, rowGap: Space._2Xs },
  row: { flexDirection: "row", alignItems: "center", gap: Space._2Xs },
  circle: {
    width: IconSize._SM,
    height: IconSize._SM,
    alignItems: "center",
    justifyContent: "center",
    borderRadius: BorderRadius.full,
    backgroundColor: colors.fixedBrandBlue200,
  },
  amount: { minWidth: Space._5Xl, paddingRight: Space._2Xs },
  bar: { flex: 1 },
}));
