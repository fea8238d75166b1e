/*
 * Finds the group named by the route within the loaded home and lets the user edit it. The outer
 * component deals with a home that is not there and a group that is gone, so the form's hooks can
 * count on both. A save goes from the draft through updateDeviceGroups, and success leads to
 * leaving the screen.
 */
import { useReportPageOnFocus } from "@quarvel/core/analytics";
import { useAppSelector } from "@quarvel/core/store";
import {
  analyticsPageLoad,
  type HomeGroups,
  selectChangeOf,
  updateDeviceGroups,
  useHomeGroups,
} from "@quarvel/features/device-groups/actions";
import type { Group } from "@quarvel/features/device-groups/names";
import type { ScreenProps } from "@quarvel/frame/navigation/screens";
import { PageError } from "@quarvel/frame/pages/skeleton-page/page";
import { GroupForm } from "./form/GroupForm";
import { useGroupDraft } from "./form/useGroupDraft";
import { useLeaveQuestion } from "./form/useLeaveQuestion";
import { HomeNotThere } from "./HomeNotThere";
import { text } from "./texts";

export default function EditDeviceGroups({ route }: ScreenProps<"EditDeviceGroups">) {
  const { home, ...load } = useHomeGroups(route.params?.ban);
  useReportPageOnFocus(() => analyticsPageLoad("deviceGroupEditPage"));

  if (!home) return <HomeNotThere {...load} />;
  // Also finds nothing when the route has no groupId, which ends in the same error page.
  const group = home.groups.find(({ id }) => id === route.params?.groupId);
  if (!group) return <PageError title={text("deviceGroups.gone")} />;
  // The key gives another group a fresh draft instead of the one already begun.
  return <EditGroupForm key={group.id} home={home} group={group} />;
}

function EditGroupForm({ home, group }: { home: HomeGroups; group: Group }) {
  const { labels } = home;
  const draft = useGroupDraft(home, group);
  const { hasChanges } = draft;
  // Any pending change of this group counts as sending, not just one started by this form.
  const isSending = useAppSelector(selectChangeOf(group.id)) !== undefined;
  const question = useLeaveQuestion(hasChanges, isSending);

  function onDeviceGroupSave() {
    question.stay();
    // Stops before anything is sent when the name is not confirmed.
    if (!draft.confirmName()) return;
    const { drawn, trimmed, hasFailed, onActionFailure } = draft;
    updateDeviceGroups({ ...group, ...drawn }, trimmed, {
      hasFailed,
      onActionFailure,
      analytics: {
        analyticsID: "deviceGroupUpdate",
        linkName: labels.saveChanges,
        page: "deviceGroupEditPage",
      },
      onActionSuccess: draft.unlessEdited(question.leave),
    });
  }

  return (
    <GroupForm
      {...{ home, draft, isSending, question }}
      groupId={group.id}
      button={{ label: labels.saveChanges, disabled: !hasChanges, onPress: onDeviceGroupSave }}
    />
  );
}
