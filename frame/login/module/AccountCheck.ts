import { logger } from "@quarvel/core/logger";
import { getStatusCode } from "@quarvel/core/network";
import { duringSession, sessionTimeout } from "@quarvel/core/session";
import { getErrorMessage, TimeInMs, until } from "@quarvel/core/utils/pure";
import { AccountInfoFetcher, gatewayCookie } from "@quarvel/frame/login/sessions";
import type { UserAccountsInfo } from "@quarvel/frame/login/types";
import { isAnotherCustomers } from "./userAccounts";

const NEXT_TRY_MS = 10 * TimeInMs.SECOND;
const NO_SESSION = 401;

interface Login {
  /** Holds the signed-in customer's record; none while a sign-in or a renewal runs, which brings a new one. */
  holder: () => { accountInfo?: UserAccountsInfo } | undefined;
  sessionBeganAt: () => number;
  onOtherCustomer: () => Promise<void>;
}

/**
 * Asks for the customer's accounts again. The web views share their cookies with the app: whoever signs in on a page of the
 * site has all requests go out in their session, under the first customer's name.
 */
export class AccountCheck {
  /** The cookie of the session that was last known to be the customer's. */
  private ownSession = "";
  private cancelNextTry = () => {};

  constructor(private readonly login: Login) {}

  noteSession = async () => {
    this.ownSession = await gatewayCookie();
  };

  /** Somebody comes back from a page of the site. */
  update = async () => {
    if ((await gatewayCookie()) !== this.ownSession) await this.refresh();
  };

  refresh = async (): Promise<void> => {
    const sessionBeganAt = this.login.sessionBeganAt();
    const session = await gatewayCookie();
    if (!this.login.holder()?.accountInfo) return;
    const [error, info] = await until(duringSession(new AccountInfoFetcher().fetchAccountInfo()));
    if (error) {
      logger.error("refreshAccountInfo failed", getErrorMessage(error));
      // Nobody knows yet whose session it is. One that has ended is nobody's, and the next request has it renewed.
      this.cancelNextTry();
      if (getStatusCode(error) !== NO_SESSION) this.cancelNextTry = sessionTimeout(this.update, NEXT_TRY_MS);
      return;
    }
    const holder = this.login.holder();
    if (!holder?.accountInfo || sessionBeganAt !== this.login.sessionBeganAt()) return;
    if (isAnotherCustomers(info, holder.accountInfo)) return this.login.onOtherCustomer();
    holder.accountInfo = info;
    this.ownSession = session;
  };
}
