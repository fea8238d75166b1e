import { appConfig } from "@quarvel/core/config";
import { network, type RequestOptions } from "@quarvel/core/network";

export const request = <Answer>(route: string, options: RequestOptions) =>
  network.sendRequest<Answer>(
    appConfig.brenlowBaseUrl,
    `/${appConfig.microServiceEndpoint}${route}`,
    options,
  );

/** For pauses and blocks, which the back end refuses with an empty 200. A failed request rejects. */
export async function isAccepted(
  route: string,
  queryParams: RequestOptions["queryParams"],
): Promise<boolean> {
  const { payload } = await request<string>(route, { queryParams, parseResponseAsText: true, retryCount: 1 });
  return Boolean(payload);
}

/** How the back end is told to switch something on or off. */
export type Switch = "true" | "false";
