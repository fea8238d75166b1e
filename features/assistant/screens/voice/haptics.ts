import { type HapticKind, haptic, vibrate } from "@quarvel/platform/haptics";
import { Motion } from "@quarvel/ui/design-system/tokens";

type HapticStep = { type: HapticKind; delay?: number };

export const micStart: HapticStep[] = [{ type: "impactHeavy" }];

export const micStop: HapticStep[] = [
  { type: "impactHeavy", delay: Motion.del100 },
  { type: "impactMedium", delay: Motion.del300 },
  { type: "impactMedium", delay: Motion.del350 },
];

const FALLBACK_PATTERN = [0, 60];

const ignore = () => {};

/** A device without haptics vibrates for a step that is due at once; a late buzz would mean nothing. */
export function triggerHapticsSequence(steps: HapticStep[]): void {
  for (const { type, delay } of steps) {
    if (delay) setTimeout(() => haptic(type).catch(ignore), delay);
    else
      haptic(type)
        .catch(() => vibrate(FALLBACK_PATTERN))
        .catch(ignore);
  }
}
