/*
 * Turns duration labels into choices and asks for one of them in a sheet. Profiles have their own
 * list of server labels, the other pause types share another, and the app's own words fill in
 * where a list is missing. The sheet knows only labels and positions, so a pressed position is
 * turned back into its choice before the caller hears of it.
 */
import type { PageLoad } from "@quarvel/core/analytics";
import { useFeatureFlagEnabled } from "@quarvel/core/flags";
import { useAppSelector } from "@quarvel/core/store";
import { useDeviceLabels } from "@quarvel/features/home-network/cards";
import { PauseTimes, PauseType, UNTIL_RESUMED } from "@quarvel/features/home-network/names";
import { selectProfilesLabels } from "@quarvel/features/support/state";
import { PauseModal } from "./PauseModal";
import { text } from "./texts";

export interface PauseChoice {
  label: string;
  /** In minutes, or `UNTIL_RESUMED`. */
  duration: number;
}

export interface PauseDurationModalProps {
  pauseType: PauseType;
  isVisible: boolean;
  onChoose: (choice: PauseChoice) => void;
  onClose: () => void;
  pageLoad?: PageLoad;
}

export const useShowUntilIResume = (pauseType: PauseType) =>
  useFeatureFlagEnabled(
    pauseType === PauseType.DEVICE
      ? "SVC_SUPPORT_ENABLE_INTERNET_DEVICE_PAUSE"
      : "SVC_SUPPORT_ENABLE_WIRELESS_DEVICE_PAUSE",
  );

/** The server's labels stand in the order of the durations. One too many is not offered. */
export function pauseChoices(labels?: string[] | null, untilResumedLabel?: string): PauseChoice[] {
  // Keyed by label, so no label is offered twice. Of two equal labels the later duration wins, at
  // the place of the first: "A", "B", "A" give "A" with the third duration, then "B" with the
  // second.
  const durations = new Map<string, number>();
  // An empty or missing label drops its own duration without shifting the rest: "A", "", "C" give
  // the first and the third duration.
  for (const [index, duration] of Object.values(PauseTimes).entries()) {
    if (labels?.[index]) durations.set(labels[index], duration);
  }
  if (untilResumedLabel) durations.set(untilResumedLabel, UNTIL_RESUMED);
  return [...durations].map(([label, duration]) => ({ label, duration }));
}

/** A pause can be chosen also when the server's labels did not load. */
function labelsOrOwn(labels?: string[] | null): string[] {
  // An empty list counts as missing. The own names follow the key order of `PauseTimes`, the same
  // order in which `pauseChoices` pairs labels with durations.
  if (labels?.length) return labels;
  const names = Object.keys(PauseTimes) as (keyof typeof PauseTimes)[];
  return names.map((name) => text(`homeControls.pause.duration.${name}`));
}

/** Asks how long a pause is to last. `usePause` gives its properties. */
export function PauseDurationModal({
  pauseType,
  isVisible,
  onChoose,
  onClose,
  pageLoad,
}: PauseDurationModalProps) {
  const { pauseDurationButtons, untilIResumeLabel } = useDeviceLabels();
  const profileLabels = useAppSelector(selectProfilesLabels);
  // Asked for each pause type, since a hook may not be called conditionally; the choices for a
  // profile ignore the answer.
  const mayBeEndless = useShowUntilIResume(pauseType);
  // The server that names durations decides on the endless one, too.
  const untilResumed = pauseDurationButtons?.length
    ? untilIResumeLabel
    : text("homeControls.pause.untilResumed");
  const choices =
    pauseType === PauseType.PROFILE
      ? pauseChoices(labelsOrOwn(profileLabels?.pauseDurationOptions))
      : pauseChoices(labelsOrOwn(pauseDurationButtons), mayBeEndless ? untilResumed : undefined);

  return (
    <PauseModal
      pauseDurationDrawerVisible={isVisible}
      pauseModalTitle={text("homeControls.pause.title")}
      modalDesc={text(`homeControls.pause.description.${pauseType}`)}
      disclaimerText={text(`homeControls.pause.disclaimer.${pauseType}`)}
      durationValues={choices.map(({ label }) => label)}
      onDurationSelect={(index) => choices[index] && onChoose(choices[index])}
      onPauseDrawerClose={onClose}
      pageLoad={pageLoad}
    />
  );
}
