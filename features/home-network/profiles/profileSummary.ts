import { clockText } from "@quarvel/features/home-network/downtimes";
import type { Profile } from "@quarvel/features/home-network/names";
import { memberIds } from "./profile";
import { text } from "./texts";

/** "3 devices · Paused until 4:30 PM". */
export function profileSummary(profile: Profile): string {
  const { status, pausedUntil } = profile;
  const number = memberIds(profile).length;
  return [
    number === 1 ? text("profiles.oneDevice") : text("profiles.someDevices", { number }),
    pausedUntil
      ? text("profiles.pausedUntil", { time: clockText(pausedUntil) })
      : text(`profiles.status.${status}`),
  ].join(" · ");
}
