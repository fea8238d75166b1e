import { PageName } from "@quarvel/core/analytics";
import { useAppSelector } from "@quarvel/core/store";
import { isEqual } from "@quarvel/core/utils/pure";
import {
  analyticsLinkClick,
  analyticsPageLoadOnEventComplete,
  analyticsSheetLoad,
  selectChangeOf,
  updateDeviceGroups,
} from "@quarvel/features/device-groups/actions";
import type { Group, GroupLabels } from "@quarvel/features/device-groups/names";
import type { Downtime } from "@quarvel/features/home-network/names";
import { useTriggerfeedbackModal } from "@quarvel/frame/prompts/feedback";
import { useState } from "react";
import {
  created,
  type DowntimeChange,
  deleted,
  edited,
  hasDuplicate,
  switched,
  toggled,
  withoutAdded,
  withSwitch,
} from "./downtimeChanges";

interface Sheet {
  mode: "create" | "edit" | "manage";
  /** Of the schedule under edit. */
  index?: number;
  /** A copy: nothing reaches the group before a save. */
  list: Downtime[];
  /** The list before any switch of the sheet was turned. */
  unswitched: Downtime[];
  isVisible: boolean;
  /** Each opening gets a fresh form. */
  opening: number;
}

export type Downtimes = ReturnType<typeof useDowntimes>;

/** A group's schedules and the sheet that changes them, for its card and for the management screen. */
export function useDowntimes(group: Group, labels: GroupLabels) {
  const stored = group.downtimes ?? [];
  const change = useAppSelector(selectChangeOf(group.id));
  const triggerFeedbackModal = useTriggerfeedbackModal();
  const [sheet, setSheet] = useState<Sheet>();
  const [changingIndex, setChangingIndex] = useState<number>();
  // The sheet closes before the answer comes. What was refused is in the form again when it reopens.
  const [unsaved, setUnsaved] = useState<{ index?: number; downtime: Downtime }>();

  function open(mode: Sheet["mode"], index?: number) {
    const { list, unswitched } = sheet?.isVisible ? sheet : { list: stored, unswitched: stored };
    setSheet({ mode, index, list, unswitched, isVisible: true, opening: (sheet?.opening ?? 0) + 1 });
    analyticsSheetLoad(`${mode}DowntimeModal`);
  }

  function save({ downtimes, title, analytics, added }: DowntimeChange, index?: number, found = stored) {
    const settle = () => {
      setUnsaved(undefined);
      setChangingIndex(undefined);
    };
    setChangingIndex(index);
    updateDeviceGroups(
      { ...group, downtimes: found },
      { downtimes },
      {
        hasFailed: unsaved !== undefined,
        messageTitle: title,
        analytics,
        onActionSuccess() {
          settle();
          if (added) triggerFeedbackModal(PageName.DOWNTIME);
        },
        onUndoPress: () =>
          updateDeviceGroups(
            { ...group, downtimes },
            { downtimes: withoutAdded(found, added) },
            {
              messageTitle: labels.changeUndone,
              analytics: { analyticsID: "downtimeUpdate", linkName: labels.undo },
            },
          ),
      },
    );
  }

  function leaveSheet(change: DowntimeChange | undefined) {
    if (!sheet?.isVisible) return;
    setSheet({ ...sheet, isVisible: false });
    analyticsPageLoadOnEventComplete();
    if (change) save(change, sheet.index, sheet.unswitched);
  }

  const list = sheet?.list ?? stored;
  const index = sheet?.index;
  const underEdit = index === undefined ? undefined : list[index];

  return {
    stored,
    isBusy: change !== undefined,
    isSaving: change === "save",
    changingIndex: change === "save" ? changingIndex : undefined,
    toggle: (at: number, enabled: boolean) => save(toggled(stored, at, enabled, labels), at),
    open,
    sheet,
    firstValues: unsaved && unsaved.index === index ? unsaved.downtime : underEdit,
    switchInSheet(at: number, enabled: boolean) {
      setSheet((now) => now && { ...now, list: withSwitch(now.list, at, enabled) });
    },
    /** What was sent last is none: the group may list it already, its answer lost. */
    isDuplicate: (downtime: Downtime) =>
      !isEqual(downtime, unsaved?.downtime) && hasDuplicate(list, downtime, index),
    onSaveDowntime(downtime: Downtime) {
      setUnsaved({ index, downtime });
      leaveSheet(
        index === undefined
          ? created(list, downtime, group.name, labels)
          : edited(list, index, downtime, labels),
      );
    },
    onDeletePress: index === undefined ? undefined : () => leaveSheet(deleted(list, index, labels)),
    onCloseModalPress() {
      if (!sheet?.isVisible) return;
      analyticsLinkClick(`${sheet.mode}DowntimeModalClose`);
      // Also from a form that was opened after the switches were turned.
      leaveSheet(switched(sheet.unswitched, list, labels));
    },
  };
}
