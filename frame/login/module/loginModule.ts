import { AppConfig, appConfig, Live } from "@quarvel/core/config";
import { logger, logSync } from "@quarvel/core/logger";
import { duringSession, endSession, type SessionEnd, sessionTimeout } from "@quarvel/core/session";
import { getErrorMessage, isRecord, TimeInMs, until } from "@quarvel/core/utils/pure";
import { AuthenticationHandler } from "@quarvel/frame/login/authentication";
import {
  AccountInfoFetcher,
  BrenlowSessionHandler,
  PreFetcher,
  refreshBrenlow,
  SessionsHandler,
  ThinNorvoSessionHandler,
} from "@quarvel/frame/login/sessions";
import {
  EMPTY_CREDENTIALS,
  type LoginCredentials,
  LoginState,
  type LoginStep,
  LogOutReason,
  type UserAccount,
  type UserAccountsInfo,
  type UserProfileAccounts,
} from "@quarvel/frame/login/types";
import { type LinkDescriptor, NativeUrl } from "@quarvel/frame/navigation/links";
import { urlNavigationHandler } from "@quarvel/frame/navigation/url-handler";
import { webService } from "@quarvel/frame/web/service";
import { type WebMessage, WebModules } from "@quarvel/frame/web/types";
import { answers, isOffline } from "@quarvel/platform/connection";
import { isWeb } from "@quarvel/platform/device";
import { host } from "@quarvel/platform/host";
import { HttpFailure } from "@quarvel/platform/http";
import { BehaviorSubject } from "rxjs";
import { AccountCheck } from "./AccountCheck";
import { dismissNotifications, forgetCredentials, forgetCustomer, leaveSession } from "./customerTraces";
import { LoginHandler } from "./LoginHandler";
import { LoginUiCoordinator } from "./LoginUiCoordinator";
import { LogoutHandler } from "./LogoutHandler";
import type { LoginConfig } from "./loginConfig";
import { loginMessages } from "./loginMessages";
import { loginStorage } from "./loginStorage";
import { SessionExpirationHandler } from "./SessionExpirationHandler";
import { isSitePageInFront } from "./sitePage";
import {
  accountLike,
  accountOfTypeAndStatus,
  banOfLine,
  isUnsupportedUserType,
  primaryAccountOf,
} from "./userAccounts";

/** The longest that the login animation may take to leave; links wait for it. */
const ANIMATION_END_MS = TimeInMs.TWO_SECONDS;

/** A session that can't be renewed for so long is over. */
const LONGEST_OUTAGE_MS = TimeInMs.MINUTE;
/** How often the last renewal looks whether what it waits for has ended. */
const LOOK_AGAIN_MS = 5 * TimeInMs.SECOND;

/** Their user id is known to the site alone. */
const SOMEBODY_ELSE = "somebody else";

/** The app's one login service: who is signed in, since when and with what. */
class LoginModule {
  private readonly state = new Live<LoginState>(LoginState.CHECK_AUTO_LOGIN);
  /** Whose data the features may hold: login steps fill the store before the login has ended. */
  private shownUserId?: string;
  /** Something may have been asked in a customer's name, if only by a login that has not ended yet. */
  private hasCustomer = false;
  /** Each renewal is another session. */
  private sessionBeganAt = 0;
  private loginConfig: LoginConfig = {};
  private readonly extraLoginSteps: LoginStep[] = [];
  private readonly loggedInExternally = new BehaviorSubject(false);
  private loginHandler?: LoginHandler;
  private authenticationHandler?: AuthenticationHandler;
  private attempt?: Promise<void>;
  private leaving: Promise<void> = Promise.resolve();
  /** Planned with the first renewal that fails. It alone signs the customer out where nobody has refused them. */
  private cancelLastRenewal?: () => void;
  private isLastRenewal = false;
  private readonly isSigningOut = new Live(false);

  readonly loginState$ = this.state.changes$;
  readonly useLoginState = this.state.useValue;
  readonly useIsSigningOut = this.isSigningOut.useValue;

  /** True while the login animation is wanted. */
  readonly showLoaderSubject = new BehaviorSubject(false);
  /** True while nothing of the login animation is on the screen. */
  readonly loginAnimationCompletedSubject = new BehaviorSubject(true);
  readonly loginAnimationCompleted$ = this.loginAnimationCompletedSubject.asObservable();

  /** True from the question for a passcode until no sign-in is under way any more. */
  private readonly awaitsPasscode = new BehaviorSubject(false);
  readonly awaitsPasscode$ = this.awaitsPasscode.asObservable();
  /** True while a passcode or a password is asked for that a renewal needs. */
  private readonly isTyping = new BehaviorSubject(false);

  private readonly accountCheck = new AccountCheck({
    holder: () => (this.attempt ? undefined : this.loginHandler),
    sessionBeganAt: () => this.sessionBeganAt,
    isOnSite: isSitePageInFront,
    onOtherCustomer: () => this.takeSessionBack(),
  });

  readonly sessionExpirationHandler = new SessionExpirationHandler({
    isLoggedIn: () => this.isLoggedIn(),
    isOnSite: isSitePageInFront,
    isTyping$: this.isTyping,
    refreshSession: () => this.refreshSession(),
    onExpired: () => this.renewSession(),
    sessionBeganAt: () => this.sessionBeganAt,
  });

  constructor() {
    let endOfAnimation: ReturnType<typeof setTimeout> | undefined;
    this.showLoaderSubject.subscribe((isShown) => {
      clearTimeout(endOfAnimation);
      if (isShown) this.loginAnimationCompletedSubject.next(false);
      else if (!this.loginAnimationCompletedSubject.value) {
        // The animation reports its end itself; without one on the screen links would wait for ever.
        endOfAnimation = setTimeout(() => this.loginAnimationCompletedSubject.next(true), ANIMATION_END_MS);
      }
    });
  }

  /** Takes its links and web messages, then signs the last customer in again if they may be. */
  init = () => {
    urlNavigationHandler.connectLogin(this);
    urlNavigationHandler.registerUrlNavigationConsumer(this, NativeUrl.PUSH);
    urlNavigationHandler.registerUrlNavigationConsumer(this, NativeUrl.QR);
    webService.webViewMessages.registerWebMessageConsumer(this, WebModules.LOGOUT);
    webService.webViewMessages.registerWebMessageConsumer(this, WebModules.LOGIN);
    webService.siteLeft$.subscribe(this.accountCheck.onSiteLeft);
    // What a page of the site has changed, cards read anew behind it: in the session of whoever has signed in there.
    const onWebMessage = this.accountCheck.update;
    webService.webViewMessages.registerWebMessageConsumer({ onWebMessage }, WebModules.GENERIC);
    void this.checkAutoLogin();
  };

  /** Adds hooks to those given before. */
  setConfig(config: LoginConfig) {
    this.loginConfig = { ...this.loginConfig, ...config };
  }

  /** Resolves when the attempt has ended, whatever came of it. A second start joins the running one. */
  startLoginSequence = async (option?: unknown): Promise<void> => {
    logSync("===>>> LoginModule - startLoginSequence()");
    logger.info(`startLoginSequence, login state = ${this.state.value}`);
    if (this.loginConfig.isDuringForceUpgradeFlow?.()) return;
    this.attempt ??= this.run(() => this.generateLoginHandler().startLoginSequence(option));
    await this.attempt;
  };

  /** For whoever is signed in, when the back end wants a new session: nothing that is open gets lost. */
  renewSession = async (): Promise<void> => {
    const handler = this.loginHandler;
    // A page that still asks while the customer signs out is refused: that is no news to them.
    if (!handler || this.isSigningOut.value) return;
    this.attempt ??= this.run(() => handler.onSessionExpired(true, this.isOver));
    await this.attempt;
  };

  logout = async (reason: LogOutReason = LogOutReason.LOGIN_HANDLER_LOGOUT): Promise<void> => {
    this.endRunningAttempt();
    this.hasCustomer = true;
    const handler = this.loginHandler ?? this.generateLoginHandler();
    this.isSigningOut.value = true;
    this.leaving = handler.logout(reason).finally(() => {
      this.isSigningOut.value = false;
      this.endWaitForPasscode();
    });
    await this.leaving;
  };

  get currentLoginState(): LoginState {
    return this.state.value;
  }

  isLoggedIn = (): boolean => this.state.value === LoginState.LOGGED_IN;

  /** What is refused meanwhile was refused for want of a session. */
  awaitsRenewal = (): boolean => this.loginHandler?.hasExpired === true;

  addLoginStep = (step: LoginStep) => {
    this.extraLoginSteps.push(step);
  };

  /** A record in any case; its fields are empty while nobody is signed in. */
  getCredentials = (): LoginCredentials => this.authenticationHandler?.credentials ?? EMPTY_CREDENTIALS;

  getAccountInfo = (): UserAccountsInfo | undefined => this.loginHandler?.accountInfo;

  /** The customer's account that a letter means, however it names it. */
  accountLike = (named?: string): UserAccount | undefined => accountLike(this.getAccountInfo(), named);

  getUserProfileAccounts = (): UserProfileAccounts | undefined => this.loginHandler?.profileAccounts;

  getPrimaryAccount = (): UserAccount | undefined => primaryAccountOf(this.getAccountInfo());

  findAccountByAccountTypeAndStatus = (type: string, status: string): UserAccount | undefined =>
    accountOfTypeAndStatus(this.getAccountInfo(), type, status);

  getLoggedInBan = (): string =>
    (this.getPrimaryAccount() ?? this.getAccountInfo()?.accounts?.[0])?.ban ?? "";

  getAccountId = (ctn: string): string | undefined => banOfLine(this.getAccountInfo(), ctn);

  getIsDravielUser = (): boolean => this.getAccountInfo()?.isDraviel === true;

  isUnsupportedCustomerHandOffUser = (): boolean => isUnsupportedUserType(this.getAccountInfo()?.userType);

  handOffUnsupportedCustomer = (): boolean => {
    const userType = (this.getAccountInfo()?.userType ?? "").toLowerCase();
    if (!this.isLoggedIn() || !isUnsupportedUserType(userType)) return false;
    this.loginConfig.startUnsupportedCustomerHandOffFlow?.(userType);
    return true;
  };

  refreshAccountInfo = this.accountCheck.refresh;
  isOwnSession = this.accountCheck.isOwnSession;

  /** Asks for a stronger proof of who holds the phone: the proven line's number, or nothing without a proof. */
  performThirdPartAuthentication = async (): Promise<string | undefined> => {
    const proof = await duringSession(host.bridge.stepUp());
    if (typeof proof === "string") return proof || undefined;
    const { userId, ctn } = this.getCredentials();
    // Somebody else's password proves nothing about this customer.
    return isRecord(proof) && proof.userId === userId ? ctn || userId : undefined;
  };

  onUrlNavigate = async (link: LinkDescriptor) => (await this.fromOutside()).onUrlNavigate(link);
  onWebMessage = async (message: WebMessage) => (await this.fromOutside()).onWebMessage(message);
  authorizeViaPush = async () => (await this.fromOutside()).authorizeViaPush();
  handleQrLink = async (link: string) => (await this.fromOutside()).handleQrLink(link);
  signInApproved = async () => (await this.fromOutside()).signInApproved();

  /** Few sign-ins begin there, so their code isn't among what every visitor loads first. */
  private async fromOutside() {
    const { OutsideSignIns } = await import("./OutsideSignIns");
    return new OutsideSignIns({
      currentState: () => this.state.value,
      startLoginSequence: () => this.startLoginSequence(),
      endRunningAttempt: () => this.endRunningAttempt(),
      logout: (reason) => this.logout(reason),
      latestAttempt: () => this.loginHandler,
      loggedInExternally: this.loggedInExternally,
    });
  }

  /** Ends CHECK_AUTO_LOGIN: the last customer is signed in without a word, or nobody is. */
  private async checkAutoLogin(): Promise<void> {
    const isUndecided = () => this.state.value === LoginState.CHECK_AUTO_LOGIN;
    if (!isUndecided()) return;
    const [error, credentials] = await until(this.generateLoginHandler().getAutoLoginCredentials());
    if (error && isUndecided()) {
      logger.error("The saved sign-in could not be read", getErrorMessage(error));
      const [, isPhoneOffline] = await until(isOffline(appConfig.brenlowBaseUrl));
      const kind = error instanceof HttpFailure ? "unreachable" : "loginFailed";
      // Offline nobody is offered their password, which would only cost the saved sign-in.
      if (isUndecided()) loginMessages.value = { kind: isPhoneOffline ? "offline" : kind, isSaved: true };
    }
    if (credentials && isUndecided()) {
      this.showLoaderSubject.next(true);
      await this.startLoginSequence();
      this.showLoaderSubject.next(false);
    }
    if (!isUndecided() || this.attempt) return;
    // A sign-in may have been ended with the app, at its passcode: the site would take its cookie for a whole one. One that
    // is begun now waits, or its own cookie would go, too.
    if (!isWeb) {
      this.leaving = leaveSession(undefined);
      await until(this.leaving);
    }
    if (isUndecided()) this.state.value = LoginState.LOGGED_OUT;
  }

  /** Somebody else has signed in on the site. What they are shown there is not for this customer, nor the other way round. */
  private async takeSessionBack(): Promise<void> {
    const handler = this.loginHandler;
    if (!handler) return;
    this.attempt ??= this.run(async () => {
      // What was loaded since then is theirs: with this the features drop it, as for any next customer.
      this.shownUserId = SOMEBODY_ELSE;
      await forgetCustomer();
      await handler.onSessionExpired(true);
    });
    await this.attempt;
  }

  /** Other renewals, which refused requests begin until then, neither put it off nor take its place. */
  private planLastRenewal(afterMs: number) {
    this.cancelLastRenewal ??= sessionTimeout(this.renewForTheLastTime, afterMs);
  }

  private renewForTheLastTime = async () => {
    this.cancelLastRenewal = undefined;
    // A page of the site would be closed, with the card that is being typed there.
    if (this.attempt || isSitePageInFront()) return this.planLastRenewal(LOOK_AGAIN_MS);
    this.isLastRenewal = true;
    // Only where the site says that there is still no session: a connection that comes back now is no outage.
    const isAnswered = await this.sessionExpirationHandler.checkAnew();
    this.isLastRenewal = false;
    if (!isAnswered && !this.sessionExpirationHandler.isReturnDue) this.planLastRenewal(LONGEST_OUTAGE_MS);
  };

  /** A renewal may have got its session and lacked the accounts alone, or a page of the site has brought one back. */
  private async refreshSession(): Promise<boolean> {
    const isAlive = await refreshBrenlow.refresh();
    const isRenewed = isAlive && !this.attempt && this.isLoggedIn() && this.awaitsRenewal();
    if (isRenewed) this.loginHandler?.endRenewal();
    return isAlive;
  }

  /** Whether a renewal that nobody has refused, but that has failed, ends the session. */
  private isOver = async (): Promise<boolean> =>
    this.isLastRenewal &&
    // Where the phone has slept, its connection has, too: the customer's return begins anew.
    !this.sessionExpirationHandler.isReturnDue &&
    // In a lift phones say that they are connected.
    answers(appConfig.brenlowBaseUrl);

  /** Only one attempt at a time changes the login; it begins when a running logout has cleared everything. */
  private run(start: () => Promise<void>): Promise<void> {
    // What was told of an earlier attempt would soon be wrong.
    loginMessages.value = undefined;
    const attempt: Promise<void> = this.leaving
      .catch(() => {})
      // It may have been called off while it waited.
      .then(() => (this.attempt === attempt ? start() : undefined))
      .finally(() => {
        if (this.attempt !== attempt) return;
        this.attempt = undefined;
        this.showLoaderSubject.next(false);
        this.endWaitForPasscode();
      });
    return attempt;
  }

  private endRunningAttempt() {
    if (!this.attempt) return;
    this.loginHandler?.giveWay();
    this.attempt = undefined;
    this.loginHandler = undefined;
    this.showLoaderSubject.next(false);
  }

  private endWaitForPasscode(): void {
    if (this.awaitsPasscode.value) this.awaitsPasscode.next(false);
  }

  private generateLoginHandler(): LoginHandler {
    const { startUnsupportedCustomerHandOffFlow, syncDeviceTokenWithNorvo } = this.loginConfig;
    const coordinator = new LoginUiCoordinator(
      this.showLoaderSubject,
      this.awaitsPasscode,
      this.isTyping,
      startUnsupportedCustomerHandOffFlow,
    );
    const authentication = new AuthenticationHandler({
      bridge: host.bridge,
      coordinator,
      loggedInExternally: this.loggedInExternally,
      savedSignIn: loginStorage,
    });
    const brenlow = new BrenlowSessionHandler(new AccountInfoFetcher(), coordinator, () => {
      handler.isCancel = true;
    });
    const norvo = new ThinNorvoSessionHandler(AppConfig.getAppVersion(), syncDeviceTokenWithNorvo);
    const handler = new LoginHandler({
      authentication,
      sessions: new SessionsHandler(brenlow, norvo),
      logoutHandler: new LogoutHandler(this.sessionExpirationHandler, () => this.onLogout()),
      coordinator,
      state: {
        set: this.setState,
        shownUserId: () => this.shownUserId,
        onCustomerArrives: (userId) => {
          this.shownUserId = userId;
          this.hasCustomer = true;
        },
      },
      extraLoginSteps: this.extraLoginSteps,
      preFetcher: new PreFetcher(),
      renewLater: () => this.planLastRenewal(LONGEST_OUTAGE_MS),
    });
    this.loginHandler = handler;
    this.authenticationHandler = authentication;
    this.sessionExpirationHandler.norvoExpirationEpochTime = () => norvo.norvoExpirationEpochTime;
    this.sessionExpirationHandler.openNorvoSession = () => norvo.startSession();
    return handler;
  }

  private async onLogout(): Promise<void> {
    // After an approval by push or QR code the host already holds the credentials of the sign-in to come.
    if (!this.loggedInExternally.value) await forgetCredentials();
    await dismissNotifications();
    await forgetCustomer();
    await this.loginConfig.onLogout?.();
  }

  /** Every subscriber has reacted when this returns. */
  private setState = (state: LoginState, end?: SessionEnd) => {
    this.cancelLastRenewal?.();
    this.cancelLastRenewal = undefined;
    // Before subscribers hear of it: what they ask now, they ask for a guest. A guest who turns back loses nothing.
    if (state === LoginState.LOGGED_OUT && this.hasCustomer) {
      this.hasCustomer = false;
      this.shownUserId = undefined;
      endSession(end);
    }
    if (state === LoginState.LOGGED_IN) {
      this.sessionBeganAt = Date.now();
      void this.accountCheck.noteSession();
    }
    this.state.value = state;
  };
}

export const loginModule = new LoginModule();
