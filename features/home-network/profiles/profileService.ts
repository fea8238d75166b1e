import { API_ROUTES } from "@quarvel/core/config";
import { logger } from "@quarvel/core/logger";
import { ask, RequestMethod, tell } from "@quarvel/core/network";
import type { ServiceResult } from "@quarvel/core/utils/pure";
import { changeInHome } from "@quarvel/features/home-network/controls";
import { getAccountInfo, getLoadedBan } from "@quarvel/features/home-network/household";
import type { ConnectedDevices, Profile } from "@quarvel/features/home-network/names";
import { isStored } from "./isStored";

export type NewProfile = Pick<Profile, "name" | "devices" | "mobilityDevices" | "schedule">;

type Operation = "createProfile" | "updateProfile" | "deleteProfile";

const requestOf = (operation: Operation, bodyParams: object) => {
  const ban = getLoadedBan() ?? getAccountInfo().accountBan;
  const options = {
    requestMethod: RequestMethod.POST,
    queryParams: { ban },
    bodyParams: { ...bodyParams },
    retryCount: 0,
  };
  return { ban, options, route: API_ROUTES.ADVANCED_PROFILE[operation] };
};

const profilesOf = ({ profiles = [] }: ConnectedDevices) => profiles;

/** Answers with the profile as the back end has stored it. After a lost answer `isMeant` knows it among the home's. */
async function save(
  operation: Operation,
  sent: object,
  isMeant: (profile: Profile) => boolean,
  once?: string,
): Promise<ServiceResult<Profile>> {
  const { ban, options, route } = requestOf(operation, sent);
  const [error, answer] = await changeInHome(
    () => ask<Profile>(route, { ...options, needsPayload: true }, "id"),
    { ban, find: profilesOf, isMade: (profiles) => profiles.some(isMeant), once },
  );
  const saved = Array.isArray(answer) ? answer.find(isMeant) : answer;
  if (saved) return [undefined, saved];
  logger.error(`${operation} failed`);
  return [error ?? new Error("The profile was not told"), undefined];
}

export const addNewProfile = (profile: NewProfile) =>
  save("createProfile", profile, ({ name }) => name === profile.name, `profile ${profile.name}`);

/** Sends the whole record, so that fields which the app does not know survive. */
export const updateProfile = (profile: Profile, changes: Partial<Profile> = {}) =>
  save(
    "updateProfile",
    { ...profile, ...changes },
    (stored) => stored.id === profile.id && isStored(stored, { name: profile.name, ...changes }),
  );

export async function deleteProfile(id: string): Promise<ServiceResult<unknown>> {
  const { ban, options, route } = requestOf("deleteProfile", { id });
  const result = await changeInHome(() => tell(route, options), {
    ban,
    find: profilesOf,
    isMade: (profiles) => profiles.every((profile) => profile.id !== id),
  });
  if (result[0]) logger.error("deleteProfile failed");
  return result;
}
