import { API_ROUTES, appConfig } from "@quarvel/core/config";
import { featureFlagsManager } from "@quarvel/core/flags";
import { getStatusCode, network, withoutNulls } from "@quarvel/core/network";
import { decodeJwtPayload, isJwtToken, isRecord, until } from "@quarvel/core/utils/pure";
import { trial } from "@quarvel/frame/login/trial";
import {
  type UserAccount,
  UserAccountStatus,
  type UserAccountsInfo,
  type UserProfileAccounts,
} from "@quarvel/frame/login/types";

const ACCOUNT_INFO_TIMEOUT_MS = 20_000;
const NOT_FOUND = 404;

/** Who the signed-in customer is and which accounts are theirs. */
export class AccountInfoFetcher {
  async fetchAccountInfo(): Promise<UserAccountsInfo> {
    const { headers } = await trial().getTrialData();
    const { userAccountsInfoApi, userAccountsInfoApiV2 } = API_ROUTES.USER_ACCOUNTS_INFO;
    const usesV2 = featureFlagsManager.getFeatureFlag("SVC_USER_ACCOUNTS_INFO_USE_V2");
    const { payload } = await network.sendRequest<unknown>(
      appConfig.brenlowBaseUrl,
      usesV2 ? userAccountsInfoApiV2 : userAccountsInfoApi,
      { timeout: ACCOUNT_INFO_TIMEOUT_MS, customHeaders: headers, outlivesSession: true },
    );
    return accountInfoOf(payload);
  }

  async fetchProfileAccounts(): Promise<UserProfileAccounts> {
    if (!featureFlagsManager.getFeatureFlag("SVC_ACCT_HEADER_USER_PROFILE_ASSOCIATIONS")) return {};
    const [error, answer] = await until(
      network.sendRequest<UserProfileAccounts>(
        appConfig.brenlowBaseUrl,
        API_ROUTES.USER_PROFILE.userProfileAccountAssociations,
        { outlivesSession: true },
      ),
    );
    if (!error) return answer.payload;
    // Whoever has just registered has no profile yet.
    if (getStatusCode(error) === NOT_FOUND) return {};
    throw error;
  }
}

/** Whoever pays without naming an account pays the first one. A suspended one may be just the one to pay. */
function canceledLast(accounts: UserAccount[]): UserAccount[] {
  const isCanceled = ({ status }: UserAccount) => status === UserAccountStatus.CANCELLED;
  return [...accounts.filter((account) => !isCanceled(account)), ...accounts.filter(isCanceled)];
}

/** The record arrives plain or as the payload of a signed token, which later requests send back as it came. */
function accountInfoOf(body: unknown): UserAccountsInfo {
  if (!isRecord(body)) throw new Error("The account information is no record");
  const { token } = body;
  const info: UserAccountsInfo =
    typeof token === "string" && isJwtToken(token)
      ? { ...(withoutNulls(decodeJwtPayload(token)) as UserAccountsInfo), jwtToken: token }
      : body;
  return info.accounts ? { ...info, accounts: canceledLast(info.accounts) } : info;
}
