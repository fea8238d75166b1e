import { API_ROUTES, appConfig } from "@quarvel/core/config";
import { logger } from "@quarvel/core/logger";
import {
  network,
  type QueryParams,
  RefusedInside,
  RequestMethod,
  type RequestOptions,
  type RequestResult,
  refusalInside,
  servicePath,
} from "@quarvel/core/network";
import { type ServiceResult, toErrorWithMessage } from "@quarvel/core/utils/pure";
import {
  type RouterStatusAnswer,
  validateDownloadSpeed,
  validateExtenderStatus,
  validateRouterStatus,
  validateUploadSpeed,
} from "./answers";
import { readNetworks } from "./readNetworks";

type Route = keyof typeof API_ROUTES.DOMIVO;

/** The gateway's services take everything as query parameters. */
export const sendToGateway = <Payload>(route: Route, queryParams: QueryParams, options?: RequestOptions) =>
  network.sendRequest<Payload>(appConfig.brenlowBaseUrl, servicePath(API_ROUTES.DOMIVO[route]), {
    queryParams,
    ...options,
  });

async function ask<Payload>(
  doing: string,
  request: Promise<RequestResult<unknown>>,
  validate: (payload: unknown) => Payload,
): Promise<ServiceResult<RequestResult<Payload>>> {
  try {
    const response = await request;
    return [undefined, { ...response, payload: validate(response.payload) }];
  } catch (cause) {
    const error = new Error(`Error occured while ${doing}: ${cause}`, { cause });
    logger.info(error.message);
    return [error, undefined];
  }
}

/** The gateway's services also refuse inside a success, which is thrown like any other refusal. */
function withoutRefusal<Payload>(response: RequestResult<Payload>): RequestResult<Payload> {
  const refusal = refusalInside(response.payload);
  if (refusal) throw new RefusedInside(refusal);
  return response;
}

async function change(
  doing: string,
  request: Promise<RequestResult<string>>,
): Promise<ServiceResult<RequestResult<string>>> {
  try {
    return [undefined, withoutRefusal(await request)];
  } catch (caught) {
    const error = toErrorWithMessage(caught);
    logger.info(`Error occured while ${doing}: ${error.message}`);
    return [error, undefined];
  }
}

const WITH_HEADERS = { getResponseHeaders: true };
const AS_TEXT = { ...WITH_HEADERS, parseResponseAsText: true };
/** The gateway's services change things by GET, too. */
const CHANGE = { ...AS_TEXT, isChange: true };
const SPEED_TEST = { ...WITH_HEADERS, retryCount: 1, timeout: 120_000 };

function readRouterStatus(payload: unknown): RouterStatusAnswer {
  const answer = validateRouterStatus(payload);
  return { ...answer, networks: readNetworks(answer.networks) };
}

export const getRouterStatus = (ban: string) =>
  ask("getting router status", sendToGateway("routerStatus", { ban }, WITH_HEADERS), readRouterStatus);

export const getExtenderStatus = (ban = "", extenderSerial = "") =>
  ask(
    "getting extender status",
    sendToGateway("extenderStatus", { ban, extenderSerial }, WITH_HEADERS),
    validateExtenderStatus,
  );

export const getRouterDownloadSpeed = (ban = "", signal?: AbortSignal) =>
  ask(
    "getting router download speed",
    sendToGateway("downloadSpeed", { ban }, { ...SPEED_TEST, signal }),
    validateDownloadSpeed,
  );

export const getRouterUploadSpeed = (downloadKbps: number, ban = "", signal?: AbortSignal) =>
  ask(
    "getting router upload speed",
    sendToGateway("uploadSpeed", { ban, downloadKbps }, { ...SPEED_TEST, signal }),
    validateUploadSpeed,
  );

export const saveDeviceSpeedTest = (
  downloadSpeed: number,
  uploadSpeed: number,
  rgSpeedTestId: string | undefined,
  ban = "",
  latency = 5,
) =>
  change(
    "saving device speed test",
    sendToGateway(
      "saveSpeed",
      { ban, downloadSpeed, uploadSpeed, rgSpeedTestId, latency },
      { ...WITH_HEADERS, isChange: true },
    ),
  );

export const initRouterReboot = (ban = "") =>
  change("rebooting router", sendToGateway<string>("routerReboot", { ban }, CHANGE));

export const initExtenderReboot = (ban = "", extenderSerial = "") =>
  change("rebooting extender", sendToGateway<string>("restartExtender", { ban, extenderSerial }, CHANGE));

/** The gateway and every extender. A POST, which is never repeated; the answer tells how each unit took it. */
export const initRestartNetworkService = (ban: string) =>
  change(
    "restarting network",
    sendToGateway<string>(
      "restartNetwork",
      { ban },
      { ...CHANGE, requestMethod: RequestMethod.POST, needsPayload: true },
    ),
  );

export const updateNetworkSSID = (data: string, id: string, ban = "") =>
  change("updating network SSID", sendToGateway<string>("ssidUpdate", { data, id, ban }, CHANGE));

export const updateNetworkPassphrase = (data: string, id: string, ban = "") =>
  change("updating network passphrae", sendToGateway<string>("passphraseUpdate", { data, id, ban }, CHANGE));

/** Whether the gateway accepted it: an answer need not say so. Rejects when the request fails. */
export async function enableGuestWifi(enabled: boolean, ban: string): Promise<boolean> {
  const options = { requestMethod: RequestMethod.POST };
  const { payload } = withoutRefusal(
    await sendToGateway<{ success?: boolean }>("guestWifi", { data: enabled, ban }, options),
  );
  return payload?.success !== false;
}
