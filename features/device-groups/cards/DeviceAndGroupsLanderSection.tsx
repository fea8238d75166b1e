import { useRibbonMirror } from "@quarvel/features/activity/state";
import { type HomeGroups, openGroupManagement, useRGStatus } from "@quarvel/features/device-groups/actions";
import {
  ActionLabels,
  DeviceGroupCards,
  type GroupsCta,
  SourceScreenForAnalytics,
} from "@quarvel/features/device-groups/names";
import { useGatewayReturn } from "@quarvel/features/home-network/restart";
import { Button } from "@quarvel/ui/design-system/button";
import { RibbonContainer } from "@quarvel/ui/design-system/ribbon";
import { Text } from "@quarvel/ui/design-system/text";
import { Gradient, Space, useColors } from "@quarvel/ui/design-system/tokens";
import { StyleSheet, View } from "react-native";
import { DeviceList } from "./devices/DeviceList";
import { DeviceGroupCardList } from "./groups/DeviceGroupCardList";
import { SelectionInfoCard } from "./infoCards";
import { DeviceGroupTestIds } from "./testIds";
import { type GroupsCardProps, useCardHome } from "./useCardHome";

export function DeviceAndGroupsLanderSection({
  positionIndex,
  ...card
}: GroupsCardProps & { positionIndex?: number }) {
  const home = useCardHome(card);
  const mirror = useRibbonMirror(DeviceGroupCards.ACTIVITY_DEVICE_GROUPS_CARD, positionIndex);
  const { isRGStatusOffline, isRebooting } = useRGStatus(home?.ban, home?.rgStatus);
  useGatewayReturn(isRGStatusOffline && !isRebooting);
  if (!home) return null;

  return (
    <RibbonContainer
      type="gradient"
      gradientColors={Gradient.blueGradientBottom.colors}
      gradientStart={Gradient.blueGradientTop.start}
      gradientEnd={Gradient.blueGradientTop.end}
      mirror={mirror}
      style={styles.ribbon}
    >
      <View style={styles.content}>
        <DeviceGroupCardList home={home} source={SourceScreenForAnalytics.ACTIVITY_LANDER} />
        <DevicesContainer home={home} cta={card.data?.cta} />
      </View>
    </RibbonContainer>
  );
}

interface DevicesProps {
  home: HomeGroups;
  cta?: GroupsCta;
}

function DevicesContainer({ home, cta }: DevicesProps) {
  const color = useColors("fixedGraysWhite");
  const { devices, labels } = home;
  return (
    <View style={styles.devices}>
      {devices.length === 0 ? (
        <SelectionInfoCard header={labels.noDevicesTitle} desc={labels.noDevicesDesc} />
      ) : (
        <>
          <Text
            role="heading"
            aria-level={2}
            styleName="uiHeadingSection"
            text={labels.devicesHeader}
            customStyle={{ color }}
          />
          <DeviceList {...home} />
        </>
      )}
      <ManageBtn home={home} cta={cta} />
    </View>
  );
}

function ManageBtn({ home: { ban, rgStatus, groups, labels }, cta }: DevicesProps) {
  const { isRGStatusOffline } = useRGStatus(ban, rgStatus);
  if (!cta?.isVisible || isRGStatusOffline) return null;
  const canManage = groups.length > 0 && cta.action === ActionLabels.MANAGE_DEVICE_GROUP_ACTION;
  return (
    <Button
      testID={DeviceGroupTestIds.manageDeviceGroupsBtn}
      label={cta.label || labels.manageGroups}
      onPress={() => canManage && openGroupManagement(0, ban)}
      style={styles.manage}
    />
  );
}

const styles = StyleSheet.create({
  ribbon: { marginTop: -Space._5Xl },
  content: { gap: Space.md, marginTop: Space.lg, marginBottom: Space.xl },
  devices: { gap: Space.sm, paddingHorizontal: Space.lg },
  manage: { marginTop: Space.sm },
});
