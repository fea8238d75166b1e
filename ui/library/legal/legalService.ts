import { API_ROUTES, appConfig } from "@quarvel/core/config";
import { logger } from "@quarvel/core/logger";
import { network, type QueryParams, RequestMethod } from "@quarvel/core/network";
import { until } from "@quarvel/core/utils/pure";

/** The query parameter that names a long legal text. */
export const LEGAL_PATH_KEY = "legalPath";

/** Fails as the request does: what then shows is the caller's to say. */
export async function fetchGeneralLongLegal<Payload = string>(
  path: string,
  queryParams: QueryParams,
): Promise<Payload> {
  const answer = await network.sendRequest<Payload>(appConfig.brenlowBaseUrl, path, { queryParams });
  return answer.payload;
}

/** Fails as the request does: what then shows is the caller's to say. */
export async function fetchOfferDetailsLongLegal<Payload = string>(
  path: string,
  bodyParams: object,
): Promise<Payload> {
  const answer = await network.sendRequest<Payload>(appConfig.brenlowBaseUrl, path, {
    requestMethod: RequestMethod.POST,
    bodyParams,
  });
  return answer.payload;
}

export async function getLicenseAgreement(): Promise<string | null> {
  const [error, answer] = await until(
    network.sendRequest<string>(appConfig.brenlowBaseUrl, API_ROUTES.GENERAL.licenseAgreement, {
      outlivesSession: true,
    }),
  );
  if (error) logger.error("Failed to load guest options page ", error);
  return answer?.payload || null;
}
