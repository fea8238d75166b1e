import { API_ROUTES, appConfig } from "@quarvel/core/config";
import { HttpError, network, RequestMethod, type RequestOptions } from "@quarvel/core/network";
import { isRecord, type ServiceResult, TimeInMs, toErrorWithMessage, until } from "@quarvel/core/utils/pure";
import { formatDateForServer } from "./dates";
import type {
  AccountBalance,
  ReasonCodeList,
  SuspensionConfirmation,
  SuspensionEligibility,
  SuspensionRequest,
} from "./suspension";

const routes = API_ROUTES.VELORA;
const getDravielAccountBalanceTimeout = TimeInMs.MINUTE;

/** An answer without the field that it is asked for is a failure. */
async function ask<Answer>(
  route: string,
  needed: keyof Answer & string,
  options: RequestOptions,
): Promise<ServiceResult<Answer>> {
  const [error, answer] = await until(
    network.sendRequest(appConfig.brenlowBaseUrl, route, {
      timeout: 10 * TimeInMs.SECOND,
      ...options,
    }),
  );
  if (error) return [toErrorWithMessage(error), undefined];
  const { payload } = answer;
  return isRecord(payload) && needed in payload
    ? [undefined, payload as Answer]
    : [new Error("The answer is not whole"), undefined];
}

const forServer = ({ accountNumber, reasonCode, requestedDate, autoRestoreDate }: SuspensionRequest) => ({
  accountNumber,
  reasonCode,
  requestedDate: formatDateForServer(requestedDate),
  autoRestoreDate: formatDateForServer(autoRestoreDate),
});

export const fetchSuspensionReasonsList = (accountNumber: string) =>
  ask<ReasonCodeList>(routes.suspensionReasonsList, "reasons", { queryParams: { accountNumber } });

export const fetchSuspensionEligibility = (request: SuspensionRequest) =>
  ask<SuspensionEligibility>(routes.suspensionEligibility, "suspendRestoreEligibility", {
    queryParams: forServer(request),
  });

export const postSubmitSuspension = (request: SuspensionRequest) =>
  ask<SuspensionConfirmation>(routes.submitSuspension, "title", {
    requestMethod: RequestMethod.POST,
    bodyParams: { ...forServer(request), fee: request.fee },
  });

export async function getDravielAccountBalance(selectedAcct: string): Promise<ServiceResult<AccountBalance>> {
  const [error, balance] = await ask<AccountBalance>(routes.getDravielAccountBalance, "totalPastDueAmount", {
    queryParams: { selectedAcct },
    timeout: getDravielAccountBalanceTimeout,
  });
  if (!error) return [undefined, balance];
  const status = error instanceof HttpError ? error.response.status : error.message;
  return [new Error(`DRAVIEL Account Balance error: ${status}`), undefined];
}
