import { logger } from "@quarvel/core/logger";
import { getStatusCode } from "@quarvel/core/network";
import { duringSession, sessionTimeout, sessionValue } from "@quarvel/core/session";
import { reloadPages } from "@quarvel/core/store";
import { getErrorMessage, isClientErrorStatusCode, TimeInMs, until } from "@quarvel/core/utils/pure";
import { AccountInfoFetcher, gatewayCookie, isSameSignIn } from "@quarvel/frame/login/sessions";
import type { UserAccountsInfo } from "@quarvel/frame/login/types";
import { isAnotherCustomers } from "./userAccounts";

const NEXT_TRY_MS = 10 * TimeInMs.SECOND;
const NO_SESSION = 401;
/** By these the service refuses nobody: it asks for another time. */
const ANOTHER_TIME = [408, 429];

interface Login {
  /** Holds the signed-in customer's record; none while a sign-in or a renewal runs, which brings a new one. */
  holder: () => { accountInfo?: UserAccountsInfo } | undefined;
  sessionBeganAt: () => number;
  /** A page of the site lies in front. */
  isOnSite: () => boolean;
  onOtherCustomer: () => Promise<void>;
}

/**
 * Asks for the customer's accounts again. The web views share their cookies with the app: whoever signs in on a page of the
 * site has all requests go out in their session, under the first customer's name.
 */
export class AccountCheck {
  /** The cookie of the session that was last known to be the customer's. */
  private ownSession = "";
  /** The cookie with which a page of the site was last left. */
  private leftSession = "";
  /** Whether the session is the customer's; nothing where nobody could tell. */
  private readonly isOwn = sessionValue<Promise<boolean> | undefined>(() => Promise.resolve(true));
  /** Since nobody could tell, requests have failed. */
  private hasHeldBack = false;
  private cancelNextTry = () => {};

  constructor(private readonly login: Login) {}

  noteSession = async () => {
    this.hasHeldBack = false;
    this.leftSession = "";
    this.ownSession = await gatewayCookie();
  };

  /** Somebody comes back from a page of the site. */
  onSiteLeft = async () => {
    void this.update();
    this.leftSession = await gatewayCookie();
  };

  /** The session may be another one. */
  update = (): Promise<boolean> => {
    this.isOwn.value = this.look();
    return this.isOwn.value;
  };

  /** Each of the customer's requests waits for it: a change before it leaves, any other before its answer shows. */
  isOwnSession = (): Promise<boolean> => this.isOwn.value ?? this.update();

  private async look(): Promise<boolean> {
    const isOwn = await this.ask();
    if (!isOwn) this.isOwn.value = undefined;
    else if (this.hasHeldBack) reloadPages();
    this.hasHeldBack = !isOwn;
    return isOwn;
  }

  private async ask(): Promise<boolean> {
    const session = await gatewayCookie();
    if (session === this.ownSession) return true;
    const isKnown = this.refresh();
    // Only another sign-in may be somebody else's.
    return isSameSignIn(session, this.ownSession) !== false || isKnown;
  }

  /** Answers false where nobody could tell. */
  refresh = async (): Promise<boolean> => {
    const sessionBeganAt = this.login.sessionBeganAt();
    const session = await gatewayCookie();
    if (!this.login.holder()?.accountInfo) return true;
    const [error, info] = await until(duringSession(new AccountInfoFetcher().fetchAccountInfo()));
    if (error) {
      logger.error("refreshAccountInfo failed", getErrorMessage(error));
      const status = getStatusCode(error);
      this.cancelNextTry();
      // Nobody knows yet whose session it is. One that has ended is nobody's, and the next request has it renewed.
      if (status !== NO_SESSION && !isSameSignIn(session, this.ownSession))
        this.cancelNextTry = sessionTimeout(this.update, NEXT_TRY_MS);
      // A refusal may come each time: it must not keep the customer from all the rest.
      return isClientErrorStatusCode(status) && !ANOTHER_TIME.includes(status);
    }
    const holder = this.login.holder();
    if (!holder?.accountInfo || sessionBeganAt !== this.login.sessionBeganAt()) return true;
    if (isAnotherCustomers(info, holder.accountInfo)) {
      // The page on which they signed in would close under their hands. Once they leave it, the accounts are asked again.
      if (this.login.isOnSite() && !this.hasLeft(session)) return false;
      await this.login.onOtherCustomer();
      return true;
    }
    holder.accountInfo = info;
    this.ownSession = session;
    return true;
  };

  /** Where the cookies don't tell, nobody stays in a session that may be another's. */
  private hasLeft = (session: string) =>
    !["", this.ownSession].includes(this.leftSession) && isSameSignIn(session, this.leftSession) !== false;
}
