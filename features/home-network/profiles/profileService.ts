import { API_ROUTES } from "@quarvel/core/config";
import { logger } from "@quarvel/core/logger";
import { RequestMethod } from "@quarvel/core/network";
import { isRecord, type ServiceResult, until } from "@quarvel/core/utils/pure";
import { requestChange } from "@quarvel/features/home-network/controls";
import { getAccountInfo, getLoadedBan } from "@quarvel/features/home-network/household";
import type { Profile } from "@quarvel/features/home-network/names";

export type NewProfile = Pick<Profile, "name" | "devices" | "mobilityDevices" | "schedule">;

type Operation = "createProfile" | "updateProfile" | "deleteProfile";

/** Each operation answers with the profile that it was about; an empty answer is a refusal. */
async function post(operation: Operation, bodyParams: object): Promise<ServiceResult<Profile>> {
  const [error, answer] = await until(
    requestChange<Profile>(API_ROUTES.ADVANCED_PROFILE[operation], {
      requestMethod: RequestMethod.POST,
      queryParams: { ban: getLoadedBan() ?? getAccountInfo().accountBan },
      bodyParams: { ...bodyParams },
      retryCount: 0,
    }),
  );
  if (!error && isRecord(answer.payload) && answer.payload.id) return [undefined, answer.payload];
  logger.error(`${operation} failed`);
  return [error ?? new Error("The answer was empty"), undefined];
}

export const addNewProfile = (profile: NewProfile) => post("createProfile", profile);

/** Takes the whole record, so that fields which the app does not know survive. */
export const updateProfile = (profile: Profile) => post("updateProfile", profile);

export const deleteProfile = (id: string) => post("deleteProfile", { id });
