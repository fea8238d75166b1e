/*
 * Drives a real UrlNavigationHandler and checks where a link ends up: in the web view, with a
 * registered consumer, with the phone or nowhere. The browser, the native router, the root
 * navigation and the login are replaced, the login by three subjects and a few functions handed to
 * connectLogin. Before each test a new handler starts with a signed-in customer, the main screen
 * shown and no passcode awaited; tests then push new states into the subjects and watch what
 * happens to the waiting link. Links open from a timer, so settle has to run before the browser is
 * looked at, while a sign-in is requested synchronously.
 */
import { appConfig } from "@quarvel/core/config";
import { logger } from "@quarvel/core/logger";
import { LoginState } from "@quarvel/frame/login/types";
import { type LinkDescriptor, NativeUrl } from "@quarvel/frame/navigation/links";
import { NativeRouterService } from "@quarvel/frame/navigation/native-router";
import { webService } from "@quarvel/frame/web/service";
import { webNavigation } from "@quarvel/frame/web/web-navigation";
import { host } from "@quarvel/platform/host";
import { BehaviorSubject } from "rxjs";
import { beforeEach, expect, it, vi } from "vitest";
import { onUnhandledNavigation } from "./supportFallback";
import { UrlNavigationHandler } from "./urlNavigationHandler";

/**
 * Vitest lifts vi.mock calls above the imports, so whatever their factories use must be hoisted
 * too, or it would not exist yet when they run.
 */
const mocks = vi.hoisted(() => ({
  rootNavigation: {
    navigate: vi.fn(),
    // The screen that counts as shown: a consumer whose resolveTarget names "billPage" is not
    // opened again.
    getCurrentRouteName: () => "billPage",
    getCurrentRouteKey: () => "billPage-1",
  },
  open: vi.fn(async () => {}),
  setFocus: vi.fn(async () => {}),
}));
vi.mock("@quarvel/frame/navigation/root", () => ({ rootNavigation: mocks.rootNavigation }));
vi.mock("@quarvel/frame/prompts/permissions", () => ({ openSettingsPopup: vi.fn() }));
vi.mock("@quarvel/frame/web/in-focus", () => ({ setCurrentDeviceInFocusIfNeeded: mocks.setFocus }));
vi.mock("@quarvel/platform/links", () => ({ canOpen: async () => true, open: mocks.open }));

const SITE = "https://www.quarvel.example";
const browser = vi.spyOn(webNavigation, "navigateToWebView");
const router = vi.spyOn(NativeRouterService, "buildNavigationLink");

let loginState$: BehaviorSubject<LoginState>;
let loginAnimationCompleted$: BehaviorSubject<boolean>;
let awaitsPasscode$: BehaviorSubject<boolean>;
/**
 * Answers that the customer is supported. With true, handleNavigate drops any link except the push
 * and QR ones, along with the link that was waiting.
 */
const handOff = vi.fn(() => false);
const startLoginSequence = vi.fn(async () => {});
/**
 * Pushes the new state as the real login would. The handler's subscription runs synchronously, so
 * it already counts the customer as signed in when handleIvrLink goes on to open the accounts.
 */
const signInApproved = vi.fn(async () => loginState$.next(LoginState.LOGGED_IN));
let handler: UrlNavigationHandler;

beforeEach(async () => {
  vi.useFakeTimers();
  // Forgets the recorded calls but keeps the implementations, so the answers of the browser and
  // the router that a test has changed are set again below.
  vi.clearAllMocks();
  browser.mockResolvedValue();
  // No native link for any address: openNatively then returns false and the link goes on to the
  // web view.
  router.mockResolvedValue(undefined);
  appConfig.brenlowBaseUrl = SITE;
  appConfig.mainScreenPresentedAfterLaunch = true;
  loginState$ = new BehaviorSubject<LoginState>(LoginState.LOGGED_IN);
  loginAnimationCompleted$ = new BehaviorSubject(true);
  awaitsPasscode$ = new BehaviorSubject(false);
  // Consumers, the waiting link and the refusal times live in the handler, so a new one keeps them
  // from reaching the next test.
  handler = new UrlNavigationHandler();
  await handler.init();
  // The subjects replay their current value on subscription, so the handler knows the customer is
  // signed in as soon as this returns.
  handler.connectLogin({
    loginState$,
    loginAnimationCompleted$,
    awaitsPasscode$,
    handOffUnsupportedCustomer: handOff,
    startLoginSequence,
    signInApproved,
    getAccountInfo: () => undefined,
  });
  vi.setSystemTime(Date.now() + 10_000);
});

/**
 * openLink starts after 1 ms, and a link that the router turns into another one goes through that
 * timer again. The async variant also lets promises finish between the timers.
 */
const settle = () => vi.advanceTimersByTimeAsync(5);
const openedInBrowser = () => browser.mock.calls.map(([request]) => request.link?.url);

const BRENLOW = "BRENLOW";
// toMatchObject compares only the fields named here, which is why the rows about handoffType can
// leave out the url. A handoffType of "OTHER" gives no redirection type, while a missing one gives
// BRENLOW.
it.each([
  { target: `${SITE}/x`, link: { type: "STATIC_URL", url: `${SITE}/x`, redirectionType: BRENLOW } },
  {
    target: { urlToNavTo: `${SITE}/x`, requiresAuth: true },
    link: { type: "URL", url: `${SITE}/x`, redirectionType: BRENLOW },
  },
  { target: "/x", link: { type: "URL", url: "/x", redirectionType: BRENLOW } },
  { target: { urlToNavTo: "/x", handoffType: "MFE" }, link: { type: "URL", redirectionType: "MFE" } },
  { target: { urlToNavTo: "/x", handoffType: "OTHER" }, link: { type: "URL", redirectionType: undefined } },
])("navigateToURL makes $link of $target", async ({ target, link }) => {
  handler.navigateToURL(target);
  await settle();
  expect(browser.mock.calls[0]?.[0].link).toMatchObject(link);
});

// Unlike navigateToURL, which leaves "/x" relative, this turns "x" into a full address of the
// site. Neither link has to wait, so each gets its own timer and the second does not replace the
// first.
it("navigateToURI completes a site path at once and keeps the kind that a signed-in link names", async () => {
  handler.navigateToURI("x");
  handler.navigateToURI({ type: "ASSET", url: `${SITE}/bill.pdf`, requiresAuth: true });
  await settle();
  expect(browser.mock.calls.map(([{ link }]) => [link?.type, link?.url])).toEqual([
    ["URL", `${SITE}/x`],
    ["ASSET", `${SITE}/bill.pdf`],
  ]);
});

it("hands a native link to the consumer of its name, and warns of one without", async () => {
  const warn = vi.spyOn(logger, "warn");
  const consumer = { onUrlNavigate: vi.fn() };
  const navigatedCallback = vi.fn();
  handler.registerUrlNavigationConsumer(consumer, "native://webviewauth");
  // The consumer is found by the name alone, so the query does not get in the way.
  handler.navigateToURL({ urlToNavTo: "native://webviewauth?url=/x", navigatedCallback });
  handler.navigateToURL({ urlToNavTo: "native://nobody?token=secret", navigatedCallback });
  await settle();
  expect(consumer.onUrlNavigate).toHaveBeenCalledWith(expect.objectContaining({ type: "NATIVE" }));
  // Only the served link calls back: without a consumer, executeNativeFlow returns before it
  // reaches the callback.
  expect(navigatedCallback).toHaveBeenCalledTimes(1);
  // The warning leaves out the query, so the token does not get into the log.
  expect(warn.mock.calls).toEqual([["handleNativeFlow: url native://nobody is not registered!"]]);
  // It may be newer than this app: the tap isn't dead.
  expect(browser.mock.calls).toMatchObject([[{ link: { url: "/support" } }]]);
});

it("has a deep link in a message opened by the app, once, and the site's page where nobody takes it", async () => {
  // Stands for the service that opens the app's own page: it takes the payment address and turns
  // down the news one.
  const takes = vi
    .spyOn(webService, "tryNewHandler")
    .mockImplementation(async (url) => url.includes("payment"));
  const page = `${SITE}/acctmgmt/deeplink?action=`;
  const navigatedCallback = vi.fn();
  handler.navigateToURL({ urlToNavTo: `${page}payment`, navigatedCallback });
  await settle();
  expect(openedInBrowser()).toEqual([]);
  expect(navigatedCallback).toHaveBeenCalledOnce();

  handler.navigateToURL(`${page}news`);
  // The same address that was taken above, but marked as a deep link: openAsDeepLink skips the
  // service for it, otherwise a link coming back from there could go round without end. That
  // leaves two questions to the service, one for payment and one for news.
  handler.handleNavigate({ type: "URL", url: `${page}payment`, isDeepLink: true });
  await settle();
  expect(openedInBrowser()).toEqual([`${page}news`, `${page}payment`]);
  expect(takes).toHaveBeenCalledTimes(2);
});

it("a letter's page opens for the account that it means, unless that is none of the customer's", async () => {
  // Replaces the port from beforeEach. The parts left out here are optional, so no customer is
  // handed off.
  handler.connectLogin({
    loginState$,
    startLoginSequence,
    // "****0417" becomes 318820417. For 004419930 the answer is undefined, and with no line named
    // either, aboutOwnAccount removes inFocus altogether, yet the page still opens.
    accountLike: (named) => (named === "****0417" ? { ban: "318820417" } : undefined),
    getAccountInfo: () => ({
      accounts: [
        // A line that has no number yet comes without one.
        { ban: "004417285", type: "wireless", status: "A", subscribers: [{} as { ctn: string }] },
        { ban: "318820417", type: "wireline", status: "A" },
      ],
    }),
  });
  for (const ban of ["****0417", "004419930"])
    handler.handleNavigate({
      type: "URL",
      url: "/acctmgmt/billandpay/bill",
      isDeepLink: true,
      inFocus: { ban },
    });
  await settle();
  expect(browser.mock.calls.map(([{ link }]) => link?.inFocus?.ban)).toEqual(["318820417", undefined]);
});

// The same "nobody" address opens the support page when the app itself asks for it; marked as a
// deep link it opens nothing.
it.each([{ url: "native://nobody", isDeepLink: true }, { url: "native://dismiss" }])(
  "opens nothing for $url where it only closes or comes from outside",
  async (link) => {
    handler.handleNavigate({ type: "NATIVE", ...link });
    await settle();
    expect(browser).not.toHaveBeenCalled();
  },
);

it("leads one of the app's own links to the support page until its feature serves it", async () => {
  handler.navigateToURL("native://zelvoChat?from=bill");
  // The consumer is looked up only when the timer fires. If it were registered before this, it
  // would serve the first link too and the support page would not open.
  await settle();
  handler.registerUrlNavigationConsumer({ onUrlNavigate: () => {} }, "native://zelvoChat");
  handler.navigateToURL("native://zelvoChat?from=bill");
  await settle();
  expect(browser.mock.calls).toMatchObject([[{ link: { url: "/support" } }]]);
});

it.each([
  { what: "a missing feature", name: "WifiTour", opens: true },
  { what: "a missing feature during the start", name: "WifiTour", isStarting: true, opens: false },
  { what: "the home page", name: "MainFeed", opens: false },
  { what: "the browser itself", name: "InAppBrowser", opens: false },
  { what: "a step back", name: undefined, opens: false },
])(
  "a navigation to $what that nobody takes opens the support page: $opens",
  ({ name, isStarting, opens }) => {
    // Rows without isStarting give undefined, which counts here as a main screen already shown.
    appConfig.mainScreenPresentedAfterLaunch = !isStarting;
    onUnhandledNavigation({ type: name ? "NAVIGATE" : "GO_BACK", payload: { name } });
    expect(browser).toHaveBeenCalledTimes(opens ? 1 : 0);
  },
);

// Both entry points are tried. Such an address goes to openOutside before the service, the router
// or the web view is asked.
it.each(["tel:5550100142", "mailto:help@quarvel.example", "otherapp://shop"])(
  "leaves %s to the phone",
  async (url) => {
    handler.handleNavigate({ url });
    handler.navigateToURI(url);
    await settle();
    expect(mocks.open.mock.calls).toEqual([[url], [url]]);
    expect(browser).not.toHaveBeenCalled();
  },
);

it("opens the app's own screen for a web link, unless it is shown already or the link wants the web", async () => {
  const onUrlNavigate = vi.fn();
  const routeName = { current: "planPage" };
  handler.registerUrlNavigationConsumer(
    { onUrlNavigate, resolveTarget: () => ({ routeName: routeName.current }) },
    "native://bill",
  );
  router.mockImplementation(async (link) => ({ ...link, url: "native://bill", type: "NATIVE" }));
  handler.navigateToURL("/bill");
  await settle();
  expect(onUrlNavigate).toHaveBeenCalledTimes(1);

  routeName.current = "billPage";
  handler.navigateToURL("/bill");
  handler.navigateToURL({ urlToNavTo: "/other", forceWeb: true });
  await settle();
  expect(onUrlNavigate).toHaveBeenCalledTimes(1);
  // The order is left open because "/bill" waits for the router's answer, while forceWeb skips
  // that question.
  expect(openedInBrowser()).toEqual(expect.arrayContaining(["/bill", "/other"]));
});

// The router's native link is refused before it is followed, so the customer gets the original
// page and not the support page that an unserved native link leads to.
it("opens the web page of a route whose native place this app does not have", async () => {
  router.mockImplementation(async (link) => ({ ...link, url: "native://ofTomorrow", type: "NATIVE" }));
  handler.navigateToURL("/bill");
  await settle();
  expect(openedInBrowser()).toEqual(["/bill"]);
});

// "/a" is answered with "/b", and "/b" with "/a", which now carries the trail "/a", "/b". As its
// address is already on that trail, the router is not asked a third time and "/a" opens on the
// web.
it.each([{ isDeepLink: false }, { isDeepLink: true }])(
  "ends on the web page when the router's answers lead in a circle: %o",
  async ({ isDeepLink }) => {
    const next: Record<string, string> = { "/a": "/b", "/b": "/a" };
    router.mockImplementation(async (link) => ({ ...link, url: next[link.url ?? ""], type: "URL" }));
    handler.handleNavigate({ type: "URL", url: "/a", isDeepLink });
    await vi.advanceTimersByTimeAsync(50);
    expect(openedInBrowser()).toEqual(["/a"]);
    expect(router).toHaveBeenCalledTimes(2);
  },
);

// There is one place for a waiting link, so "/second" overwrites "/first". Setting the flag makes
// the subscription from init replay what is held.
it("holds the last link that came before the main screen", async () => {
  appConfig.mainScreenPresentedAfterLaunch = false;
  handler.navigateToURL("/first");
  handler.navigateToURL("/second");
  await settle();
  expect(browser).not.toHaveBeenCalled();
  appConfig.mainScreenPresentedAfterLaunch = true;
  await settle();
  expect(openedInBrowser()).toEqual(["/second"]);
});

it("asks for the sign-in that a link needs, and opens the link when it is done and its animation over", async () => {
  loginState$.next(LoginState.LOGGED_OUT);
  handler.navigateToURL({ urlToNavTo: "/bill", requiresAuth: true });
  expect(startLoginSequence).toHaveBeenCalledTimes(1);
  // Must come before LOGGED_IN: otherwise the link would be replayed and opened at that state, and
  // the animation would have nothing left to hold back.
  loginAnimationCompleted$.next(false);
  loginState$.next(LoginState.LOGGING_IN);
  loginState$.next(LoginState.LOGGED_IN);
  await settle();
  expect(browser).not.toHaveBeenCalled();
  loginAnimationCompleted$.next(true);
  await settle();
  expect(openedInBrowser()).toEqual(["/bill"]);
});

it.each([
  { from: "one of the app's own pages", isDeepLink: false, opened: [] },
  { from: "a message", isDeepLink: true, opened: ["/bill"] },
])("opens for the next customer $opened of what waited from $from", async ({ isDeepLink, opened }) => {
  // Keeps the link waiting although the customer is signed in, so that it is still pending when
  // they leave.
  loginAnimationCompleted$.next(false);
  handler.handleNavigate({ type: "URL", url: "/bill", requiresAuth: true, isDeepLink });
  loginState$.next(LoginState.LOGGED_OUT);
  loginState$.next(LoginState.LOGGED_IN);
  loginAnimationCompleted$.next(true);
  await settle();
  expect(openedInBrowser()).toEqual(opened);
});

it("drops a customer's waiting link also where the next one signs in over them", async () => {
  // A session being renewed still counts as having a customer, so the LOGGED_OUT that follows is a
  // departure and clears the link.
  loginState$.next(LoginState.LOGGING_IN);
  handler.handleNavigate({ type: "URL", url: "/bill", requiresAuth: true });
  for (const state of [LoginState.LOGGED_OUT, LoginState.LOGGING_IN, LoginState.LOGGED_IN])
    loginState$.next(state);
  await settle();
  expect(openedInBrowser()).toEqual([]);
});

it.each([
  { when: "a passcode is asked for", isAwaited: true, isElsewhere: false, later: ["native://stores"] },
  { when: "the customer is another operator's", isAwaited: false, isElsewhere: true, later: [] },
])("opens only what signs somebody in while $when, and $later after it", async (row) => {
  const opened: (string | undefined)[] = [];
  const links = ["native://push", "native://qr", "native://stores"];
  for (const link of links)
    handler.registerUrlNavigationConsumer({ onUrlNavigate: ({ url }) => opened.push(url) }, link);
  awaitsPasscode$.next(row.isAwaited);
  handOff.mockReturnValue(row.isElsewhere);
  for (const link of links) handler.navigateToURL(link);
  await settle();
  expect(opened).toEqual(["native://push", "native://qr"]);

  // clearAllMocks would not undo this return value, so it is reset here for later tests too. It
  // also shows that the unsupported customer's link was dropped, not held.
  handOff.mockReturnValue(false);
  awaitsPasscode$.next(false);
  await settle();
  expect(opened.slice(2)).toEqual(row.later);
});

it.each(["before", "after"])(
  "leaves the next customer no link that came just %s somebody closed their account's passcode",
  async (when) => {
    // As a deep link it survives the customer's departure, so only the passcode rules can remove
    // it: a waiting link is cleared when the passcode ends, and one that comes within the next
    // second is not stored.
    const link: LinkDescriptor = { type: "URL", url: "/bill", requiresAuth: true, isDeepLink: true };
    loginState$.next(LoginState.LOGGING_IN);
    awaitsPasscode$.next(true);
    if (when === "before") handler.handleNavigate(link);
    loginState$.next(LoginState.LOGGED_OUT);
    awaitsPasscode$.next(false);
    if (when === "after") handler.handleNavigate(link);
    loginState$.next(LoginState.LOGGED_IN);
    await settle();
    expect(openedInBrowser()).toEqual([]);
  },
);

it("takes a guest whom a phone call has signed in to their accounts without a password", async () => {
  vi.spyOn(host.general, "launchIvrAuthenticationFlow").mockResolvedValue(true);
  // The spy still calls the real method, so the link goes its usual way. It is cleared in each
  // round so that the second check cannot pass on the first call.
  const open = vi.spyOn(handler, "handleNavigate");
  loginState$.next(LoginState.LOGGED_OUT);
  for (const code of [1, 2]) {
    await handler.handleIvrLink(`https://ivp.quarvel.example/call?code=${code}`);
    expect(open.mock.lastCall?.[0].url).toBe(NativeUrl.ACCOUNT_OVERVIEW);
    open.mockClear();
  }
  // The second time they are signed in already.
  expect(signInApproved).toHaveBeenCalledOnce();
  expect(startLoginSequence).not.toHaveBeenCalled();
});

// The attempt before the main screen does not mark the link as asked, so the replay of the same
// object can still start the sign-in.
it("asks for the sign-in of a link that started the app once the main screen is there", () => {
  appConfig.mainScreenPresentedAfterLaunch = false;
  loginState$.next(LoginState.LOGGED_OUT);
  handler.navigateToURL({ urlToNavTo: "/bill", requiresAuth: true });
  expect(startLoginSequence).not.toHaveBeenCalled();
  appConfig.mainScreenPresentedAfterLaunch = true;
  expect(startLoginSequence).toHaveBeenCalledTimes(1);
});

it("does not show the sign-in again to somebody who has just closed it", () => {
  loginState$.next(LoginState.LOGGED_OUT);
  const link: LinkDescriptor = { type: "URL", url: "/bill", requiresAuth: true };
  handler.handleNavigate(link);
  loginState$.next(LoginState.LOGGING_IN);
  loginState$.next(LoginState.LOGGED_OUT);
  // A copy, because the handler remembers by object which links have asked already. With the same
  // object the second request would be held back by that memory and not by the time since the
  // refusal.
  handler.handleNavigate({ ...link });
  expect(startLoginSequence).toHaveBeenCalledTimes(1);
  // Well past the 1000 ms for which a refusal holds, so a new link may ask again.
  vi.advanceTimersByTime(5000);
  handler.handleNavigate({ ...link });
  expect(startLoginSequence).toHaveBeenCalledTimes(2);
});

it("runs a server's actions in order and tells when it is busy", async () => {
  const onBusy = vi.fn();
  handler.handleNavigationActions(
    [
      {
        action: "set_account_in_focus",
        params: [
          { key: "ban", value: "1" },
          { key: "CTN", value: "2" },
        ],
      },
      { action: "Web", params: [{ key: "url", value: "/bill" }] },
      { action: "dance" },
    ],
    onBusy,
  );
  // Checked before settle, as the step runs synchronously. The keys "ban" and "CTN" differ in case
  // and both are understood; the unknown action "dance" has no effect.
  expect(mocks.setFocus).toHaveBeenCalledWith("1", "2");
  await settle();
  expect(onBusy.mock.calls).toEqual([[true], [false]]);
  expect(openedInBrowser()).toEqual(["/bill"]);
});

// No consumer is registered here: init has brought the handler's own ones, and both pages open as
// screens of the same stack.
it("opens the page of the device or the plan with the link's parameters", async () => {
  for (const page of ["wirelessDeviceDetailsPage", "wirelessPlanDetailsPage"]) {
    handler.navigateToURL(`native://${page}?ctn=5550100142`);
    await settle();
    expect(mocks.rootNavigation.navigate).toHaveBeenLastCalledWith("wirelessPlanDetailsStack", {
      screen: page,
      params: { ctn: "5550100142" },
    });
  }
});
