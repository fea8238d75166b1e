import { useAppSelector } from "@quarvel/core/store";
import { mockTimeZone } from "@quarvel/features/home-network/downtimes";
import type { Profile } from "@quarvel/features/home-network/names";
import { selectCommonDataLabels } from "@quarvel/features/support/state";

/** The zones to choose from, and the profile's among them. Its stored name may be of another language. */
export function useTimeZones({ timezoneObject: stored }: Profile) {
  const named = useAppSelector(selectCommonDataLabels)?.timezone;
  const zones = named?.length ? named : mockTimeZone;
  return {
    zones,
    chosen: zones.find(({ id, full }) => id === stored?.id || full === stored?.full) ?? stored,
  };
}
