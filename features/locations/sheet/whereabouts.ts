import { TimeInMs } from "@quarvel/core/utils/pure";
import { placeOf } from "../devices";
import type { DeviceLocation } from "../records";
import { text } from "../texts";

function ageText(ageMs: number): string {
  const minutes = Math.floor(ageMs / TimeInMs.MINUTE);
  if (minutes < 1) return text("locations.justNow");
  if (minutes < 60) return text("locations.minutesAgo", { minutes });
  const hours = Math.floor(minutes / 60);
  if (hours < 48) return text("locations.hoursAgo", { hours });
  return text("locations.daysAgo", { days: Math.floor(hours / 24) });
}

/** Where a device is and, unless it is the phone in hand, since when that is known. */
export function whereaboutsOf(device: DeviceLocation, now: number): string[] {
  if (!placeOf(device)) return [text("locations.notFound")];
  const { address, locatedAt, isCurrentDevice } = device.properties;
  const age = locatedAt && !isCurrentDevice ? ageText(now - locatedAt) : undefined;
  // The age stays on one line.
  return [address, age?.replace(/ /g, "\u00a0")].filter((line): line is string => Boolean(line));
}
