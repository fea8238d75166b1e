/*
 * Sends a finished device test to the server, with the phone's maker and, if possible, its
 * position added to the record. The position is sought first, and the save waits for that attempt.
 * Errors of the save are logged and not passed on, so callers need not wait for it or catch
 * anything.
 */
import { appConfig, QUERY_API_ROUTES } from "@quarvel/core/config";
import { logger } from "@quarvel/core/logger";
import { getErrorCode, mayHaveArrived, network, RequestMethod } from "@quarvel/core/network";
import { duringSession } from "@quarvel/core/session";
import { until } from "@quarvel/core/utils/pure";
import type { DeviceTestRecord } from "@quarvel/features/speed-test/names";
import { refreshSpeedTests } from "@quarvel/features/speed-test/state";
import { getCurrentLocation } from "@quarvel/frame/prompts/location";
import { checkLocationPermissions } from "@quarvel/frame/prompts/permissions";
import { deviceMaker } from "@quarvel/platform/device";

const { baseUrl, saveDeviceTest } = QUERY_API_ROUTES.SPEED_TEST;

/**
 * Encodes the decimal text of the number, not its bytes: 12.5 becomes MTIuNQ==.
 */
const encodeToBase64 = (coordinate: number) => btoa(String(coordinate));

async function encodedPosition() {
  // Spread into the record, an empty object adds no fields.
  if (!(await checkLocationPermissions())) return {};
  const { latitude, longitude } = (await getCurrentLocation()).coords;
  return { latitude: encodeToBase64(latitude), longitude: encodeToBase64(longitude) };
}

const saveSpeedTestForDevice = (bodyParams: object) =>
  network.sendRequest(appConfig.brenlowBaseUrl, `${baseUrl}/${saveDeviceTest}`, {
    requestMethod: RequestMethod.POST,
    bodyParams,
  });

/** Saves a test for the account: with the phone's position where that can be had, else without. */
export async function postDeviceSpeedTest(record: DeviceTestRecord): Promise<void> {
  // The error is dropped on purpose: position is then undefined, and spreading that adds nothing.
  const [, position] = await duringSession(until(encodedPosition()));
  const [error] = await until(saveSpeedTestForDevice({ ...record, ...position, deviceMake: deviceMaker() }));
  if (error)
    logger.error(
      "DeviceSpeedTestRun::postDeviceSpeedTest - Error saving device speed test",
      getErrorCode(error, "SPEED"),
    );
  // Even after an error the server may hold the record, so the list is fetched again unless the
  // request surely never got there.
  if (!error || mayHaveArrived(error)) refreshSpeedTests();
}
