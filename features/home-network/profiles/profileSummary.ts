/*
 * Makes one line of text from a profile's member count and its state, where a known end of a pause
 * takes the place of the status word.
 */
import { sameWord } from "@quarvel/core/utils/pure";
import { clockText } from "@quarvel/features/home-network/downtimes";
import { ConnectedDeviceStatus, type Profile } from "@quarvel/features/home-network/names";
import { memberIds } from "./profile";
import { text } from "./texts";

/** "3 devices · Paused until 4:30 PM". */
export function profileSummary(profile: Profile): string {
  const { pausedUntil } = profile;
  const status = sameWord(ConnectedDeviceStatus, profile.status);
  const number = memberIds(profile).length;
  // The second part can be empty when no status matches; filtering it out avoids a trailing
  // separator.
  return [
    number === 1 ? text("profiles.oneDevice") : text("profiles.someDevices", { number }),
    pausedUntil
      ? text("profiles.pausedUntil", { time: clockText(pausedUntil) })
      : status && text(`profiles.status.${status}`),
  ]
    .filter(Boolean)
    .join(" · ");
}
