/*
 * Shows the devices of a group and lets the customer change them in a bottom sheet. The section
 * owns whether the sheet is open and how high its footer is, while the chooser inside owns the
 * draft. Saving sends the draft's member lists, and success reports back through onSaved, which
 * closes the sheet.
 */
import { useAppSelector } from "@quarvel/core/store";
import {
  deviceCountText,
  type HomeGroups,
  isMember,
  selectChangeOf,
  updateDeviceGroups,
} from "@quarvel/features/device-groups/actions";
import { DeviceList } from "@quarvel/features/device-groups/cards";
import { type Group, MAX_DEVICES_IN_GROUP } from "@quarvel/features/device-groups/names";
import { Button } from "@quarvel/ui/design-system/button";
import { Modal } from "@quarvel/ui/design-system/modal";
import { Space } from "@quarvel/ui/design-system/tokens";
import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { DeviceSelection } from "../form/DeviceSelection";
import { useGroupDraft } from "../form/useGroupDraft";
import { Section } from "./Section";

interface DevicesProps {
  home: HomeGroups;
  group: Group;
}

export function Devices({ home, group }: DevicesProps) {
  const { labels } = home;
  const [isChoosing, setIsChoosing] = useState(false);
  // Undefined until the chooser's save area has been laid out. The height travels up from there
  // and back down to the Modal, which cannot measure a child's footer from its own props.
  const [footerHeight, setFooterHeight] = useState<number>();
  const close = () => setIsChoosing(false);

  return (
    <Section title={labels.devicesHeader} note={deviceCountText(group, labels)}>
      <DeviceList
        {...home}
        devices={home.devices.filter((device) => isMember(group, device))}
        shownAtFirst={MAX_DEVICES_IN_GROUP}
      />
      <Button
        variant="secondary"
        label={labels.editDevices}
        onPress={() => setIsChoosing(true)}
        style={styles.edit}
      />
      <Modal
        variation="bottomSheet"
        isVisible={isChoosing}
        closesOnBackdrop={false}
        onCloseModal={close}
        disableScroll
        footerHeight={footerHeight}
        headerText={labels.selectDevicesHeader}
        accessibilityCloseButtonLabel={labels.close}
      >
        <MemberChooser home={home} group={group} onSaved={close} onFooterHeight={setFooterHeight} />
      </Modal>
    </Section>
  );
}

interface MemberChooserProps extends DevicesProps {
  /**
   * Runs after a successful save, provided that the draft still equals what was sent. If the
   * customer has toggled something meanwhile, the sheet stays open.
   */
  onSaved(): void;
  onFooterHeight(height: number): void;
}

/** Stays open until its choice is saved, so that a refusal loses nothing. */
function MemberChooser({ home, group, onSaved, onFooterHeight }: MemberChooserProps) {
  const draft = useGroupDraft(home, group);
  const { values, drawn, hasChanges, hasFailed, onActionFailure, toggleDevice, unlessEdited } = draft;
  // Counts any change of this group as sending, also one begun elsewhere on the screen, such as
  // its deletion.
  const isSending = useAppSelector(selectChangeOf(group.id)) !== undefined;
  const { saveChanges } = home.labels;
  const { devices, mobilityDevices } = values;
  // The changes are measured from drawn, the group as this sheet found it or last saved it, laid
  // over the current group for the remaining fields. Only the two member lists are sent as
  // changes, so name and picture are not edited here. After a failure hasChanges stays true, which
  // keeps the button usable for another try with the same choice.
  const save = () =>
    updateDeviceGroups(
      { ...group, ...drawn },
      { devices, mobilityDevices },
      {
        hasFailed,
        onActionFailure,
        analytics: { analyticsID: "deviceGroupUpdate", linkName: saveChanges },
        onActionSuccess: unlessEdited(onSaved),
      },
    );

  return (
    <>
      <DeviceSelection
        home={home}
        groupId={group.id}
        selection={values}
        onToggle={toggleDevice}
        disabled={isSending}
      />
      <View style={styles.save} onLayout={({ nativeEvent }) => onFooterHeight(nativeEvent.layout.height)}>
        <Button label={saveChanges} disabled={!hasChanges} showSpinner={isSending} onPress={save} />
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  edit: { marginTop: Space._2Xs },
  save: { marginHorizontal: Space.lg, marginTop: Space.sm },
});
