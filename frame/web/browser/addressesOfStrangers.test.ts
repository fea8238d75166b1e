/*
 * Checks which address the browser would load when a signed-in customer follows a link from
 * elsewhere. Each door feeds an address into the app's link handling, `rootNavigation.push` is
 * caught in place of a screen, and the request it names is turned back into a link and built into
 * the final address. The tests then search that address for the customer's token, or for one that
 * the link brought along.
 */
import { appConfig } from "@quarvel/core/config";
import { featureFlagsManager } from "@quarvel/core/flags";
import { cookieService } from "@quarvel/core/network";
import { LoginState } from "@quarvel/frame/login/types";
import { externalLink } from "@quarvel/frame/navigation/deep-links";
import type { LinkDescriptor } from "@quarvel/frame/navigation/links";
import { nativeFlowNavigationHandler } from "@quarvel/frame/navigation/native-flow";
import { urlNavigationHandler } from "@quarvel/frame/navigation/url-handler";
import { type WebServiceConfig, webService } from "@quarvel/frame/web/service";
import { forgetWebViewRequest, webViewRequestOf } from "@quarvel/frame/web/web-navigation";
import { BehaviorSubject } from "rxjs";
import { beforeEach, expect, it, vi } from "vitest";
import { WebViewAuthModule } from "./webViewAuthModule";

/**
 * `vi.mock` is moved above the imports, so the function its factory uses has to be hoisted as
 * well, or it would not exist yet.
 */
const push = vi.hoisted(() => vi.fn());
vi.mock("@quarvel/frame/navigation/root", () => ({
  rootNavigation: { push, getCurrentRouteName: vi.fn(), getCurrentRouteKey: vi.fn() },
}));
vi.mock("@quarvel/frame/prompts/permissions", () => ({}));
vi.mock("@quarvel/platform/permissions", () => ({ permission: { check: async () => "granted" } }));

const SITE = "https://www.quarvel.example";
/**
 * None of the addresses below contain this text, so finding it in a built address means that the
 * token was attached.
 */
const TOKEN = "token-of-jane";

appConfig.brenlowBaseUrl = SITE;
appConfig.isStoreBuild = true;
appConfig.mainScreenPresentedAfterLaunch = true;
WebViewAuthModule.init();
urlNavigationHandler.connectLogin({
  loginState$: new BehaviorSubject<LoginState>(LoginState.LOGGED_IN),
  startLoginSequence: async () => {},
  getAccountInfo: () => undefined,
});
webService.init({
  isLoggedIn: () => true,
  getCredentials: () => ({ userId: "jane", accessId: "a", accessToken: TOKEN }),
  getLoggedInBan: () => "",
  hasSeveralAccounts: () => false,
  hasSingleLine: () => false,
} as WebServiceConfig);

/**
 * The mock reads this object at each call, so a test can switch every flag at once between two
 * openings without mocking again.
 */
const flags = { areOn: true };
beforeEach(() => {
  vi.useFakeTimers();
  vi.spyOn(featureFlagsManager, "getFeatureFlag").mockImplementation(() => flags.areOn);
  vi.spyOn(cookieService, "get").mockResolvedValue("");
});

/**
 * `URLSearchParams` encodes the values, so an `&` or `#` inside `url` stays part of it and does
 * not start another parameter.
 */
const deepLink = (parameters: Record<string, string>) =>
  externalLink.open(`${SITE}/acctmgmt/deeplink?${new URLSearchParams(parameters)}`);

/** Every way by which somebody else names an address to the app. */
const doors: Record<string, (url: string, kind: string) => unknown> = {
  "a link to a page for customers": (url, redirectionType) =>
    deepLink({ action: "webviewauth", url, redirectionType }),
  "the strip over the mobile site": (url) =>
    externalLink.open(
      `https://m.quarvel.example/myquarvel/native/smartBanner.html?url=${encodeURIComponent(url)}`,
    ),
  "a link to the page itself": (url) => externalLink.open(url),
  "a link's action": (action, handoffType) =>
    externalLink.open(
      `https://m.quarvel.example/myquarvel/native/deepLink.html?${new URLSearchParams({ action, handoffType })}`,
    ),
  "a card's call to action": (url, handoffType) =>
    nativeFlowNavigationHandler.navigate({ url, handoffType, requiresAuth: true }),
  "a card's steps": (url, handoff) =>
    urlNavigationHandler.handleNavigationActions([
      {
        action: "WEB",
        params: [
          { key: "URL", value: url },
          { key: "HANDOFF_TYPE", value: handoff },
        ],
      },
    ]),
  "a page that asks for a sign-in": (url) =>
    urlNavigationHandler.handleNavigate({
      type: "URL",
      url,
      requiresAuth: true,
      alwaysUseFirstTimeUrl: true,
      redirectionType: "OSKADEL",
    }),
};

/** A page of the site sends the browser on. */
async function redirected(url: string, handoffString: string): Promise<string[]> {
  const links: LinkDescriptor[] = [];
  webService.webViewMessages.receive(
    { module: "MfetoBRENLOWRedirect", data: { url, handoffString } },
    {
      event: { data: "", url: SITE },
      webViewContainerRef: { current: null },
      navigateBack: vi.fn(),
      inject: vi.fn(),
      optionalHandlers: { setWebViewLink: (link) => links.push(link) },
    },
  );
  return Promise.all(links.map((link) => webService.buildUrl(link)));
}

/** What the browser loads for a customer who comes through a door, with their hand-off still ahead. */
async function opened(follow: () => unknown): Promise<string[]> {
  // Without this, requests from the door before would be counted again.
  push.mockClear();
  await follow();
  // The timers are fake, so work that waits on them gets a second of their time here.
  await vi.advanceTimersByTimeAsync(1000);
  const requestIds = push.mock.calls.map(([, { requestId }]) => requestId);
  return Promise.all(
    requestIds.map(async (requestId) => {
      const { link } = webViewRequestOf(requestId) ?? {};
      forgetWebViewRequest(requestId);
      return webService.buildUrl({ ...link });
    }),
  );
}

// The tests below would also pass on an empty list, which joins to an empty text. This one shows
// that each door does open exactly one page for a plain address of the site.
it.each(Object.entries(doors))("%s opens a page of the site", async (_door, enter) => {
  flags.areOn = true;
  expect(await opened(() => enter(`${SITE}/deals/today`, "MFE"))).toHaveLength(1);
});

it.each([
  "https://evil.example/login",
  "//evil.example/login",
  `${SITE}//evil.example/login`,
  `${SITE}/es-us/%2Fevil.example/login`,
  `${SITE}/es-us/%252Fevil.example/login`,
  `${SITE}/es-us/%25252Fevil.example/login`,
  `${SITE}/deals/..//evil.example/login`,
  `${SITE}/deals/%2e%2e/%2Fevil.example/login`,
  `${SITE}/%5Cevil.example/login`,
  `${SITE}/\\evil.example/login`,
  `${SITE}/\t/evil.example/login`,
  `${SITE}/%0A/evil.example/login`,
  `${SITE}/%09%2Fevil.example/login`,
  `${SITE}@evil.example/login`,
  `${SITE}:443@evil.example/login`,
  `${SITE}.evil.example/login`,
  `${SITE}./login`,
  `${SITE}:8443/login`,
  "HTTPS://WWW.QUARVEL.EXAMPLE/ES-US/%2FEVIL.EXAMPLE/login",
  "http://www.quarvel.example/login",
  encodeURIComponent(`${SITE}//evil.example/login`),
  encodeURIComponent("//evil.example/login"),
])("nobody's link to %j learns the token, through any door", async (url) => {
  // The loop assigns the property itself, so the flag mock follows it. Two flag states, four kinds
  // and seven doors make 56 openings for one address, and the redirect adds eight.
  for (flags.areOn of [true, false]) {
    for (const kind of ["MFE", "OSKADEL", "BRENLOW", "CASPERY"]) {
      for (const [door, enter] of Object.entries(doors)) {
        webService.reset();
        expect((await opened(() => enter(url, kind))).join(), door).not.toContain(TOKEN);
      }
      webService.reset();
      expect((await redirected(url, kind)).join()).not.toContain(TOKEN);
    }
  }
});

// Here the address brings a token of its own, `theirs`: under a plain name, under an encoded one
// (`%2561` becomes `%61`, then `a`), or on the hand-off's own path.
it.each([
  `${SITE}/deals?accessToken=theirs`,
  `${SITE}/deals?a=1&%2561ccesstoken=theirs#top`,
  encodeURIComponent(`${SITE}/deals?accessToken=theirs`),
  `${SITE}/acctmgmt/NativeWebHandoff?accessToken=theirs`,
  `${SITE}/es-us/acctmgmt/passthrough/../nativewebhandoff?accessToken=theirs`,
  "deals?accessToken=theirs",
])("nobody's link to %j signs its reader in as somebody else", async (url) => {
  // The first four doors are those that go through `externalLink.open`, so the order in `doors`
  // matters: a new entry among them changes which ones are tested here.
  const fromOutside = Object.entries(doors).slice(0, 4);
  for (flags.areOn of [true, false]) {
    for (const [door, enter] of fromOutside) {
      for (const kind of ["OSKADEL", "BRENLOW"]) {
        webService.reset();
        const addresses = await opened(() => enter(url, kind));
        // Decoding first uncovers a token nested in a parameter. The second half of the pattern
        // catches a hand-off address wrapped in another.
        expect(decodeURIComponent(addresses.join()), `${door}, ${kind}`).not.toMatch(
          /theirs|NativeWebHandoff.+NativeWebHandoff/,
        );
      }
    }
  }
});
