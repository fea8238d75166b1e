import { useReportPageOnFocus } from "@quarvel/core/analytics";
import { useAppSelector } from "@quarvel/core/store";
import {
  analyticsPageLoad,
  type HomeGroups,
  hasSameMembers,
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
import { QuestionSheet } from "./QuestionSheet";
import { text } from "./texts";

export default function EditDeviceGroups({ route }: ScreenProps<"EditDeviceGroups">) {
  const { home, ...load } = useHomeGroups(route.params?.ban);
  useReportPageOnFocus(() => analyticsPageLoad("deviceGroupEditPage"));

  if (!home) return <HomeNotThere {...load} />;
  const group = home.groups.find(({ id }) => id === route.params?.groupId);
  if (!group) return <PageError title={text("deviceGroups.gone")} />;
  return <EditGroupForm key={group.id} home={home} group={group} />;
}

function EditGroupForm({ home, group }: { home: HomeGroups; group: Group }) {
  const { labels } = home;
  const draft = useGroupDraft(home, group);
  const { trimmed } = draft;
  const isSending = useAppSelector(selectChangeOf(group.id)) !== undefined;
  const hasChanges =
    trimmed.name !== group.name || trimmed.imageName !== group.imageName || !hasSameMembers(trimmed, group);
  const question = useLeaveQuestion(hasChanges, isSending);

  function onDeviceGroupSave() {
    question.stay();
    if (!draft.confirmName()) return;
    updateDeviceGroups(group, trimmed, {
      analytics: {
        analyticsID: "deviceGroupUpdate",
        linkName: labels.saveChanges,
        page: "deviceGroupEditPage",
      },
      onActionSuccess: question.leave,
    });
  }

  return (
    <>
      <GroupForm
        {...{ home, draft, isSending }}
        groupId={group.id}
        button={{ label: labels.saveChanges, disabled: !hasChanges, onPress: onDeviceGroupSave }}
      />
      <QuestionSheet
        isVisible={question.isAsked}
        title={labels.unsavedChangesTitle}
        description={labels.unsavedChangesDesc}
        closeLabel={labels.close}
        primaryButton={{ text: labels.saveChanges, onPress: onDeviceGroupSave }}
        secondaryButton={{ text: labels.discardChanges, onPress: question.leave }}
        onClose={question.stay}
      />
    </>
  );
}
