import { appConfig } from "@quarvel/core/config";
import { API_ROUTES } from "@quarvel/core/config/routes";
import {
  NotConfirmed,
  network,
  type Refusal,
  RefusedInside,
  RequestMethod,
  type RequestOptions,
} from "@quarvel/core/network";
import { isEmpty, isRecord, omitProperties, type ServiceResult, until } from "@quarvel/core/utils/pure";

export const SERVICE_TIMEOUT_MS = 30_000;

type PaymentRoute = keyof typeof API_ROUTES.PAYMENTS;

/** What an answer says of a refusal: some of the billing systems write it at the top, others under `error`. */
export function refusalIn(answer: unknown): Refusal | undefined {
  if (!isRecord(answer)) return undefined;
  if (answer.error) return isRecord(answer.error) ? answer.error : {};
  return answer.errorId ? answer : undefined;
}

/** A success may bring an `error` whose fields are all empty. */
const saysNothing = (value: unknown): boolean =>
  isRecord(value) || Array.isArray(value)
    ? Object.values(value).every(saysNothing)
    : value === false || isEmpty(value);

/** Here an answer also refuses by an `error` that has no id, or by a status of its own. */
export class PaymentRefusal extends RefusedInside {
  override name = "PaymentRefusal";
}

/**
 * One call to the payments back end. It succeeds only with an answer that refuses nothing. A change that was made needs
 * no content, but whoever reads an answer needs one.
 */
export async function paymentRequest<Payload>(
  route: PaymentRoute,
  options: RequestOptions,
): Promise<ServiceResult<Payload>> {
  const [error, answer] = await until(
    network.sendRequest(appConfig.brenlowBaseUrl, API_ROUTES.PAYMENTS[route], options),
  );
  if (error) return [error, undefined];

  const told = isRecord(answer.payload) ? answer.payload : {};
  const payload = saysNothing(told.error) ? omitProperties(told, "error") : told;
  const isChange = options.isChange ?? options.requestMethod === RequestMethod.POST;
  if (isEmpty(payload) && !isChange) return [new Error("The answer is empty"), undefined];
  // It may be a refusal: whoever has sent a change looks whether it was made. A mere check of a card leaves nothing to see.
  if (isEmpty(payload) && told.error && route !== "addPaymentMethod") return [new NotConfirmed(), undefined];
  const refusal = refusalIn(payload);
  return refusal ? [new PaymentRefusal(refusal), undefined] : [undefined, payload as Payload];
}

export const getFromPayments = <Payload>(route: PaymentRoute, queryParams: RequestOptions["queryParams"]) =>
  paymentRequest<Payload>(route, { queryParams, timeout: SERVICE_TIMEOUT_MS });

/** Sends a change. Without a time-out of its own it has the client's. */
export const postToPayments = <Payload>(route: PaymentRoute, bodyParams: object, options?: RequestOptions) =>
  paymentRequest<Partial<Payload>>(route, { requestMethod: RequestMethod.POST, bodyParams, ...options });

/** The same for what is only asked: without an answer it has failed. */
export const askPayments = <Payload>(route: PaymentRoute, bodyParams: object, options?: RequestOptions) =>
  postToPayments<Payload>(route, bodyParams, { isChange: false, retryCount: 0, ...options });
