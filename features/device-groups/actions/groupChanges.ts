import { getAppDispatch, getAppSelector } from "@quarvel/core/store";
import type { Group } from "@quarvel/features/device-groups/names";
import { type ActionAnalytics, analyticsEvent } from "./analytics";
import {
  deletionOf,
  type GroupRequest,
  pauseOf,
  resumeOf,
  sendGroupRequest,
  updateOf,
} from "./deviceGroupsService";
import { updateStoreOnSuccess } from "./heldGroups";
import { getLabels, hideNotice, onApiFail, passes, showSuccessMessage } from "./notices";
import { deviceGroupTextReplace, groupProblem } from "./rules";
import { changeUnderWay, type GroupChange, selectChangeOf, selectHeldHome } from "./state";

interface Ending {
  /** Of the notice of success. */
  messageTitle?: string;
  analytics: ActionAnalytics;
  onUndoPress?: () => void;
  /** Also after a second try from the notice, or once the groups show the change: the screen may be gone by then. */
  onActionSuccess?: () => void;
}

/** A group takes one change at a time, whichever card, screen or notice asks for it. */
async function carryOut(
  id: string,
  change: GroupChange,
  requestNow: () => GroupRequest,
  ending: Ending,
  isRetry = false,
) {
  if (getAppSelector(selectChangeOf(id))) return;
  // The undo or retry of an earlier change would now overwrite this one.
  hideNotice();
  const dispatch = getAppDispatch();
  dispatch(changeUnderWay({ id, change }));
  const request = requestNow();
  const [error, answer] = await sendGroupRequest(request);
  dispatch(changeUnderWay({ id }));
  analyticsEvent(ending.analytics, error);
  function succeed() {
    ending.onActionSuccess?.();
    showSuccessMessage(ending.messageTitle, ending.onUndoPress);
  }
  if (error) {
    const again = () => void carryOut(id, change, requestNow, ending, true);
    return void onApiFail(error, again, isRetry, { request, onSeen: succeed });
  }
  updateStoreOnSuccess(answer);
  succeed();
}

/** The service takes a whole group. A late undo or retry must not bring back what else has changed since. */
const asItIsNow = (group: Group) =>
  getAppSelector(selectHeldHome)?.groups.find(({ id }) => id === group.id) ?? group;

export function updateDeviceGroups(group: Group, changes: Partial<Group>, ending: Ending): void {
  const changed = { ...group, ...changes };
  if (!passes(groupProblem(changed))) return;
  carryOut(group.id, "save", () => updateOf({ ...asItIsNow(group), ...changes }), {
    messageTitle: deviceGroupTextReplace(changed.name, getLabels().deviceGroupChangesSaved),
    ...ending,
  });
}

export function pauseDeviceGroups(group: Group, minutes: number): void {
  const labels = getLabels();
  carryOut(group.id, "pause", () => pauseOf(group, minutes), {
    messageTitle: deviceGroupTextReplace(group.name, labels.deviceGroupPauseSuccess),
    analytics: { analyticsID: "deviceGroupPause", linkName: labels.pause, page: "dgPauseConnectionModal" },
  });
}

export function resumeDeviceGroups(group: Group): void {
  const labels = getLabels();
  carryOut(group.id, "resume", () => resumeOf(group), {
    messageTitle: deviceGroupTextReplace(group.name, labels.deviceGroupResumeSuccess),
    analytics: { analyticsID: "deviceGroupResume", linkName: labels.resume },
  });
}

export function deleteDeviceGroups(group: Group): void {
  const labels = getLabels();
  carryOut(group.id, "delete", () => deletionOf(group), {
    messageTitle: deviceGroupTextReplace(group.name, labels.deviceGroupDeleted),
    analytics: { analyticsID: "deviceGroupDelete", linkName: labels.deleteGroupLabel },
  });
}
