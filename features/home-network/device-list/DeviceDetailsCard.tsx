/*
 * Renders one device as a pressable row and hands the device back, with its index, when pressed.
 * The online flag splits the row in two: an online device gets a connection icon and a usage line,
 * an offline one gets a last-seen line if it has a time to show. The VPN, new and restriction
 * badges are decided apart from that flag, so an offline device can carry them too.
 * RestrictionBadge and ConnectionIcon fetch their own labels by hook, so the row passes them
 * nothing but the device. The row holds no state and draws wholly from its props.
 */
import {
  DeviceIconPlate,
  formatPauseUntilLabel,
  useDeviceLabels,
  WifiSignal,
} from "@quarvel/features/home-network/cards";
import {
  ConnectedDeviceStatus,
  ConnectionTypes,
  type NetworkDevice,
} from "@quarvel/features/home-network/names";
import { Badge } from "@quarvel/ui/design-system/badge";
import { PressableSurface } from "@quarvel/ui/design-system/press";
import { Text } from "@quarvel/ui/design-system/text";
import {
  getStylesWithColorsHook,
  IconSize,
  Opacity,
  Space,
  useColors,
} from "@quarvel/ui/design-system/tokens";
import { UsageIndicator } from "@quarvel/ui/design-system/usage";
import { MyQuarvelIcons } from "@quarvel/ui/icons/ds";
import { wiredIcon } from "@quarvel/ui/icons/home-network";
import { memo } from "react";
import { View } from "react-native";
import { text } from "./texts";

interface DeviceDetailsCardProps {
  device: NetworkDevice;
  /**
   * Shown as it comes, at the right of the bar. The bar's length does not depend on it but on the
   * device's dataUsageRank, with 0 for a missing rank.
   */
  totalUsage?: string;
  /** Its place in the list, which a press hands back. */
  index: number;
  /**
   * The memo compares props by identity, so a handler created anew on each render of the list
   * makes every row render again.
   */
  onPress: (device: NetworkDevice, index: number) => void;
}

/** A device with its share of the day's usage, or with when it was last seen. */
export const DeviceDetailsCard = memo(function DeviceDetailsCard({
  device,
  totalUsage,
  index,
  onPress,
}: DeviceDetailsCardProps) {
  const styles = useStyles();
  // An empty or missing time leaves an offline row without its last-seen line, and an online row
  // ignores the value even when it is set.
  const time = device.lastTimeConnectedFormatted;
  return (
    <PressableSurface
      onPress={() => onPress(device, index)}
      style={(pressed) => [styles.row, pressed && styles.pressed]}
    >
      <DeviceIconPlate type={device.type} />
      <View style={styles.words}>
        <View style={styles.heading}>
          <Text styleName="headingXsMedium" text={device.name} customStyle={styles.name} />
          {device.online && <ConnectionIcon device={device} />}
          {!!device.vpnProfileId && <Badge variation="status" type="badgeSecondarySuccess" text="VPN" />}
          {device.isNew && (
            <Badge
              variation="status"
              type="badgeSecondaryActive"
              upperCase={false}
              text={text("deviceList.isNew")}
            />
          )}
          <RestrictionBadge device={device} />
        </View>
        {!!device.addressEnd && (
          <Text styleName="bodySmRegular" text={device.addressEnd} customStyle={styles.subtle} />
        )}
        {device.online && (
          <View style={styles.usage}>
            <Text styleName="bodyXsMedium" text={device.dataUsage24h} customStyle={styles.used} />
            <View style={styles.bar} aria-hidden>
              <UsageIndicator variation="gradient" value={device.dataUsageRank ?? 0} />
            </View>
            <Text styleName="bodyXsRegular" text={totalUsage} numberOfLines={1} customStyle={styles.subtle} />
          </View>
        )}
        {!device.online && !!time && (
          <Text
            styleName="bodySmRegular"
            text={text("deviceList.lastSeen", { time })}
            customStyle={styles.subtle}
          />
        )}
      </View>
      <MyQuarvelIcons.ChevronRight size={IconSize._MD} colorKey="iconLink" />
    </PressableSurface>
  );
});

const { PAUSED, SCHEDULED_PAUSE, BLOCKED, SUSPENDED } = ConnectedDeviceStatus;
/**
 * The statuses that earn a badge. A status added here also needs a word under deviceList.statuses
 * in each language, because the text key is built from its value.
 */
const RESTRICTIONS = [PAUSED, SCHEDULED_PAUSE, BLOCKED, SUSPENDED];

function RestrictionBadge({ device: { status, pausedUntil } }: { device: NetworkDevice }) {
  const { pausedUntilToday, pausedUntilTomorrow } = useDeviceLabels();
  // Taking the match from the list, not the status itself, keeps the text key to the known ones.
  // "Quarantined" finds nothing, so the row shows no badge for it.
  const restriction = RESTRICTIONS.find((known) => known === status);
  if (!restriction) return null;
  const word = text(`deviceList.statuses.${restriction}`);
  // Only a pause is worded with its end. A device that is Blocked but still carries a pausedUntil
  // reads plainly "Blocked".
  return (
    <Badge
      variation="status"
      type="badgeSecondaryNeutral"
      upperCase={false}
      text={
        restriction === PAUSED
          ? formatPauseUntilLabel(pausedUntil, word, pausedUntilToday, pausedUntilTomorrow)
          : word
      }
    />
  );
}

function ConnectionIcon({ device }: { device: NetworkDevice }) {
  const labels = useDeviceLabels();
  // Needed for the wired icon alone, but fetched before the branch because hooks must run in the
  // same order on every render.
  const green = useColors("iconSuccess");
  const size = IconSize._SM;
  // A connection type other than WIRED, a missing one included, falls through to the Wi-Fi signal.
  if (device.connectionType === ConnectionTypes.WIRED)
    return wiredIcon(green, size, size, labels.wiredConnectionText);
  return <WifiSignal wifiStrength={device.strength} labels={labels} width={size} height={size} />;
}

/**
 * The name may shrink and the heading may wrap, which keeps the badges within the row. The least
 * width of the used figure lets the bars of different rows start at the same place as long as the
 * figures fit in it.
 */
const useStyles = getStylesWithColorsHook((colors) => ({
  row: { flexDirection: "row", alignItems: "center", gap: Space.sm, paddingVertical: Space.sm },
  pressed: { opacity: Opacity._80 },
  words: { flex: 1, gap: Space._2Xs },
  heading: { flexDirection: "row", flexWrap: "wrap", alignItems: "center", columnGap: Space.xs },
  name: { flexShrink: 1, color: colors.textHeading },
  usage: { flexDirection: "row", alignItems: "center", gap: Space.xs },
  used: { minWidth: Space._4Xl, color: colors.textBody },
  bar: { flex: 1 },
  subtle: { color: colors.textBodySubtle },
}));
