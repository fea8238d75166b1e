import { createIdsMap, formatCtn } from "@quarvel/core/utils/pure";
import { DeviceIconPlate } from "@quarvel/features/home-network/cards";
import {
  type Device,
  DeviceAssociationAction,
  isConnectedDevice,
} from "@quarvel/features/home-network/names";
import { ChoicePressable } from "@quarvel/ui/design-system/press";
import { Text } from "@quarvel/ui/design-system/text";
import { IconSize, useColors } from "@quarvel/ui/design-system/tokens";
import { MyQuarvelIcons } from "@quarvel/ui/icons/ds";
import { View } from "react-native";
import { useProfileLabels } from "./labels";
import { idOf } from "./profile";
import { useProfileStyles } from "./styles";
import { text } from "./texts";

const WirelessDeviceAssociationListTestIds = createIdsMap(
  ["noDevice", "devices"],
  "WirelessDeviceAssociationList",
);

interface Choice<Item> {
  /** Nothing stands for "none". */
  selectedDevice?: Item;
  setSelectedDevice(device: Item | undefined): void;
}

interface RenderDeviceListProps<Item> extends Choice<Item> {
  deviceItemList: Item[];
  action?: DeviceAssociationAction;
}

/** The lines to choose from when a phone on the Wi-Fi is associated with one. */
export function RenderDeviceList<Item extends Device>({
  deviceItemList,
  action,
  ...choice
}: RenderDeviceListProps<Item>) {
  const styles = useProfileStyles();
  const { iconInfo } = useColors();
  const { noDevicesYet } = useProfileLabels();

  if (deviceItemList.length === 0) {
    return (
      <View testID={WirelessDeviceAssociationListTestIds.noDevice} style={styles.row}>
        <MyQuarvelIcons.InformationCircleFilled size={IconSize._MD} color={iconInfo} />
        <Text styleName="bodyBaseRegular" customStyle={styles.words} text={noDevicesYet} />
      </View>
    );
  }
  return (
    <View role="radiogroup" testID={WirelessDeviceAssociationListTestIds.devices}>
      {deviceItemList.map((device, index) => (
        <DeviceAssociationListItem
          key={idOf(device)}
          testID={`${device.name}${index}`}
          device={device}
          {...choice}
        />
      ))}
      {action === DeviceAssociationAction.UNGROUP && <DeviceAssociationListItem testID="none" {...choice} />}
    </View>
  );
}

function DeviceAssociationListItem<Item extends Device>({
  device,
  selectedDevice,
  setSelectedDevice,
  testID,
}: Choice<Item> & { device?: Item; testID: string }) {
  const styles = useProfileStyles();
  const { iconLink } = useColors();
  const isOn = (device && idOf(device)) === (selectedDevice && idOf(selectedDevice));
  const secondLine = device && (isConnectedDevice(device) ? device.addressEnd : formatCtn(device.ctn));
  return (
    <ChoicePressable
      kind="radio"
      isOn={isOn}
      testID={testID}
      onPress={() => setSelectedDevice(device)}
      style={[styles.row, styles.underAnother]}
    >
      {device && <DeviceIconPlate type={device.type} />}
      <View style={styles.words}>
        <Text styleName="bodyBaseMedium" text={device?.name || text("profiles.none")} />
        {!!secondLine && <Text styleName="bodySmRegular" customStyle={styles.subtle} text={secondLine} />}
      </View>
      {isOn && <MyQuarvelIcons.Checkmark size={IconSize._MD} color={iconLink} />}
    </ChoicePressable>
  );
}
