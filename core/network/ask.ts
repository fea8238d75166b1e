import { appConfig, SERVICES_PATH } from "@quarvel/core/config";
import { isEmpty, isRecord, type ServiceResult, toErrorWithMessage, until } from "@quarvel/core/utils/pure";
import { isError, readJson } from "./answer";
import { tellHollowAnswer } from "./hollowAnswers";
import { network } from "./network";
import { unlessRefused } from "./refusedInside";
import type { RequestOptions } from "./types";

/** Without which an answer is none: a field, or what a function says. By default any field will do. */
type Needed<Answer> = (keyof Answer & string) | ((answer: Partial<Answer>) => unknown);

/** The route tables hold some paths whole, and others as they stand below the app's own service. */
export const servicePath = (route: string) =>
  route.startsWith(SERVICES_PATH) ? route : `/${appConfig.microServiceEndpoint}${route}`;

/**
 * Asks a service of ours for a record, or sends it a change whose answer is read. An answer that is empty, that calls
 * itself an error or that lacks what is needed is a failure like any other. Only what the carrier has agreed to send
 * may be needed.
 */
export async function ask<Answer extends object>(
  route: string,
  options?: RequestOptions,
  needed: Needed<Answer> = (answer) => !isEmpty(answer),
): Promise<ServiceResult<Answer>> {
  const [error, payload] = await send(route, options);
  if (error) return [error, undefined];
  const isRead = isRecord(payload) && !isError(payload);
  if (isRead && isThere(payload, needed)) return [undefined, payload as Answer];
  tellHollowAnswer(route, !isRead ? "a record" : typeof needed === "string" ? needed : "what is read of it");
  return [new Error("The answer is not whole"), undefined];
}

/**
 * Sends a service of ours a change, whichever its method. Its answer may be anything, also a bare text, a list, `true`
 * or nothing at all: with `needsPayload` it must not be empty. One that refuses is no success.
 */
export async function tell(route: string, options?: RequestOptions): Promise<ServiceResult<unknown>> {
  const [error, payload] = unlessRefused(
    await send(route, { isChange: true, ...options, parseResponseAsText: true }),
  );
  if (error || options?.parseResponseAsText) return [error, payload] as ServiceResult<unknown>;
  return [undefined, readJson(payload as string).value ?? payload];
}

async function send(route: string, options?: RequestOptions): Promise<ServiceResult<unknown>> {
  const [error, answer] = await until(
    network.sendRequest<unknown>(appConfig.brenlowBaseUrl, servicePath(route), options),
  );
  return error ? [toErrorWithMessage(error), undefined] : [undefined, answer.payload];
}

const isThere = <Answer>(answer: object, needed: Needed<Answer>): boolean =>
  typeof needed === "function" ? Boolean(needed(answer)) : needed in answer;
