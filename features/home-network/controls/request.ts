import { appConfig } from "@quarvel/core/config";
import { mayHaveArrived, network, type RequestOptions } from "@quarvel/core/network";
import { refreshDeviceAndProfileData } from "@quarvel/features/home-network/household";

/** Sends a change of a device, a line or a profile. */
export async function requestChange<Answer>(route: string, options: RequestOptions) {
  const path = `/${appConfig.microServiceEndpoint}${route}`;
  try {
    return await network.sendRequest<Answer>(appConfig.brenlowBaseUrl, path, options);
  } catch (error) {
    // A change whose answer was lost may have been made all the same.
    if (mayHaveArrived(error)) refreshDeviceAndProfileData();
    throw error;
  }
}

/** For pauses and blocks, which the back end refuses with an empty 200. A failed request rejects. */
export async function isAccepted(
  route: string,
  queryParams: RequestOptions["queryParams"],
): Promise<boolean> {
  const options = { queryParams, parseResponseAsText: true, retryCount: 1 };
  const { payload } = await requestChange<string>(route, options);
  return Boolean(payload);
}

/** How the back end is told to switch something on or off. */
export type Switch = "true" | "false";
