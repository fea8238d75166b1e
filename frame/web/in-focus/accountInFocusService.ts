import { API_ROUTES, appConfig } from "@quarvel/core/config";
import { featureFlagsManager } from "@quarvel/core/flags";
import { logger } from "@quarvel/core/logger";
import { getErrorCode, isPassing, network, pauseBeforeRepeatMs, RequestMethod } from "@quarvel/core/network";
import { sessionDelay } from "@quarvel/core/session";
import { type ServiceResult, TimeInMs, toErrorWithMessage, until } from "@quarvel/core/utils/pure";

interface AccountInFocus {
  ban: string;
  ctn: string;
  accountType?: string;
}

let tellings = 0;

/** Another number once the site has been told of an account since, whichever it was. */
export const countOfTellings = () => tellings;

/** Tells the back end which account and line the customer looks at, so that web pages show the same. */
export async function setAccountInFocus(account: AccountInFocus): Promise<ServiceResult<unknown>> {
  tellings += 1;
  const telling = tellings;
  let outcome = await until(tell(account));
  // Unheard, the site would go on about the account before, also where things are bought.
  if (isPassing(outcome[0])) {
    await sessionDelay(pauseBeforeRepeatMs());
    // Told of another one since, it would turn back to this.
    if (telling === tellings) outcome = await until(tell(account));
  }
  const [error, answer] = outcome;
  if (error) {
    logger.error(`Error occurred while setting Account in focus: ${getErrorCode(error, "INFOCUS")}`);
    return [toErrorWithMessage(error), undefined];
  }
  return [undefined, answer.payload];
}

function tell(account: AccountInFocus) {
  const isClientRoute = featureFlagsManager.getFeatureFlag("SVC_ENABLE_CLIENT_INFOCUS");
  const { ban, ctn, accountType } = account;
  return network.sendRequest(
    appConfig.brenlowBaseUrl,
    isClientRoute ? API_ROUTES.ACCOUNT_INFOCUS.webApi : API_ROUTES.ACCOUNT_INFOCUS.feed,
    {
      requestMethod: RequestMethod.POST,
      bodyParams: isClientRoute ? { accountNumber: ban, accountType, ctn } : account,
      timeout: 10 * TimeInMs.SECOND,
    },
  );
}
