import { useAppSelector } from "@quarvel/core/store";
import { capitalize, formatCtn } from "@quarvel/core/utils/pure";
import { DeviceIconPlate, useDeviceLabels, WifiSignal } from "@quarvel/features/home-network/cards";
import {
  type Device,
  isConnectedDevice,
  ConnectedDeviceStatus as Status,
} from "@quarvel/features/home-network/names";
import { selectAdvancedProfilesLabels } from "@quarvel/features/support/state";
import { Badge } from "@quarvel/ui/design-system/badge";
import { ChoicePressable } from "@quarvel/ui/design-system/press";
import { Text } from "@quarvel/ui/design-system/text";
import {
  BorderRadius,
  BorderWidth,
  getStylesWithColorsHook,
  IconSize,
  useColors,
} from "@quarvel/ui/design-system/tokens";
import { MyQuarvelIcons } from "@quarvel/ui/icons/ds";
import { type StyleProp, View, type ViewStyle } from "react-native";
import { useProfileStyles } from "./styles";

interface ProfileDeviceListItemProps {
  device: Device;
  /** A line under the name. */
  note?: string;
  isChosen?: boolean;
  /** Without it the row has no box. */
  onCheck?(device: Device): void;
  style?: StyleProp<ViewStyle>;
}

export function ProfileDeviceListItem({
  device,
  note,
  isChosen = false,
  onCheck,
  style,
}: ProfileDeviceListItemProps) {
  const styles = useProfileStyles();
  const labels = useDeviceLabels();
  const isLine = !isConnectedDevice(device);
  const secondLine = [isLine ? formatCtn(device.ctn) : device.addressEnd, note].filter(Boolean).join(" · ");
  const content = (
    <>
      <DeviceIconPlate type={device.type} />
      <View style={styles.words}>
        <Text styleName="bodyBaseMedium" text={device.name} />
        {!!secondLine && <Text styleName="bodySmRegular" customStyle={styles.subtle} text={secondLine} />}
        <DeviceStatusBadge status={device.status} isPrioritized={!isLine && device.isPriority} />
      </View>
      {!isLine && !!device.strength && <WifiSignal wifiStrength={device.strength} labels={labels} />}
    </>
  );

  if (!onCheck) return <View style={[styles.row, style]}>{content}</View>;
  return (
    <ChoicePressable
      kind="checkbox"
      isOn={isChosen}
      onPress={() => onCheck(device)}
      style={[styles.row, style]}
    >
      {content}
      <Tick isOn={isChosen} />
    </ChoicePressable>
  );
}

function DeviceStatusBadge({ status, isPrioritized }: { status: Status; isPrioritized?: boolean }) {
  const labels = useDeviceLabels();
  const suspended = useAppSelector(selectAdvancedProfilesLabels)?.suspendedDevice;
  const badge = [
    { holds: status === Status.BLOCKED, word: labels.blockedIconAltText, type: "badgePrimaryUrgent" },
    { holds: status === Status.PAUSED, word: labels.pauseIconAltText, type: "badgePrimaryWarning" },
    { holds: status === Status.SUSPENDED, word: suspended, type: "badgePrimaryWarning" },
    { holds: isPrioritized, word: labels.prioritizedIconAltText, type: "badgePrimarySuccess" },
  ].find(({ holds }) => holds);
  if (!badge?.word) return null;
  return (
    <Badge
      testID="DeviceStatusBadge"
      variation="status"
      upperCase={false}
      type={badge.type}
      text={capitalize(badge.word)}
    />
  );
}

/** Only the look of a check box: the whole row takes the press. */
function Tick({ isOn }: { isOn: boolean }) {
  const styles = useTickStyles();
  const { uiButtonsPrimaryText } = useColors();
  return (
    <View style={[styles.box, isOn && styles.ticked]}>
      {isOn && <MyQuarvelIcons.Checkmark size={IconSize._SM} color={uiButtonsPrimaryText} />}
    </View>
  );
}

const useTickStyles = getStylesWithColorsHook((colors) => ({
  box: {
    width: IconSize._MD,
    height: IconSize._MD,
    alignItems: "center",
    justifyContent: "center",
    borderRadius: BorderRadius._4,
    borderWidth: BorderWidth.md,
    borderColor: colors.uiFormsStrokeNeutral,
  },
  ticked: { borderColor: colors.surfaceActive, backgroundColor: colors.surfaceActive },
}));
