import { appConfig, LOGIN_ROUTES } from "@quarvel/core/config";
import { LinkType } from "@quarvel/frame/navigation/links";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import { MainStackScreenName } from "@quarvel/frame/navigation/screen-names";
import { webService } from "@quarvel/frame/web/service";
import { WEB_VIEW_SCREEN_NAME, webNavigation } from "@quarvel/frame/web/web-navigation";
import { type BehaviorSubject, delay, filter, firstValueFrom, interval, merge } from "rxjs";
import { type LoginMessage, loginMessages } from "./loginMessages";

const FIRST_RUN_LOOK_MS = 100;

/** Turns what happens to a login into what the customer sees: the login animation, a message, a screen. */
export class LoginUiCoordinator {
  private isReplaced = false;
  private isPasscodePageOpen = false;

  constructor(
    private readonly showLoader: BehaviorSubject<boolean>,
    private readonly awaitsPasscode: BehaviorSubject<boolean>,
    private readonly isTyping: BehaviorSubject<boolean>,
    private readonly startUnsupportedCustomerHandOffFlow?: (userType: string) => void,
  ) {}

  /** Another attempt takes over: from here on this one shows nothing any more. */
  giveWay() {
    this.isReplaced = true;
    // The next one would ask for the passcode over this page, and leave it behind.
    const isInFront = rootNavigation.getCurrentRouteName() === WEB_VIEW_SCREEN_NAME;
    if (this.isPasscodePageOpen && isInFront) rootNavigation.goBack();
  }

  authenticationPassed(_isSilent: boolean, isSuccessful: boolean) {
    this.showLoading(isSuccessful);
  }

  loginFailed(message: LoginMessage) {
    this.tell(message);
  }

  loginCompletedSuccessfully() {
    this.showLoading(false);
  }

  async unsupportedCustomerHandOffFlow(userType: string) {
    this.showLoading(false);
    // Nothing else closes that page after a sign-out.
    await mainPage();
    if (!this.isReplaced) this.startUnsupportedCustomerHandOffFlow?.(userType);
  }

  iconicRedButton(onEnd: () => void) {
    this.tell({ kind: "redButton", onEnd });
  }

  silentSessionRestore() {
    this.showLoading(true);
  }

  sessionRestored() {
    this.showLoading(false);
  }

  sessionExpired(showPopup = true) {
    if (showPopup) this.tell({ kind: "sessionExpired" });
    else this.showLoading(false);
  }

  /** The passcode is typed on a web page, which knows the customer by the session cookie. */
  async askForPasscode(): Promise<boolean> {
    if (this.isReplaced) return false;
    // Before the animation leaves: links would follow it.
    this.awaitsPasscode.next(true);
    this.showLoading(false);
    await screensToOpen();
    if (this.isReplaced) return false;
    this.isPasscodePageOpen = true;
    const page = new Promise<boolean>((resolve) => {
      webNavigation.navigateToWebView({
        link: {
          type: LinkType.STATIC_URL,
          url: `${appConfig.brenlowBaseUrl}/${LOGIN_ROUTES.passcodePage}`,
          onShouldStartLoadWithRequest: ({ url }) => {
            if (!webService.isPasscodePage(url)) return true;
            resolve(true);
            this.showLoading(true);
            rootNavigation.goBack();
            return false;
          },
        },
        onClose: () => resolve(false),
        isWholeScreen: true,
      });
    });
    const isTyped = await this.whileTyping(page);
    this.isPasscodePageOpen = false;
    return isTyped;
  }

  /** What was refused in the session that has ended waits for them. */
  async whileTyping<Answer>(page: Promise<Answer>): Promise<Answer> {
    this.isTyping.next(true);
    return page.finally(() => this.isTyping.next(false));
  }

  private tell(message: LoginMessage) {
    this.showLoading(false);
    if (!this.isReplaced) loginMessages.value = message;
  }

  private showLoading(isLoading: boolean) {
    if (!this.isReplaced) this.showLoader.next(isLoading);
  }
}

const mainPage = () =>
  firstValueFrom(appConfig.mainScreenPresentedAfterLaunch$.pipe(filter(Boolean), delay(1)));

/** On the first run one signs in before there is a main page. The launch screen would replace what lies on it. */
function isFirstRunShown(): boolean {
  const screen = rootNavigation.getCurrentRouteName();
  return Boolean(screen) && screen !== "Splash" && screen !== MainStackScreenName.MAIN_PAGE;
}

/** A saved sign-in is renewed while the app still starts, when no screen can be opened yet. */
const screensToOpen = () =>
  firstValueFrom(merge(mainPage(), interval(FIRST_RUN_LOOK_MS).pipe(filter(isFirstRunShown))));
