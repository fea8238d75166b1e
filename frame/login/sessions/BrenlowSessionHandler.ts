/*
 * Takes a login from access token to known customer in stages: the token is exchanged for a
 * session cookie, the account data is fetched, and a passcode is asked for where the account needs
 * one. The steps that talk to the network hand back a code instead of throwing, and
 * startBrenlowSequence turns the first failure into a SessionResult. What was learnt stays on the
 * instance for its owner to read.
 */
import { appConfig, LOGIN_ROUTES } from "@quarvel/core/config";
import { EventId, logger, logSync, monitor } from "@quarvel/core/logger";
import { getErrorCode, network, RequestMethod } from "@quarvel/core/network";
import { getErrorMessage } from "@quarvel/core/utils/pure";
import { sendSessionFailedAnalyticsEvent, wholeSecondsSince } from "@quarvel/frame/login/analytics";
import {
  type LoginCredentials,
  type SessionResult,
  SessionState,
  SUCCESS_STATUS_CODE,
  type UserAccountsInfo,
  type UserProfileAccounts,
} from "@quarvel/frame/login/types";
import type { AccountInfoFetcher } from "./AccountInfoFetcher";
import { hasGatewayCookie } from "./gatewayCookie";

/**
 * Passed to getErrorCode by the step that failed, so the three requests can be told apart by their
 * codes.
 */
const SESSION_ERROR = "L356";
const ACCOUNT_INFO_ERROR = "L1000";
const PROFILE_ERROR = "L1001";

const GENERAL_HEADERS = {
  accept: "application/json",
  "x-requested-by": "MyQuarvelNativeApp",
};

type Stage = "SESSION" | "USER_ACCOUNTS_INFO" | "PASSCODE";

interface PasscodePrompt {
  /** Resolves to false when the customer leaves without having entered the passcode. */
  askForPasscode: () => Promise<boolean>;
}

/** Opens the session on the carrier's site and learns who the customer is. One per login attempt. */
export class BrenlowSessionHandler {
  /**
   * Set before each step begins, so the log in the catch below names the step that threw.
   */
  stage: Stage = "SESSION";
  /**
   * Stays undefined until both requests have succeeded, whereas profileAccounts can be set
   * although the account request failed.
   */
  accountInfo?: UserAccountsInfo;
  profileAccounts?: UserProfileAccounts;

  constructor(
    private readonly fetcher: AccountInfoFetcher,
    private readonly coordinator: PasscodePrompt,
    private readonly cancelLogin: () => void,
  ) {}

  /** Once the signal is aborted no session is opened any more: the cookie would be taken for the next customer's. */
  async startBrenlowSequence(credentials: LoginCredentials, signal: AbortSignal): Promise<SessionResult> {
    try {
      this.stage = "SESSION";
      const sessionCode = await this.performEstablishSessionRequest(credentials, signal);
      if (sessionCode !== SUCCESS_STATUS_CODE) return failed(sessionCode);
      monitor.sendTimeEvent(EventId.BRENLOW_SESSION_COMPLETED);

      this.stage = "USER_ACCOUNTS_INFO";
      // Both run at once to save time. Neither rejects, since each turns its errors into a code,
      // so both codes are known below.
      const [[accountInfo, accountCode], [profileAccounts, profileCode]] = await Promise.all([
        this.getAccountInfo(),
        this.getProfileAccounts(),
      ]);
      // The profile's code is the one reported, but the account's still counts for the refusal:
      // "L1001-500" with "L1000-401" gives errorCode "L1001-500" and isRefused true.
      if (!profileAccounts) return failed(profileCode, accountCode);
      this.profileAccounts = profileAccounts;
      if (!accountInfo) return failed(accountCode);
      monitor.sendTimeEvent(EventId.USER_ACCOUNT_INFO_LOADED);
      this.accountInfo = accountInfo;
      if (!this.isPasscodeUser(accountInfo)) return succeeded;

      this.stage = "PASSCODE";
      monitor.sendEvent(EventId.IS_PASSCODE_REQUIRED, "true");
      // The await keeps a rejected prompt inside this try; a bare return would pass the rejection
      // on to the caller.
      return await this.handlePasscode();
    } catch (error) {
      logger.error(`Failed at startBrenlowSequence. stage: ${this.stage}`, getErrorMessage(error));
      // The bare "L356" has no status part, so this failure never counts as a refusal.
      return failed(SESSION_ERROR);
    }
  }

  /** Exchanges the access token for the session cookie. The token travels in this body only. */
  async performEstablishSessionRequest(
    { accessToken }: LoginCredentials,
    signal: AbortSignal,
  ): Promise<string> {
    const startTime = Date.now();
    try {
      logSync("BrenlowSessionHandler - Stage: SESSION - sendRequest ACCESS_TOKEN_RELATIVE_URL - Start");
      await exchangeToken(accessToken, signal);
      // In a browser, a late answer to the customer before can take the new cookie away with its own.
      if (await this.lacksCookie()) await exchangeToken(accessToken, signal);
      logSync("BrenlowSessionHandler - Stage: SESSION - sendRequest ACCESS_TOKEN_RELATIVE_URL - Done");
      // Throws if the cookie is still missing after the second exchange, and the catch below makes
      // a failure code of it.
      await this.checkBrenlowmgwCookie();
      logSync("BrenlowSessionHandler - Stage: SESSION - checkBrenlowmgwCookie() - Done");
      logger.info(`BRENLOW session created successfully, took ${wholeSecondsSince(startTime)} seconds.`);
      monitor.sendLoginEvent("BRENLOW Token Retrieval Success");
      return SUCCESS_STATUS_CODE;
    } catch (error) {
      const code = getErrorCode(error, SESSION_ERROR);
      // A login that was given up has not failed.
      if (!signal.aborted) sendSessionFailedAnalyticsEvent(code);
      const seconds = wholeSecondsSince(startTime);
      logger.error(`BRENLOW Session creation failure, took ${seconds} seconds. errorCode: ${code}`);
      return code;
    }
  }

  /**
   * The first place is undefined just when the request failed; the second then holds the error
   * code, otherwise the success code.
   */
  async getAccountInfo(): Promise<[UserAccountsInfo | undefined, string]> {
    logger.info("Fetching Account Info...");
    const startTime = Date.now();
    try {
      const accountInfo = await this.fetcher.fetchAccountInfo();
      logger.info(`Fetching Account Info Completed, took ${wholeSecondsSince(startTime)} seconds.`);
      return [accountInfo, SUCCESS_STATUS_CODE];
    } catch (error) {
      const code = getErrorCode(error, ACCOUNT_INFO_ERROR);
      const seconds = wholeSecondsSince(startTime);
      logger.error(`Fetching Account Info Failed, took ${seconds} seconds. errorCode: ${code}`);
      return [undefined, code];
    }
  }

  async getProfileAccounts(): Promise<[UserProfileAccounts | undefined, string]> {
    try {
      // An absent answer becomes an empty record, because startBrenlowSequence takes undefined for
      // a failure.
      return [(await this.fetcher.fetchProfileAccounts()) ?? {}, SUCCESS_STATUS_CODE];
    } catch (error) {
      const code = getErrorCode(error, PROFILE_ERROR);
      logger.error(`Fetching profile accounts failed. errorCode: ${code}`);
      return [undefined, code];
    }
  }

  isPasscodeUser({ isPasscodeRequired }: UserAccountsInfo): boolean {
    // Only a real true asks for the passcode; a missing field or the text "true" does not.
    return isPasscodeRequired === true;
  }

  /**
   * Leaving the prompt is no error: the login is cancelled, and the result says CANCELLED while
   * keeping the success code.
   */
  async handlePasscode(): Promise<SessionResult> {
    if (await this.coordinator.askForPasscode()) return succeeded;
    this.cancelLogin();
    return { sessionState: SessionState.CANCELLED, errorCode: SUCCESS_STATUS_CODE };
  }

  /** An answer without the session cookie opened no session, whatever its status says. */
  async checkBrenlowmgwCookie(): Promise<void> {
    if (await this.lacksCookie()) throw new Error("The session cookie is missing");
  }

  /**
   * In the mock environment the cookie is never looked for and never counts as missing.
   */
  private async lacksCookie(): Promise<boolean> {
    return !appConfig.usingMockEnv && !(await hasGatewayCookie());
  }
}

/**
 * The headers are copied for each call, so nothing done to them on the way can change the shared
 * constant.
 */
const exchangeToken = (accessToken: string, signal: AbortSignal) =>
  network.sendRequest(appConfig.brenlowBaseUrl, LOGIN_ROUTES.accessToken, {
    requestMethod: RequestMethod.POST,
    bodyParams: { token: accessToken, tokenType: "AT" },
    customHeaders: { ...GENERAL_HEADERS },
    retryCount: 2,
    signal,
    outlivesSession: true,
  });

/**
 * One object shared by all successful logins, so whoever receives it must not change it.
 */
const succeeded: SessionResult = { sessionState: SessionState.SUCCESS, errorCode: SUCCESS_STATUS_CODE };

/** "L356-401". By 408 and 429 the site only asks for another time. */
const REFUSAL = /-4(?!08|29)\d\d$/;

/**
 * One refusing code among those given is enough: "L356-401" sets isRefused, while "L356-429" or
 * "L356-500" alone does not.
 */
const failed = (errorCode: string, ...otherCodes: string[]): SessionResult => ({
  sessionState: SessionState.FAILED,
  errorCode,
  isRefused: [errorCode, ...otherCodes].some((code) => REFUSAL.test(code)),
});
