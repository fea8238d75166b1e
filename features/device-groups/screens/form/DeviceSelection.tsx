/*
 * Lists the devices a group may contain and reports presses on them, for a new group as well as an
 * existing one. The list is worked out from the home's devices and groups, while the selection
 * stays with the caller: a press goes out through onToggle and returns as a new selection prop.
 * Suspended devices are shown too, but a press on one leads to a warning.
 */
import {
  freeDevices,
  type HomeGroups,
  isMember,
  messageWithWarning,
} from "@quarvel/features/device-groups/actions";
import { SelectDeviceCard, SelectionInfoCard } from "@quarvel/features/device-groups/cards";
import type { GroupDevice, NewGroup } from "@quarvel/features/device-groups/names";
import { unlistedAmong } from "@quarvel/features/home-network/household";
import { ConnectedDeviceStatus } from "@quarvel/features/home-network/names";
import { Space } from "@quarvel/ui/design-system/tokens";
import { type ReactElement, useCallback, useMemo } from "react";
import { FlatList, StyleSheet } from "react-native";

interface DeviceSelectionProps {
  home: HomeGroups;
  /** The group whose own devices are offered, ahead of the free ones. */
  groupId?: string;
  selection: Pick<NewGroup, "devices" | "mobilityDevices">;
  onToggle(device: GroupDevice): void;
  disabled?: boolean;
  /** Scrolls with the list. */
  header?: ReactElement;
}

export function DeviceSelection({
  home,
  groupId,
  selection,
  onToggle,
  disabled,
  header,
}: DeviceSelectionProps) {
  const { devices, groups, labels } = home;
  // The group's listed devices come first, then the free ones, then members that the home's device
  // list lacks. Without a groupId that matches, own is undefined and the first part is empty.
  const offered = useMemo(() => {
    const own = groups.find(({ id }) => id === groupId);
    return [
      ...devices.filter((device) => own && isMember(own, device)),
      ...freeDevices(devices, groups),
      ...unlistedAmong(own?.devices, devices),
    ];
  }, [devices, groups, groupId]);

  // A suspended device never reaches onToggle, so it can be neither added nor removed here.
  const onDeviceSelect = useCallback(
    (device: GroupDevice) =>
      device.status === ConnectedDeviceStatus.SUSPENDED
        ? messageWithWarning(labels.suspendedDeviceTitle, labels.suspendedDeviceDesc)
        : onToggle(device),
    [labels, onToggle],
  );

  // A toggle leaves the offered array as it is, and FlatList would see no reason to redraw its
  // rows. Passing the selection and the disabled flag through extraData makes the ticks follow.
  return (
    <FlatList
      data={offered}
      extraData={[selection, disabled]}
      keyExtractor={({ id }) => id}
      renderItem={({ item }) => (
        <SelectDeviceCard
          device={item}
          isSelected={isMember(selection, item)}
          {...{ labels, disabled, onDeviceSelect }}
        />
      )}
      windowSize={7}
      keyboardShouldPersistTaps="handled"
      ListHeaderComponent={header}
      ListEmptyComponent={
        <SelectionInfoCard header={labels.noDeviceToAddTitle} desc={labels.noDeviceToAddDesc} />
      }
      contentContainerStyle={styles.list}
    />
  );
}

const styles = StyleSheet.create({
  list: { gap: Space.sm, paddingHorizontal: Space.lg, paddingBottom: Space.md },
});
