import { failureFate } from "@quarvel/core/network";
import { getAppDispatch, getAppSelector } from "@quarvel/core/store";
import type { Group } from "@quarvel/features/device-groups/names";
import { laidOver } from "@quarvel/features/home-network/downtimes";
import { ConnectedDeviceStatus } from "@quarvel/features/home-network/names";
import { type ActionAnalytics, analyticsEvent } from "./analytics";
import {
  deletionOf,
  type GroupRequest,
  pauseOf,
  resumeOf,
  sendGroupRequest,
  updateOf,
} from "./deviceGroupsService";
import { homeOf, updateStoreOnSuccess } from "./heldGroups";
import { getLabels, hideNotice, onApiFail, passes, showSuccessMessage } from "./notices";
import { deviceGroupTextReplace, groupProblem } from "./rules";
import { changeUnderWay, type GroupChange, selectChangeOf, selectHeldHome } from "./state";

interface Ending {
  /** Of the notice of success. It may depend on what the change has made of the group. */
  messageTitle?: string | ((changed: Group | undefined) => string | undefined);
  analytics: ActionAnalytics;
  onUndoPress?: () => void;
  /** Also after a second try from the notice, or once the groups show the change: the screen may be gone by then. */
  onActionSuccess?: () => void;
  /** It may have been made all the same. */
  onActionFailure?: () => void;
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
  function succeed(groups = getAppSelector(selectHeldHome)?.groups) {
    ending.onActionSuccess?.();
    const { messageTitle: title, onUndoPress } = ending;
    const changed = groups?.find((group) => group.id === id);
    showSuccessMessage(typeof title === "function" ? title(changed) : title, onUndoPress);
  }
  if (error) {
    if (failureFate(error) !== "refused") ending.onActionFailure?.();
    const again = () => void carryOut(id, change, requestNow, ending, true);
    return void onApiFail(error, again, isRetry, { request, onSeen: () => succeed() });
  }
  updateStoreOnSuccess(answer);
  succeed(homeOf(answer).groups);
}

/** The service takes a whole group. A late undo or retry must not bring back what else has changed since. */
const asItIsNow = (group: Group) =>
  getAppSelector(selectHeldHome)?.groups.find(({ id }) => id === group.id) ?? group;

interface Update extends Ending {
  /**
   * An earlier try failed, and may have been made all the same. So fields are sent, too, that the customer has since set
   * back to what they were.
   */
  hasFailed?: boolean;
}

/** `drawn` is the group as the form or sheet has found it. What was changed elsewhere since then stays. */
export function updateDeviceGroups(
  drawn: Group,
  changes: Partial<Group>,
  { hasFailed, ...ending }: Update,
): void {
  function changed(): Group {
    const now = asItIsNow(drawn);
    return { ...now, ...(hasFailed ? changes : laidOver(now, drawn, changes)) };
  }
  if (!passes(groupProblem(changed()))) return;
  carryOut(drawn.id, "save", () => updateOf(changed()), {
    messageTitle: deviceGroupTextReplace(changed().name, getLabels().deviceGroupChangesSaved),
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
    messageTitle: (changed) =>
      changed?.status === ConnectedDeviceStatus.SCHEDULED_PAUSE
        ? labels.statusDowntime
        : deviceGroupTextReplace(group.name, labels.deviceGroupResumeSuccess),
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
