import { LinkPosition, PageName, useReportPageOnFocus } from "@quarvel/core/analytics";
import { failureFate } from "@quarvel/core/network";
import { useSend } from "@quarvel/core/sending";
import {
  getPageUrl,
  Pages,
  sendErrorEventAnalytics,
  sendEventAnalytics,
  sendLinkClickAnalytics,
  sendPageLoadAnalytics,
} from "@quarvel/features/home-network/analytics";
import { useTieredErrors } from "@quarvel/features/home-network/controls";
import type { Device, Profile } from "@quarvel/features/home-network/names";
import { useOwnPage } from "@quarvel/frame/navigation/own-page";
import { SupportStackScreenName } from "@quarvel/frame/navigation/screen-names";
import type { ScreenProps } from "@quarvel/frame/navigation/screens";
import { useStayDuring } from "@quarvel/frame/navigation/stack";
import { useTriggerfeedbackModal } from "@quarvel/frame/prompts/feedback";
import { showToast, ToastIconType } from "@quarvel/ui/library/toast";
import { useState } from "react";
import { type ProfileLabels, showProfileIsFull, showRefusal, useProfileLabels } from "../labels";
import {
  getSelectedDevices,
  idOf,
  isUnchanged,
  memberIds,
  membersOf,
  nameProblem,
  type Refusal,
  refusalToJoin,
  toggleMember,
  typedName,
} from "../profile";
import { createProfile, removeProfile, updateProfileProperties } from "../profileChanges";
import { text } from "../texts";
import type { Household } from "../useHousehold";
import { useOtherProfiles } from "../useOtherProfiles";
import { getCancelAnalyticsUrl, getDeleteAnalyticsUrl, myDevicesUrl } from "./destinations";

export type EditorProps = ScreenProps<"internetCreateEditProfile"> & {
  household: Household;
  profile?: Profile;
};

const { BODY } = LinkPosition;

function tellRefusal(refusal: Refusal, labels: ProfileLabels) {
  if (refusal === "full") return showProfileIsFull(labels);
  const advice = {
    paused: labels.toastMsgUnpauseDevice,
    blocked: labels.toastMsgReconnectDevice,
    suspended: labels.toastMsgReactivateDevice,
    unknown: "",
  };
  showRefusal(labels.toastHeaderWontWork, advice[refusal]);
}

export function useProfileEditor({ route, navigation, household, profile: shown }: EditorProps) {
  // As the editor found it: only what the customer has changed since is saved.
  const [profile] = useState(shown);
  const labels = useProfileLabels();
  const saveErrors = useTieredErrors();
  const deleteErrors = useTieredErrors();
  const triggerFeedbackModal = useTriggerfeedbackModal();
  const stayDuring = useStayDuring();
  const { close, closeBoth } = useOwnPage();
  const all = [...household.networkDevices, ...household.lines];
  const page = profile ? Pages.EDIT_PROFILE_MODAL : Pages.CREATE_PROFILE_MODAL;
  useReportPageOnFocus(() => sendPageLoadAnalytics(page));

  const [name, setName] = useState(profile?.name ?? "");
  const [members, setMembers] = useState(() => {
    const included = all.find((device) => idOf(device) === route.params?.includedDevice);
    return included && !profile ? toggleMember(membersOf(), included) : membersOf(profile);
  });
  const [hasTried, setHasTried] = useState(false);
  const [hasFailed, setHasFailed] = useState(false);
  const { others, noteSentName } = useOtherProfiles(household.profiles, profile);
  const [isAskingToMove, setIsAskingToMove] = useState(false);

  const chosenIds = memberIds(members);
  const problem = nameProblem(name, others);
  const moving = getSelectedDevices(all, chosenIds).filter(({ profileId }) =>
    others.some(({ id }) => id === profileId),
  );
  const counts = {
    countOfSelectedNetworkDevices: members.devices.length,
    countOfSelectedMobileDevices: members.mobilityDevices.length,
    totalCountOfSelectedDevices: chosenIds.length,
  };

  const saving = useSend(
    () => {
      noteSentName(name.trim());
      return stayDuring(
        profile
          ? updateProfileProperties({ ...members, ...typedName(profile, name) }, profile, hasFailed)
          : createProfile({ name: name.trim(), ...members }),
      );
    },
    {
      isFinal: true,
      onSent() {
        const { success: title = text("profiles.saved"), toastDeviceManagementSuccess: words } = labels;
        showToast({ title, text: words, iconType: ToastIconType.SUCCESS, showCloseButton: false });
        const destination = profile ? getPageUrl(Pages.PROFILE_DETAILS) : myDevicesUrl();
        sendEventAnalytics(labels.save, destination, page, BODY, counts);
        close();
        if (!profile) triggerFeedbackModal(PageName.PROFILE);
      },
      onFailed(error) {
        if (failureFate(error) !== "refused") setHasFailed(true);
        const tier2 = profile ? labels.editToastTier2Message : labels.createProfileToastTier2Message;
        saveErrors.handleTieredError(error, false, tier2);
        sendErrorEventAnalytics(labels.save, getPageUrl(page), BODY);
      },
    },
  );

  const deleting = useSend((removed: Profile) => stayDuring(removeProfile(removed)), {
    isFinal: true,
    onSent() {
      deleteErrors.handleApiSuccess();
      const { routes } = navigation.getState();
      const own = routes.findIndex(({ key }) => key === route.key);
      const [below, origin] = routes.slice(0, own).reverse();
      sendEventAnalytics(
        labels.delete,
        getDeleteAnalyticsUrl(origin?.name),
        Pages.DELETE_PROFILE_MODAL,
        BODY,
        counts,
      );
      if (below?.name === SupportStackScreenName.PROFILE_DETAILS) closeBoth();
      else close();
    },
    onFailed(error) {
      deleteErrors.handleTieredError(error);
      const linkName = labels.deleteProfileModal?.primaryCta ?? labels.delete;
      sendErrorEventAnalytics(linkName, getPageUrl(Pages.DELETE_PROFILE_MODAL), BODY);
    },
  });

  function onCheck(device: Device) {
    const refusal = refusalToJoin(device, members, profile);
    if (refusal) tellRefusal(refusal, labels);
    else setMembers(toggleMember(members, device));
  }

  function save() {
    setHasTried(true);
    if (problem) showRefusal(labels.toastMsgAllFields);
    // After a failure what was typed may be stored already, its answer lost: another save tells that it is.
    else if (profile && !hasFailed && isUnchanged(profile, name, members)) return;
    else if (chosenIds.length === 0)
      showRefusal(profile ? labels.toastMsgNoDevices : labels.toastMsgAllFields);
    else if (moving.length > 0) setIsAskingToMove(true);
    else saving.send();
  }

  function answerMove(isAccepted: boolean) {
    setIsAskingToMove(false);
    if (isAccepted) saving.send();
  }

  function cancel() {
    sendLinkClickAnalytics(
      labels.cancel,
      getCancelAnalyticsUrl(route.params?.fromPage, Boolean(profile)),
      BODY,
    );
    if (!saving.isSending && !deleting.isSending) navigation.pop();
  }

  return {
    name,
    setName,
    // A name is not missing before the first save, nor taken by the profile that is just being made.
    problem: saving.isSending || (problem === "missing" && !hasTried) ? undefined : problem,
    others,
    chosenIds,
    selectOneError: hasTried && chosenIds.length === 0,
    onCheck,
    save,
    isSaving: saving.isSending,
    move: { devices: moving, isAsking: isAskingToMove, answer: answerMove },
    remove: deleting.send,
    isDeleting: deleting.isSending,
    cancel,
  };
}
