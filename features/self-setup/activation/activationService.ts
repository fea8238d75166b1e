/*
 * Reads the activation step a setup stands at and posts the customer's answers to it, both through
 * one helper that turns a route name into a request. Either call resolves to a tuple with the
 * failure in first place, so callers check that place instead of catching. The form for a capture
 * is built inside the same promise that sends it, so a file that cannot be prepared ends in that
 * tuple just as a failed request does.
 */
import { API_ROUTES, appConfig } from "@quarvel/core/config";
import { logger } from "@quarvel/core/logger";
import {
  network,
  RequestMethod,
  type RequestOptions,
  servicePath,
  unlessRefused,
} from "@quarvel/core/network";
import { getErrorMessage, type ServiceResult, until } from "@quarvel/core/utils/pure";
import { appendFile } from "@quarvel/platform/files";
import {
  type ActionData,
  type ActivationResponse,
  readActivationResponse,
} from "../document/activationResponse";
import { getCompressedImageIfNeeded } from "./getCompressedImageIfNeeded";

export interface Capture {
  uri: string;
  isVideo: boolean;
}

/**
 * Given along only with a capture; a post of plain data passes no timeout.
 */
const UPLOAD_TIMEOUT_MS = 120_000;

const send = (route: keyof typeof API_ROUTES.ACTIVATION, options: RequestOptions) =>
  network.sendRequest<unknown>(appConfig.brenlowBaseUrl, servicePath(API_ROUTES.ACTIVATION[route]), options);

export async function getActivationStatus(
  ban: string,
  type: string | undefined,
  signal?: AbortSignal,
): Promise<ServiceResult<ActivationResponse>> {
  const result = await until(
    send("activationStatus", { queryParams: { ban, type }, signal }).then(({ payload }) =>
      readActivationResponse(payload),
    ),
  );
  // An aborted read still returns its error, but is not logged: the caller gave it up on purpose.
  if (result[0] && !signal?.aborted) logger.warn("getActivationStatus failed", getErrorMessage(result[0]));
  return result;
}

/** Sent once. With a capture it is a form, whose field "action" holds the data as JSON. */
export async function postActivationAction(
  data: ActionData,
  ban: string,
  type?: string,
  capture?: Capture,
): Promise<ServiceResult<unknown>> {
  async function post() {
    const body = capture
      ? { bodyParams: await formOf(data, capture), timeout: UPLOAD_TIMEOUT_MS }
      : { bodyParams: data };
    const { payload } = await send("activationAction", {
      requestMethod: RequestMethod.POST,
      queryParams: { ban, type },
      ...body,
    });
    return payload;
  }
  // The warning goes by what unlessRefused leaves in the tuple, not by the raw outcome of the
  // post.
  const result = unlessRefused(await until(post()));
  if (result[0]) logger.warn("postActivationAction failed", getErrorMessage(result[0]));
  return result;
}

async function formOf(data: ActionData, { uri, isVideo }: Capture): Promise<FormData> {
  // Comes first, since the form takes the uri of the copy, which can differ from the captured one.
  const file = await getCompressedImageIfNeeded(uri, isVideo);
  const form = new FormData();
  form.append("action", JSON.stringify(data));
  await appendFile(form, "media", { uri: file.uri, name: isVideo ? "video" : "photo.jpg" });
  return form;
}
