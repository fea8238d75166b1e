import { appConfig } from "@quarvel/core/config";
import { logger } from "@quarvel/core/logger";
import { isSameDevice, until } from "@quarvel/core/utils/pure";
import { extractDomainFromUrl, validateDeepLink } from "@quarvel/core/utils/urls";
import { LoginState } from "@quarvel/frame/login/types";
import { type LinkDescriptor, LinkType, type LoginPort, NativeUrl } from "@quarvel/frame/navigation/links";
import { NativeRouterService } from "@quarvel/frame/navigation/native-router";
import { openWhenLoaded } from "@quarvel/frame/navigation/open-when-loaded";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import { withoutQuery } from "@quarvel/frame/web/address";
import { setCurrentDeviceInFocusIfNeeded } from "@quarvel/frame/web/in-focus";
import { RedirectionType } from "@quarvel/frame/web/types";
import { webNavigation } from "@quarvel/frame/web/web-navigation";
import { host } from "@quarvel/platform/host";
import { openOutside } from "@quarvel/ui/library/other-apps";
import { isLinkSupported, linkOfUri, linkOfUrl, type NavigateToUrlOptions } from "./buildLink";
import { type NavigationAction, stepOf } from "./navigationActions";
import { ownConsumers } from "./ownConsumers";
import { onUnservedLink } from "./supportFallback";

export interface UrlNavigationConsumer {
  onUrlNavigate: (link: LinkDescriptor) => unknown;
  /** The route that the consumer would open, so that a screen already shown is not opened again. */
  resolveTarget?: (link: LinkDescriptor) => { routeName?: string } | undefined;
}

// Whoever has just closed the sign-in does not want to see it again for the link that asked for it.
const REFUSAL_HOLDS_MS = 1000;

/** Such a link begins a sign-in of its own, perhaps another customer's. */
const signsIn = ({ url }: LinkDescriptor) => url === NativeUrl.PUSH || url === NativeUrl.QR;

/** Every link of the app opens through here, wherever it comes from. */
export class UrlNavigationHandler {
  private readonly consumers = new Map<string, UrlNavigationConsumer>();
  private pendingLink: LinkDescriptor | undefined;
  private login: LoginPort | undefined;
  private loginState: LoginState = LoginState.LOGGED_OUT;
  private isLoginAnimationCompleted = true;
  private awaitsPasscode = false;
  private signInRefusedAt = 0;
  private passcodeRefusedAt = 0;
  private readonly askedToSignIn = new WeakSet<LinkDescriptor>();
  /** The addresses that led the native router to a link. */
  private readonly routedFrom = new WeakMap<LinkDescriptor, string[]>();

  async init(): Promise<void> {
    for (const [url, onUrlNavigate] of ownConsumers)
      this.registerUrlNavigationConsumer({ onUrlNavigate }, url);
    webNavigation.setNativeOpener((link) => this.openNatively(link));
    appConfig.mainScreenPresentedAfterLaunch$.subscribe((isPresented) =>
      this.replay("mainScreenPresentedAfterLaunch", isPresented),
    );
  }

  /** The login stands above link handling and hands itself in at its own start. */
  connectLogin(login: LoginPort): void {
    this.login = login;
    let hadCustomer = false;
    login.loginState$.subscribe((state) => {
      // While a session is renewed, its customer counts as signed in.
      const isSigningIn = this.loginState === LoginState.LOGGING_IN || this.awaitsPasscode;
      if (isSigningIn && state === LoginState.LOGGED_OUT) this.signInRefusedAt = Date.now();
      // A link of the app's own pages may carry this customer's accounts: the next one must not follow it.
      const hasLeft = hadCustomer && state === LoginState.LOGGED_OUT;
      if (state !== LoginState.LOGGING_IN) hadCustomer = state === LoginState.LOGGED_IN;
      if (hasLeft && !this.pendingLink?.isDeepLink) this.pendingLink = undefined;
      this.loginState = state;
      this.replay("loginState", state);
    });
    login.loginAnimationCompleted$?.subscribe((isCompleted) => {
      this.isLoginAnimationCompleted = isCompleted;
      this.replay("loginAnimationCompleted", isCompleted);
    });
    login.awaitsPasscode$?.subscribe((isAwaited) => {
      // Whoever has closed their account's passcode leaves the next customer no link that was meant for it.
      const hasTurnedBack = this.awaitsPasscode && this.loginState === LoginState.LOGGED_OUT;
      if (hasTurnedBack) this.passcodeRefusedAt = Date.now();
      if (hasTurnedBack && this.pendingLink?.requiresAuth) this.pendingLink = undefined;
      this.awaitsPasscode = isAwaited;
      this.replay("awaitsPasscode", isAwaited);
    });
  }

  get connectedLogin(): LoginPort | undefined {
    return this.login;
  }

  registerUrlNavigationConsumer(consumer: UrlNavigationConsumer, nativeUrl: string) {
    const name = extractDomainFromUrl(nativeUrl);
    if (this.consumers.has(name)) return logger.error(`A consumer of native://${name} is registered already`);
    this.consumers.set(name, consumer);
  }

  /** Opens the link, now or as soon as the app can show it. */
  handleNavigate(link: LinkDescriptor): void {
    if (!signsIn(link) && this.login?.handOffUnsupportedCustomer?.()) {
      this.pendingLink = undefined;
      return;
    }
    if (this.mustWait(link)) {
      if (this.isRefusedWithPasscode(link)) return;
      this.pendingLink = link;
      this.askToSignIn(link);
      return;
    }
    this.pendingLink = undefined;
    this.openLink(link);
  }

  navigateToURL(target: string | NavigateToUrlOptions): void {
    this.handleNavigate(linkOfUrl(target));
  }

  navigateToURI(target: string | LinkDescriptor): void {
    this.handleNavigate(linkOfUri(target));
  }

  /**
   * Runs a server's call to action. No step waits for the one before it, but a page does until the site knows the account
   * that the steps choose, else the caller's.
   */
  handleNavigationActions(
    actions: NavigationAction[],
    onBusy?: (isBusy: boolean) => void,
    inFocus?: LinkDescriptor["inFocus"],
  ): void {
    const steps = actions.map(stepOf);
    const chosen = steps.filter((step) => step?.kind === "focus").find(({ ban, ctn }) => ban || ctn);
    for (const step of steps) {
      if (step?.kind === "focus") {
        onBusy?.(true);
        setCurrentDeviceInFocusIfNeeded(step.ban, step.ctn).finally(() => onBusy?.(false));
      } else if (step?.kind === "web") {
        this.navigateToURL({
          urlToNavTo: step.url,
          handoffType: step.handoffType,
          inFocus: chosen ?? inFocus,
        });
      }
    }
  }

  /** Signs in by the phone call that sent the link, then shows the accounts. */
  async handleIvrLink(url: string): Promise<void> {
    logger.info(`handling IVR url (as initial url): ${extractDomainFromUrl(url)}`);
    const [error, isSignedIn] = await until(host.general.launchIvrAuthenticationFlow(url));
    logger.info("Return from ivr flow", error ?? isSignedIn);
    if (!isSignedIn) return;
    if (this.loginState !== LoginState.LOGGED_IN)
      await until(Promise.resolve(this.login?.signInApproved?.()));
    this.handleNavigate({
      type: LinkType.NATIVE,
      url: NativeUrl.ACCOUNT_OVERVIEW,
      requiresAuth: true,
      redirectionType: RedirectionType.BRENLOW,
      alwaysUseFirstTimeUrl: false,
    });
  }

  private mustWait(link: LinkDescriptor): boolean {
    return (
      !appConfig.mainScreenPresentedAfterLaunch ||
      (Boolean(link.requiresAuth) && this.loginState !== LoginState.LOGGED_IN) ||
      // Whatever the link says of itself: anybody can write it.
      (this.awaitsPasscode && !signsIn(link)) ||
      !this.isLoginAnimationCompleted
    );
  }

  /** Nobody asks for its sign-in now, and the next one may be another customer's. */
  private isRefusedWithPasscode({ requiresAuth }: LinkDescriptor): boolean {
    const isGuest = this.loginState === LoginState.LOGGED_OUT;
    return Boolean(requiresAuth) && isGuest && Date.now() - this.passcodeRefusedAt <= REFUSAL_HOLDS_MS;
  }

  /** A link that waits for nothing but a sign-in starts it, once. */
  private askToSignIn(link: LinkDescriptor) {
    const isWanted =
      link.requiresAuth &&
      appConfig.mainScreenPresentedAfterLaunch &&
      this.loginState === LoginState.LOGGED_OUT &&
      Date.now() - this.signInRefusedAt > REFUSAL_HOLDS_MS;
    if (!isWanted || !this.login || this.askedToSignIn.has(link)) return;

    this.askedToSignIn.add(link);
    this.login.startLoginSequence().catch((error) => logger.error("Sign-in for a link failed", error));
  }

  private replay(signal: string, value: unknown) {
    logger.info(`navigationHandler subscription ${signal} = ${value}`);
    if (this.pendingLink) this.handleNavigate(this.pendingLink);
  }

  private openLink(link: LinkDescriptor) {
    // The caller's own work, such as closing a sheet, comes first.
    setTimeout(async () => {
      const [error] = await until(this.openNow(link));
      if (error) logger.error("handleNativeFlow openLink failed", error);
    }, 1);
  }

  private async openNow(link: LinkDescriptor): Promise<void> {
    if (link.type === LinkType.NATIVE) return this.executeNativeFlow(link);
    if (link.url && isLinkSupported(link.url)) return openOutside(link.url);
    if (await this.openAsDeepLink(link)) return link.navigatedCallback?.(link);
    if (!link.forceWeb && (await this.openNatively(link))) return;

    logger.info(`handleNativeFlow openLink navigateToWebView ${withoutQuery(link.url)}`);
    const page = link.isDeepLink ? this.aboutOwnAccount(link) : link;
    // The router has been asked, and its actions should not run twice.
    const webLink = page.checkNavigationToNativeFirst
      ? { ...page, checkNavigationToNativeFirst: false }
      : page;
    await webNavigation.navigateToWebView({ ...link.appBrowserProps, link: webLink });
    link.navigatedCallback?.(link);
  }

  /** The site knows no account that a letter masks, and none of another customer: its pages open all the same. */
  private aboutOwnAccount(link: LinkDescriptor): LinkDescriptor {
    const accounts = this.login?.getAccountInfo()?.accounts ?? [];
    const { ban, ctn } = link.inFocus ?? {};
    const isOwnLine = accounts.some(({ subscribers }) =>
      subscribers?.some((line) => isSameDevice(line.ctn, ctn)),
    );
    const inFocus = {
      ban: this.login?.accountLike?.(ban)?.ban,
      ctn: isOwnLine ? ctn : undefined,
    };
    return { ...link, inFocus: inFocus.ban || inFocus.ctn ? inFocus : undefined };
  }

  /** In a message or an answer such a link means the app's own page: the site's is for people without the app. */
  private async openAsDeepLink({ url, isDeepLink, forceWeb, inFocus }: LinkDescriptor): Promise<boolean> {
    // The handlers' own links come through here again.
    if (!url || isDeepLink || forceWeb || inFocus?.ban || !validateDeepLink(url)) return false;
    const { webService } = await import("@quarvel/frame/web/service");
    return webService.tryNewHandler(url);
  }

  /** Opens the app's own screen for a web link; false when there is none or it is shown already. */
  private async openNatively(link: LinkDescriptor): Promise<boolean> {
    const routedFrom = this.routedFrom.get(link) ?? [];
    // A route whose answer leads back to itself ends on the web page.
    if (link.url && routedFrom.includes(link.url)) return false;

    // So it stays for whoever has followed another link while the router asked: nothing opens for this one.
    let isOpened = true;
    await openWhenLoaded({
      isFromAnywhere: true,
      load: async () => [undefined, await NativeRouterService.buildNavigationLink(link)],
      open: (nativeLink) => {
        isOpened = !!nativeLink && this.shouldNavigateToNativeFlow(nativeLink);
        if (!nativeLink || !isOpened) return;
        logger.info(`handleNativeFlow openLink navigateUrlToNative ${withoutQuery(nativeLink.url)}`);
        this.routedFrom.set(nativeLink, [...routedFrom, link.url ?? ""]);
        this.handleNavigate(nativeLink);
      },
    });
    return isOpened;
  }

  private shouldNavigateToNativeFlow(link: LinkDescriptor): boolean {
    const consumer = link.url ? this.consumers.get(extractDomainFromUrl(link.url)) : undefined;
    // The table of routes is the server's and may be newer than this app: the page it knows still opens.
    if (!consumer && link.type === LinkType.NATIVE) return false;
    const routeName = consumer?.resolveTarget?.(link)?.routeName;
    return !routeName || routeName !== rootNavigation.getCurrentRouteName();
  }

  private async executeNativeFlow(link: LinkDescriptor): Promise<void> {
    if (!link.url) return logger.warn("handleNativeFlow: url is missing from link");
    const consumer = this.consumers.get(extractDomainFromUrl(link.url));
    if (!consumer) {
      logger.warn(`handleNativeFlow: url ${withoutQuery(link.url)} is not registered!`);
      return onUnservedLink(link);
    }
    const answer = consumer.onUrlNavigate(link);
    link.navigatedCallback?.(link);
    await answer;
  }
}

export const urlNavigationHandler = new UrlNavigationHandler();
