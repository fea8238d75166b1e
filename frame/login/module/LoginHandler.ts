import { appConfig } from "@quarvel/core/config";
import { featureFlagsManager } from "@quarvel/core/flags";
import { EventId, logger, monitor } from "@quarvel/core/logger";
import { cookieService } from "@quarvel/core/network";
import { onSessionEnd, type SessionEnd } from "@quarvel/core/session";
import { reloadRefusedPages } from "@quarvel/core/store";
import { getErrorMessage, until } from "@quarvel/core/utils/pure";
import { sendLoginCompleteAnalyticsEvent, wholeSecondsSince } from "@quarvel/frame/login/analytics";
import { type AuthenticationHandler, OrvaneAuthenticationStatus } from "@quarvel/frame/login/authentication";
import type { PreFetcher, SessionsHandler } from "@quarvel/frame/login/sessions";
import {
  type LoginCredentials,
  LoginState,
  type LoginStep,
  LogOutReason,
  type SessionResult,
  SessionState,
  SUCCESS_STATUS_CODE,
  type UserAccountsInfo,
  type UserProfileAccounts,
} from "@quarvel/frame/login/types";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import { isOffline } from "@quarvel/platform/connection";
import { HttpFailure } from "@quarvel/platform/http";
import { leaveSession, makeRoomFor } from "./customerTraces";
import type { LoginUiCoordinator } from "./LoginUiCoordinator";
import type { LogoutHandler } from "./LogoutHandler";
import { loginStorage } from "./loginStorage";
import { isSitePageInFront } from "./sitePage";
import { isUnsupportedUserType } from "./userAccounts";

const { SUCCESS, CANCELLED, NO_CONNECTION } = OrvaneAuthenticationStatus;

/**
 * Why nobody is signed in at the end of a login, and what that leaves: does the saved sign-in stay, and may another renewal
 * follow while the customer goes on?
 */
const LEFT_BY = {
  /** The sign-in service or a login step says no: the customer has to prove anew who they are. */
  refused: { isSaved: false, mayFollow: false },
  /** Somebody has typed their password, but the site has refused them, or they don't want to be remembered. */
  unkept: { isSaved: false, mayFollow: false },
  /** The site doesn't take the fresh token of a saved sign-in. */
  turnedAway: { isSaved: true, mayFollow: false },
  /** Nobody has said no. */
  unanswered: { isSaved: true, mayFollow: true },
  broken: { isSaved: true, mayFollow: true },
} as const;
type Failure = keyof typeof LEFT_BY;

interface Collaborators {
  authentication: AuthenticationHandler;
  sessions: SessionsHandler;
  logoutHandler: LogoutHandler;
  coordinator: LoginUiCoordinator;
  state: CustomerState;
  extraLoginSteps: LoginStep[];
  preFetcher: PreFetcher;
  /** The customer stays signed in, and has the session renewed after a while. */
  renewLater: () => void;
}

const always = async () => true;

/** The login state, together with whose data the features hold. */
interface CustomerState {
  set: (state: LoginState, end?: SessionEnd) => void;
  shownUserId: () => string | undefined;
  onCustomerArrives: (userId: string) => void;
}

/** A step that waits for an answer gets none after a sign-out; the attempt must end all the same. */
function passes(step: LoginStep): Promise<boolean> {
  return new Promise((resolve, reject) => {
    const stopListening = onSessionEnd(() => resolve(false));
    step().then(resolve, reject).finally(stopListening);
  });
}

const failureBy = (status: OrvaneAuthenticationStatus): Failure =>
  status === NO_CONNECTION ? "unanswered" : "refused";

const isTokenRefused = ({ errorCode, isRefused }: SessionResult) => isRefused && errorCode.startsWith("L356");
const hasTimedOut = (errorCode: string) => errorCode.endsWith("-999");

/** One login attempt, and afterwards the session that came of it. */
export class LoginHandler {
  /** The customer has turned back. */
  isCancel = false;
  /** The next session expiry shows no popup. */
  disableLogoutPopupOnce = false;
  /** The session has ended, and isn't renewed yet. */
  hasExpired = false;
  accountInfo?: UserAccountsInfo;
  profileAccounts?: UserProfileAccounts;

  private started = false;
  private readonly replacement = new AbortController();
  private startTime = 0;
  private hasTypedPasscode = false;
  /** Asked when a renewal has failed that nobody has refused. */
  private isOver = always;

  constructor(private readonly use: Collaborators) {}

  /** Another attempt takes over: from here on this one changes nothing any more. */
  giveWay() {
    this.isCancel = true;
    this.replacement.abort();
    this.use.authentication.giveWay();
    this.use.coordinator.giveWay();
  }

  private get isReplaced(): boolean {
    return this.replacement.signal.aborted;
  }

  async startLoginSequence(option?: unknown): Promise<void> {
    if (this.started) throw new Error("LoginHandler already started, cannot reuse.");
    this.started = true;
    this.setState(LoginState.LOGGING_IN);
    try {
      const result = await this.use.authentication.handleAuthentication(option);
      const { status, raduzaDredentials, errorCode } = result;
      if (this.isCancel || status === CANCELLED) return await this.onCancelled();
      this.startTime = Date.now();
      if (status === SUCCESS && raduzaDredentials) await this.openSessions(raduzaDredentials);
      else await this.onLoginFailure(failureBy(status), errorCode);
    } catch (error) {
      logger.error("The login ended with an error", getErrorMessage(error));
      await this.onLoginFailure(this.failureOf(error));
    }
  }

  async logout(reason: LogOutReason = LogOutReason.LOGIN_HANDLER_LOGOUT): Promise<void> {
    await this.use.logoutHandler.logout(reason);
    this.forget();
    this.use.state.set(LoginState.LOGGED_OUT, { isSignOut: reason !== LogOutReason.SESSION_EXPIRED });
  }

  /** The back end no longer knows the session: it is renewed without a word if possible, else the customer is told. */
  async onSessionExpired(tryRestore = false, isOver = always): Promise<void> {
    const isFirstTry = !this.hasExpired;
    this.hasExpired = true;
    this.isOver = isOver;
    try {
      const credentials = tryRestore ? await this.getAutoLoginCredentials() : undefined;
      if (credentials && !this.isReplaced) {
        if (isSitePageInFront()) {
          logger.info("onSessionExpired - closing webview.");
          if (rootNavigation.canGoBack()) rootNavigation.goBack();
        }
        logger.info("onSessionExpired - silently restoring session.");
        // Later ones leave in sight what the customer does meanwhile.
        if (isFirstTry) this.use.coordinator.silentSessionRestore();
        return await this.restoreSessions(credentials);
      }
    } catch (error) {
      logger.error("Restore session failed", getErrorMessage(error));
      return this.onLoginFailure(this.failureOf(error));
    }
    if (this.isReplaced) return;
    logger.info("onSessionExpired - logging user out with message.");
    await cookieService.resetCookies();
    if (featureFlagsManager.getFeatureFlag("SVC_SYNC_SESSION_HANDLER_WITH_EXTERNAL_LINKS")) {
      this.use.coordinator.sessionExpired(!this.disableLogoutPopupOnce);
      this.disableLogoutPopupOnce = false;
    } else {
      this.use.coordinator.sessionExpired();
    }
    await this.logout(LogOutReason.SESSION_EXPIRED);
  }

  /** The saved credentials of the last customer, when they may be used without asking. Fails if the phone can't tell. */
  async getAutoLoginCredentials(): Promise<LoginCredentials | undefined> {
    const userId = await loginStorage.getAutoLoginUserId();
    return userId ? this.use.authentication.examineUserIdForSavedAuthToken(userId) : undefined;
  }

  private async restoreSessions(saved: LoginCredentials): Promise<void> {
    const result = await this.use.authentication.handleRefreshAuthentication(saved);
    const { status, raduzaDredentials, errorCode } = result;
    if (status === CANCELLED) {
      // The customer has closed the sign-in's page: the next start must not open it by itself.
      await loginStorage.forbidAutoLogin();
      return this.onCancelled();
    }
    if (status !== SUCCESS || !raduzaDredentials) return this.onLoginFailure(failureBy(status), errorCode);
    this.startTime = Date.now();
    if (await this.openSessions(raduzaDredentials)) this.endRenewal();
  }

  /** There is a session again: what was refused until now gets another answer. */
  endRenewal() {
    this.hasExpired = false;
    this.use.coordinator.sessionRestored();
    reloadRefusedPages();
  }

  /** Answers whether the customer is signed in at the end. */
  private async openSessions(credentials: LoginCredentials): Promise<boolean> {
    if (this.isReplaced) return false;
    // From here on half of a session may be open, with which the site would no longer ask for the passcode.
    if (this.hasTypedPasscode) this.isOver = always;
    // First, so that what screens ask anew below no longer carries the last customer's cookies.
    await makeRoomFor(credentials.userId);
    const shownUserId = this.use.state.shownUserId();
    if (shownUserId && shownUserId !== credentials.userId) {
      // Somebody else was signed in until now: the features have to drop that customer's data first.
      // A renewal still holds their accounts, which would go out in the headers of the new customer's requests.
      this.accountInfo = undefined;
      this.profileAccounts = undefined;
      this.isOver = always;
      this.setState(LoginState.LOGGED_OUT);
      this.setState(LoginState.LOGGING_IN);
    }
    this.use.state.onCustomerArrives(credentials.userId);
    const response = await this.use.sessions.handleSessions(credentials, this.replacement.signal);
    return !this.isReplaced && this.handleSessionsCompletion(credentials, response);
  }

  private async handleSessionsCompletion(
    credentials: LoginCredentials,
    response: SessionResult,
  ): Promise<boolean> {
    const { userId, accessId, appId } = credentials;
    if (response.sessionState === SessionState.CANCELLED) {
      await this.onCancelled();
      return false;
    }
    if (response.sessionState === SessionState.FAILED) {
      logger.error("The login's sessions failed", response);
      sendLoginCompleteAnalyticsEvent(response.errorCode, accessId, appId, false);
      await this.onLoginFailure(await this.failureOfSite(credentials, response), response.errorCode);
      return false;
    }
    sendLoginCompleteAnalyticsEvent(SUCCESS_STATUS_CODE, accessId, appId);
    const { authentication, preFetcher, sessions } = this.use;
    if (featureFlagsManager.getFeatureFlag("SVC_PREFETCH_HYDRATOR_ENABLED"))
      void preFetcher.hydrateCachesPostLogin();
    if (featureFlagsManager.getFeatureFlag("SVC_PREFETCH_ENABLED")) void preFetcher.preFetch();
    await Promise.all([
      loginStorage.setIsNotGuest(),
      loginStorage.saveUserInfo({
        userId,
        isAutoLoginPossible: authentication.isAutoLoginElligible(credentials),
      }),
    ]);
    this.accountInfo = sessions.getAccountInfo();
    this.profileAccounts = sessions.getProfileAccounts();
    this.hasTypedPasscode = this.accountInfo?.isPasscodeRequired === true;
    return this.performExtraSteps();
  }

  private async performExtraSteps(): Promise<boolean> {
    for (const step of this.use.extraLoginSteps) {
      const passed = await passes(step);
      logger.debug(`extra login step passed: ${passed}`);
      if (this.isReplaced) return false;
      if (!passed) {
        await this.onLoginFailure("refused");
        return false;
      }
    }
    await this.onLoginSuccessful();
    const seconds = wholeSecondsSince(this.startTime);
    logger.info(`Client Login passed successfully, took ${seconds} seconds.`);
    monitor.sendEvent(EventId.CLIENT_LOGIN_DURATION, String(seconds));
    return true;
  }

  private async onLoginSuccessful(): Promise<void> {
    const { coordinator, sessions, state } = this.use;
    await loginStorage.increaseSuccessfulLoginsNumber();
    if (this.isReplaced) return;
    if (featureFlagsManager.getFeatureFlag("SVC_MAS_ICONIC_RED_BUTTON")) {
      logger.info("preforming iconicRedButton flow");
      coordinator.iconicRedButton(() => void this.logout(LogOutReason.ICONIC_RED_BUTTON));
      return;
    }
    state.set(LoginState.LOGGED_IN);
    const userType = (sessions.getAccountInfo()?.userType ?? "").toLowerCase();
    if (isUnsupportedUserType(userType)) return coordinator.unsupportedCustomerHandOffFlow(userType);
    coordinator.loginCompletedSuccessfully();
    void loginStorage.saveSuccessfulLoginLastTime(Date.now());
  }

  /** Who has just proved who they are, in a sign-in that broke, does so again. */
  private failureOf(error: unknown): Failure {
    if (error instanceof HttpFailure) return "unanswered";
    return this.use.authentication.isTyped ? "refused" : "broken";
  }

  /** Who has typed the right password, and perhaps a code, doesn't do so again only because the site is slow or down. */
  private async failureOfSite(credentials: LoginCredentials, response: SessionResult): Promise<Failure> {
    const { authentication } = this.use;
    if (!authentication.isTyped) return isTokenRefused(response) ? "turnedAway" : "broken";
    if (response.isRefused || !authentication.isAutoLoginElligible(credentials)) return "unkept";
    await loginStorage.saveUserInfo({ userId: credentials.userId, isAutoLoginPossible: true });
    return "broken";
  }

  private async onLoginFailure(failure: Failure, errorCode?: string): Promise<void> {
    if (this.isReplaced) return;
    const [, isPhoneOffline = false] = await until(isOffline(appConfig.brenlowBaseUrl));
    if (this.isReplaced) return;
    const { authentication, coordinator, logoutHandler } = this.use;
    // Without a connection nobody has refused the customer, unless the site had before.
    const { isSaved, mayFollow } = LEFT_BY[isPhoneOffline && failure !== "unkept" ? "unanswered" : failure];
    const isOver = !mayFollow || authentication.isTyped || (await this.isOver());
    if (this.isReplaced) return;
    if (!isOver) {
      logger.info("The session is renewed later: the customer stays signed in");
      this.use.renewLater();
      return coordinator.sessionRestored();
    }
    await (isSaved ? this.leave() : logoutHandler.logout(LogOutReason.LOGIN_FAILURE));
    const isUnanswered = failure === "unanswered" || (errorCode && hasTimedOut(errorCode));
    // Whoever was signed in until now has not tried to sign in: they learn that their session is over.
    const kind = this.hasExpired ? "sessionExpired" : "loginFailed";
    coordinator.loginFailed({
      kind: isPhoneOffline ? "offline" : isUnanswered ? "unreachable" : kind,
      code: errorCode,
      isSaved: Boolean(await loginStorage.getAutoLoginUserId()),
    });
    this.becomeGuest();
  }

  /** Turning back is no failure: the customer stays remembered for the next launch. */
  private async onCancelled(): Promise<void> {
    logger.info("login canceled");
    if (this.isReplaced) return;
    await this.leave();
    if (this.hasExpired) this.use.coordinator.sessionExpired();
    this.becomeGuest();
  }

  private becomeGuest() {
    this.forget();
    this.setState(LoginState.LOGGED_OUT);
  }

  private leave = () => leaveSession(this.use.state.shownUserId());

  /** After a logout nobody reads the customer's data here any more. */
  private forget() {
    this.accountInfo = undefined;
    this.profileAccounts = undefined;
    this.use.authentication.credentials = undefined;
  }

  private setState(state: LoginState) {
    if (!this.isReplaced) this.use.state.set(state, { isSignOut: false });
  }
}
