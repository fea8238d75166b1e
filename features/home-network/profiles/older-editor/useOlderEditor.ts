import { LinkPosition, useReportPageOnFocus } from "@quarvel/core/analytics";
import { failureFate } from "@quarvel/core/network";
import { useSend } from "@quarvel/core/sending";
import { useAppSelector } from "@quarvel/core/store";
import {
  getPageUrl,
  Links,
  Pages,
  sendErrorEventAnalytics,
  sendEventAnalytics,
  sendLinkClickAnalytics,
  sendPageLoadAnalytics,
} from "@quarvel/features/home-network/analytics";
import { useTieredErrors } from "@quarvel/features/home-network/controls";
import type { Device, Profile, Schedule } from "@quarvel/features/home-network/names";
import { selectProfilesLabels } from "@quarvel/features/support/state";
import { useStayDuring } from "@quarvel/frame/navigation/stack";
import { useState } from "react";
import { myDevicesUrl } from "../editor/destinations";
import { showProfileIsFull, showRefusal, useProfileLabels } from "../labels";
import { memberIds, membersOf, nameProblem, refusalToJoin, toggleMember, typedName } from "../profile";
import { createProfile, removeProfile, updateProfileProperties } from "../profileChanges";
import type { Household } from "../useHousehold";
import { useOtherProfiles } from "../useOtherProfiles";

export interface OlderEditorProps {
  household: Household;
  profile?: Profile;
  /** After a save or a deletion. */
  onDone(): void;
}

const { BODY, HEADER } = LinkPosition;
const FIRST_SCHEDULE: Schedule = { days: [], startTime: "9:00pm", endTime: "7:00am" };

const switchLink = (isOn: boolean) => (isOn ? Links.DOWNTIME_TOGGLE_ON : Links.DOWNTIME_TOGGLE_OFF);

export function useOlderEditor({ household, profile: shown, onDone }: OlderEditorProps) {
  // As the editor found it: only what the customer has changed since is saved.
  const [profile] = useState(shown);
  const labels = useProfileLabels();
  const toasts = useAppSelector(selectProfilesLabels);
  const saveErrors = useTieredErrors();
  const deleteErrors = useTieredErrors();
  const stayDuring = useStayDuring();
  const page = profile ? Pages.EDIT_PROFILE_MODAL : Pages.CREATE_PROFILE_MODAL;
  useReportPageOnFocus(() => sendPageLoadAnalytics(page));

  const [name, setName] = useState(profile?.name ?? "");
  const [members, setMembers] = useState(membersOf(profile));
  const [isSwitchEnabled, setIsSwitchEnabled] = useState(Boolean(profile?.schedule));
  const [schedule, setSchedule] = useState(profile?.schedule ?? FIRST_SCHEDULE);
  const [hasTried, setHasTried] = useState(false);
  const [hasFailed, setHasFailed] = useState(false);
  const { others, noteSentName } = useOtherProfiles(household.profiles, profile);

  const { devices } = members;
  // While editing, an empty field keeps the stored name.
  const problem = nameProblem(profile ? typedName(profile, name).name : name, others);
  // Lines that the newer editor has put in count too.
  const lacksDevices = memberIds(members).length === 0;
  const lacksDays = isSwitchEnabled && schedule.days.length === 0;

  function tell(errors: typeof saveErrors, error: Error) {
    errors.handleTieredError(error, false, toasts?.pleaseTryAgainLater, {
      title: toasts?.hmmSomethingWrong,
      text: toasts?.pleaseTryAgainMoments,
      tier2Title: toasts?.somethingWrongOurEnd,
    });
  }

  const saving = useSend(
    () => {
      noteSentName(name.trim());
      const fields = { devices, schedule: isSwitchEnabled ? schedule : undefined };
      return stayDuring(
        profile
          ? updateProfileProperties({ ...fields, ...typedName(profile, name) }, profile, hasFailed)
          : createProfile({ name: name.trim(), ...fields }),
      );
    },
    {
      isFinal: true,
      onSent() {
        saveErrors.handleApiSuccess();
        const destination = profile ? getPageUrl(Pages.VIEW_PROFILE) : myDevicesUrl();
        sendEventAnalytics(labels.save, destination, page, HEADER, {
          countOfSelectedDevices: devices.length,
        });
        sendEventAnalytics(switchLink(isSwitchEnabled), destination, Pages.DOWNTIME_TOGGLE, BODY);
        onDone();
      },
      onFailed(error) {
        if (failureFate(error) !== "refused") setHasFailed(true);
        sendErrorEventAnalytics(labels.save, getPageUrl(page), HEADER);
        tell(saveErrors, error);
      },
    },
  );

  const deleting = useSend((removed: Profile) => stayDuring(removeProfile(removed)), {
    isFinal: true,
    onSent() {
      deleteErrors.handleApiSuccess();
      onDone();
      sendEventAnalytics(labels.delete, myDevicesUrl(), Pages.EDIT_PROFILE_MODAL, BODY);
    },
    onFailed(error) {
      sendErrorEventAnalytics(labels.delete, getPageUrl(Pages.CREATE_PROFILE_MODAL), BODY);
      tell(deleteErrors, error);
    },
  });

  // Only failures in a row escalate: an attempt of one kind starts the other's count anew.
  function save() {
    setHasTried(true);
    if (lacksDevices || lacksDays || deleting.isSending) return;
    if (problem === "taken") showRefusal(toasts?.hmmSomethingWrong, toasts?.profileNameAlreadyExists);
    if (problem) return;
    deleteErrors.handleApiSuccess();
    saving.send();
  }

  function remove(removed: Profile) {
    saveErrors.handleApiSuccess();
    deleting.send(removed);
  }

  function onCheck(device: Device, index: number) {
    if (refusalToJoin(device, members) === "full") return showProfileIsFull(labels);
    setMembers(toggleMember(members, device));
    sendLinkClickAnalytics(`DeviceCheckbox_${index}`, getPageUrl(page), BODY);
  }

  function toggleScheduler(isOn: boolean) {
    sendLinkClickAnalytics(switchLink(isOn), getPageUrl(page), BODY);
    setIsSwitchEnabled(isOn);
  }

  return {
    name,
    setName,
    others,
    devices,
    onCheck,
    isSwitchEnabled,
    toggleScheduler,
    schedule,
    changeSchedule: (change: Partial<Schedule>) => setSchedule({ ...schedule, ...change }),
    errors: hasTried && !saving.isSending ? { problem, lacksDevices, lacksDays } : undefined,
    save,
    isSaving: saving.isSending,
    remove,
    isDeleting: deleting.isSending,
  };
}
