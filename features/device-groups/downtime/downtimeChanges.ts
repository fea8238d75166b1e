import { type ActionAnalytics, deviceGroupTextReplace } from "@quarvel/features/device-groups/actions";
import type { GroupLabels } from "@quarvel/features/device-groups/names";
import { isDuplicateDowntime } from "@quarvel/features/home-network/downtimes";
import type { Downtime } from "@quarvel/features/home-network/names";

/** A group's new list of schedules, and how to tell of it. */
export interface DowntimeChange {
  downtimes: Downtime[];
  title?: string;
  analytics: ActionAnalytics;
  added?: Downtime;
}

const updatedTitle = (before: Downtime | undefined, labels: GroupLabels) =>
  before?.name ? deviceGroupTextReplace(before.name, labels.downtimeUpdated) : labels.unNamedDowntimeUpdated;

/** The schedule under edit is no duplicate of itself. */
export const hasDuplicate = (list: Downtime[], downtime: Downtime, editedIndex?: number) =>
  isDuplicateDowntime(
    list.filter((_, index) => index !== editedIndex),
    downtime,
  );

/** What an undo of a new schedule goes back to. The group may list it already, by an earlier try whose answer was lost. */
export const withoutAdded = (list: Downtime[], added?: Downtime) =>
  added ? list.filter((downtime) => !isDuplicateDowntime([downtime], added)) : list;

export const withSwitch = (list: Downtime[], index: number, enabled: boolean) =>
  list.map((downtime, at) => (at === index ? { ...downtime, enabled } : downtime));

export const created = (
  list: Downtime[],
  downtime: Downtime,
  groupName: string,
  labels: GroupLabels,
): DowntimeChange => ({
  // An earlier try may have made it, its answer lost.
  downtimes: hasDuplicate(list, downtime) ? list : [...list, downtime],
  title: deviceGroupTextReplace(groupName, labels.downtimeSheduled),
  analytics: {
    analyticsID: "downtimeCreate",
    linkName: labels.createDowntimeLabel,
    page: "createDowntimeModal",
  },
  added: downtime,
});

export const edited = (
  list: Downtime[],
  index: number,
  downtime: Downtime,
  labels: GroupLabels,
): DowntimeChange => ({
  downtimes: list.map((before, at) => (at === index ? downtime : before)),
  title: updatedTitle(list[index], labels),
  analytics: { analyticsID: "downtimeUpdate", linkName: labels.saveDowntimeLabel, page: "editDowntimeModal" },
});

export function deleted(list: Downtime[], index: number, labels: GroupLabels): DowntimeChange {
  const name = list[index]?.name;
  return {
    downtimes: list.filter((_, at) => at !== index),
    title: name ? deviceGroupTextReplace(name, labels.downtimeDeleted) : labels.unNamedDowntimeDeleted,
    analytics: {
      analyticsID: "downtimeDelete",
      linkName: labels.deleteDowntimeLabel,
      page: "editDowntimeModal",
    },
  };
}

export const toggled = (
  list: Downtime[],
  index: number,
  enabled: boolean,
  labels: GroupLabels,
): DowntimeChange => ({
  downtimes: withSwitch(list, index, enabled),
  title: updatedTitle(list[index], labels),
  // The reports name the state that the switch leaves.
  analytics: enabled
    ? { analyticsID: "downtimeOFF", linkName: `ToggleOff_${index + 1}` }
    : { analyticsID: "downtimeON", linkName: `ToggleOn_${index + 1}` },
});

/** What the switches of the sheet's list amount to; nothing when all stand as they stood. */
export function switched(
  stored: Downtime[],
  working: Downtime[],
  labels: GroupLabels,
): DowntimeChange | undefined {
  const changed = working.filter(({ enabled }, index) => enabled !== stored[index]?.enabled);
  if (changed.length === 0) return undefined;
  return {
    downtimes: working,
    title: changed.length > 1 ? labels.downtimesUpdated : updatedTitle(changed[0], labels),
    analytics: { analyticsID: "downtimeUpdate", linkName: "Toggle", page: "manageDowntimeModal" },
  };
}
