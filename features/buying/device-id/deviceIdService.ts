/*
 * Asks the back end about an IMEI or an EID. Both calls go through one POST helper that hands back
 * a pair, an error or the device details, so a caller checks the first place and needn't catch a
 * failed request.
 */
import { API_ROUTES, appConfig } from "@quarvel/core/config";
import { network, RequestMethod } from "@quarvel/core/network";
import { type ServiceResult, until } from "@quarvel/core/utils/pure";
import type { ByodDeviceDetails } from "@quarvel/features/buying/choice";

/** By its 15 digits. */
export const validateDeviceImei = (imei: string) =>
  validate(API_ROUTES.BRING_YOUR_DEVICE.validateImei, { imei });

/** By its 32 digits, and the phone that it should belong to. */
export const validateDeviceEid = (imei: string, imeiType: string, eid: string) =>
  validate(API_ROUTES.BRING_YOUR_DEVICE.validateEid, { imei, imeiType, eid });

async function validate(path: string, bodyParams: object): Promise<ServiceResult<ByodDeviceDetails>> {
  const [error, answer] = await until(
    network.sendRequest<ByodDeviceDetails | undefined>(appConfig.brenlowBaseUrl, path, {
      requestMethod: RequestMethod.POST,
      bodyParams,
      retryCount: 1,
    }),
  );
  if (error) return [error, undefined];
  // An answer without a payload counts as a failure, so no caller gets an empty success.
  if (!answer.payload) return [new Error("The check has no answer"), undefined];
  return [undefined, answer.payload];
}
