import {
  deviceGroupTextReplace,
  type HomeGroups,
  isMember,
  useRGStatus,
} from "@quarvel/features/device-groups/actions";
import { ConnectedDeviceStatus } from "@quarvel/features/home-network/names";
import { useCtn } from "@quarvel/features/wireless/line";
import { PressableSurface } from "@quarvel/ui/design-system/press";
import { Text } from "@quarvel/ui/design-system/text";
import { IconSize, Space, useColors } from "@quarvel/ui/design-system/tokens";
import { MyQuarvelIcons } from "@quarvel/ui/icons/ds";
import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { useCardStyles } from "../cardStyles";
import { DeviceItemCard } from "./DeviceItemCard";

// The list is one card of its page, which cannot leave out the rows that are not in sight.
const SHOWN_AT_FIRST = 6;
const SHOWN_PER_PRESS = 24;

interface DeviceListProps extends HomeGroups {
  isBare?: boolean;
  shownAtFirst?: number;
}

export function DeviceList({
  ban,
  devices,
  groups,
  labels,
  rgStatus,
  isBare,
  shownAtFirst = SHOWN_AT_FIRST,
}: DeviceListProps) {
  const shared = useCardStyles();
  const color = useColors("textLink");
  const { ctn } = useCtn();
  const { isRGStatusOffline } = useRGStatus(ban, rgStatus);
  const [shown, setShown] = useState(shownAtFirst);
  const pausedGroups = groups.filter(({ status }) => status === ConnectedDeviceStatus.PAUSED);

  return (
    <View style={styles.list}>
      {devices.slice(0, shown).map((device) => (
        <DeviceItemCard
          key={device.id}
          {...{ device, labels, ban, isBare }}
          ownCtn={ctn}
          isGatewayAway={isRGStatusOffline}
          pausedGroup={pausedGroups.find((group) => isMember(group, device))}
        />
      ))}
      {devices.length > shown && (
        <PressableSurface
          onPress={() => setShown(shown + SHOWN_PER_PRESS)}
          style={(pressed) => [shared.card, shared.row, pressed && shared.pressed]}
        >
          <Text
            styleName="bodyBaseMedium"
            text={deviceGroupTextReplace(devices.length - shown, labels.showMoreDevices)}
            customStyle={[shared.words, { color }]}
          />
          <MyQuarvelIcons.ChevronDown size={IconSize._MD} colorKey="iconLink" />
        </PressableSurface>
      )}
    </View>
  );
}

const styles = StyleSheet.create({ list: { gap: Space.md } });
