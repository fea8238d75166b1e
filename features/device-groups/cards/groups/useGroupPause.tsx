/*
 * Runs pausing and resuming for one group. A press on `toggle` either resumes at once or opens a
 * sheet of durations, and a choice there closes the sheet and starts the pause. Only the sheet's
 * visibility is local state: whether the group is paused comes from `group`, and whether a change
 * is under way comes from the store.
 */
import { useAppSelector } from "@quarvel/core/store";
import {
  analyticsPageLoadOnEventComplete,
  analyticsSheetLoad,
  deviceGroupTextReplace,
  pauseDeviceGroups,
  resumeDeviceGroups,
  selectChangeOf,
} from "@quarvel/features/device-groups/actions";
import type { Group, GroupLabels } from "@quarvel/features/device-groups/names";
import { PauseModal } from "@quarvel/features/home-network/controls";
import { ConnectedDeviceStatus, PauseTimes, UNTIL_RESUMED } from "@quarvel/features/home-network/names";
import { useState } from "react";

/**
 * The sheet knows the choices only by position: it gets the labels in this order and answers with
 * an index, so index 1 means `pauseOneHour` and `PauseTimes.ONE_HOUR`. Labels and minutes stay
 * paired because both are read from this list.
 */
const CHOICES = [
  { label: "pauseHalfHour", minutes: PauseTimes.HALF_HOUR },
  { label: "pauseOneHour", minutes: PauseTimes.ONE_HOUR },
  { label: "pauseTwoHours", minutes: PauseTimes.TWO_HOURS },
  { label: "pauseFourHours", minutes: PauseTimes.FOUR_HOURS },
  { label: "pauseUntilResumed", minutes: UNTIL_RESUMED },
] as const;

/** Resumes a paused group, and asks of any other for how long to pause it. The caller draws the `sheet`. */
export function useGroupPause(group: Group, labels: GroupLabels) {
  // The change under way for this group, if there is one; changes other than pause and resume
  // leave `isInProgress` false.
  const change = useAppSelector(selectChangeOf(group.id));
  const [isChoosing, setIsChoosing] = useState(false);
  const isPaused = group.status === ConnectedDeviceStatus.PAUSED;

  function toggle() {
    if (isPaused) return resumeDeviceGroups(group);
    setIsChoosing(true);
    analyticsSheetLoad("dgPauseConnectionModal");
  }

  // Serves both ways out of the sheet. Without minutes it was dismissed, or the index matched no
  // choice, and nothing is paused. The test is against undefined, so even a duration of 0 would
  // count as a choice.
  function close(minutes?: number) {
    setIsChoosing(false);
    analyticsPageLoadOnEventComplete();
    if (minutes !== undefined) pauseDeviceGroups(group, minutes);
  }

  const sheet = (
    <PauseModal
      pauseDurationDrawerVisible={isChoosing}
      pauseModalTitle={deviceGroupTextReplace(group.name, labels.pauseGroupTitle)}
      modalDesc={labels.pauseGroupDesc ?? ""}
      disclaimerText={labels.pauseGroupDisclaimer ?? ""}
      durationValues={CHOICES.map(({ label }) => labels[label] ?? "")}
      onDurationSelect={(index) => close(CHOICES[index]?.minutes)}
      onPauseDrawerClose={() => close()}
    />
  );

  return { isPaused, isInProgress: change === "pause" || change === "resume", toggle, sheet };
}
