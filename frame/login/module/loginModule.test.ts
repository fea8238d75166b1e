import { AnalyticsManager } from "@quarvel/core/analytics";
import { appConfig, LOGIN_ROUTES } from "@quarvel/core/config";
import { featureFlagsManager } from "@quarvel/core/flags";
import { cookieService, network } from "@quarvel/core/network";
import { holdBack, onSessionEnd, type SessionEnd } from "@quarvel/core/session";
import {
  BRENLOWMGW_COOKIE_NAME,
  refreshBrenlow,
  ThinNorvoSessionHandler,
} from "@quarvel/frame/login/sessions";
import { LoginState, LogOutReason } from "@quarvel/frame/login/types";
import { LinkType, NativeUrl } from "@quarvel/frame/navigation/links";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import { urlNavigationHandler } from "@quarvel/frame/navigation/url-handler";
import {
  deviceInFocusSelector,
  selectDeviceInFocus,
  setCurrentDeviceInFocusIfNeeded,
} from "@quarvel/frame/web/in-focus";
import { webService } from "@quarvel/frame/web/service";
import { RedirectionType } from "@quarvel/frame/web/types";
import { type WebViewRequest, webNavigation } from "@quarvel/frame/web/web-navigation";
import { appState } from "@quarvel/platform/app-state";
import { jar } from "@quarvel/platform/cookies";
import { type AuthenticationResult, host } from "@quarvel/platform/host";
import { HttpFailure } from "@quarvel/platform/http";
import { dismissPushes } from "@quarvel/platform/push";
import { skip } from "rxjs";
import { afterAll, afterEach, beforeAll, beforeEach, describe, expect, it, onTestFinished, vi } from "vitest";
import type { Fault } from "../../../sandbox/frame/browsers";
import { loginMessages, loginModule, loginStorage } from ".";
import { createPhone, startSandbox } from "./testing";

vi.mock("@quarvel/frame/navigation/root", () => ({
  rootNavigation: { canGoBack: () => true, getCurrentRouteName: vi.fn(), goBack: vi.fn(), navigate: vi.fn() },
}));
vi.mock("@quarvel/frame/navigation/url-handler", () => ({
  urlNavigationHandler: {
    connectLogin: vi.fn(),
    registerUrlNavigationConsumer: vi.fn(),
    handleNavigate: vi.fn(),
  },
}));
vi.mock("@quarvel/platform/push", () => ({ dismissPushes: vi.fn(async () => {}) }));
vi.mock("@quarvel/platform/app-state", async (original) => ({
  ...(await original<object>()),
  appState: vi.fn(() => "active"),
}));
vi.mock("@quarvel/platform/permissions", () => ({ permission: { check: async () => "denied" } }));

const line = { isDown: false, open: 0, isBackFor: "" };

// What a browser does by itself: it sends and keeps cookies, the sandbox's own out of our reach.
vi.mock("@quarvel/platform/http", async (original) => {
  const real = await original<typeof import("@quarvel/platform/http")>();
  const http: typeof real.http = async (request) => {
    const kept = Object.entries(await jar.get(request.url)).map(([name, value]) => `${name}=${value}`);
    const cookie = ["quarvel-sandbox=login-test", ...kept].join("; ");
    if (request.method === line.isBackFor) line.isDown = false;
    if (line.isDown) throw new HttpFailure("no-connection");
    line.open++;
    const answer = real.http({ ...request, headers: { ...request.headers, cookie } });
    const response = await answer.finally(() => line.open--);
    for (const line of (response.headers["set-cookie"] ?? "").split(/, (?=[\w-]+=)/))
      if (line) await jar.setFromResponse(request.url, line);
    return response;
  };
  return { ...real, http };
});

const { LOGGED_IN, LOGGED_OUT, LOGGING_IN } = LoginState;
const phone = createPhone();
Object.assign(host.bridge, phone.bridge);
host.general.launchQrAuthenticationFlow = async () => true;

let sandbox: Awaited<ReturnType<typeof startSandbox>>;
let states: string[] = [];
const isPassing = { value: true as boolean | Error };
const lastStep = vi.fn(async () => true);

beforeAll(async () => {
  sandbox = await startSandbox();
  const nothing = () => "";
  await network.init({
    getCtn: nothing,
    getCtnType: nothing,
    getUserId: nothing,
    getUserAccountsInfo: loginModule.getAccountInfo,
    getUserProfileAccounts: loginModule.getUserProfileAccounts,
    getDefaultTimeout: () => 5000,
    getLoginState: loginModule.isLoggedIn,
    onRefusal: loginModule.sessionExpirationHandler.onRefusal,
    getQmSessionId: nothing,
  });
  webService.init({
    isLoggedIn: loginModule.isLoggedIn,
    getCredentials: loginModule.getCredentials,
    getLoggedInBan: loginModule.getLoggedInBan,
    hasSeveralAccounts: () => true,
    hasSingleLine: () => false,
    showAccountOverview: () => {},
    isDeeplinkUrl: () => false,
    handleDeepLink: () => {},
    tryNewHandler: async () => false,
    validateNativeDeepLink: () => false,
    getHeaderHeight: () => 0,
  });
  loginModule.loginState$.subscribe((state) => states.push(state));
  loginModule.addLoginStep(async () => {
    if (isPassing.value instanceof Error) throw isPassing.value;
    return isPassing.value;
  });
  loginModule.addLoginStep(lastStep);
});
afterAll(() => sandbox.stop());

beforeEach(async () => {
  phone.next = "jane";
  isPassing.value = true;
  await loginModule.logout();
  await sandbox.reset();
  lastStep.mockClear();
  loginMessages.value = undefined;
  states = [];
});
afterEach(() => {
  line.isDown = false;
  vi.restoreAllMocks();
});

const signIn = (userId: string) => {
  phone.next = userId;
  return loginModule.startLoginSequence();
};

/** Whom the back end takes the app for, asked with whatever cookies there are. */
async function customerOnTheWeb(): Promise<string> {
  const path = "msapi/myquarvel-native-experience/v1/user-profile/user-profile-account-associations";
  const { payload } = await network.sendRequest<{ profile: { firstName: string } }>(
    appConfig.brenlowBaseUrl,
    path,
  );
  return payload.profile.firstName;
}

describe("the next customer", () => {
  let janesSession = "";

  beforeEach(async () => {
    await signIn("jane");
    janesSession = await cookieService.get(BRENLOWMGW_COOKIE_NAME, appConfig.brenlowBaseUrl);
    await setCurrentDeviceInFocusIfNeeded("004417285", "5550100143");
    await webService.buildUrl({
      type: LinkType.URL,
      url: "/bills",
      redirectionType: RedirectionType.BRENLOW,
    });
  });

  // Luis is prepaid: his session is weaker than Jane's and would not replace it.
  it.each([
    { when: "Jane has signed out", leave: () => loginModule.logout(LogOutReason.LOGOUT_MORE_TAB) },
    {
      when: "a late answer has brought Jane's session back",
      leave: async () => {
        await loginModule.logout();
        await jar.set(appConfig.brenlowBaseUrl, { name: BRENLOWMGW_COOKIE_NAME, value: janesSession });
      },
    },
    { when: "Jane has turned back in another sign-in", leave: () => signInByHand("cancel") },
    { when: "Jane's last sign-in has failed", leave: () => signInByHand("nobody") },
    { when: "Jane is still signed in", leave: async () => {} },
  ])("finds nothing of the one before when $when", async ({ leave }) => {
    await leave();
    phone.next = "luis";
    loginModule.onUrlNavigate({ url: NativeUrl.QR, originalUrl: "https://myquarvel-auth/?id=1" });
    await vi.waitFor(() => expect(loginModule.getCredentials().userId).toBe("luis"));
    await loginModule.startLoginSequence();

    expect(loginModule.currentLoginState).toBe(LOGGED_IN);
    expect(loginModule.getAccountInfo()?.firstName).toBe("Luis");
    expect(loginModule.getLoggedInBan()).toBe("902114377");
    expect(await customerOnTheWeb()).toBe("Luis");
    expect(selectDeviceInFocus(deviceInFocusSelector)).toBeUndefined();
    const link = { type: LinkType.URL, url: "/bills", redirectionType: RedirectionType.BRENLOW };
    expect(decodeURIComponent(await webService.buildUrl(link))).toContain("?loginId=luis&");
    // The features drop one customer's data before they fetch the other's.
    expect(states.slice(states.indexOf(LOGGED_IN), -1)).toContain(LOGGED_OUT);
  });

  async function signInByHand(userId: string, outcome: LoginState = LOGGED_OUT) {
    await loginStorage.forbidAutoLogin();
    await signIn(userId);
    expect(loginModule.currentLoginState).toBe(outcome);
  }

  it("is not signed in as Jane when the app is ended while her last change is on its way", async () => {
    const change = Promise.withResolvers<void>();
    holdBack(() => change.promise, 10_000);
    const leaving = loginModule.logout();
    await vi.waitFor(async () => expect(await loginStorage.getUserId()).toBe(""));
    expect(loginModule.isLoggedIn()).toBe(true);
    change.resolve();
    await leaving;
  });

  it.each([
    { when: "Jane has signed out", go: () => loginModule.logout(), are: "gone" },
    { when: "Luis has signed in in Jane's place", go: () => signInByHand("luis", LOGGED_IN), are: "gone" },
    {
      when: "Jane had no connection for a while",
      go: async () => {
        await signInByHand("offline");
        await signIn("jane");
      },
      are: "still there",
    },
  ])("finds Jane's notifications $are when $when", async ({ go, are }) => {
    vi.mocked(dismissPushes).mockClear();
    await go();
    expect(dismissPushes).toHaveBeenCalledTimes(are === "gone" ? 1 : 0);
  });

  it("is not there after a sign-out: nobody is signed in again without being asked", async () => {
    const clearWebStorage = vi.spyOn(host.general, "clearWebStorage");
    await loginModule.logout();
    expect(clearWebStorage).toHaveBeenCalled();
    expect(await host.bridge.getLastCredentials()).toBeUndefined();
    expect(loginModule.getAccountInfo()).toBeUndefined();
    expect(loginModule.getCredentials()).toMatchObject({ userId: "", accessToken: "" });

    const asked = phone.asked;
    await signIn("cancel");
    expect(phone.asked).toBe(asked + 1);
    await expect(customerOnTheWeb()).rejects.toThrow("401");
  });
});

it.each([
  { when: "a guest signs in", steps: ["jane"], ends: 0 },
  { when: "a guest turns back", steps: ["cancel"], ends: 0 },
  { when: "the same customer signs in again", steps: ["jane", "jane"], ends: 0 },
  { when: "another customer signs in", steps: ["jane", "luis"], ends: 1 },
  { when: "a second sign-in fails", steps: ["jane", "nobody"], ends: 1 },
  {
    when: "a login step refuses, after it may have filled the store",
    steps: ["jane"],
    passes: false,
    ends: 1,
  },
])("ends the session $ends times when $when", async ({ steps, passes = true, ends }) => {
  const ended = vi.fn();
  onTestFinished(onSessionEnd(ended));
  isPassing.value = passes;
  for (const userId of steps) {
    await loginStorage.forbidAutoLogin();
    await signIn(userId);
  }
  expect(ended).toHaveBeenCalledTimes(ends);
});

it("puts canceled accounts last, and leaves the others in the carrier's order", async () => {
  const accounts = ["C", "S", "A"].map((status) => ({ ban: status, status }));
  await sandbox.fail({ route: "GET *user-accounts-info*", body: { accounts } });
  await signIn("jane");
  expect(loginModule.getAccountInfo()?.accounts?.map(({ ban }) => ban)).toEqual(["S", "A", "C"]);
  expect(loginModule.getLoggedInBan()).toBe("S");
});

it.each([
  { how: "by signing out", leave: () => loginModule.logout(LogOutReason.LOGOUT_MORE_TAB), isSignOut: true },
  { how: "because it has run out", leave: () => loginModule.renewSession(), isSignOut: false },
])("says of a session that ended $how whether that was asked for", async ({ leave, isSignOut }) => {
  await signIn("jane");
  await loginStorage.forbidAutoLogin();
  const ended = vi.fn();
  onTestFinished(onSessionEnd(ended));
  await leave();
  expect(ended.mock.calls).toEqual([[{ isSignOut }]]);
});

it("ends the session of a customer whose sign-in another one's overtakes", async () => {
  const ended = vi.fn();
  onTestFinished(onSessionEnd(ended));
  lastStep.mockReturnValueOnce(new Promise(() => {}));
  void signIn("jane");
  await vi.waitFor(() => expect(lastStep).toHaveBeenCalled());

  phone.next = "luis";
  await loginModule.handleQrLink("https://myquarvel-auth/?id=1");
  expect(loginModule.getAccountInfo()?.firstName).toBe("Luis");
  expect(ended).toHaveBeenCalledOnce();
});

describe("a login that fails", () => {
  const session = "POST /msapi/login/*";
  const accounts = "GET *user-accounts-info*";
  const associations = "GET *account-associations";

  it.each([
    { when: "the session is refused", faults: [{ route: session, status: 401 }], code: "L356-401" },
    {
      when: "no session cookie comes",
      faults: [{ route: session, body: {} }],
      code: "L356-0",
      isKept: true,
    },
    {
      when: "the site asks for another time",
      faults: [{ route: session, status: 429 }],
      code: "L356-429",
      isKept: true,
    },
    {
      when: "the accounts are not told",
      faults: [{ route: accounts, status: 500 }],
      code: "L1000-500",
      isKept: true,
    },
    {
      when: "the accounts are no record",
      faults: [{ route: accounts, body: "[]" }],
      code: "L1000-0",
      isKept: true,
    },
    {
      when: "the accounts are refused behind the associations' own trouble",
      faults: [
        { route: accounts, status: 403 },
        { route: associations, status: 503 },
      ],
      code: "L1001-503",
    },
    {
      when: "neither accounts nor associations are told",
      faults: [
        { route: accounts, status: 500 },
        { route: associations, status: 403 },
      ],
      code: "L1001-403",
    },
  ])("signs nobody in and reports $code when $when", async ({ faults, code, isKept = false }) => {
    const report = vi.spyOn(AnalyticsManager, "sendRNSystemEvent");
    await sandbox.fail(...faults);
    await signIn("jane");

    expect(states).toEqual([LOGGING_IN, LOGGED_OUT]);
    expect(report.mock.lastCall?.[0]).toMatchObject({ statusCode: code, successFlag: 0 });
    // Who has typed the right password doesn't do so again for the site's own trouble.
    expect(loginMessages.value).toMatchObject({ kind: "loginFailed", code, isSaved: isKept });
    expect(await loginStorage.getUserId()).toBe(isKept ? "jane" : "");
    expect(await cookieService.get(BRENLOWMGW_COOKIE_NAME, appConfig.brenlowBaseUrl)).toBe("");
  });

  it("costs no second password for a slow session, and a passcode all the same", async () => {
    appConfig.mainScreenPresentedAfterLaunch = true;
    const openPage = vi.spyOn(webNavigation, "navigateToWebView").mockImplementation(async ({ link }) => {
      link?.onShouldStartLoadWithRequest?.({ url: "/passcode?passcodeValidated=true" });
    });
    await sandbox.fail({ route: accounts, status: 503 });
    await signIn("pia");
    expect(loginModule.isLoggedIn()).toBe(false);
    await sandbox.fail();
    const { asked } = phone;
    await loginModule.startLoginSequence();
    expect(loginModule.getAccountInfo()?.firstName).toBe("Pia");
    expect(phone.asked).toBe(asked);
    expect(openPage).toHaveBeenCalledOnce();
  });

  it.each([
    { who: "who doesn't want to be remembered", rememberId: false, status: 503 },
    { who: "whom the site has refused", rememberId: true, status: 403 },
  ])("asks anew who it is after somebody $who, also if the phone is offline by then", async (row) => {
    onTestFinished(() => void vi.unstubAllGlobals());
    const present = phone.bridge.presentLogin;
    vi.spyOn(host.bridge, "presentLogin").mockImplementation(async () => {
      const result = await present();
      Object.assign(result.raduzaDredentials ?? {}, { rememberId: row.rememberId });
      return result;
    });
    await sandbox.fail({ route: accounts, status: row.status });
    const report = vi.spyOn(AnalyticsManager, "sendRNSystemEvent").mockImplementation(() => {
      vi.stubGlobal("navigator", { onLine: false, language: "en-US", userAgent: "" });
    });
    await signIn("jane");
    expect(report).toHaveBeenCalled();
    expect(loginMessages.value).toMatchObject({ kind: "offline", isSaved: false });
    expect(await host.bridge.getLastCredentials()).toBeUndefined();
  });

  it("hands on the code with which the sign-in service turns somebody away", async () => {
    const refusal: AuthenticationResult = { status: "FAILURE", errorCode: "LOCKED-7" };
    vi.spyOn(host.bridge, "presentLogin").mockResolvedValue(refusal);
    await signIn("jane");
    expect(loginMessages.value).toMatchObject({ kind: "loginFailed", code: "LOCKED-7" });
  });

  it("does not befall who has just registered and has no profile yet", async () => {
    await sandbox.fail({ route: associations, status: 404 });
    await signIn("jane");
    expect(loginModule.isLoggedIn()).toBe(true);
  });

  it.each([
    { when: "a step says no", outcome: false },
    { when: "a step breaks", outcome: new Error("broken") },
  ])("stops before the later steps when $when", async ({ outcome }) => {
    isPassing.value = outcome;
    await signIn("jane");
    expect(states).toEqual([LOGGING_IN, LOGGED_OUT]);
    expect(lastStep).not.toHaveBeenCalled();
  });

  it.each([
    { when: "the native side breaks", next: "crash", told: "loginFailed" },
    { when: "nobody answers", next: "offline", told: "unreachable" },
    { when: "the phone has no connection", next: "offline", isOnLine: false, told: "offline" },
  ])("ends when $when, and says so", async ({ next, told, isOnLine = true }) => {
    if (!isOnLine) vi.stubGlobal("navigator", { onLine: false });
    await signIn(next);
    expect(states).toEqual([LOGGING_IN, LOGGED_OUT]);
    expect(loginModule.showLoaderSubject.value).toBe(false);
    expect(loginMessages.value).toMatchObject({ kind: told });
    vi.unstubAllGlobals();
    await signIn("jane");
    expect(loginMessages.value).toBeUndefined();
  });
});

describe("a login", () => {
  it("keeps the remembered customer when somebody turns back", async () => {
    await loginStorage.saveUserInfo({ userId: "5550100142", isAutoLoginPossible: false });
    await signIn("cancel");
    expect(states).toEqual([LOGGING_IN, LOGGED_OUT]);
    expect(await loginStorage.getUserId()).toBe("5550100142");
    expect(loginMessages.value).toBeUndefined();
  });

  it.each(["cancel", "offline"])(
    "that ends with %s leaves another tab's customer signed in",
    async (next) => {
      const session = { name: BRENLOWMGW_COOKIE_NAME, value: "ravis-session" };
      await jar.set(appConfig.brenlowBaseUrl, session);
      await loginStorage.setSessionOwner("ravi");
      await signIn(next);
      expect(await cookieService.get(session.name, appConfig.brenlowBaseUrl)).toBe(session.value);
      expect(await loginStorage.getSessionOwner()).toBe("ravi");
    },
  );

  it("succeeds with a signed account record whose fields are empty", async () => {
    const record = {
      userType: null,
      firstName: null,
      primaryAccountId: null,
      accounts: [{ ban: "1", subscribers: null }],
    };
    const token = [{ alg: "HS256", typ: "JWT" }, record, {}]
      .map((part) => Buffer.from(JSON.stringify(part)).toString("base64url"))
      .join(".");
    await sandbox.fail({ route: "GET *user-accounts-info*", body: { token } });
    await signIn("jane");
    expect(states).toEqual([LOGGING_IN, LOGGED_IN]);
    expect(loginModule.isUnsupportedCustomerHandOffUser()).toBe(false);
    expect(loginModule.getAccountInfo()).toEqual({ accounts: [{ ban: "1" }], jwtToken: token });
  });

  it("leads a partner's customer to their operator once there are screens to open", async () => {
    const startUnsupportedCustomerHandOffFlow = vi.fn();
    loginModule.setConfig({ startUnsupportedCustomerHandOffFlow });
    appConfig.mainScreenPresentedAfterLaunch = false;
    const login = signIn("rita");
    await vi.waitFor(() => expect(states).toEqual([LOGGING_IN, LOGGED_IN]));
    expect(startUnsupportedCustomerHandOffFlow).not.toHaveBeenCalled();
    appConfig.mainScreenPresentedAfterLaunch = true;
    await login;
    expect(startUnsupportedCustomerHandOffFlow).toHaveBeenCalledExactlyOnceWith("rivevur");
    // Whoever has gone back from there comes to it again by any link.
    expect(loginModule.handOffUnsupportedCustomer()).toBe(true);
    expect(startUnsupportedCustomerHandOffFlow).toHaveBeenCalledTimes(2);
    loginModule.setConfig({ startUnsupportedCustomerHandOffFlow: undefined });
  });

  it("is one login, however often it is started", async () => {
    const asked = phone.asked;
    await Promise.all([signIn("jane"), signIn("jane")]);
    expect(phone.asked).toBe(asked + 1);
    expect(states).toEqual([LOGGING_IN, LOGGED_IN]);
  });

  it("succeeds though a late answer to the last customer takes the new session's cookie away", async () => {
    const keep = vi.spyOn(cookieService, "keepStrongerSession").mockImplementation(async (url) => {
      if (!(await cookieService.get(BRENLOWMGW_COOKIE_NAME, url))) return;
      keep.mockRestore();
      await cookieService.putSessionBack(url);
    });
    await signIn("jane");
    expect(states).toEqual([LOGGING_IN, LOGGED_IN]);
  });

  it("does not come back after a sign-out in its middle", async () => {
    await sandbox.fail({ route: "GET *user-accounts-info*", delayMs: 100 });
    const login = signIn("jane");
    await vi.waitFor(() => expect(states).toEqual([LOGGING_IN]));
    await vi.waitFor(async () => expect((await sandbox.journal()).length).toBeGreaterThan(1));
    await loginModule.logout();
    await login;
    expect(states).toEqual([LOGGING_IN, LOGGED_OUT]);
  });

  it.each([
    { when: "is asked for", fault: {} },
    { when: "is on its way", fault: { delayMs: 300 } },
    { when: "is about to be asked for again", fault: { status: 503, times: 1 } },
  ])("leaves no session behind when the customer signs out while it $when", async ({ fault }) => {
    await sandbox.fail({ route: "POST /msapi/login/*", ...fault });
    const ask = vi.spyOn(network, "sendRequest");
    const login = signIn("jane");
    await vi.waitFor(() =>
      expect(ask.mock.calls.map(([, path]) => path)).toContain(LOGIN_ROUTES.accessToken),
    );
    await loginModule.logout();
    await login;
    await expect(customerOnTheWeb()).rejects.toThrow("401");
  });

  it("shows no more of itself when the customer signs out while the phone renews the saved sign-in", async () => {
    await signIn("jane");
    const raduzaDredentials = loginModule.getCredentials();
    const renewal = Promise.withResolvers<AuthenticationResult>();
    const renew = vi.spyOn(host.bridge, "refresh").mockReturnValue(renewal.promise);
    const login = loginModule.startLoginSequence();
    await vi.waitFor(() => expect(renew).toHaveBeenCalled());
    await loginModule.logout();
    renewal.resolve({ status: "SUCCESS", raduzaDredentials });
    await login;
    expect(loginModule.showLoaderSubject.value).toBe(false);
  });

  it("asks for no passcode any more when the customer has signed out", async () => {
    appConfig.mainScreenPresentedAfterLaunch = true;
    const openPage = vi.spyOn(webNavigation, "navigateToWebView").mockResolvedValue();
    await sandbox.fail({ route: "GET *user-accounts-info*", delayMs: 300 });
    const login = signIn("pia");
    await vi.waitFor(async () => expect((await sandbox.journal()).length).toBeGreaterThan(1));
    await loginModule.logout();
    await login;
    expect(openPage).not.toHaveBeenCalled();
  });

  it.each<{ how: string; end: (page: WebViewRequest) => unknown; state: LoginState }>([
    {
      how: "she has typed it",
      end: ({ link }) => link?.onShouldStartLoadWithRequest?.({ url: "/passcode?passcodeValidated=true" }),
      state: LOGGED_IN,
    },
    { how: "she has closed it", end: ({ onClose }) => onClose?.(), state: LOGGED_OUT },
    { how: "she has signed out instead", end: () => loginModule.logout(), state: LOGGED_OUT },
    {
      how: "somebody else has signed in instead",
      end: () => {
        phone.next = "jane";
        return loginModule.handleQrLink("https://myquarvel-auth/?id=1");
      },
      state: LOGGED_IN,
    },
  ])("keeps links waiting for a passcode until $how, and that is told", async ({ end, state }) => {
    appConfig.mainScreenPresentedAfterLaunch = true;
    const openPage = vi.spyOn(webNavigation, "navigateToWebView").mockResolvedValue();
    const waiting = loginModule.awaitsPasscode$.pipe(skip(1)).subscribe((isAwaited) => {
      states.push(isAwaited ? "links wait" : "links open");
    });
    onTestFinished(() => waiting.unsubscribe());
    void signIn("pia");
    await vi.waitFor(() => expect(openPage).toHaveBeenCalled());
    expect(states).toEqual([LOGGING_IN, "links wait"]);
    await end(openPage.mock.lastCall?.[0] ?? {});
    await vi.waitFor(() => expect(states).toContain("links open"));
    expect(states.slice(-2)).toEqual([state, "links open"]);
  });

  it("ends with a sign-out, also when a feature cannot clear its own data", async () => {
    await signIn("jane");
    loginModule.setConfig({ onLogout: () => Promise.reject(new Error("no storage")) });
    await loginModule.logout();
    loginModule.setConfig({ onLogout: undefined });
    expect(states.at(-1)).toBe(LOGGED_OUT);
    expect(loginModule.getCredentials().userId).toBe("");
  });

  it.each([
    { who: "the customer", proof: { userId: "jane" }, line: "5550100142" },
    { who: "somebody else", proof: { userId: "luis", ctn: "5550100119" }, line: undefined },
    { who: "nobody", proof: undefined, line: undefined },
  ])("takes a second proof from $who for $line", async ({ proof, line }) => {
    await signIn("jane");
    vi.spyOn(host.bridge, "stepUp").mockResolvedValue(proof);
    expect(await loginModule.performThirdPartAuthentication()).toBe(line);
  });

  it("does not begin after all when the customer signs out again", async () => {
    await signIn("jane");
    const leaving = loginModule.logout();
    const login = signIn("jane");
    await loginModule.logout();
    await Promise.all([leaving, login]);
    expect(states).toEqual([LOGGING_IN, LOGGED_IN, LOGGED_OUT, LOGGED_OUT]);
  });

  it("does not begin while a forced update blocks the app", async () => {
    loginModule.setConfig({ isDuringForceUpgradeFlow: () => true });
    await signIn("jane");
    loginModule.setConfig({ isDuringForceUpgradeFlow: undefined });
    expect(states).toEqual([]);
  });
});

describe("a web page", () => {
  it("signs the customer out", async () => {
    await signIn("jane");
    loginModule.onWebMessage({ module: "anything", functionName: "logout" });
    await vi.waitFor(() => expect(loginModule.currentLoginState).toBe(LOGGED_OUT));
  });

  it.each([
    { when: "in its place after it", next: "jane", isSignedIn: true },
    // By the next one Home may be in front.
    { when: "in no other's place when that is closed", next: "cancel", isSignedIn: false },
  ])("asks for the native sign-in and gets its own page opened $when", async ({ next, isSignedIn }) => {
    vi.spyOn(featureFlagsManager, "getFeatureFlag").mockImplementation(
      (name) => name === "SVC_ENABLE_NATIVE_LOGIN_FROM_WEBVIEW",
    );
    const open = vi.mocked(urlNavigationHandler.handleNavigate).mockClear();
    webService.onWebViewOpened();
    onTestFinished(() => webService.onWebViewClosed(undefined));
    phone.next = next;
    loginModule.onWebMessage({ module: "login", functionName: "login", params: "/checkout" });
    await vi.waitFor(() => expect(open).toHaveBeenCalled());
    expect(loginModule.isLoggedIn()).toBe(isSignedIn);
    expect(open.mock.lastCall?.[0]).toMatchObject({
      url: "/checkout",
      requiresAuth: true,
      alwaysUseFirstTimeUrl: true,
      replaceScreenInStack: isSignedIn,
    });
  });
});

describe("a saved sign-in", () => {
  const REFRESH = "POST /signin/refresh";
  const SESSION = "POST /msapi/login/*";
  const refused = { route: REFRESH, status: 401 };
  type Row = {
    when: string;
    faults?: Fault[];
    prepare?: () => unknown;
    isRemembered: boolean;
    isPassing: boolean;
    /** Another renewal isn't needed for what the customer does. */
    hasSession?: boolean;
  };
  const rows: (Row & { told?: string })[] = [
    {
      when: "the sign-in service refuses",
      faults: [refused],
      isRemembered: false,
      isPassing: false,
      told: "loginFailed",
    },
    {
      when: "a login step refuses",
      prepare: () => {
        isPassing.value = false;
      },
      isRemembered: false,
      isPassing: false,
      told: "loginFailed",
    },
    {
      when: "a login step refuses while the phone is offline",
      prepare: () => {
        onTestFinished(() => void vi.unstubAllGlobals());
        lastStep.mockImplementationOnce(async () => {
          line.isDown = true;
          vi.stubGlobal("navigator", { onLine: false, language: "en-US", userAgent: "" });
          return false;
        });
      },
      isRemembered: true,
      isPassing: true,
      told: "offline",
    },
    {
      when: "the customer turns back",
      faults: [refused],
      prepare: () =>
        vi.spyOn(host.bridge, "performHandleInvalidRefreshToken").mockResolvedValue({ status: "CANCELLED" }),
      isRemembered: true,
      isPassing: false,
    },
    {
      when: "the site refuses the fresh token",
      faults: [{ route: SESSION, status: 403 }],
      isRemembered: true,
      isPassing: false,
      told: "loginFailed",
    },
    {
      when: "the site asks for another time",
      faults: [{ route: SESSION, status: 429 }],
      isRemembered: true,
      isPassing: true,
      told: "loginFailed",
    },
    {
      when: "the sign-in service is down",
      faults: [{ route: REFRESH, status: 503 }],
      isRemembered: true,
      isPassing: true,
      told: "unreachable",
    },
    {
      when: "the accounts don't load",
      faults: [{ route: "GET *user-accounts-info*", status: 500 }],
      hasSession: true,
      isRemembered: true,
      isPassing: true,
      told: "loginFailed",
    },
    {
      when: "the phone doesn't say whom it has saved",
      prepare: () => {
        for (const look of ["performGetUserInfoForUser", "getLastCredentials"] as const)
          vi.spyOn(host.bridge, look).mockRejectedValue(new HttpFailure("timeout"));
      },
      isRemembered: true,
      isPassing: true,
      told: "unreachable",
    },
    {
      when: "the phone's key store breaks",
      prepare: () => vi.spyOn(host.bridge, "refresh").mockRejectedValue(new Error("no key store")),
      isRemembered: true,
      isPassing: true,
      told: "loginFailed",
    },
  ];
  let ends: SessionEnd[] = [];

  beforeEach(async () => {
    await signIn("jane");
    ends = [];
    onTestFinished(onSessionEnd((end) => ends.push(end)));
  });

  async function expectGuest({ isRemembered }: Row) {
    line.isDown = false;
    expect(states.at(-1)).toBe(LOGGED_OUT);
    expect(ends).toEqual([{ isSignOut: false }]);
    expect(await loginStorage.getUserId()).toBe(isRemembered ? "jane" : "");
    await expect(customerOnTheWeb()).rejects.toThrow("401");
  }

  it.each(rows)("at a start when $when", async ({ told, ...row }) => {
    await sandbox.fail(...(row.faults ?? []));
    row.prepare?.();
    await loginModule.startLoginSequence();
    await expectGuest(row);
    expect(loginMessages.value?.kind).toBe(told);
  });

  it.each(rows)("at the renewal of a session when $when", async ({ told, ...row }) => {
    vi.useFakeTimers({ toFake: ["setTimeout", "clearTimeout"], shouldAdvanceTime: true });
    onTestFinished(() => void vi.useRealTimers());
    await sandbox.endSession();
    await sandbox.fail(...(row.faults ?? []));
    row.prepare?.();
    await loginModule.renewSession();
    if (row.isPassing) {
      expect(loginModule.isLoggedIn()).toBe(true);
      expect(loginModule.getAccountInfo()?.firstName).toBe("Jane");
      expect(loginModule.showLoaderSubject.value).toBe(false);
      expect(loginMessages.value).toBeUndefined();
      await vi.advanceTimersByTimeAsync(60_000);
      if (row.hasSession) await vi.waitFor(() => expect(loginModule.awaitsRenewal()).toBe(false), 5000);
      if (line.isDown || row.hasSession) {
        await vi.advanceTimersByTimeAsync(10_000);
        await loginModule.sessionExpirationHandler.checkSession();
        expect(loginModule.isLoggedIn()).toBe(true);
        return;
      }
      await vi.waitFor(() => expect(loginModule.isLoggedIn()).toBe(false), 5000);
    }
    await expectGuest(row);
    expect(loginMessages.value?.kind).toBe(told === "loginFailed" || !told ? "sessionExpired" : told);
  });

  it("that couldn't renew the session does so once a page of the site is closed, with the card typed there", async () => {
    vi.useFakeTimers({ toFake: ["setTimeout", "clearTimeout"], shouldAdvanceTime: true });
    onTestFinished(() => void vi.useRealTimers());
    await sandbox.endSession();
    await sandbox.fail({ route: REFRESH, status: 503 });
    await loginModule.renewSession();
    await sandbox.fail();
    const renewal = vi.spyOn(host.bridge, "refresh");
    const goBack = vi.mocked(rootNavigation.goBack).mockClear();
    webService.onWebViewOpened();
    vi.mocked(rootNavigation.getCurrentRouteName).mockReturnValue("InAppBrowser");
    await vi.advanceTimersByTimeAsync(70_000);
    expect(renewal).not.toHaveBeenCalled();
    webService.onWebViewClosed(undefined);
    await vi.advanceTimersByTimeAsync(5000);
    await vi.waitFor(() => expect(states).toEqual([LOGGING_IN, LOGGED_IN, LOGGED_IN]));
    expect(renewal).toHaveBeenCalledOnce();
    expect(goBack).not.toHaveBeenCalled();
  });

  it("leaves nobody signed in on half of a session where the account has a passcode", async () => {
    await loginModule.logout();
    appConfig.mainScreenPresentedAfterLaunch = true;
    vi.spyOn(webNavigation, "navigateToWebView").mockImplementation(async ({ link }) => {
      link?.onShouldStartLoadWithRequest?.({ url: "/passcode?passcodeValidated=true" });
    });
    await signIn("pia");
    expect(loginModule.isLoggedIn()).toBe(true);
    await sandbox.fail({ route: "GET *user-accounts-info*", status: 500 });
    await loginModule.renewSession();
    expect(loginModule.isLoggedIn()).toBe(false);
    expect(await loginStorage.getUserId()).toBe("pia");
  });

  it("needs no password after an outage", async () => {
    const { asked } = phone;
    await sandbox.fail({ route: REFRESH, status: 503 });
    await loginModule.startLoginSequence();
    expect(loginMessages.value).toMatchObject({ kind: "unreachable", isSaved: true });
    await sandbox.fail();
    await loginModule.startLoginSequence();
    expect(loginModule.isLoggedIn()).toBe(true);
    expect(phone.asked).toBe(asked);
  });
});

describe("a QR code that the customer doesn't approve", () => {
  const refuse = () => {
    vi.spyOn(host.general, "launchQrAuthenticationFlow").mockResolvedValue(false);
    return loginModule.handleQrLink("https://myquarvel-auth/?id=1");
  };

  it("changes nothing for whoever is signed in, who still learns when their session ends", async () => {
    await signIn("jane");
    await loginStorage.forbidAutoLogin();
    vi.spyOn(featureFlagsManager, "getFeatureFlag").mockImplementation(
      (name) => name === "SVC_SYNC_SESSION_HANDLER_WITH_EXTERNAL_LINKS",
    );
    const { asked } = phone;
    await refuse();
    expect(states).toEqual([LOGGING_IN, LOGGED_IN]);
    expect(phone.asked).toBe(asked);
    await loginModule.renewSession();
    expect(loginMessages.value).toEqual({ kind: "sessionExpired" });
  });

  it("leads a guest to the sign-in", async () => {
    await refuse();
    expect(loginModule.isLoggedIn()).toBe(true);
  });
});

describe("a session that ends in front of the customer", () => {
  beforeEach(() => {
    loginModule.sessionExpirationHandler.reset();
    return signIn("jane");
  });

  it("is renewed without a word, and whoever was refused gets their answer", async () => {
    await sandbox.endSession();
    expect(await Promise.all([customerOnTheWeb(), customerOnTheWeb()])).toEqual(["Jane", "Jane"]);
    expect(states).toEqual([LOGGING_IN, LOGGED_IN, LOGGED_IN]);
  });

  it("is renewed each time that it ends, also twice within a minute", async () => {
    const now = Date.now.bind(Date);
    for (const seconds of [0, 30]) {
      vi.spyOn(Date, "now").mockImplementation(() => now() + seconds * 1000);
      await sandbox.endSession();
      expect(await customerOnTheWeb()).toBe("Jane");
    }
  });

  it("is told to whoever has changed the password", async () => {
    await sandbox.endSession({ isPasswordChanged: true });
    await expect(customerOnTheWeb()).rejects.toThrow("401");
    await vi.waitFor(() => expect(states.at(-1)).toBe(LOGGED_OUT));
    expect(loginMessages.value).toMatchObject({ kind: "sessionExpired" });
  });

  it("isn't told of to whoever is just signing out", async () => {
    const question = vi.spyOn(refreshBrenlow, "refresh");
    vi.spyOn(host.general, "clearWebStorage").mockImplementationOnce(async () => {
      await expect(customerOnTheWeb()).rejects.toThrow("401");
      await vi.waitFor(() => expect(question).toHaveBeenCalled());
      await Promise.allSettled([question.mock.results[0]?.value]);
    });
    await loginModule.logout();
    await loginModule.sessionExpirationHandler.checkSession();
    expect(loginMessages.value).toBeUndefined();
  });

  it("is renewed once for a page that is always refused", async () => {
    const renewal = vi.spyOn(host.bridge, "refresh");
    const page = "GET *account-associations";
    await sandbox.fail({ route: page, status: 401 }, { route: "GET *general/refresh", status: 401 });
    await expect(customerOnTheWeb()).rejects.toThrow("401");
    await vi.waitFor(() => expect(renewal).toHaveBeenCalled());
    await vi.waitFor(() => expect(loginModule.showLoaderSubject.value).toBe(false));
    await expect(customerOnTheWeb()).rejects.toThrow("401");
    await loginModule.sessionExpirationHandler.checkSession();
    expect(renewal).toHaveBeenCalledOnce();
  });
});

describe("a session that can't be renewed", () => {
  const REFRESH = { route: "POST /signin/refresh", status: 503 };
  const EXCHANGE = { route: `POST /${LOGIN_ROUTES.accessToken}`, status: 503 };
  let covers: boolean[] = [];

  beforeEach(async () => {
    vi.useFakeTimers({ toFake: ["setTimeout", "clearTimeout", "Date"], shouldAdvanceTime: true });
    onTestFinished(() => void vi.useRealTimers());
    loginModule.sessionExpirationHandler.reset();
    await signIn("jane");
    await sandbox.endSession();
    covers = [];
    const cover = loginModule.showLoaderSubject.pipe(skip(1)).subscribe((isShown) => covers.push(isShown));
    onTestFinished(() => cover.unsubscribe());
  });

  /** The hurried clock moves in steps: within one, a renewal would pass for none. */
  const heal = () => sandbox.fail({ route: EXCHANGE.route, delayMs: 50 });

  const press = () =>
    customerOnTheWeb().then(
      () => "goes through",
      () => "fails",
    );

  /** Time stands while a request is under way, so that none runs out of it. */
  async function pass(seconds: number) {
    for (let second = 0; second < seconds; second++) {
      await vi.advanceTimersByTimeAsync(1000);
      await vi.waitUntil(() => line.open === 0, 5000);
    }
  }

  it.each([
    { what: "refresh", lost: { ...REFRESH, times: 1 } },
    { what: "refresh's answer", lost: { ...REFRESH, times: 1, arrives: true } },
  ])("as the $what is lost once costs no press", async ({ lost }) => {
    await sandbox.fail(lost);
    expect(await press()).toBe("goes through");
  });

  it("for five seconds costs one press", async () => {
    await sandbox.fail(REFRESH);
    expect(await press()).toBe("fails");
    await heal();
    await pass(10);
    expect(await press()).toBe("goes through");
    await pass(70);
    expect(states).toEqual([LOGGING_IN, LOGGED_IN, LOGGED_IN]);
  });

  it.each([
    { back: "later", isBackFor: "" },
    { back: "just as the last renewal has failed", isBackFor: "HEAD" },
  ])(
    "while nothing is connected signs nobody out, though the phone says that it is: back $back",
    async ({ isBackFor }) => {
      await sandbox.fail(REFRESH);
      expect(await press()).toBe("fails");
      await heal();
      Object.assign(line, { isDown: true, isBackFor });
      await pass(90);
      Object.assign(line, { isDown: false, isBackFor: "" });
      expect(loginModule.isLoggedIn()).toBe(true);
      expect(await press()).toBe("goes through");
    },
  );

  it.each([
    { when: "the site doesn't take the token", faults: [EXCHANGE], told: "sessionExpired" },
    { when: "the sign-in service is down", faults: [REFRESH], told: "unreachable" },
    { when: "the sign-in service hangs", hangs: true, told: "unreachable" },
  ])("for a minute is over when $when, whatever a chat asks meanwhile", async (row) => {
    await sandbox.fail(...(row.faults ?? []));
    const refresh = vi.spyOn(host.bridge, "refresh");
    if (row.hangs) refresh.mockRejectedValue(new HttpFailure("timeout"));
    const start = Date.now();
    while (loginModule.isLoggedIn()) {
      expect(await press()).toBe("fails");
      await pass(3);
    }
    const seconds = (Date.now() - start) / 1000;
    expect(seconds).toBeGreaterThan(59);
    expect(seconds).toBeLessThan(75);
    expect(loginMessages.value).toMatchObject({ kind: row.told, isSaved: true });
    expect(covers.filter(Boolean)).toHaveLength(1);
    if (row.hangs) expect(refresh.mock.calls.length).toBeLessThan(8);
  });

  it("is still awaited when the site can't say after a minute whether it holds", async () => {
    await sandbox.fail(REFRESH);
    expect(await press()).toBe("fails");
    await sandbox.fail(REFRESH, { route: "GET *general/refresh", status: 503 });
    await pass(70);
    expect(loginModule.isLoggedIn()).toBe(true);
    expect(loginModule.awaitsRenewal()).toBe(true);
  });

  it.each([
    { when: "while the app is left", stays: 0 },
    { when: "while the site can't be asked", stays: 70 },
  ])(
    "is awaited until the next return where only the accounts were lost, and the minute ends $when",
    async ({ stays }) => {
      const { sessionExpirationHandler } = loginModule;
      const accounts = { route: "GET *user-accounts-info*", status: 500 };
      await sandbox.fail(accounts);
      expect(await press()).toBe("fails");
      await sandbox.fail(accounts, { route: "GET *general/refresh", status: 503 });
      await pass(stays);
      await sandbox.fail(accounts);
      vi.mocked(appState).mockReturnValue("background");
      onTestFinished(() => void vi.mocked(appState).mockReturnValue("active"));
      sessionExpirationHandler.sessionsManagerEventListener("background");
      await pass(70);
      expect(loginModule.awaitsRenewal()).toBe(true);
      vi.mocked(appState).mockReturnValue("active");
      sessionExpirationHandler.sessionsManagerEventListener("active");
      await sessionExpirationHandler.sessionCheckPromise;
      expect(loginModule.awaitsRenewal()).toBe(false);
    },
  );

  it("keeps whoever has an account with a passcode signed in, too, until their token is exchanged", async () => {
    await loginModule.logout();
    appConfig.mainScreenPresentedAfterLaunch = true;
    vi.spyOn(webNavigation, "navigateToWebView").mockImplementation(async ({ link }) => {
      link?.onShouldStartLoadWithRequest?.({ url: "/passcode?passcodeValidated=true" });
    });
    await signIn("pia");
    await sandbox.endSession();
    await sandbox.fail(REFRESH);
    expect(await press()).toBe("fails");
    expect(loginModule.isLoggedIn()).toBe(true);
    await sandbox.fail(EXCHANGE);
    await pass(10);
    void press();
    await vi.waitFor(() => expect(loginModule.isLoggedIn()).toBe(false), 5000);
  });

  it.each([
    { timers: "run on", asleep: 90, awake: 0 },
    // Then they may run before the app hears of the return.
    { timers: "sleep, too", asleep: 30, awake: 40 },
  ])("while the phone sleeps signs nobody out, if its timers $timers", async ({ asleep, awake }) => {
    await sandbox.fail(REFRESH);
    await press();
    vi.mocked(appState).mockReturnValue("background");
    onTestFinished(() => void vi.mocked(appState).mockReturnValue("active"));
    loginModule.sessionExpirationHandler.sessionsManagerEventListener("background");
    await pass(asleep);
    vi.mocked(appState).mockReturnValue("active");
    await pass(awake);
    expect(loginModule.isLoggedIn()).toBe(true);
    await heal();
    loginModule.sessionExpirationHandler.sessionsManagerEventListener("active");
    await loginModule.sessionExpirationHandler.sessionCheckPromise;
    expect(await press()).toBe("goes through");
    expect(states).toEqual([LOGGING_IN, LOGGED_IN, LOGGED_IN]);
  });

  it("while the phone sleeps through the last renewal signs nobody out", async () => {
    const refresh = vi.spyOn(host.bridge, "refresh").mockRejectedValue(new HttpFailure("timeout"));
    await press();
    refresh.mockImplementation(async () => {
      loginModule.sessionExpirationHandler.sessionsManagerEventListener("background");
      loginModule.sessionExpirationHandler.sessionsManagerEventListener("active");
      throw new HttpFailure("timeout");
    });
    await pass(65);
    expect(refresh).toHaveBeenCalledTimes(2);
    expect(loginModule.isLoggedIn()).toBe(true);
  });

  it.each([
    { when: "between a lost refresh and the next", waits: 0 },
    { when: "in the minute before the last renewal", waits: 30 },
  ])("asks nobody any more who signs out $when", async ({ waits }) => {
    const question = vi.spyOn(host.bridge, "performHandleInvalidRefreshToken");
    const refresh = vi.spyOn(host.bridge, "refresh").mockResolvedValue({ status: "NO_CONNECTION" });
    void press();
    await vi.waitFor(() => expect(refresh).toHaveBeenCalled());
    await pass(waits);
    refresh.mockClear();
    await loginModule.logout();
    await pass(70);
    expect(refresh).not.toHaveBeenCalled();
    expect(question).not.toHaveBeenCalled();
    expect(await host.bridge.getLastCredentials()).toBeUndefined();
  });
});

describe("a session that ended in the background", () => {
  const ended = { route: "GET *general/refresh", body: { content: { status: "SessionExpired" } } };
  beforeEach(() => signIn("jane"));

  async function comeBackAfter(minutes: number) {
    const { sessionExpirationHandler } = loginModule;
    const now = Date.now();
    sessionExpirationHandler.sessionsManagerEventListener("background");
    vi.spyOn(Date, "now").mockImplementation(() => now + minutes * 60_000);
    sessionExpirationHandler.sessionsManagerEventListener("active");
    await sessionExpirationHandler.sessionCheckPromise;
  }

  it.each([
    { told: "by the back end", minutes: 5, faults: [ended] },
    { told: "by a refusal", minutes: 5, faults: [{ route: ended.route, status: 401 }] },
  ])("is renewed without a word, told $told", async ({ minutes, faults }) => {
    const asked = phone.asked;
    await setCurrentDeviceInFocusIfNeeded("004417285", "5550100143");
    await sandbox.fail(...faults);
    await vi.waitFor(() =>
      expect(loginModule.sessionExpirationHandler.norvoExpirationEpochTime()).toBeDefined(),
    );
    const session = () => cookieService.get(BRENLOWMGW_COOKIE_NAME, appConfig.brenlowBaseUrl);
    const endedSession = await session();
    // The customer had proved more than a renewal does.
    cookieService.shouldSkipAuthCookieSetting(
      `${BRENLOWMGW_COOKIE_NAME}=${btoa(JSON.stringify({ cs: "L3" }))}`,
    );
    await comeBackAfter(minutes);
    expect(await session()).not.toBe(endedSession);
    expect(selectDeviceInFocus(deviceInFocusSelector)?.ban).toBe("004417285");
    expect(states).toEqual([LOGGING_IN, LOGGED_IN, LOGGED_IN]);
    expect(phone.asked).toBe(asked);
    expect(await customerOnTheWeb()).toBe("Jane");
  });

  it.each([
    { front: "InAppBrowser", steps: 1 },
    { front: "makePayment", steps: 0 },
  ])("closes an open web page, but nothing else: $front in front takes $steps steps back", async (row) => {
    webService.onWebViewOpened();
    onTestFinished(() => webService.onWebViewClosed(undefined));
    vi.mocked(rootNavigation.getCurrentRouteName).mockReturnValue(row.front);
    vi.mocked(rootNavigation.goBack).mockClear();
    await sandbox.fail(ended);
    await comeBackAfter(5);
    expect(states.at(-1)).toBe(LOGGED_IN);
    expect(rootNavigation.goBack).toHaveBeenCalledTimes(row.steps);
  });

  it("signs out with a message when the customer may not be signed in without being asked", async () => {
    await loginStorage.forbidAutoLogin();
    await sandbox.fail(ended);
    await comeBackAfter(5);
    expect(states.at(-1)).toBe(LOGGED_OUT);
    expect(loginMessages.value).toEqual({ kind: "sessionExpired" });
  });

  it("holds for the customer after the older site's has run out, which is opened anew", async () => {
    await loginStorage.forbidAutoLogin();
    await vi.waitFor(() =>
      expect(loginModule.sessionExpirationHandler.norvoExpirationEpochTime()).toBeDefined(),
    );
    const opening = vi.spyOn(ThinNorvoSessionHandler.prototype, "startSession");
    await comeBackAfter(45);
    expect(opening).toHaveBeenCalledOnce();
    expect(states).toEqual([LOGGING_IN, LOGGED_IN]);
  });

  it("knows nothing of Jane any more while somebody else signs in in her place", async () => {
    await sandbox.fail(ended, { route: "POST /signin/refresh", status: 401 });
    phone.next = "luis";
    vi.spyOn(host.bridge, "performHandleInvalidRefreshToken").mockImplementation(phone.bridge.presentLogin);
    const known: unknown[] = [];
    onTestFinished(
      onSessionEnd(() => known.push(loginModule.getAccountInfo(), loginModule.getUserProfileAccounts())),
    );
    await comeBackAfter(5);
    expect(loginModule.getAccountInfo()?.firstName).toBe("Luis");
    expect(known).toEqual([undefined, undefined]);
  });

  it("does not interrupt a customer who has only looked up a code in another app", async () => {
    await loginStorage.forbidAutoLogin();
    await vi.waitFor(() =>
      expect(loginModule.sessionExpirationHandler.norvoExpirationEpochTime()).toBeDefined(),
    );
    const later = Date.now() + 45 * 60_000;
    vi.spyOn(Date, "now").mockReturnValue(later);
    await comeBackAfter(0.5);
    expect(states).toEqual([LOGGING_IN, LOGGED_IN]);
  });

  it("has not ended because the phone's clock is an hour ahead", async () => {
    await loginModule.logout();
    const opening = vi.spyOn(ThinNorvoSessionHandler.prototype, "startSession");
    const expirationEpochTime = Date.now() - 30 * 60_000;
    await sandbox.fail({ route: `POST /${LOGIN_ROUTES.norvoSession}`, body: { expirationEpochTime } });
    await signIn("jane");
    await loginStorage.forbidAutoLogin();
    await opening.mock.results[0]?.value;
    await comeBackAfter(5);
    expect(states.at(-1)).toBe(LOGGED_IN);
  });

  it("is no matter of the next customer's when the back end tells of it late", async () => {
    await sandbox.fail({ ...ended, delayMs: 300 });
    const check = comeBackAfter(5);
    await loginModule.logout();
    await signIn("luis");
    await loginStorage.forbidAutoLogin();
    await check;
    expect(loginModule.getAccountInfo()?.firstName).toBe("Luis");
    expect(loginMessages.value).toBeUndefined();
  });

  it.each([
    { when: "cannot be asked", answer: { status: 503 } },
    { when: "answers nothing", answer: { body: "null" } },
  ])("goes on when the back end $when", async ({ answer }) => {
    await loginStorage.forbidAutoLogin();
    await sandbox.fail({ route: "GET *general/refresh", ...answer });
    await comeBackAfter(5);
    expect(states).toEqual([LOGGING_IN, LOGGED_IN]);
  });
});
