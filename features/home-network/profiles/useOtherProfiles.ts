import type { Profile } from "@quarvel/features/home-network/names";
import { useState } from "react";

/**
 * All profiles but the one that an editor is about. The home may list what it has sent last, the answer lost: that is no
 * other one, and another save tells that it was made.
 */
export function useOtherProfiles(profiles: Profile[], own: Profile | undefined) {
  const [sentName, noteSentName] = useState<string>();
  return {
    others: profiles.filter(({ id, name }) => id !== own?.id && name !== sentName),
    noteSentName,
  };
}
