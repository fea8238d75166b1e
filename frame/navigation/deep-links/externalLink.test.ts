import { analyticsHandler } from "@quarvel/core/analytics";
import { appConfig } from "@quarvel/core/config";
import { EnvConfigManager } from "@quarvel/core/environment";
import { featureFlagsManager } from "@quarvel/core/flags";
import { logger } from "@quarvel/core/logger";
import { mobileConfigManager } from "@quarvel/core/mobile-config";
import { LoginState } from "@quarvel/frame/login/types";
import { openWhenLoaded } from "@quarvel/frame/navigation/open-when-loaded";
import { urlNavigationHandler } from "@quarvel/frame/navigation/url-handler";
import { FullScreenLoaderService } from "@quarvel/ui/library/full-screen-loader";
import { BehaviorSubject } from "rxjs";
import { afterEach, beforeAll, beforeEach, describe, expect, it, vi } from "vitest";
import { checkIfUserLoggedInAndPromptIfNot, externalLink, getDeepLinksItem } from ".";
import { addPPODeeplinkParamUrl, buildSeoUpgradeDeviceWebviewLink } from "./deviceUpgrade";

vi.mock("@quarvel/frame/navigation/root", () => ({ rootNavigation: { getCurrentRouteKey: () => "home" } }));
vi.mock("@quarvel/frame/prompts/permissions", () => ({ openSettingsPopup: vi.fn() }));
vi.mock("@quarvel/frame/navigation/deep-link-loader", () => ({
  DeeplinkLoaderService: { handleLoaderWhilePerformingAction: (action: () => unknown) => action() },
}));
vi.mock("@quarvel/platform/host", async (original) => {
  const { host } = await original<typeof import("@quarvel/platform/host")>();
  return {
    host: {
      ...host,
      general: { ...host.general, getSeoLinkReferrer: (done: (r: string) => void) => done("search.example") },
    },
  };
});

const platformLinks = vi.hoisted(() => ({
  onUrl: vi.fn<(listener: (url: string) => Promise<void>) => void>(),
  initialUrl: async () => undefined,
}));
vi.mock("@quarvel/platform/links", () => platformLinks);
const followPushes = vi.hoisted(() => vi.fn<(open: (url: string) => Promise<void>) => void>());
vi.mock("@quarvel/platform/push", () => ({ followPushes }));

const SITE = "https://www.quarvel.example";
const MOBILE = "https://m.quarvel.example";
const navigate = vi.spyOn(urlNavigationHandler, "handleNavigate");
const openIvr = vi.spyOn(urlNavigationHandler, "handleIvrLink");
const pageLoad = vi.spyOn(analyticsHandler, "pageLoad");

beforeEach(() => {
  vi.clearAllMocks();
  navigate.mockReturnValue();
  openIvr.mockResolvedValue();
  pageLoad.mockReturnValue();
  appConfig.isStoreBuild = true;
  appConfig.mainScreenPresentedAfterLaunch = true;
  vi.spyOn(featureFlagsManager, "getFeatureFlag").mockReturnValue(false);
});
afterEach(() => mobileConfigManager.update({}));

const opened = async (url: string) => {
  const isHandled = await externalLink.tryNewHandler(url);
  const [link] = navigate.mock.lastCall ?? [];
  return { isHandled, url: link?.url, type: link?.type, requiresAuth: link?.requiresAuth };
};

it.each([
  { from: `${SITE}/acctmgmt/deeplink?action=speedTest`, url: "native://speedTest", requiresAuth: false },
  {
    from: `${SITE}/acctmgmt/deeplink?action=chat&requiresAuth=False`,
    url: "native://zelvoChat",
    requiresAuth: false,
  },
  { from: `${SITE}/acctmgmt/deeplink?action=chat`, url: "native://zelvoChat", requiresAuth: true },
  {
    from: `${MOBILE}/myquarvel/native/deepLink.html?action=BillPayment`,
    url: "/acctmgmt/passthrough/billandpay",
    requiresAuth: true,
  },
  {
    from: `${MOBILE}/myquarvel/native/deepLink.html?action=BillDetails`,
    url: "/acctmgmt/billandpay/bill",
    requiresAuth: true,
  },
  { from: `${SITE}/acctmgmt/deeplink?action=ORDERSTATUS`, url: "/acctmgmt/orders", requiresAuth: true },
  {
    from: `${MOBILE}/myquarvel/native/deepLink.html?aa_ref=mail&action=BillPayment`,
    url: "/acctmgmt/passthrough/billandpay",
    requiresAuth: true,
  },
  {
    from: `${MOBILE}/myquarvel/native/smartBanner.html?url=${SITE}/es-us/acctmgmt/billandpay/bill`,
    url: `${SITE}/es-us/acctmgmt/billandpay/bill`,
    requiresAuth: true,
  },
  {
    from: `${MOBILE}/myquarvel/native/smartBanner.html?url=${SITE}/buy/accessories`,
    url: `${SITE}/buy/accessories`,
    requiresAuth: false,
  },
  { from: `${SITE}/log-in`, url: "native://accountOverview", requiresAuth: true },
  { from: `${SITE}/es-us/deals`, url: `${SITE}/es-us/deals?aa_ref=search.example` },
  { from: "https://myquarvel-auth.quarvel.example/x?code=1", url: "native://qr", requiresAuth: false },
])("follows $from", async ({ from, url, requiresAuth }) => {
  expect(await opened(from)).toMatchObject({ isHandled: true, url, requiresAuth });
});

it.each([
  "https://evil.example/?next=https://ivp.quarvel.example",
  "https://myquarvel-auth.evil.example/x",
  "http://ivp.quarvel.example/x",
  `${SITE}.evil.example/acctmgmt/deeplink?action=speedTest`,
  `${SITE}/acctmgmt/deeplink?action=constructor`,
  `${MOBILE}/myquarvel/native/smartBanner.html?url=https://evil.example`,
  `${SITE}/deals/..//evil.example/login`,
  "not a link",
])("starts nothing for %s", async (url) => {
  await externalLink.tryNewHandler(url);
  expect(navigate).not.toHaveBeenCalled();
  expect(openIvr).not.toHaveBeenCalled();
});

it.each([
  { link: "https://go.quarvel.example/b7Xk", url: "https://go.quarvel.example/b7Xk" },
  { link: "HTTPS://GO.QUARVEL.EXAMPLE/B7XK", url: "https://go.quarvel.example/B7XK" },
  { link: `${SITE}/acctmgmt/offers`, url: `${SITE}/acctmgmt/offers`, signsIn: true },
  { link: "/acctmgmt/offers", isPush: true, url: `${SITE}/acctmgmt/offers`, signsIn: true },
  { link: "myquarvel://acctmgmt/offers", url: undefined },
  { link: "https://evil.example/b7Xk", url: undefined },
])("a link to a page without a handler opens it: $link", async ({ link, isPush, url, signsIn = false }) => {
  await externalLink.init();
  await (isPush ? followPushes.mock.lastCall?.[0](link) : externalLink.open(link));
  const type = signsIn ? "URL" : "STATIC_URL";
  expect(navigate.mock.lastCall?.[0]).toEqual(
    url && expect.objectContaining({ type, url, requiresAuth: signsIn, isDeepLink: true }),
  );
});

it.each([
  "es-us/acctmgmt/deeplink?action=BillDetails&",
  "es-us/acctmgmt/deeplink?action=oneClickPayment&",
  "acctmgmt/billandpay/bill?",
])("%s is about the account that the link names", async (page) => {
  await externalLink.open(`${SITE}/${page}ban=318820417`);
  expect(navigate.mock.lastCall?.[0]).toMatchObject({ inFocus: { ban: "318820417" } });
});

it("signs in by phone call only from the service's own host", async () => {
  await externalLink.tryNewHandler("https://ivp.quarvel.example/call?code=1");
  expect(openIvr).toHaveBeenCalledWith("https://ivp.quarvel.example/call?code=1");
});

it.each([
  { query: "", deferred: "N" },
  { query: "&deferred=Y", deferred: "Y" },
])("tells that a link has waited for the installation: $deferred", async ({ query, deferred }) => {
  await externalLink.open(`${SITE}/acctmgmt/deeplink?action=speedTest${query}`);
  expect(pageLoad.mock.lastCall?.[0]).toMatchObject({ deferred });
});

it("reads a link of the app's own scheme as the site's", async () => {
  await externalLink.open("myquarvel://acctmgmt/deeplink?action=speedTest");
  expect(navigate.mock.lastCall?.[0]).toMatchObject({ url: "native://speedTest" });
});

it("keeps codes of sign-in links out of the log", async () => {
  const lines = (["info", "warn", "error"] as const).map((level) => vi.spyOn(logger, level));
  await externalLink.tryNewHandler("https://myquarvel-auth.quarvel.example/x?code=secret");
  const page = encodeURIComponent(`${SITE}/bill?id=secret`);
  const link = `${SITE}/acctmgmt/deeplink?action=webviewauth&accessToken=secret&cid=mail&url=${page}`;
  await externalLink.tryNewHandler(link);
  expect(JSON.stringify(lines.flatMap((line) => line.mock.calls))).not.toContain("secret");
});

it.each([
  { link: "native://push", fromPush: "native://push", fromElsewhere: undefined },
  {
    link: `${SITE}/acctmgmt/deeplink?action=chat`,
    fromPush: "native://zelvoChat",
    fromElsewhere: "native://zelvoChat",
  },
])("a pressed push opens $link; a link from elsewhere approves no login", async (row) => {
  const target = () => navigate.mock.lastCall?.[0].url;
  await externalLink.open(row.link);
  expect(target()).toBe(row.fromElsewhere);
  await externalLink.init();
  await followPushes.mock.lastCall?.[0](row.link);
  expect(target()).toBe(row.fromPush);
});

it.each([
  { link: "native://caseDetails?caseNumber=CM2048117", requiresAuth: true },
  { link: "native://payment", requiresAuth: true },
  { link: "native://findStore", requiresAuth: false },
  { link: "native://push", requiresAuth: false },
])("a push that leads to $link needs a customer: $requiresAuth", async ({ link, requiresAuth }) => {
  await externalLink.init();
  await followPushes.mock.lastCall?.[0](link);
  expect(navigate.mock.lastCall?.[0]).toMatchObject({ type: "NATIVE", url: link, requiresAuth });
});

it("opens a link that wakes the app once it is known whether the session still holds", async () => {
  let wakeWith = async (_url: string) => {};
  platformLinks.onUrl.mockImplementation((listener) => {
    wakeWith = listener;
  });
  let endCheck = () => {};
  const sessionCheckPromise = new Promise<void>((resolve) => {
    endCheck = resolve;
  });
  urlNavigationHandler.connectLogin({
    loginState$: new BehaviorSubject<LoginState>(LoginState.LOGGED_IN),
    startLoginSequence: async () => {},
    getAccountInfo: () => undefined,
    sessionExpirationHandler: { sessionCheckPromise },
  });
  await externalLink.init();
  const opening = wakeWith(`${SITE}/log-in`);
  await Promise.resolve();
  expect(navigate).not.toHaveBeenCalled();
  endCheck();
  await opening;
  expect(navigate).toHaveBeenCalledOnce();
});

it("changes the environment for a recorded fault, never in a store build", async () => {
  const change = vi.spyOn(EnvConfigManager, "updateEnvForBugReplay").mockResolvedValue();
  const url = `${MOBILE}/myquarvel/native/rr/42?env=Stage&skiplogin=true`;
  expect(await externalLink.tryNewHandler(url)).toBe(false);
  appConfig.isStoreBuild = false;
  expect(await externalLink.tryNewHandler(url)).toBe(true);
  expect(change).toHaveBeenCalledWith("42", "Stage", "", "", "true");
});

it("finds a deep link's page in any letter case, also when the list cannot be had", async () => {
  vi.spyOn(mobileConfigManager, "getDeepLinkList").mockRejectedValueOnce(new Error("offline"));
  expect(await getDeepLinksItem("offers")).toMatchObject({ actionType: "Offers" });
});

it("adds referrer and offer to web addresses", async () => {
  expect(await buildSeoUpgradeDeviceWebviewLink(`${SITE}/buy?a=1`)).toBe(
    `${SITE}/buy?a=1&aa_ref=search.example`,
  );
  expect(addPPODeeplinkParamUrl("/pdp?id=1", "")).toBe("/pdp?id=1");
  expect(addPPODeeplinkParamUrl("/pdp?id=1", "a&id=2")).toBe("/pdp?id=1&ppo=a%26id%3D2");
  expect(addPPODeeplinkParamUrl("/buy/cart", "spring")).toBe("/buy/cart?ppo=spring");
});

describe("an upgrade to a device that a link names", () => {
  const loginState$ = new BehaviorSubject<LoginState>(LoginState.LOGGED_OUT);
  const accounts = [{ type: "wireless", status: "A" }] as const;
  const startLoginSequence = vi.fn(async () => loginState$.next(LoginState.LOGGING_IN));
  beforeAll(() =>
    urlNavigationHandler.connectLogin({
      loginState$,
      startLoginSequence,
      getAccountInfo: () => ({ accounts: [...accounts] }),
    }),
  );
  const page = `${SITE}/buy/phones/lumo-12.html`;

  beforeEach(() => {
    loginState$.next(LoginState.LOGGED_OUT);
    startLoginSequence.mockClear();
    mobileConfigManager.update({ upgradableDevices: { "lumo-12": "sku-12" } } as object);
  });

  it.each([
    { answer: LoginState.LOGGED_IN, url: "native://upgradeDevice" },
    { answer: LoginState.LOGGED_OUT, url: `${page}?aa_ref=search.example` },
  ])("asks for the sign-in once; after $answer it opens $url", async ({ answer, url }) => {
    const opening = opened(page);
    await vi.waitFor(() => expect(startLoginSequence).toHaveBeenCalledTimes(1));
    loginState$.next(answer);
    expect(await opening).toMatchObject({ url });
    expect(startLoginSequence).toHaveBeenCalledTimes(1);
  });

  it("answers at once for a signed-in customer, also from the phone's Spanish page", async () => {
    loginState$.next(LoginState.LOGGED_IN);
    expect(await opened(page.replace("/buy", "/es-us/buy"))).toMatchObject({ url: "native://upgradeDevice" });
    expect(await checkIfUserLoggedInAndPromptIfNot()).toBe(true);
    expect(startLoginSequence).not.toHaveBeenCalled();
  });
});

it("takes the place of a page that still loads, with what covers the screen for it", async () => {
  const uncover = vi.spyOn(FullScreenLoaderService, "hideLoader");
  await externalLink.init();
  const answer = Promise.withResolvers<[undefined, string]>();
  const open = vi.fn();
  const opening = openWhenLoaded({ isFromAnywhere: true, load: () => answer.promise, open });
  await platformLinks.onUrl.mock.lastCall?.[0](`${SITE}/acctmgmt/deeplink?action=speedTest`);
  expect(uncover).toHaveBeenCalled();
  answer.resolve([undefined, "May"]);
  await opening;
  expect(open).not.toHaveBeenCalled();
});
