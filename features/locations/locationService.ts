import { API_ROUTES } from "@quarvel/core/config";
import { logger } from "@quarvel/core/logger";
import { ask, getErrorCode, mayHaveArrived, RequestMethod, type RequestOptions } from "@quarvel/core/network";
import type { ServiceResult } from "@quarvel/core/utils/pure";
import { isRecord } from "@quarvel/core/utils/pure";
import { getAllowedDevices, isChoiceChanged } from "./devices";
import type { LocationAnswer, LocationChoice } from "./records";
import { handleResponseData } from "./state";

export function isLocationAnswer(answer: unknown): answer is LocationAnswer {
  if (!isRecord(answer) || !isRecord(answer.metadata)) return false;
  const { devices = [] } = answer;
  return Array.isArray(devices) && devices.every((device) => isRecord(device?.properties));
}

/** A whole answer goes into the store, where the card and the map find it. */
async function askLocations(route: string, options?: RequestOptions): Promise<ServiceResult<LocationAnswer>> {
  const result = await ask<LocationAnswer>(route, options, isLocationAnswer);
  const [error, answer] = result;
  if (error) logger.error(`${route} failed`, getErrorCode(error, "LOCATIONS"));
  else handleResponseData(answer);
  return result;
}

export const loadLocations = () => askLocations(API_ROUTES.LOCATIONS.deviceLocations);

/** A choice whose answer was lost may have been saved all the same, which the devices tell. */
export async function saveLocationChoice(choice: LocationChoice): Promise<ServiceResult<LocationAnswer>> {
  const saved = await askLocations(API_ROUTES.LOCATIONS.locationSharing, {
    requestMethod: RequestMethod.POST,
    bodyParams: { ...choice },
  });
  const [error] = saved;
  if (!error || !mayHaveArrived(error)) return saved;
  const [, found] = await loadLocations();
  const sharing = getAllowedDevices(found?.devices).map(({ properties }) => properties.ctn);
  return found && !isChoiceChanged(choice.ctns, sharing) ? [undefined, found] : saved;
}
