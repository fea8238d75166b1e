import { LinkPosition } from "@quarvel/core/analytics";
import { useSend } from "@quarvel/core/sending";
import {
  getPageUrl,
  Links,
  Pages,
  sendErrorEventAnalytics,
  sendEventAnalytics,
} from "@quarvel/features/home-network/analytics";
import { useTieredErrors } from "@quarvel/features/home-network/controls";
import type { Downtime, Profile } from "@quarvel/features/home-network/names";
import { useState } from "react";
import { downtimesOf } from "../profile";
import { updateProfileProperties } from "../profileChanges";

/** The older editor's schedule is among the given downtimes, so it goes as a field of its own. */
export const saveDowntimes = (profile: Profile, downtimes: Downtime[], hasFailed?: boolean) =>
  updateProfileProperties({ downtimes, schedule: undefined }, profile, hasFailed);

export type DowntimeSwitch = ReturnType<typeof useDowntimeSwitch>;

/** One switch is saved at a time: each save carries the whole list. */
export function useDowntimeSwitch() {
  const { handleTieredError, handleApiSuccess } = useTieredErrors();
  const [index, setIndex] = useState<number>();

  const { send, isSending } = useSend(
    async (profile: Profile, switched: number, enabled: boolean) => {
      setIndex(switched);
      const downtimes = downtimesOf(profile).map((one, at) => (at === switched ? { ...one, enabled } : one));
      const result = await saveDowntimes(profile, downtimes);
      const link = enabled ? Links.DOWNTIME_TOGGLE_ON : Links.DOWNTIME_TOGGLE_OFF;
      const url = getPageUrl(Pages.PROFILE_DETAILS);
      if (result[0]) sendErrorEventAnalytics(link, url, LinkPosition.BODY);
      else sendEventAnalytics(link, url, link, LinkPosition.BODY);
      return result;
    },
    { onSent: () => handleApiSuccess(), tellFailure: (error) => handleTieredError(error) },
  );

  return { send, savingIndex: isSending ? index : undefined };
}
