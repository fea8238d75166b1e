/*
 * Draws one group as a card with two parts: a summary row that opens the group, and below it the
 * actions for pausing and for setting downtime. The state behind the actions lives in two hooks,
 * `useGroupPause` and `useDowntimes`; the card reads their flags for icons, spinners and
 * disabling, and calls them on a press. Each hook has a sheet to go with it, and the card has to
 * render both or a press would open nothing.
 */
import { DowntimeSheet, useDowntimes } from "@quarvel/features/device-groups/downtime";
import { ConnectedDeviceStatus } from "@quarvel/features/home-network/names";
import { LoadingIndicator } from "@quarvel/ui/design-system/animation";
import { PressableSurface } from "@quarvel/ui/design-system/press";
import { Text } from "@quarvel/ui/design-system/text";
import { IconSize, Opacity, Space, useColors } from "@quarvel/ui/design-system/tokens";
import { type IconName, MyQuarvelIconByName, MyQuarvelIcons } from "@quarvel/ui/icons/ds";
import { StyleSheet, View } from "react-native";
import { useCardStyles } from "../cardStyles";
import { DeviceGroupTestIds } from "../testIds";
import { type GroupProps, GroupSummary } from "./groupParts";
import { useGroupPause } from "./useGroupPause";

/**
 * `width` comes from the list, which also computes its snapping from it, so the card must not
 * choose its own.
 */
export function DeviceGroupItemCard({
  group,
  labels,
  width,
  onPress,
}: GroupProps & { width: number; onPress(): void }) {
  const shared = useCardStyles();
  // Gives the state, the `toggle` for the first button and a ready-made `sheet`, which is rendered
  // at the end of the card.
  const pause = useGroupPause(group, labels);
  // The second button opens the sheet in "manage" mode when at least one downtime is stored, and
  // in "create" mode when there is none.
  const downtimes = useDowntimes(group, labels);
  // Applies to both actions, so a downtime being worked on also blocks pausing. The summary row
  // does not get it: a suspended group can still be opened.
  const disabled = downtimes.isBusy || group.status === ConnectedDeviceStatus.SUSPENDED;

  return (
    <View
      testID={DeviceGroupTestIds.groupCard}
      role="group"
      aria-label={group.name}
      style={[shared.card, styles.card, { width }]}
    >
      <PressableSurface
        onPress={onPress}
        style={(pressed) => [shared.row, styles.summary, pressed && shared.pressed]}
      >
        <GroupSummary group={group} labels={labels} />
        <MyQuarvelIcons.ChevronRight size={IconSize._MD} colorKey="iconLink" />
      </PressableSurface>
      <View style={shared.divider} />
      <View style={styles.actions}>
        <GroupAction
          icon={pause.isPaused ? "PlayCircle" : "Pause"}
          label={pause.isPaused ? labels.resume : labels.pause}
          isInProgress={pause.isInProgress}
          disabled={disabled}
          onPress={pause.toggle}
        />
        <GroupAction
          testID={DeviceGroupTestIds.deviceGroupSetDowntimeBtn}
          labelTestID={DeviceGroupTestIds.deviceGroupSetDowntimeText}
          icon="Downtime"
          label={labels.setDowntime}
          isInProgress={downtimes.isSaving}
          disabled={disabled}
          onPress={() => downtimes.open(downtimes.stored.length > 0 ? "manage" : "create")}
        />
      </View>
      {pause.sheet}
      <DowntimeSheet downtimes={downtimes} labels={labels} />
    </View>
  );
}

interface GroupActionProps {
  icon: IconName;
  label?: string;
  /**
   * Puts a spinner in the icon's place and changes nothing else; dimming follows `disabled` or a
   * press.
   */
  isInProgress: boolean;
  disabled: boolean;
  onPress(): void;
  testID?: string;
  labelTestID?: string;
}

/**
 * `press` gathers what goes straight to the surface: `disabled`, `onPress` and `testID`.
 * `labelTestID` is taken out by name because it belongs on the text inside, and a new prop that is
 * not taken out would land on the surface as well.
 */
function GroupAction({ icon, label, labelTestID, isInProgress, ...press }: GroupActionProps) {
  const color = useColors("uiButtonsPrimaryBg");
  return (
    <PressableSurface
      {...press}
      style={(pressed) => [styles.action, (pressed || press.disabled) && styles.dimmed]}
    >
      {isInProgress ? (
        <LoadingIndicator size={IconSize._SM} />
      ) : (
        <MyQuarvelIconByName name={icon} size={IconSize._SM} color={color} />
      )}
      <Text styleName="bodySmMedium" text={label} testID={labelTestID} customStyle={{ color }} />
    </PressableSurface>
  );
}

const styles = StyleSheet.create({
  card: { paddingBottom: Space._2Xs },
  summary: { flexGrow: 1, paddingBottom: Space.md },
  actions: { flexDirection: "row", flexWrap: "wrap", columnGap: Space.lg, paddingTop: Space._2Xs },
  action: { minHeight: 44, flexDirection: "row", alignItems: "center", gap: Space.xs },
  dimmed: { opacity: Opacity._60 },
});
