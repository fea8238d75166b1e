import { Live } from "@quarvel/core/config";
import { featureFlagsManager } from "@quarvel/core/flags";
import { sessionDelay } from "@quarvel/core/session";
import { TimeInMs } from "@quarvel/core/utils/pure";
import { withQuery } from "@quarvel/core/utils/urls";
import type { LoginCredentials } from "@quarvel/frame/login/types";
import { describeLink, type LinkDescriptor, LinkType } from "@quarvel/frame/navigation/links";
import {
  absoluteAddressOf,
  concatDomainToRelativeUrl,
  decodeURIIfNeeded,
  isCarrierAddress,
  isSafeForIdentity,
  leadsElsewhere,
  opensService,
  withoutQuery,
  withSpanishSegment,
} from "@quarvel/frame/web/address";
import {
  clearDeviceInFocus,
  deviceInFocusDispatch,
  deviceInFocusSelector,
  registerDeviceInFocusReducer,
  selectDeviceInFocus,
  setAccountInFocus,
  setDeviceInFocusUpdatedForWeb,
} from "@quarvel/frame/web/in-focus";
import { webLogger } from "@quarvel/frame/web/logger";
import { WebViewMessages } from "@quarvel/frame/web/messages";
import {
  defaultRedirectionType,
  RedirectionType,
  WebAuthStatus,
  type WebMessage,
  WebModules,
} from "@quarvel/frame/web/types";
import { type Observable, Subject, type Subscription } from "rxjs";
import {
  buildOrvaneRedirectionUrl,
  firstAddressOf,
  opensHandOff,
  opensItsAddress,
  shouldUseRegularUrl,
  successiveAddressOf,
} from "./addresses";
import { prepareParams, queryOf, withoutNamesOf, withoutToken } from "./handOffParameters";
import { addAdditionalParameters } from "./linkParameters";
import { privacyPageScript } from "./privacyPageScript";
import { WebViewClosedSubject, type WebViewCloseObserver } from "./webViewClosedSubject";

/** What the service asks of rooms above it. */
export interface WebServiceConfig {
  isLoggedIn: () => boolean;
  getCredentials: () => LoginCredentials;
  getLoggedInBan: () => string;
  hasSeveralAccounts: () => boolean;
  /** Nothing but one line, in one account. */
  hasSingleLine: () => boolean;
  showAccountOverview: () => void;
  isDeeplinkUrl: (url: string) => boolean;
  handleDeepLink: (url: string) => unknown;
  tryNewHandler: (url: string) => Promise<boolean>;
  validateNativeDeepLink: (url: string) => boolean;
  getHeaderHeight: () => number;
}

interface ChatObservables {
  isChatOpen$: Observable<boolean>;
  isUnreadMessage$: Observable<boolean>;
}

/** Turns links into the addresses that the in-app browser loads, with the customer signed in there. */
export class WebService {
  readonly webViewMessages = new WebViewMessages();

  private config: WebServiceConfig | undefined;
  /** The next address has to sign the web site in. */
  private firstUrl = true;
  private orvaneRedirectionDone = false;
  private scriptToInject = "";
  /** A page that takes the place of another one opens before that one closes. */
  private openWebViews = 0;
  /** The browser in front has no page of the site yet. */
  isPageDue = false;
  private readonly webViewClosedSubject = new WebViewClosedSubject();
  /** The browser has closed, or a page of the app lies over it. */
  readonly siteLeft$ = new Subject<void>();
  private readonly webAuthStatus = new Live<WebAuthStatus>(WebAuthStatus.UNAUTH);
  private readonly showCustomWaitingIndication = new Live(false);
  private readonly isChatOpen = new Live(false);
  private readonly isUnreadMessage = new Live(false);
  private chatSubscriptions: Subscription[] = [];

  readonly webAuthStatusHook = this.webAuthStatus.useValue;
  readonly useShowCustomWaitingIndication = this.showCustomWaitingIndication.useValue;
  readonly useIsChatOpen = this.isChatOpen.useValue;
  readonly useIsUnreadMessage = this.isUnreadMessage.useValue;

  init(config: WebServiceConfig): void {
    this.config = config;
    this.webViewMessages.init(config.showAccountOverview);
    this.webViewMessages.registerWebMessageConsumer(this, WebModules.SHOPPING_CART);
    this.webViewMessages.registerWebMessageConsumer(this, WebModules.WEB_PAGE_LOADED);
    registerDeviceInFocusReducer();
    this.addScriptToInject(privacyPageScript);
  }

  /** Forgets the customer: the next one's pages must not open in this one's web session. */
  reset(): void {
    webLogger.info("reset WebService");
    this.beginSession();
    deviceInFocusDispatch(clearDeviceInFocus());
  }

  /** The web pages of a new session are signed in anew, and told again which account is in focus. */
  beginSession(): void {
    this.firstUrl = true;
    this.orvaneRedirectionDone = false;
    this.webAuthStatus.value = WebAuthStatus.UNAUTH;
    this.showCustomWaitingIndication.value = false;
    deviceInFocusDispatch(setDeviceInFocusUpdatedForWeb(false));
  }

  /**
   * The address to load, empty where the link has none that can be trusted. The link's own `url` becomes the absolute
   * address on the way. Where a page leads on, the site knows whose page it is, and may know better than the app.
   */
  async buildUrl(link: LinkDescriptor, isInFocus = false): Promise<string> {
    if (opensService(link) || (link.type === LinkType.ACTION && leadsElsewhere(link.action))) {
      webLogger.error("WebService buildUrl: a link to a service, or past the site, opens no page");
      return "";
    }
    if (link.isDeepLink) {
      if (opensHandOff(link)) {
        webLogger.error("WebService buildUrl: a link from outside signs nobody in");
        return "";
      }
      link.url &&= withoutToken(decodeURIIfNeeded(link.url));
      link.queryParams &&= withoutToken(link.queryParams);
      link.action &&= withoutToken(link.action);
    }
    const isNewForm = this.usesNewForm(link);
    webLogger.info(`WebService buildUrl${isNewForm ? "" : " legacy"} with link:\n ${describeLink(link)}`);
    this.showCustomWaitingIndication.value = this.hasOwnLoader(link);
    if (link.alwaysUseFirstTimeUrl) this.firstUrl = true;

    if (link.url && link.type === LinkType.ASSET) {
      link.url = decodeURIIfNeeded(link.url);
      webLogger.info(`WEB ASSET URL: ${withoutQuery(link.url)}`);
      return link.url;
    }
    if (link.url) {
      const url = absoluteAddressOf(link.url, link.redirectionType ?? defaultRedirectionType);
      if (!url) return "";
      link.url = url;
    }
    // What a customer cancels or changes there must not be another home's.
    if (!isInFocus && !(await this.putInFocus(link))) return "";

    const isRegular = shouldUseRegularUrl(link);
    if (isRegular) this.firstUrl = false;

    let address = addAdditionalParameters(await this.addressOf(link));
    if (!isNewForm) {
      address = withSpanishSegment(address);
      if (!isRegular && this.mayWrap(link, address)) {
        this.orvaneRedirectionDone = true;
        address = buildOrvaneRedirectionUrl(address);
      }
    }

    const form = isNewForm ? " for MFE/OSKADEL" : "";
    webLogger.info(`WebService buildUrl${form} result:\n ${withoutQuery(address)}`);
    return address;
  }

  /**
   * Has the site show the account that the link names, else the one that the customer has chosen, else their first. Each
   * page asks anew: another one, an earlier start or the site itself may have changed it. Answers whether the page may load.
   */
  async putInFocus({ url, inFocus: { ban = "", ctn = "" } = {} }: LinkDescriptor): Promise<boolean> {
    const { config } = this;
    if (!config || (url && !isCarrierAddress(url))) return true;
    const isNamed = Boolean(ban || ctn);
    // Nobody is signed in yet, as on the passcode's page.
    if (!isNamed && !config.isLoggedIn()) return true;

    const chosen = selectDeviceInFocus(deviceInFocusSelector) ?? { ban: config.getLoggedInBan(), ctn: "" };
    const account = isNamed ? { ban, ctn: ctn.replaceAll(".", "") } : chosen;
    // Nothing else could show.
    if (config.hasSingleLine() || (!account.ctn && !config.hasSeveralAccounts())) return true;

    // The site may know another account from now on: the next choice has to be told again.
    deviceInFocusDispatch(setDeviceInFocusUpdatedForWeb(false));
    const telling = setAccountInFocus(account);
    if (!isNamed) {
      // Shop and cart open, too, while that one service is down.
      await Promise.race([telling, sessionDelay(2 * TimeInMs.SECOND)]);
      return true;
    }
    const [error] = await telling;
    if (!error || config.hasSeveralAccounts()) return !error;
    // The account is right, and on its pages the customer can choose the line.
    void import("./sayOtherLine").then(({ sayOtherLine }) => sayOtherLine());
    return true;
  }

  /** The page that should have signed the web site in did not load: the next one has to. */
  repeatHandOff(): void {
    if (this.webAuthStatus.value === WebAuthStatus.IN_PROGRESS) this.firstUrl = true;
  }

  private usesNewForm({ redirectionType }: LinkDescriptor): boolean {
    const isNewKind = redirectionType === RedirectionType.MFE || redirectionType === RedirectionType.OSKADEL;
    return isNewKind && featureFlagsManager.getFeatureFlag("SVC_USE_NEW_OSKADEL_REDIRECT_FOR_WEBVIEW");
  }

  private hasOwnLoader({ customLoader, redirectionType }: LinkDescriptor): boolean {
    if (customLoader) return true;
    return (
      redirectionType === RedirectionType.MFE &&
      featureFlagsManager.getFeatureFlag("SVC_WEB_VIEW_MFE_CUSTOM_LOADER_ENABLED")
    );
  }

  private async addressOf(link: LinkDescriptor): Promise<string> {
    if (link.type === LinkType.STATIC_URL) return withQuery(link.url ?? "", link.queryParams);

    const { base, takesToken } = firstAddressOf(link);
    const leadsAway = link.type === LinkType.URL && Boolean(link.url) && !isCarrierAddress(link.url);
    // Another site's page gets its plain address, and the carrier's next page signs in instead.
    if (!this.firstUrl || leadsAway || !isSafeForIdentity(base)) {
      return withQuery(successiveAddressOf(link), link.queryParams);
    }

    // Set before anything is awaited: of two links opened together only one signs in.
    // A guest's page signs nobody in, so the hand-off is still to come after the login.
    this.firstUrl = !this.config?.isLoggedIn();
    try {
      return await this.buildFirstUrl(link, base, takesToken);
    } catch (error) {
      this.firstUrl = true;
      throw error;
    }
  }

  private async buildFirstUrl(link: LinkDescriptor, base: string, takesToken: boolean): Promise<string> {
    const credentials = this.config?.getCredentials();
    if (this.config?.isLoggedIn()) this.webAuthStatus.value = WebAuthStatus.IN_PROGRESS;

    const isUrl = opensItsAddress(link);
    const action = link.type === LinkType.ACTION ? (link.action ?? "") : undefined;
    const parameters = {
      ...(await prepareParams(credentials)),
      passthroughUri: isUrl ? "UrlRedirect" : action,
      url: isUrl ? "" : undefined,
      accessToken: takesToken ? (credentials?.accessToken ?? "") : undefined,
    };
    const ownQuery = withoutNamesOf(parameters, link.queryParams ?? "");
    // The site leads on to it as it is: to the Spanish page, and with all that the link adds.
    if (isUrl && link.url) parameters.url = withQuery(withSpanishSegment(link.url), ownQuery);

    const isJoined =
      base.includes("?") && featureFlagsManager.getFeatureFlag("SVC_DEEPLINK_QUESTION_MARK_FIX");
    const address = base + (isJoined ? "&" : "?") + queryOf(parameters);
    return withQuery(address, ownQuery);
  }

  /** One address of a session leads through the login platform, which then knows the web view too. */
  private mayWrap(link: LinkDescriptor, address: string): boolean {
    return (
      !this.orvaneRedirectionDone &&
      !this.isPasscodePage(link.url) &&
      Boolean(this.config?.isLoggedIn()) &&
      link.redirectionType !== RedirectionType.MFE &&
      isCarrierAddress(address)
    );
  }

  concatDomainToRelativeUrl = concatDomainToRelativeUrl;
  decodeURIIfNeeded = decodeURIIfNeeded;

  isPasscodePage(url?: string): boolean {
    return url?.includes("passcodeValidated") ?? false;
  }

  onWebViewOpened(): void {
    webLogger.reportWebviewOpened();
    this.openWebViews += 1;
  }

  onWebViewClosed(link: LinkDescriptor | undefined): void {
    webLogger.reportWebviewClosed();
    this.openWebViews = Math.max(0, this.openWebViews - 1);
    // A link that names an action has no address itself, but the page that it opened has.
    this.webViewClosedSubject.link = link && { ...link, url: link.url || successiveAddressOf(link) };
    this.webViewClosedSubject.notify();
  }

  isWebViewOpen(): boolean {
    return this.openWebViews > 0;
  }

  attachWebViewCloseObserver(observer: WebViewCloseObserver): void {
    this.webViewClosedSubject.attach(observer);
  }

  detachWebViewCloseObserver(observer: WebViewCloseObserver): void {
    this.webViewClosedSubject.detach(observer);
  }

  /** The assistant lends its two flags; the browser's navigation bar shows them. */
  attachChatObservers({ isChatOpen$, isUnreadMessage$ }: ChatObservables): void {
    for (const subscription of this.chatSubscriptions) subscription.unsubscribe();
    this.chatSubscriptions = [
      isChatOpen$.subscribe((isOpen) => {
        this.isChatOpen.value = isOpen;
      }),
      isUnreadMessage$.subscribe((isUnread) => {
        this.isUnreadMessage.value = isUnread;
      }),
    ];
  }

  setWebAuthStatus(status: WebAuthStatus): void {
    this.webAuthStatus.value = status;
  }

  /** A page says that it is there, the cart in a message of its own: its loader may go. */
  onWebMessage(_message: WebMessage): void {
    this.showCustomWaitingIndication.value = false;
    if (this.webAuthStatus.value === WebAuthStatus.IN_PROGRESS) this.setWebAuthStatus(WebAuthStatus.SUCCESS);
  }

  getHeaderHeight(): number {
    return this.config?.getHeaderHeight() ?? 0;
  }

  addScriptToInject(script: string): void {
    this.scriptToInject += script;
  }

  /** Runs in every page, ahead of the browser's own script. */
  get scriptsToInject(): string {
    return this.scriptToInject;
  }

  validateNativeDeepLink(url: string): boolean {
    return this.config?.validateNativeDeepLink(url) ?? false;
  }

  async tryNewHandler(url: string): Promise<boolean> {
    return (await this.config?.tryNewHandler(url)) ?? false;
  }

  /** True when the address has been taken over as a deep link. */
  handleAsDeepLink(url: string): boolean {
    if (!this.config?.isDeeplinkUrl(url)) return false;
    this.config.handleDeepLink(url);
    return true;
  }
}

export const webService = new WebService();
