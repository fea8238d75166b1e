/*
 * Asks the server for what the suspension pages need and submits the finished request. Results
 * come as a pair of error and value, so a caller looks at the error before it uses the value.
 * Eligibility and submission both write their days through forServer, so the server checks the
 * same days that are later ordered.
 */
import { API_ROUTES } from "@quarvel/core/config";
import { ask, HttpError, RequestMethod, tell } from "@quarvel/core/network";
import { isRecord, type ServiceResult, TimeInMs } from "@quarvel/core/utils/pure";
import { getCards } from "@quarvel/features/account-overview/state";
import type { InternetService } from "@quarvel/features/internet/details";
import { formatDateForServer } from "./dates";
import type {
  AccountBalance,
  ReasonCodeList,
  SuspensionConfirmation,
  SuspensionEligibility,
  SuspensionRequest,
} from "./suspension";

const routes = API_ROUTES.VELORA;
/**
 * The balance may take six times as long as the other requests here, which give up after ten
 * seconds.
 */
const getDravielAccountBalanceTimeout = TimeInMs.MINUTE;

const timeout = 10 * TimeInMs.SECOND;

/**
 * Leaves out the fee, which the eligibility request doesn't send. The submission adds it itself.
 */
const forServer = ({ accountNumber, reasonCode, requestedDate, autoRestoreDate }: SuspensionRequest) => ({
  accountNumber,
  reasonCode,
  requestedDate: formatDateForServer(requestedDate),
  autoRestoreDate: formatDateForServer(autoRestoreDate),
});

export const fetchSuspensionReasonsList = (accountNumber: string) =>
  ask<ReasonCodeList>(routes.suspensionReasonsList, { queryParams: { accountNumber }, timeout });

export const fetchSuspensionEligibility = (request: SuspensionRequest) =>
  ask<SuspensionEligibility>(routes.suspensionEligibility, { queryParams: forServer(request), timeout });

/** As they are now. The card that lists them is the only one to tell of a suspension. */
export async function fetchInternetServices(): Promise<ServiceResult<InternetService[]>> {
  const [error, answer] = await getCards("WBB_CARD");
  if (error) return [error, undefined];
  const services = answer?.cards?.find(({ name }) => name === "WBB_CARD")?.data?.services;
  // A missing card or list is an error, while an empty list is a valid answer. Callers can so tell
  // "not known" from "none".
  return Array.isArray(services) ? [undefined, services] : [new Error("There are no services"), undefined];
}

/** Any payload says that it is made. What the confirmation has to tell comes with it, or not. */
export async function postSubmitSuspension(
  request: SuspensionRequest,
): Promise<ServiceResult<SuspensionConfirmation>> {
  const [error, payload] = await tell(routes.submitSuspension, {
    requestMethod: RequestMethod.POST,
    bodyParams: { ...forServer(request), fee: request.fee },
    needsPayload: true,
    timeout,
  });
  // A payload that is no record, such as plain text, still counts as success and becomes an empty
  // confirmation.
  return error ? [error, undefined] : [undefined, isRecord(payload) ? payload : {}];
}

export async function getDravielAccountBalance(selectedAcct: string): Promise<ServiceResult<AccountBalance>> {
  // The last argument returns true for whatever it gets: a balance without an amount is a valid
  // answer.
  const [error, balance] = await ask<AccountBalance>(
    routes.getDravielAccountBalance,
    { queryParams: { selectedAcct }, timeout: getDravielAccountBalanceTimeout },
    () => true,
  );
  if (!error) return [undefined, balance];
  // A 404 gives "DRAVIEL Account Balance error: 404"; an error without a response gives its own
  // message instead.
  const status = error instanceof HttpError ? error.response.status : error.message;
  return [new Error(`DRAVIEL Account Balance error: ${status}`), undefined];
}
