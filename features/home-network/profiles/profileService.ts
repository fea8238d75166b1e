import { API_ROUTES } from "@quarvel/core/config";
import { logger } from "@quarvel/core/logger";
import { ask, RequestMethod, tell } from "@quarvel/core/network";
import type { ServiceResult } from "@quarvel/core/utils/pure";
import { changeInHome, isStored } from "@quarvel/features/home-network/controls";
import type { ConnectedDevices, Profile } from "@quarvel/features/home-network/names";

export type NewProfile = Pick<Profile, "name" | "devices" | "mobilityDevices" | "schedule">;

const { ADVANCED_PROFILE } = API_ROUTES;

const optionsOf = (ban: string, bodyParams: object) => ({
  requestMethod: RequestMethod.POST,
  queryParams: { ban },
  bodyParams: { ...bodyParams },
  retryCount: 0,
});

const profilesOf = ({ profiles = [] }: ConnectedDevices) => profiles;

/** Answers with the profile as the back end has stored it. After a lost answer `isMeant` knows it among the home's. */
async function save(
  operation: "createProfile" | "updateProfile",
  ban: string,
  sent: object,
  isMeant: (profile: Profile) => boolean,
  once?: string,
): Promise<ServiceResult<Profile>> {
  const options = { ...optionsOf(ban, sent), needsPayload: true };
  const [error, answer] = await changeInHome(() => ask<Profile>(ADVANCED_PROFILE[operation], options, "id"), {
    ban,
    find: profilesOf,
    isMade: (profiles) => profiles.some(isMeant),
    once,
  });
  const saved = Array.isArray(answer) ? answer.find(isMeant) : answer;
  if (saved) return [undefined, saved];
  logger.error(`${operation} failed`);
  return [error ?? new Error("The profile was not told"), undefined];
}

export const addNewProfile = (ban: string, profile: NewProfile) =>
  save("createProfile", ban, profile, ({ name }) => name === profile.name, `profile ${profile.name}`);

/** Sends the whole record, so that fields which the app does not know survive. */
export const updateProfile = (ban: string, profile: Profile, changes: Partial<Profile>) =>
  save(
    "updateProfile",
    ban,
    { ...profile, ...changes },
    (stored) => stored.id === profile.id && isStored(stored, changes),
  );

export async function deleteProfile(ban: string, id: string): Promise<ServiceResult<unknown>> {
  const result = await changeInHome(() => tell(ADVANCED_PROFILE.deleteProfile, optionsOf(ban, { id })), {
    ban,
    find: profilesOf,
    isMade: (profiles) => profiles.every((profile) => profile.id !== id),
  });
  if (result[0]) logger.error("deleteProfile failed");
  return result;
}
