import { appConfig } from "@quarvel/core/config";
import { featureFlagsManager } from "@quarvel/core/flags";
import { logger } from "@quarvel/core/logger";
import { getErrorMessage } from "@quarvel/core/utils/pure";
import { removeDeferredFromUrl } from "@quarvel/core/utils/urls";
import { LoginState, LogOutReason } from "@quarvel/frame/login/types";
import { type LinkDescriptor, LinkType, NativeUrl } from "@quarvel/frame/navigation/links";
import { urlNavigationHandler } from "@quarvel/frame/navigation/url-handler";
import { webService } from "@quarvel/frame/web/service";
import { RedirectionType, WebFuncName, type WebMessage, WebModules } from "@quarvel/frame/web/types";
import { host } from "@quarvel/platform/host";
import type { BehaviorSubject } from "rxjs";

interface Login {
  currentState: () => LoginState;
  startLoginSequence: () => Promise<void>;
  endRunningAttempt: () => void;
  logout: (reason: LogOutReason) => Promise<void>;
  /** Whose next expired session may be told without a popup. */
  latestAttempt: () => { disableLogoutPopupOnce: boolean } | undefined;
  /** The host has just let somebody in: the next sign-in takes them. */
  loggedInExternally: BehaviorSubject<boolean>;
}

/** Sign-ins that begin outside the app's own screens: with a push message, a QR code or a page of the site. */
export class OutsideSignIns {
  constructor(private readonly login: Login) {}

  onUrlNavigate = ({ url, originalUrl }: LinkDescriptor) => {
    if (url === NativeUrl.PUSH) {
      logger.info("onUrlNavigate - handling PUSH link.");
      void this.authorizeViaPush();
    } else if (url === NativeUrl.QR && originalUrl) {
      logger.info("onUrlNavigate - handling QR link.");
      void this.handleQrLink(removeDeferredFromUrl(originalUrl));
    }
  };

  onWebMessage = (message: WebMessage) => {
    const { module, functionName, params } = message;
    if (functionName === WebFuncName.LOGOUT) {
      logger.info(`onWebMessage - got a call to logout ${JSON.stringify({ module, functionName })}`);
      void this.login.logout(LogOutReason.LOGOUT_REQUESTED_FROM_WEB);
      return;
    }
    const isLogin = module === WebModules.LOGIN && functionName === WebFuncName.LOGIN;
    if (isLogin && featureFlagsManager.getFeatureFlag("SVC_ENABLE_NATIVE_LOGIN_FROM_WEBVIEW"))
      void this.loginForWebPage(params);
  };

  authorizeViaPush = (): Promise<void> => {
    logger.info("authorizeViaPush");
    return this.loginAfterApproval("push", () => host.login.authorizeOrvaneViaPush());
  };

  handleQrLink = (link: string): Promise<void> => {
    logger.info(`handleQrLink, isLaunchFromWebLoginQr = ${appConfig.isLaunchFromWebLoginQr}`);
    return this.loginAfterApproval("QR", () => host.general.launchQrAuthenticationFlow(link));
  };

  /** Takes the user whom the host has just signed in, so that nobody types a password again. */
  signInApproved = (): Promise<void> => {
    this.login.loggedInExternally.next(true);
    return this.signInAnew();
  };

  /** The customer has proved outside the app's screens who they are; they may be another one than before. */
  private async loginAfterApproval(way: string, approve: () => Promise<boolean>): Promise<void> {
    // An expiry found on the way in needs no popup: the customer is about to sign in.
    const attempt = this.login.latestAttempt();
    if (attempt) attempt.disableLogoutPopupOnce = true;
    let isApproved = false;
    try {
      isApproved = await approve();
      logger.info(`${way} approval: ${isApproved}, login state: ${this.login.currentState()}`);
      this.login.loggedInExternally.next(isApproved);
    } catch (error) {
      logger.error(`The ${way} approval failed`, getErrorMessage(error));
    }
    if (!isApproved && this.isLoggedIn()) {
      if (attempt) attempt.disableLogoutPopupOnce = false;
      return;
    }
    await this.signInAnew();
  }

  private isLoggedIn = () => this.login.currentState() === LoginState.LOGGED_IN;

  private async signInAnew(): Promise<void> {
    this.login.endRunningAttempt();
    await this.login.startLoginSequence();
    // An approval counts for this sign-in alone, also where it never got as far as asking for it.
    this.login.loggedInExternally.next(false);
  }

  private async loginForWebPage(address: unknown): Promise<void> {
    try {
      await this.login.startLoginSequence();
      logger.info("onWebMessage - completed login sequence from web message.");
      urlNavigationHandler.handleNavigate({
        url: typeof address === "string" ? address : undefined,
        type: LinkType.URL,
        isDeepLink: false,
        requiresAuth: true,
        alwaysUseFirstTimeUrl: true,
        redirectionType: RedirectionType.OSKADEL,
        // After a sign-in the page takes the place of the guest's, which is out of date. Who has closed the sign-in may be
        // on another page by now, and that one stays.
        replaceScreenInStack: this.isLoggedIn() && webService.isWebViewOpen(),
      });
    } catch (error) {
      const reason = getErrorMessage(error);
      logger.error(`onWebMessage - error during login sequence from web message: ${reason}`);
    }
  }
}
