/*
 * Lets the user fill in a new group and sends it. A press goes through submit, which checks the
 * draft, to send, which runs create; success updates the store, shows a message and leaves the
 * screen. A failure may put up a notice whose link submits again, and a ref remembers whether that
 * notice is on offer.
 */
import { PageName, useReportPageOnFocus } from "@quarvel/core/analytics";
import { useSend } from "@quarvel/core/sending";
import {
  analyticsEvent,
  analyticsPageLoad,
  createDeviceGroup,
  deviceGroupTextReplace,
  getDestinationUrl,
  groupProblem,
  type HomeGroups,
  hideNotice,
  onApiFail,
  passes,
  showSuccessMessage,
  updateStoreOnSuccess,
  useHomeGroups,
} from "@quarvel/features/device-groups/actions";
import { DEFAULT_GROUP_IMAGE } from "@quarvel/features/device-groups/names";
import type { ScreenProps } from "@quarvel/frame/navigation/screens";
import { useTriggerfeedbackModal } from "@quarvel/frame/prompts/feedback";
import { useEffect, useRef, useState } from "react";
import { GroupForm } from "./form/GroupForm";
import { useGroupDraft } from "./form/useGroupDraft";
import { useLeaveQuestion } from "./form/useLeaveQuestion";
import { HomeNotThere } from "./HomeNotThere";

export default function NewDeviceGroup({ route }: ScreenProps<"NewDeviceGroup">) {
  const { home, ...load } = useHomeGroups(route.params?.ban);
  // Passed as an initializer, so it is read once on mount and stays the same however often the
  // screen renders.
  const [parentUrl] = useState(getDestinationUrl);
  useReportPageOnFocus(() => analyticsPageLoad("deviceGroupCreatePage"));

  if (!home) return <HomeNotThere {...load} />;
  return <NewGroupForm home={home} parentUrl={parentUrl} />;
}

interface NewGroupFormProps {
  home: HomeGroups;
  /** The page that the customer came from, and returns to. */
  parentUrl?: string;
}

function NewGroupForm({ home, parentUrl }: NewGroupFormProps) {
  const { ban, labels } = home;
  const draft = useGroupDraft(home, { ban, name: "", imageName: DEFAULT_GROUP_IMAGE });
  const triggerFeedbackModal = useTriggerfeedbackModal();
  // A ref, since the cleanup and create need its present value and nothing drawn depends on it.
  const offersRetry = useRef(false);
  // The notice's link would have no form left to send.
  useEffect(
    () => () => {
      if (offersRetry.current) hideNotice();
    },
    [],
  );

  async function create() {
    const group = draft.trimmed;
    const result = await createDeviceGroup(group, home.groups);
    const [error, answer] = result;
    // Read before the ref is set anew below. The first failure finds false and reports
    // createGroup; a failure after an offered retry finds true and reports retry.
    const isSecondFailure = !!error && offersRetry.current;
    analyticsEvent(
      {
        analyticsID: "deviceGroupCreate",
        page: "deviceGroupCreatePage",
        linkName: isSecondFailure ? labels.retry : labels.createGroup,
        linkDestinationUrl: error ? undefined : parentUrl,
      },
      error,
    );
    if (error) offersRetry.current = onApiFail(error, () => latestSubmit.current(), isSecondFailure);
    else {
      offersRetry.current = false;
      updateStoreOnSuccess(answer, group.name);
      showSuccessMessage(deviceGroupTextReplace(group.name, labels.deviceGroupCreated));
    }
    return result;
  }

  const { send, isSending } = useSend(create, {
    isFinal: true,
    // The question is declared further down, which works because this runs only after the render
    // is done.
    onSent() {
      question.leave();
      triggerFeedbackModal(PageName.PROFILE);
    },
  });
  const question = useLeaveQuestion(draft.hasChanges, isSending);

  function submit() {
    question.stay();
    // Called on its own line so that the name is checked even when the group has another problem;
    // inside the condition it could be skipped.
    const isNameValid = draft.confirmName();
    if (passes(groupProblem(draft.values)) && isNameValid) send();
  }
  // The notice's link sends what the form holds by then.
  const latestSubmit = useRef(submit);
  // Renewed at each render, so a late press on the link does not submit an old draft.
  latestSubmit.current = submit;

  return (
    <GroupForm
      {...{ home, draft, isSending, question }}
      button={{ label: labels.createGroup, onPress: submit }}
    />
  );
}
