import { appConfig } from "@quarvel/core/config";
import { mayHaveArrived, network, type RequestOptions, type RequestResult } from "@quarvel/core/network";
import { sessionDelay } from "@quarvel/core/session";
import { getAppSelector } from "@quarvel/core/store";
import { TimeInMs, until } from "@quarvel/core/utils/pure";
import {
  pdCellularDevicesSelector,
  pdNetworkDevicesSelector,
  pdProfilesSelector,
  refreshDeviceAndProfileData,
} from "@quarvel/features/home-network/household";
import { ConnectedDeviceStatus } from "@quarvel/features/home-network/names";

/** Nobody waits longer to hear what has become of a change. */
const LONGEST_LOOK_MS = 5 * TimeInMs.SECOND;

/** Sends a change of a device, a line or a profile, many of which are GETs. */
export async function requestChange<Answer>(
  route: string,
  options: RequestOptions,
): Promise<RequestResult<Answer>> {
  const path = `/${appConfig.microServiceEndpoint}${route}`;
  const [error, answer] = await until(
    network.sendRequest<Answer>(appConfig.brenlowBaseUrl, path, { isChange: true, ...options }),
  );
  if (!error) return answer;
  // It may have been made all the same: the lists tell.
  if (mayHaveArrived(error))
    await Promise.race([refreshDeviceAndProfileData(), sessionDelay(LONGEST_LOOK_MS)]);
  throw error;
}

/**
 * For pauses and blocks, which the back end refuses with an empty 200. A failed request rejects, unless the lists
 * then show the status that was wished for.
 */
export async function isAccepted(
  route: string,
  queryParams: RequestOptions["queryParams"],
  isMade: () => boolean,
): Promise<boolean> {
  const options = { queryParams, parseResponseAsText: true, retryCount: 1, mayBeSilent: true };
  const [error, answer] = await until(requestChange<string>(route, options));
  if (!error) return Boolean(answer.payload);
  if (mayHaveArrived(error) && isMade()) return true;
  throw error;
}

/** How the back end is told to switch something on or off. */
export type Switch = "true" | "false";

/** Whether a device, line or profile has the status that a change switches on, or has it no longer. */
const hasStatus = (id: string, status: ConnectedDeviceStatus, isOn: boolean) => () => {
  const known = [
    ...getAppSelector(pdNetworkDevicesSelector),
    ...getAppSelector(pdCellularDevicesSelector),
    ...getAppSelector(pdProfilesSelector),
  ].find((one) => one.id === id);
  return known !== undefined && (known.status === status) === isOn;
};

export const isPaused = (id: string, isOn: boolean) => hasStatus(id, ConnectedDeviceStatus.PAUSED, isOn);
export const isBlocked = (id: string, isOn: boolean) => hasStatus(id, ConnectedDeviceStatus.BLOCKED, isOn);
