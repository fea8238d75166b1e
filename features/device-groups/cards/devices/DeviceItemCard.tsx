import { isSameDevice } from "@quarvel/core/utils/pure";
import { isCellular } from "@quarvel/features/device-groups/actions";
import {
  DeviceGroupsStackScreenName,
  type Group,
  type GroupDevice,
} from "@quarvel/features/device-groups/names";
import { spokenName } from "@quarvel/features/home-network/household";
import { ConnectedDeviceStatus as Status } from "@quarvel/features/home-network/names";
import { WirelessDashboardScreens } from "@quarvel/features/wireless/names";
import { loginModule } from "@quarvel/frame/login/module";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import { PressableSurface } from "@quarvel/ui/design-system/press";
import { Text } from "@quarvel/ui/design-system/text";
import { Space, useIsTextLarge } from "@quarvel/ui/design-system/tokens";
import { memo } from "react";
import { StyleSheet, View } from "react-native";
import { useCardStyles } from "../cardStyles";
import { DeviceAction } from "./DeviceAction";
import { DeviceImage, DeviceMarks, type DeviceProps, DeviceUsage, isOffline } from "./deviceParts";

interface DeviceItemCardProps extends DeviceProps {
  ban: string;
  /** The line of the phone in hand, which must not cut itself off. */
  ownCtn: string;
  /** Offline or restarting: then only lines can be paused and resumed. */
  isGatewayAway: boolean;
  /** Its group, while that is paused. */
  pausedGroup?: Group;
  /** Inside a card of others it has no frame of its own. */
  isBare?: boolean;
}

function openDetails(device: GroupDevice, ban: string) {
  if (!isCellular(device))
    return rootNavigation.navigate(DeviceGroupsStackScreenName.DEVICE_DETAILS_PAGE_DG, {
      macId: device.macId,
      ban,
    });
  rootNavigation.navigate(WirelessDashboardScreens.MAIN_PAGE, {
    accountNumber: loginModule.getAccountId(device.ctn),
    phoneNumber: device.ctn,
    nickName: device.name,
  });
}

export const DeviceItemCard = memo(function DeviceItemCard(props: DeviceItemCardProps) {
  const { device, labels, ban, ownCtn, isGatewayAway, pausedGroup, isBare } = props;
  const shared = useCardStyles();
  const isTextLarge = useIsTextLarge();
  const isInHand = isCellular(device) && isSameDevice(device.ctn, ownCtn);
  const canPause = device.status === Status.ACTIVE && !isInHand && !isOffline(device);
  const isReachable = isCellular(device) || !isGatewayAway;

  return (
    <View role="group" aria-label={spokenName(device)} style={[!isBare && shared.card, shared.row]}>
      <PressableSurface
        onPress={() => openDetails(device, ban)}
        style={(pressed) => [shared.row, styles.details, pressed && shared.pressed]}
      >
        <DeviceImage device={device} />
        <View style={shared.words}>
          <Text
            styleName="headingXsMedium"
            text={device.name}
            numberOfLines={isTextLarge ? 2 : 1}
            customStyle={shared.title}
          />
          <DeviceMarks device={device} labels={labels} />
          {isInHand && <Text styleName="bodyXsMedium" text={labels.thisDevice} customStyle={shared.subtle} />}
          {device.deviceDetails && <DeviceUsage deviceDetails={device.deviceDetails} />}
        </View>
      </PressableSurface>
      <View style={styles.action}>
        {isReachable && (canPause || device.status === Status.PAUSED) && (
          <DeviceAction {...{ device, labels, ban, pausedGroup }} />
        )}
      </View>
    </View>
  );
});

const styles = StyleSheet.create({
  details: { flex: 1 },
  action: { width: Space.xl, alignItems: "center" },
});
