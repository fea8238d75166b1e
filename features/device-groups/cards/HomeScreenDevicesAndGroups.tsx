import { useAppDispatch, useAppSelector } from "@quarvel/core/store";
import {
  type GroupsAnalytics,
  homeDevicesHeld,
  isGroupEntry,
  labelsOf,
  openGroupManagement,
  selectHomeDevicesBan,
  setAnalyticsData,
  useBanOf,
  wholeGroup,
  withGroupChanges,
} from "@quarvel/features/device-groups/actions";
import {
  ActionLabels,
  type GroupDevice,
  type GroupLabels,
  type GroupsCta,
} from "@quarvel/features/device-groups/names";
import {
  pdHomeDevicesSelector,
  refreshWhenPausesEnd,
  setHomeDevices,
  wholeHomeDevice,
  withConfirmedThings,
} from "@quarvel/features/home-network/household";
import {
  DEVICE_GROUP_TYPE,
  type HomeDevice,
  type ToldHomeDevice,
} from "@quarvel/features/home-network/names";
import { Button } from "@quarvel/ui/design-system/button";
import { PressableSurface } from "@quarvel/ui/design-system/press";
import { Text } from "@quarvel/ui/design-system/text";
import { IconSize, Space } from "@quarvel/ui/design-system/tokens";
import { MyQuarvelIcons } from "@quarvel/ui/icons/ds";
import { useEffect, useMemo } from "react";
import { StyleSheet, View } from "react-native";
import { useCardStyles } from "./cardStyles";
import { DeviceList } from "./devices/DeviceList";
import { GroupSummary } from "./groups/groupParts";

export interface HomeDevicesCardData {
  homeDevices?: ToldHomeDevice[];
  labels?: GroupLabels;
  ban?: string;
  analytics?: GroupsAnalytics;
  cta?: GroupsCta;
}

export function HomeScreenDevicesAndGroups(card: HomeDevicesCardData) {
  const { analytics, cta } = card;
  const ban = useBanOf(card.ban);
  const homeDevices = useMemo(() => latestEntries(ban, card.homeDevices), [ban, card.homeDevices]);
  const labels = useMemo(() => labelsOf(card.labels), [card.labels]);
  const shared = useCardStyles();
  const dispatch = useAppDispatch();
  // The stored list hears of pauses and new names before the card is loaded again.
  const entries = useAppSelector((state) =>
    selectHomeDevicesBan(state) === ban ? pdHomeDevicesSelector(state) : homeDevices,
  );
  useEffect(() => {
    if (!homeDevices) return;
    dispatch(setHomeDevices(homeDevices));
    dispatch(homeDevicesHeld(ban));
    refreshWhenPausesEnd(homeDevices);
  }, [dispatch, homeDevices, ban]);
  if (!entries?.length) return null;

  const groups = entries.filter(isGroupEntry);
  const devices = entries.filter((entry): entry is GroupDevice => !isGroupEntry(entry));
  function manage(groupIndex: number) {
    setAnalyticsData(analytics);
    openGroupManagement(groupIndex, card.ban);
  }

  return (
    <View style={[shared.card, styles.card]}>
      <Text
        role="heading"
        aria-level={2}
        styleName="headingSmMedium"
        text={labels.homeCardTitle}
        customStyle={shared.title}
      />
      {groups.map((group, index) => (
        <PressableSurface
          key={group.id}
          onPress={() => manage(index)}
          style={(pressed) => [shared.row, pressed && shared.pressed]}
        >
          <GroupSummary group={group} labels={labels} />
          <MyQuarvelIcons.ChevronRight size={IconSize._MD} colorKey="iconLink" />
        </PressableSurface>
      ))}
      {groups.length > 0 && devices.length > 0 && <View style={shared.divider} />}
      <DeviceList {...{ ban, groups, devices, labels }} isBare />
      {cta?.isVisible && cta.action === ActionLabels.MANAGE_DEVICE_GROUP_ACTION && (
        <Button variant="secondary" label={cta.label || labels.manageGroups} onPress={() => manage(0)} />
      )}
    </View>
  );
}

/** What was delivered, with what was confirmed since. */
function latestEntries(ban: string, delivered?: ToldHomeDevice[]): HomeDevice[] | undefined {
  const entries = delivered?.map(wholeHomeDevice);
  if (!entries) return undefined;
  const groups = withGroupChanges("cards", ban, entries.filter(isGroupEntry).map(wholeGroup));
  const devices = entries.filter((entry) => !isGroupEntry(entry));
  return [
    ...groups.map((group) => ({ ...group, type: DEVICE_GROUP_TYPE }) as const),
    ...withConfirmedThings("cards", ban, devices),
  ];
}

const styles = StyleSheet.create({
  card: { gap: Space.md, marginHorizontal: Space.lg, marginVertical: Space.sm / 2 },
});
