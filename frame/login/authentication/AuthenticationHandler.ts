import { appConfig } from "@quarvel/core/config";
import { EventId, logger, logSync, monitor } from "@quarvel/core/logger";
import { pauseBeforeRepeatMs } from "@quarvel/core/network";
import { delay, getErrorMessage } from "@quarvel/core/utils/pure";
import { wholeSecondsSince } from "@quarvel/frame/login/analytics";
import { EMPTY_CREDENTIALS, type LoginCredentials } from "@quarvel/frame/login/types";
import type { AuthenticationResult, AuthenticationStatus, SignInBridge } from "@quarvel/platform/host";
import { HttpFailure } from "@quarvel/platform/http";
import type { BehaviorSubject } from "rxjs";

export const OrvaneAuthenticationStatus = {
  SUCCESS: "SUCCESS",
  FAILURE: "FAILURE",
  NO_CONNECTION: "NO_CONNECTION",
  CANCELLED: "CANCELLED",
} as const satisfies Record<AuthenticationStatus, AuthenticationStatus>;
export type OrvaneAuthenticationStatus = AuthenticationStatus;

const { SUCCESS, FAILURE, CANCELLED, NO_CONNECTION } = OrvaneAuthenticationStatus;

/** The last customer, as the app remembers them between launches. */
interface SavedSignIn {
  /** The user id that may be signed in without being asked, if any. */
  getAutoLoginUserId: () => Promise<string | undefined>;
  forbidAutoLogin: () => Promise<void>;
}

interface LoginPrompt {
  authenticationPassed: (isSilent: boolean, isSuccessful: boolean) => void;
  /** The customer has a page in front of them on which they prove who they are. */
  whileTyping: <Answer>(page: Promise<Answer>) => Promise<Answer>;
}

interface Collaborators {
  bridge: SignInBridge;
  coordinator: LoginPrompt;
  /** True after the customer has approved a sign-in by push message or QR code. */
  loggedInExternally: BehaviorSubject<boolean>;
  savedSignIn: SavedSignIn;
}

type ReportKind = "NORMAL" | "REFRESH";

/** Obtains one login attempt's credentials from the phone's native sign-in. */
export class AuthenticationHandler {
  /** Those of the last successful authentication. */
  credentials?: LoginCredentials;
  /** Somebody has just proved who they are, or was asked to. A saved sign-in proves nothing anew. */
  isTyped = false;

  private isReplaced = false;

  constructor(private readonly use: Collaborators) {}

  /** Another attempt takes over, or the customer signs out: from here on this one asks nobody any more. */
  giveWay() {
    this.isReplaced = true;
  }

  async handleAuthentication(option?: unknown): Promise<AuthenticationResult> {
    logSync("AuthenticationHandler - handleAuthentication() - START");
    const startTime = Date.now();
    if (appConfig.usingMockEnv) return this.passOn(this.mockResult(), false);

    const isAllowed = await this.use.bridge.isLoginEligible();
    logger.info(`handleAuthentication isLoginAllowed = ${isAllowed}`);
    if (!isAllowed) return { status: FAILURE };

    if (this.use.loggedInExternally.value) {
      const result = await this.getExternalLoginDetails();
      if (result.status === SUCCESS && result.raduzaDredentials) return this.passOn(result, false);
    }

    const saved = await this.getLastRaduzaDredentials(option);
    monitor.sendTimeEvent(EventId.RADUZAD_GOT_LAST_CREDENTIALS);
    return saved
      ? this.passOn(await this.signInSilently(saved, startTime), true)
      : this.passOn(await this.signInInteractively(startTime), false);
  }

  /** Renews saved credentials without asking the customer. */
  async handleRefreshAuthentication(credentials: LoginCredentials): Promise<AuthenticationResult> {
    this.isTyped = false;
    const result = await this.handleOrvaneRefreshAuthenticationResult(await this.refresh(credentials));
    if (result.status === SUCCESS && result.raduzaDredentials) this.credentials = result.raduzaDredentials;
    return result;
  }

  async getExternalLoginDetails(): Promise<AuthenticationResult> {
    logger.info("getExternalLoginDetails - after external login from push or QR");
    this.isTyped = true;
    try {
      const result = await this.use.bridge.getMostRecentUserInfo();
      logger.info(`user id: ${result.raduzaDredentials?.userId}, status: ${result.status}`);
      return result;
    } finally {
      this.use.loggedInExternally.next(false);
    }
  }

  /** The sign-in service no longer takes the saved token: the native side deals with it, perhaps by asking. */
  async handleInvalidRefreshToken(): Promise<AuthenticationResult> {
    this.isTyped = true;
    try {
      const result = await this.use.coordinator.whileTyping(
        this.use.bridge.performHandleInvalidRefreshToken(),
      );
      if (result.status === CANCELLED) return { status: CANCELLED };
      return validateRaduzaDredentials(result.raduzaDredentials) ? result : { ...result, status: FAILURE };
    } catch (error) {
      logger.error("handleInvalidRefreshToken failed", getErrorMessage(error));
      return { status: FAILURE };
    }
  }

  async examineUserIdForSavedAuthToken(userId: string): Promise<LoginCredentials | undefined> {
    this.isTyped = false;
    const { status, raduzaDredentials } = await this.use.bridge.performGetUserInfoForUser(userId);
    // Somebody may be saved all the same.
    if (status === NO_CONNECTION) throw new HttpFailure("no-connection");
    const isUsable = status === SUCCESS && raduzaDredentials && this.isAutoLoginElligible(raduzaDredentials);
    return isUsable ? raduzaDredentials : undefined;
  }

  isAutoLoginElligible(credentials: LoginCredentials): boolean {
    return validateRaduzaDredentials(credentials) && credentials.rememberId !== false;
  }

  /**
   * The native side may have failed to forget the last customer's credentials. They are used only while the
   * app itself remembers that customer, else signing out would sign the same customer in again.
   */
  private async getLastRaduzaDredentials(option?: unknown): Promise<LoginCredentials | undefined> {
    const userId = await this.use.savedSignIn.getAutoLoginUserId();
    if (!userId) return undefined;
    const credentials = await this.use.bridge.getLastCredentials(option);
    return credentials?.userId === userId ? credentials : undefined;
  }

  private async signInSilently(saved: LoginCredentials, startTime: number): Promise<AuthenticationResult> {
    const result = await this.handleRefreshAuthentication(saved);
    monitor.sendTimeEvent(EventId.RADUZAD_REFRESH_COMPLETED);
    await this.clearAutoLoginOnCancel(result);
    const seconds = wholeSecondsSince(startTime);
    logger.info(`Silent Login passed successfully, took ${seconds} seconds.`);
    monitor.sendEvent(EventId.SILENT_LOGIN_DURATION, String(seconds));
    return result;
  }

  private async signInInteractively(startTime: number): Promise<AuthenticationResult> {
    this.isTyped = true;
    const result = await this.handlePresentLogin();
    logSync("AuthenticationHandler - handlePresentLogin() - DONE");
    const seconds = wholeSecondsSince(startTime);
    logger.info(`Interactive Login passed successfully, took ${seconds} seconds.`);
    monitor.sendEvent(EventId.INTERACTIVE_LOGIN_DURATION, String(seconds));
    return result;
  }

  private async handlePresentLogin(): Promise<AuthenticationResult> {
    return this.handleOrvaneLoginAuthenticationResult(await this.use.bridge.presentLogin());
  }

  /** On a phone requests get lost: what got no connection is asked once more. */
  private async refresh(credentials: LoginCredentials): Promise<AuthenticationResult> {
    const result = await this.use.bridge.refresh(credentials);
    if (result.status !== NO_CONNECTION) return result;
    await delay(pauseBeforeRepeatMs());
    return this.isReplaced ? result : this.use.bridge.refresh(credentials);
  }

  private async clearAutoLoginOnCancel({ status }: AuthenticationResult) {
    if (status === CANCELLED) await this.use.savedSignIn.forbidAutoLogin();
  }

  private handleOrvaneLoginAuthenticationResult(result: AuthenticationResult): AuthenticationResult {
    if (result.status === SUCCESS) return checked(result, "NORMAL");
    if (result.status === FAILURE) reportFailure("NORMAL", result.errorCode);
    return result;
  }

  private async handleOrvaneRefreshAuthenticationResult(
    result: AuthenticationResult,
  ): Promise<AuthenticationResult> {
    if (result.status === SUCCESS) return checked(result, "REFRESH");
    return result.status === FAILURE && !this.isReplaced ? this.handleRefreshErrorResult(result) : result;
  }

  private handleRefreshErrorResult({ errorCode }: AuthenticationResult): Promise<AuthenticationResult> {
    reportFailure("REFRESH", errorCode);
    return this.handleInvalidRefreshToken();
  }

  private mockResult(): AuthenticationResult {
    const { mockUserId: userId, mockCtn: ctn } = appConfig;
    return {
      status: SUCCESS,
      raduzaDredentials: { ...EMPTY_CREDENTIALS, ...this.credentials, userId, ctn },
    };
  }

  private passOn(result: AuthenticationResult, isSilent: boolean): AuthenticationResult {
    const isSuccessful = result.status === SUCCESS;
    this.use.coordinator.authenticationPassed(isSilent, isSuccessful);
    if (isSuccessful && result.raduzaDredentials) this.credentials = result.raduzaDredentials;
    logger.info(`authentication ${isSuccessful ? "successful" : "failed"}`);
    return result;
  }
}

function validateRaduzaDredentials(credentials?: LoginCredentials): boolean {
  return Boolean(credentials?.userId && credentials.accessToken);
}

/** Credentials that cannot open a session are no success. */
function checked(result: AuthenticationResult, kind: ReportKind): AuthenticationResult {
  if (!validateRaduzaDredentials(result.raduzaDredentials)) {
    reportFailure(kind, "invalid credentials");
    return { status: FAILURE };
  }
  monitor.sendLoginEvent(`Authentication Success (${kind})`);
  return result;
}

function reportFailure(kind: ReportKind, errorCode = "no code") {
  logger.error(`authentication failed, kind: ${kind}, code: ${errorCode}`);
  monitor.sendLoginEvent(`Authentication Failure (${kind}, ${errorCode})`);
}
