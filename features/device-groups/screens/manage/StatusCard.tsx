/*
 * Renders a group's summary with an edit button, its internet status in words, and a button that
 * pauses or resumes it. The status on the group picks the words, while the pause hook supplies the
 * button's label state, spinner, action and the sheet mounted at the end. What the store holds
 * under the group's id can disable the button as well.
 */
import { useAppSelector } from "@quarvel/core/store";
import { selectChangeOf } from "@quarvel/features/device-groups/actions";
import {
  type GroupProps,
  GroupSummary,
  useCardStyles,
  useGroupPause,
} from "@quarvel/features/device-groups/cards";
import { DeviceGroupsStackScreenName } from "@quarvel/features/device-groups/names";
import { formatPauseUntilLabel } from "@quarvel/features/home-network/cards";
import { ConnectedDeviceStatus as Status } from "@quarvel/features/home-network/names";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import { Button } from "@quarvel/ui/design-system/button";
import { Text } from "@quarvel/ui/design-system/text";
import { IconSize, Space } from "@quarvel/ui/design-system/tokens";
import { MyQuarvelIcons } from "@quarvel/ui/icons/ds";
import { Pressable, StyleSheet, View } from "react-native";

/**
 * Returns a headline and a detail. A suspended group has a headline only, so its detail is
 * undefined.
 */
function statusWords({ group: { status, pausedUntil }, labels }: GroupProps) {
  if (status === Status.SUSPENDED) return [labels.statusSuspended];
  if (status === Status.SCHEDULED_PAUSE) return [labels.statusDowntime, labels.statusDowntimeDesc];
  // Any status not matched so far reads as active, which leaves only PAUSED for the lines below
  // and their end time.
  if (status !== Status.PAUSED) return [labels.statusActive, labels.statusActiveDesc];
  const { statusPaused, statusPausedDesc, pausedUntilToday, pausedUntilTomorrow } = labels;
  return [
    statusPaused,
    formatPauseUntilLabel(pausedUntil, statusPausedDesc, pausedUntilToday, pausedUntilTomorrow),
  ];
}

/** Which group this is, whether it has internet, and the button that changes that. */
export function StatusCard({ group, labels }: GroupProps) {
  const shared = useCardStyles();
  const pause = useGroupPause(group, labels);
  const change = useAppSelector(selectChangeOf(group.id));
  const [headline, detail] = statusWords({ group, labels });
  const edit = () =>
    rootNavigation.navigate(DeviceGroupsStackScreenName.EDIT_DEVICE_GROUP, {
      ban: group.ban,
      groupId: group.id,
    });

  // The button is disabled for a suspended group, and while the store holds a change that the
  // pause hook does not report as in progress. With a change set and isInProgress true, it shows
  // the spinner instead.
  return (
    <View style={[shared.card, styles.card]}>
      <View style={shared.row}>
        <GroupSummary group={group} labels={labels} />
        <Pressable role="button" aria-label={labels.editGroup} onPress={edit} style={styles.edit}>
          <MyQuarvelIcons.Pencil size={IconSize._MD} colorKey="iconLink" />
        </Pressable>
      </View>
      <View style={shared.divider} />
      <View style={styles.words}>
        <Text styleName="headingXsMedium" text={headline} customStyle={shared.title} />
        <Text styleName="bodySmRegular" text={detail} customStyle={shared.subtle} />
      </View>
      <Button
        label={pause.isPaused ? labels.resumeGroup : labels.pauseGroup}
        showSpinner={pause.isInProgress}
        disabled={group.status === Status.SUSPENDED || (change !== undefined && !pause.isInProgress)}
        onPress={pause.toggle}
      />
      {pause.sheet}
    </View>
  );
}

/**
 * The negative margin takes back part of the pencil's padding, which is there to widen its touch
 * area.
 */
const styles = StyleSheet.create({
  card: { gap: Space.md },
  words: { gap: Space._3Xs },
  edit: { padding: Space.sm, marginRight: -Space.xs },
});
