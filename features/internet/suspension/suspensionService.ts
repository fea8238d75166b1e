import { API_ROUTES } from "@quarvel/core/config";
import { ask, HttpError, RequestMethod, type RequestOptions } from "@quarvel/core/network";
import { type ServiceResult, TimeInMs } from "@quarvel/core/utils/pure";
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

const askSuspension = <Answer extends object>(
  route: string,
  needed: keyof Answer & string,
  options: RequestOptions,
) => ask<Answer>(route, { timeout: 10 * TimeInMs.SECOND, ...options }, needed);

const forServer = ({ accountNumber, reasonCode, requestedDate, autoRestoreDate }: SuspensionRequest) => ({
  accountNumber,
  reasonCode,
  requestedDate: formatDateForServer(requestedDate),
  autoRestoreDate: formatDateForServer(autoRestoreDate),
});

export const fetchSuspensionReasonsList = (accountNumber: string) =>
  askSuspension<ReasonCodeList>(routes.suspensionReasonsList, "reasons", { queryParams: { accountNumber } });

export const fetchSuspensionEligibility = (request: SuspensionRequest) =>
  askSuspension<SuspensionEligibility>(routes.suspensionEligibility, "suspendRestoreEligibility", {
    queryParams: forServer(request),
  });

export const postSubmitSuspension = (request: SuspensionRequest) =>
  askSuspension<SuspensionConfirmation>(routes.submitSuspension, "title", {
    requestMethod: RequestMethod.POST,
    bodyParams: { ...forServer(request), fee: request.fee },
  });

export async function getDravielAccountBalance(selectedAcct: string): Promise<ServiceResult<AccountBalance>> {
  const [error, balance] = await askSuspension<AccountBalance>(
    routes.getDravielAccountBalance,
    "totalPastDueAmount",
    {
      queryParams: { selectedAcct },
      timeout: getDravielAccountBalanceTimeout,
    },
  );
  if (!error) return [undefined, balance];
  const status = error instanceof HttpError ? error.response.status : error.message;
  return [new Error(`DRAVIEL Account Balance error: ${status}`), undefined];
}
