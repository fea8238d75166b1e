/*
 * Sends the creation, update and deletion of a profile through changeInHome, giving it for each
 * the request, a way to find the result in a home, a test of whether the change is already made,
 * and a way to lay it over a home. Results are pairs of an error and a value, and a failure is
 * logged before it is returned.
 */
import { API_ROUTES } from "@quarvel/core/config";
import { logger } from "@quarvel/core/logger";
import { ask, RequestMethod, tell } from "@quarvel/core/network";
import type { ServiceResult } from "@quarvel/core/utils/pure";
import { changeInHome, isStored, profileIn } from "@quarvel/features/home-network/controls";
import type { ConnectedDevices, Profile } from "@quarvel/features/home-network/names";
import { withoutProfile, withProfile } from "./profile";

export type NewProfile = Pick<Profile, "name" | "devices" | "mobilityDevices" | "schedule">;

const { ADVANCED_PROFILE } = API_ROUTES;

/**
 * The same for all three operations. No retries are asked for, as a create that is blindly
 * repeated could leave two profiles.
 */
const optionsOf = (ban: string, bodyParams: object) => ({
  requestMethod: RequestMethod.POST,
  queryParams: { ban },
  bodyParams: { ...bodyParams },
  retryCount: 0,
});

const profilesOf = ({ profiles = [] }: ConnectedDevices) => profiles;

const sendProfile = (operation: "createProfile" | "updateProfile", ban: string, profile: object) =>
  ask<Profile>(ADVANCED_PROFILE[operation], { ...optionsOf(ban, profile), needsPayload: true }, "id");

/** Answers with the profile as the back end has stored it. `listed` are those that the home had before. */
export async function addNewProfile(
  ban: string,
  profile: NewProfile,
  listed: Profile[],
): Promise<ServiceResult<Profile>> {
  // By an earlier try, whose answer was lost. What was added to the form since is an update of it.
  let made: Profile | undefined;
  // The form has no id to look for, so a profile counts as the new one if it bears the name and
  // was not there before.
  const newIn = (profiles: Profile[], before: Profile[] = []) =>
    profiles.find(({ id, name }) => name === profile.name && !before.some((known) => known.id === id));
  const [error, created] = await changeInHome({
    ban,
    thing: `new profile ${profile.name}`,
    wish: "create",
    // Once isMade has found the result of an earlier try, an update carries its id with the form's
    // fields on top, instead of creating a second profile.
    send: () =>
      made
        ? sendProfile("updateProfile", ban, { ...made, ...profile })
        : sendProfile("createProfile", ban, profile),
    find: profilesOf,
    isMade(profiles, before) {
      // Remembered even if the next line answers false: a profile made with one device, while the
      // form now has two, is what send must update.
      made = newIn(profiles, before);
      return made !== undefined && isStored(made, profile);
    },
    before: listed,
    answerOf: newIn,
    once: true,
    lay: (home, saved) => (saved ? withProfile(home, saved) : home),
  });
  // Success needs a record. Without one there is an error to return, even if none was reported.
  if (created) return [undefined, created];
  logger.error("createProfile failed");
  return [error ?? new Error("The profile was not told"), undefined];
}

/** Sends the whole record, so that fields which the app does not know survive. */
export async function updateProfile(
  ban: string,
  profile: Profile,
  changes: Partial<Profile>,
): Promise<ServiceResult<Profile>> {
  const result = await changeInHome({
    ban,
    thing: `profile ${profile.id}`,
    wish: [ADVANCED_PROFILE.updateProfile, changes],
    send: () => sendProfile("updateProfile", ban, { ...profile, ...changes }),
    find: profileIn(profile.id),
    // Compares only the changed fields, so a difference elsewhere in the record does not count.
    isMade: (stored) => isStored(stored, changes),
    // It may have been deleted elsewhere since.
    lay: (home) => (profileIn(profile.id)(home) ? withProfile(home, { ...changes, id: profile.id }) : home),
  });
  if (result[0]) logger.error("updateProfile failed");
  return result;
}

export async function deleteProfile(ban: string, id: string): Promise<ServiceResult<unknown>> {
  const result = await changeInHome({
    ban,
    thing: `profile ${id}`,
    wish: ADVANCED_PROFILE.deleteProfile,
    send: () => tell(ADVANCED_PROFILE.deleteProfile, optionsOf(ban, { id })),
    find: profilesOf,
    // Also true for an empty list, so deleting the last profile is recognised.
    isMade: (profiles) => profiles.every((profile) => profile.id !== id),
    lay: (home) => withoutProfile(home, id),
  });
  if (result[0]) logger.error("deleteProfile failed");
  return result;
}
