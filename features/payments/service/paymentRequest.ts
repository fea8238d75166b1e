import { appConfig } from "@quarvel/core/config";
import { API_ROUTES } from "@quarvel/core/config/routes";
import { mayHaveArrived, network, RequestMethod, type RequestOptions } from "@quarvel/core/network";
import { isEmpty, isRecord, type ServiceResult, until } from "@quarvel/core/utils/pure";

export const SERVICE_TIMEOUT_MS = 30_000;

type PaymentRoute = keyof typeof API_ROUTES.PAYMENTS;

interface Refusal {
  errorId?: string;
  errorTitle?: string;
  errorMessage?: string;
}

/** What an answer says of a refusal: some of the billing systems write it at the top, others under `error`. */
export function refusalIn(answer: unknown): Refusal | undefined {
  if (!isRecord(answer)) return undefined;
  if (answer.error) return isRecord(answer.error) ? answer.error : {};
  return answer.errorId ? answer : undefined;
}

/** The back end understood and said no, inside an answer that reads as a success. The message is its code. */
export class PaymentRefusal extends Error {
  override name = "PaymentRefusal";

  constructor(readonly error: Refusal) {
    super(error.errorId ?? "");
  }
}

/** Nobody said no, so the change that failed may have been made. */
export const isOutcomeOpen = (error: unknown): boolean =>
  !(error instanceof PaymentRefusal) && mayHaveArrived(error);

/**
 * One call to the payments back end. It succeeds only with an answer that refuses nothing, so no caller can take a
 * missing answer for a change that was made. An empty record confirms a change, but tells nothing to who reads.
 */
export async function paymentRequest<Payload>(
  route: PaymentRoute,
  options: RequestOptions,
): Promise<ServiceResult<Payload>> {
  const [error, answer] = await until(
    network.sendRequest(appConfig.brenlowBaseUrl, API_ROUTES.PAYMENTS[route], options),
  );
  if (error) return [error, undefined];

  const { payload } = answer;
  const isChange = options.requestMethod === RequestMethod.POST;
  if (!isRecord(payload) || (isEmpty(payload) && !isChange))
    return [new Error("The answer is empty"), undefined];
  const refusal = refusalIn(payload);
  if (refusal) return [new PaymentRefusal(refusal), undefined];
  // The back end writes null for what it does not have; behind this line it is simply absent.
  const given = Object.entries(payload).filter(([, value]) => value !== null);
  return [undefined, Object.fromEntries(given) as Payload];
}

export const getFromPayments = <Payload>(route: PaymentRoute, queryParams: RequestOptions["queryParams"]) =>
  paymentRequest<Payload>(route, { queryParams, timeout: SERVICE_TIMEOUT_MS });

/** Without a time-out of its own it has the client's. */
export const postToPayments = <Payload>(route: PaymentRoute, bodyParams: object, options?: RequestOptions) =>
  paymentRequest<Payload>(route, { requestMethod: RequestMethod.POST, bodyParams, ...options });
