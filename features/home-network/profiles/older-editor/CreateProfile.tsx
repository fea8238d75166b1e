import { useDeviceLabels } from "@quarvel/features/home-network/cards";
import { unlistedAmong } from "@quarvel/features/home-network/household";
import type { Device } from "@quarvel/features/home-network/names";
import { useHeaderSave } from "@quarvel/frame/navigation/headers/save";
import { useOwnPage } from "@quarvel/frame/navigation/own-page";
import type { ScreenProps } from "@quarvel/frame/navigation/screens";
import { HeldWhileSent } from "@quarvel/ui/design-system/press";
import { Text } from "@quarvel/ui/design-system/text";
import { Toggle } from "@quarvel/ui/design-system/toggle";
import { Space } from "@quarvel/ui/design-system/tokens";
import { StyleSheet, View } from "react-native";
import { DeleteProfile } from "../DeleteProfile";
import { DeviceChoiceList } from "../DeviceChoiceList";
import { useProfileLabels } from "../labels";
import { NameField, Problem } from "../NameField";
import { ProfileDeviceListItem } from "../ProfileDeviceListItem";
import { idOf } from "../profile";
import { ScheduleFields } from "../ScheduleFields";
import { useProfileStyles } from "../styles";
import { text } from "../texts";
import { WithHousehold } from "../WithHousehold";
import { type OlderEditorProps, useOlderEditor } from "./useOlderEditor";

/** The first generation's editor: network devices alone, and one schedule. */
export default function CreateProfile({ route }: ScreenProps<"CreateProfile">) {
  const { close } = useOwnPage();
  return (
    <WithHousehold {...route.params}>
      {(household, profile) => (
        <Editor key={profile?.id} household={household} profile={profile} onDone={() => close()} />
      )}
    </WithHousehold>
  );
}

function Editor(props: OlderEditorProps) {
  const { household, profile } = props;
  const shared = useProfileStyles();
  const editor = useOlderEditor(props);

  const { save } = useProfileLabels();
  const { offlineLabel } = useDeviceLabels();
  useHeaderSave({
    saveButtonLabel: save,
    saveButtonPressed: editor.save,
    showSpinner: editor.isSaving || editor.isDeleting,
  });

  const isAlreadyInProfile = (device: Device) =>
    editor.others.some(({ devices }) => devices?.includes(idOf(device)));
  const listed = [...household.networkDevices].sort(
    (one, other) =>
      Number(isAlreadyInProfile(one)) - Number(isAlreadyInProfile(other)) ||
      one.name.localeCompare(other.name),
  );
  const unlisted = unlistedAmong(profile?.devices, household.networkDevices);
  const rows: Device[] = [...listed, ...unlisted];

  return (
    <HeldWhileSent isSending={editor.isSaving}>
      <DeviceChoiceList
        header={
          <View style={styles.top}>
            <NameField name={editor.name} onChange={editor.setName} problem={editor.errors?.problem} />
            <View style={[shared.card, styles.schedule]}>
              <Toggle
                title={text("profiles.downtime.schedule")}
                value={editor.isSwitchEnabled}
                onValueChange={editor.toggleScheduler}
              />
              {editor.isSwitchEnabled && (
                <ScheduleFields
                  schedule={editor.schedule}
                  onChange={editor.changeSchedule}
                  showsErrors={Boolean(editor.errors)}
                />
              )}
            </View>
            <View>
              <Text accessibilityRole="header" styleName="uiHeadingSection" text={text("profiles.devices")} />
              {editor.errors?.lacksDevices && <Problem message={text("profiles.chooseOne")} />}
            </View>
          </View>
        }
        sections={[{ data: rows }]}
        renderRow={(device) =>
          isAlreadyInProfile(device) ? (
            <ProfileDeviceListItem device={device} note={text("profiles.inAnotherProfile")} />
          ) : (
            <ProfileDeviceListItem
              device={device}
              note={unlisted.some(({ id }) => id === device.id) ? offlineLabel : undefined}
              isChosen={editor.devices.includes(idOf(device))}
              onCheck={() => editor.onCheck(device, rows.indexOf(device))}
            />
          )
        }
        footer={
          profile && (
            <View style={styles.bottom}>
              <DeleteProfile
                isDeleting={editor.isDeleting}
                disabled={editor.isSaving}
                onDelete={() => editor.remove(profile)}
              />
            </View>
          )
        }
      />
    </HeldWhileSent>
  );
}

const styles = StyleSheet.create({
  top: { gap: Space.md },
  schedule: { paddingVertical: Space.md, gap: Space.sm },
  bottom: { marginTop: Space.lg },
});
