import { useDeviceLabels } from "@quarvel/features/home-network/cards";
import { unlistedAmong } from "@quarvel/features/home-network/household";
import { type Device, MAX_DEVICES_PER_PROFILE_ALLOWED } from "@quarvel/features/home-network/names";
import { CancelNavigationButton } from "@quarvel/frame/navigation/headers/builders";
import type { ScreenProps } from "@quarvel/frame/navigation/screens";
import { ScreenFooter } from "@quarvel/frame/pages/plain-page";
import { Button } from "@quarvel/ui/design-system/button";
import { KeyboardAvoider } from "@quarvel/ui/design-system/modal";
import { HeldWhileSent } from "@quarvel/ui/design-system/press";
import { Text } from "@quarvel/ui/design-system/text";
import {
  BorderWidth,
  getStylesWithColorsHook,
  Space,
  useIsTextLarge,
} from "@quarvel/ui/design-system/tokens";
import { QuestionWindow } from "@quarvel/ui/library/errors";
import { useLayoutEffect, useRef, useState } from "react";
import { View } from "react-native";
import { DeleteProfile } from "../DeleteProfile";
import { DeviceChoiceList } from "../DeviceChoiceList";
import { useProfileLabels } from "../labels";
import { NameField, Problem } from "../NameField";
import { ProfileDeviceListItem } from "../ProfileDeviceListItem";
import { idOf } from "../profile";
import { useProfileStyles } from "../styles";
import { text } from "../texts";
import { WithHousehold } from "../WithHousehold";
import { type EditorProps, useProfileEditor } from "./useProfileEditor";

export default function AdvancedCreateEditProfileModal(screen: ScreenProps<"internetCreateEditProfile">) {
  return (
    <WithHousehold {...screen.route.params}>
      {(household, profile) => (
        <Editor key={profile?.id} {...screen} household={household} profile={profile} />
      )}
    </WithHousehold>
  );
}

function Editor(props: EditorProps) {
  const { navigation, household, profile } = props;
  const styles = useStyles();
  const shared = useProfileStyles();
  const isTextLarge = useIsTextLarge();
  const labels = useProfileLabels();
  const { offlineLabel } = useDeviceLabels();
  const editor = useProfileEditor(props);

  const cancel = useRef(editor.cancel);
  cancel.current = editor.cancel;
  useLayoutEffect(() => {
    navigation.setOptions({ headerLeft: () => <CancelNavigationButton onPress={() => cancel.current()} /> });
  }, [navigation]);

  // Those that were chosen at first stand on top; a row does not move under the finger.
  const [firstIds] = useState(editor.chosenIds);
  const rank = (device: Device) => Number(!firstIds.includes(idOf(device)));
  const sorted = (devices: Device[]) =>
    [...devices].sort((one, other) => rank(one) - rank(other) || one.name.localeCompare(other.name));

  const unlisted = unlistedAmong(profile?.devices, household.networkDevices);

  function otherProfileOf({ profileId }: Device) {
    const other = editor.others.find(({ id }) => id === profileId);
    return other && text("profiles.inProfile", { name: other.name });
  }

  return (
    <KeyboardAvoider style={styles.page}>
      <HeldWhileSent isSending={editor.isSaving}>
        <DeviceChoiceList
          header={
            <View style={styles.top}>
              <NameField name={editor.name} onChange={editor.setName} problem={editor.problem} />
              <View style={styles.heading}>
                <Text
                  accessibilityRole="header"
                  styleName="uiHeadingSection"
                  text={text("profiles.devices")}
                />
                <Text
                  styleName="bodySmRegular"
                  customStyle={shared.subtle}
                  text={text("profiles.chosen", {
                    chosen: editor.chosenIds.length,
                    limit: MAX_DEVICES_PER_PROFILE_ALLOWED,
                  })}
                />
              </View>
              {editor.selectOneError && <Problem message={text("profiles.chooseOne")} />}
            </View>
          }
          sections={[
            { title: text("profiles.networkDevices"), data: sorted(household.networkDevices) },
            { title: text("profiles.lines"), data: sorted(household.lines) },
            { data: unlisted },
          ]}
          renderRow={(device) => (
            <ProfileDeviceListItem
              device={device}
              note={unlisted.some(({ id }) => id === device.id) ? offlineLabel : otherProfileOf(device)}
              isChosen={editor.chosenIds.includes(idOf(device))}
              onCheck={editor.onCheck}
            />
          )}
        />
      </HeldWhileSent>
      <ScreenFooter style={[styles.actions, !isTextLarge && styles.sideBySide]}>
        <Button
          label={labels.save}
          showSpinner={editor.isSaving}
          disabled={editor.isDeleting}
          onPress={editor.save}
          style={!isTextLarge && styles.save}
        />
        {profile && (
          <DeleteProfile
            isDeleting={editor.isDeleting}
            disabled={editor.isSaving}
            onDelete={() => editor.remove(profile)}
          />
        )}
      </ScreenFooter>
      <QuestionWindow
        isVisible={editor.move.isAsking}
        title={text("profiles.move.title")}
        description={text("profiles.move.description", {
          names: editor.move.devices.map(({ name }) => name).join(", "),
        })}
        acceptLabel={text("profiles.move.accept")}
        onAccept={() => editor.move.answer(true)}
        cancelLabel={labels.cancel}
        onCancel={() => editor.move.answer(false)}
      />
    </KeyboardAvoider>
  );
}

const useStyles = getStylesWithColorsHook((colors) => ({
  page: { flex: 1 },
  top: { gap: Space.md },
  heading: {
    flexDirection: "row",
    flexWrap: "wrap",
    alignItems: "baseline",
    justifyContent: "space-between",
    columnGap: Space.sm,
  },
  sideBySide: { flexDirection: "row-reverse", alignItems: "center" },
  save: { flex: 1 },
  actions: {
    gap: Space._2Xs,
    paddingHorizontal: Space.lg,
    paddingVertical: Space.sm,
    borderTopWidth: BorderWidth.md,
    borderTopColor: colors.uiContainersStroke,
    backgroundColor: colors.uiContainersFullWidth,
  },
}));
