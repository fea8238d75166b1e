import { appConfig } from "@quarvel/core/config";
import { featureFlagsManager } from "@quarvel/core/flags";
import { logger } from "@quarvel/core/logger";
import { cookieService, network } from "@quarvel/core/network";
import { type LinkDescriptor, LinkType } from "@quarvel/frame/navigation/links";
import { setCurrentDeviceInFocusIfNeeded } from "@quarvel/frame/web/in-focus";
import type { RedirectionType } from "@quarvel/frame/web/types";
import { afterEach, beforeEach, expect, it, vi } from "vitest";
import { type WebServiceConfig, webService } from ".";

const { language } = vi.hoisted(() => ({ language: { isSpanish: false } }));
vi.mock("@quarvel/core/i18n", async (original) => ({
  ...(await original<typeof import("@quarvel/core/i18n")>()),
  isCurrentLanguageSpanish: () => language.isSpanish,
  getCurrentLanguage: () => (language.isSpanish ? "es" : "en"),
}));
vi.mock("@quarvel/frame/navigation/root", () => ({ rootNavigation: {} }));
vi.mock("@quarvel/platform/permissions", () => ({ permission: { check: async () => "granted" } }));

const showToast = vi.hoisted(() => vi.fn());
vi.mock("@quarvel/ui/library/toast", () => ({ showToast, ToastIconType: {} }));

const SITE = "https://www.quarvel.example";
const LINE = { ban: "1", ctn: "5" };
const TOKEN = "token-of-jane";
let isLoggedIn = true;
let hasSeveralAccounts = false;
let hasSingleLine = false;
let flags: string[] = [];

beforeEach(() => {
  appConfig.brenlowBaseUrl = SITE;
  appConfig.norvoUrl = "https://m.quarvel.example";
  appConfig.deviceToken = "push-token";
  isLoggedIn = true;
  hasSeveralAccounts = false;
  hasSingleLine = false;
  flags = ["SVC_DEEPLINK_QUESTION_MARK_FIX"];
  language.isSpanish = false;
  vi.spyOn(featureFlagsManager, "getFeatureFlag").mockImplementation((key) => flags.includes(key));
  vi.spyOn(cookieService, "get").mockResolvedValue("");
  webService.init({
    isLoggedIn: () => isLoggedIn,
    getCredentials: () => ({ userId: "jane", accessId: "a", accessToken: TOKEN, accountType: "consumer" }),
    getLoggedInBan: () => "1",
    hasSeveralAccounts: () => hasSeveralAccounts,
    hasSingleLine: () => hasSingleLine,
  } as WebServiceConfig);
  webService.reset();
  showToast.mockClear();
});
afterEach(() => vi.restoreAllMocks());

const bill = (change: Partial<LinkDescriptor> = {}): LinkDescriptor => ({
  type: LinkType.URL,
  redirectionType: "BRENLOW",
  url: "/bill",
  ...change,
});
const unwrapped = async (link: LinkDescriptor) => {
  const address = await webService.buildUrl(link);
  return new URL(address).searchParams.get("target") ?? address;
};

it("signs the web site in with the first address of a session and with no later one", async () => {
  const [first, second] = await Promise.all([unwrapped(bill()), unwrapped(bill())]);
  expect(first).toMatch(`${SITE}/acctmgmt/NativeWebHandoff?loginId=jane&`);
  expect(first).toContain(`&url=${encodeURIComponent(`${SITE}/bill`)}&accessToken=${TOKEN}`);
  expect(second).toMatch(`${SITE}/bill?adobe_mc=`);

  expect(await unwrapped(bill({ alwaysUseFirstTimeUrl: true }))).toContain(TOKEN);
  webService.reset();
  expect(await unwrapped(bill())).toContain(TOKEN);
});

it.each<{ kind: RedirectionType; spanish: boolean; url?: string; start: string }>([
  {
    kind: "CASPERY",
    spanish: false,
    start: "https://m.quarvel.example/myquarvel/index-native.html#/CASPERYMain?",
  },
  {
    kind: "CASPERY",
    spanish: true,
    start: "https://m.quarvel.example/myquarvel/index-native.html#/CASPERYMain?",
  },
  { kind: "AEM", spanish: true, start: "https://m.quarvel.example/es-us/my/#/CASPERYMain?" },
  { kind: "BRENLOW", spanish: true, start: `${SITE}/es-us/acctmgmt/NativeWebHandoff?` },
  { kind: "OSKADEL", spanish: false, url: "/acctmgmt/orders", start: `${SITE}/acctmgmt/orders?loginId=` },
  { kind: "MFE", spanish: true, url: "/acctmgmt/orders", start: `${SITE}/es-us/acctmgmt/orders?loginId=` },
  // A page that the app does not name itself, and one to which a link adds something.
  { kind: "OSKADEL", spanish: false, start: `${SITE}/acctmgmt/NativeWebHandoff?loginId=` },
  {
    kind: "MFE",
    spanish: false,
    url: "/acctmgmt/orders?next=x",
    start: `${SITE}/acctmgmt/NativeWebHandoff?loginId=`,
  },
])(
  "$kind begins its session for $url at $start (Spanish: $spanish)",
  async ({ kind, spanish, start, url = "/bill" }) => {
    language.isSpanish = spanish;
    const address = await unwrapped(bill({ redirectionType: kind, url }));
    expect(address.slice(0, start.length)).toBe(start);
    expect(address).toContain(`lang=${spanish ? "ES" : "EN"}`);
    expect(address.includes(TOKEN)).toBe(kind !== "CASPERY" && kind !== "AEM");
  },
);

it("leads to the same Spanish page, query and anchor with the first address and with later ones", async () => {
  language.isSpanish = true;
  flags.push("SVC_HANDLE_BRENLOW_AS_OSKADEL");
  const link = () => bill({ url: `${SITE}/bill?a=1#late`, queryParams: "b=2" });
  const first = new URL(await unwrapped(link()));
  expect(first.searchParams.get("url")).toBe(`${SITE}/es-us/bill?a=1&b=2#late`);
  expect(await unwrapped(link())).toMatch(
    /^https:\/\/www\.quarvel\.example\/es-us\/bill\?a=1&b=2&adobe_mc=.*#late$/,
  );
});

it.each([
  "https://shop.partner.example/cart",
  "https://quarvel.example.evil.example/bill",
  "https://evil.example/?next=quarvel.example",
])("opens %s at its plain address, and keeps the hand-off for the carrier", async (url) => {
  for (const redirectionType of ["OSKADEL", "BRENLOW"] as const)
    expect(await webService.buildUrl(bill({ redirectionType, url }))).toBe(url);
  expect(await unwrapped(bill())).toContain(TOKEN);
});

it.each([
  { page: "another host of the carrier", url: "https://forum.quarvel.example/x", opens: true },
  { page: "a host behind a backslash", url: `${SITE}\\@evil.example/`, opens: false },
  { page: "an address with a user name", url: "https://evil.example@www.quarvel.example/", opens: false },
])("gives no token to $page", async ({ url, opens }) => {
  const address = await webService.buildUrl(bill({ redirectionType: "MFE", url }));
  expect(address.split("?")[0]).toBe(opens ? url : "");
  expect(address).not.toContain(TOKEN);
});

it.each([
  { url: "/msapi/myquarvel-native-experience/v1/domivo/restart-network" },
  { type: LinkType.ASSET, url: `${SITE}/msapi/v1/x` },
  { type: LinkType.ACTION, url: undefined, action: "../../msapi/v1/x" },
  { queryParams: "next=%2Fmsapi%2Fv1%2Fx" },
] as const)("opens no page for a link to a service, %o, and signs the next page in", async (link) => {
  expect(await webService.buildUrl(bill(link))).toBe("");
  expect(await unwrapped(bill())).toContain(TOKEN);
});

it("lets a link's parameters say nothing that the hand-off says", async () => {
  const link = bill({ queryParams: "url=//evil.example&%61ccessToken=theirs&cid=mail" });
  const { searchParams } = new URL(await unwrapped(link));
  expect(searchParams.getAll("accessToken")).toEqual([TOKEN]);
  expect(searchParams.getAll("url")).toEqual([`${SITE}/bill?cid=mail`]);
  expect(searchParams.get("cid")).toBe("mail");
});

it("writes neither tokens nor queries into the log", async () => {
  const lines = (["debug", "info", "warn", "error"] as const).map((level) => vi.spyOn(logger, level));
  await webService.buildUrl(bill({ url: `${SITE}/bill?secret=1`, queryParams: "code=secret" }));
  const written = JSON.stringify(lines.flatMap((line) => line.mock.calls));
  expect(written).toContain("WebService buildUrl result");
  expect(written).not.toMatch(/token-of-jane|push-token|secret/);
});

it("hands over at the next page when the first could not be built, or nobody was signed in yet", async () => {
  vi.spyOn(cookieService, "get").mockRejectedValueOnce(new Error("no jar"));
  await expect(webService.buildUrl(bill())).rejects.toThrow("no jar");
  isLoggedIn = false;
  await webService.buildUrl(bill());
  isLoggedIn = true;
  expect(await unwrapped(bill())).toContain(TOKEN);
});

it("leads one address of a session through the login platform, the passcode page never", async () => {
  const throughPlatform = async (link: LinkDescriptor) =>
    (await webService.buildUrl(link)).startsWith("https://signin.quarvel.example/");
  expect(await throughPlatform(bill({ url: "/pin?passcodeValidated=true" }))).toBe(false);
  expect(await throughPlatform(bill({ type: LinkType.STATIC_URL, url: "https://partner.example" }))).toBe(
    false,
  );
  expect(await throughPlatform(bill())).toBe(true);
  expect(await throughPlatform(bill())).toBe(false);
});

it.each([
  {
    when: "an asset stays as it is",
    link: { type: LinkType.ASSET, url: "https%3A%2F%2Fx.example%2Fa.pdf" },
    is: "https://x.example/a.pdf",
  },
  {
    when: "an action has a page of its own",
    link: { type: LinkType.ACTION, url: undefined, action: "profile" },
    is: `${SITE}/acctmgmt/passthrough/profile?`,
  },
  {
    when: "a moved action without an address too",
    link: { type: LinkType.ACTION, url: undefined, action: "profile", redirectionType: "OSKADEL" },
    is: `${SITE}/acctmgmt/passthrough/profile?`,
  },
  {
    when: "a link's own query comes before the analytics'",
    link: { queryParams: "a=1" },
    is: `${SITE}/bill?a=1&adobe_mc=TS%3D`,
  },
] as const)("$when", async ({ link, is }) => {
  await webService.buildUrl(bill());
  expect(await webService.buildUrl(bill(link))).toMatch(is);
});

it.each([
  { page: "a page about an account", inFocus: { ban: "2" }, told: { ban: "2", ctn: "" } },
  {
    page: "a page about a line",
    inFocus: { ban: "2", ctn: "555.010.0142" },
    told: { ban: "2", ctn: "5550100142" },
  },
  { page: "any other page", told: { ban: "1", ctn: "" } },
  { page: "any other page after a choice", chosen: ["3"], told: { ban: "3", ctn: "" } },
  { page: "any page of another site", url: "https://partner.example", told: undefined },
  { page: "any page of an only account", isOnly: true, told: undefined },
  {
    page: "any other page after the choice of an only account's line",
    isOnly: true,
    chosen: ["1", "5"],
    told: { ban: "1", ctn: "5" },
  },
])("tells the site before $page that it is about $told", async ({ told, chosen, inFocus, isOnly, url }) => {
  const sendRequest = vi.spyOn(network, "sendRequest").mockResolvedValue({ payload: {} });
  hasSeveralAccounts = !isOnly;
  if (chosen) await setCurrentDeviceInFocusIfNeeded(...chosen);
  await webService.buildUrl(bill({ inFocus: { ban: "4", ctn: "4" } }));
  sendRequest.mockClear();

  expect(await webService.buildUrl(bill({ inFocus, ...(url && { url }) }))).not.toBe("");
  expect(sendRequest.mock.calls.map(([, , options]) => options?.bodyParams)).toEqual(told ? [told] : []);
});

it.each([
  { page: "one of several accounts", inFocus: { ban: "2" }, isOnly: false, opens: false, says: false },
  { page: "whatever was chosen", isOnly: false, opens: true, says: false },
  { page: "one of an only account's lines", inFocus: LINE, isOnly: true, opens: true, says: true },
  { page: "an only line", inFocus: LINE, isOnly: true, isOnlyLine: true, opens: true, says: false },
])(
  "while the site can't be told, opens a page about $page: $opens, with a word: $says",
  async ({ inFocus, isOnly, isOnlyLine = false, opens, says }) => {
    const sendRequest = vi.spyOn(network, "sendRequest").mockRejectedValue(new Error("offline"));
    hasSeveralAccounts = !isOnly;
    hasSingleLine = isOnlyLine;
    expect((await webService.buildUrl(bill({ inFocus }))) !== "").toBe(opens);
    expect(sendRequest).toHaveBeenCalledTimes(isOnlyLine ? 0 : 1);
    await vi.dynamicImportSettled();
    expect(showToast.mock.calls.map(([{ title }]) => title)).toEqual(
      says ? ["This page may show another of your lines."] : [],
    );
  },
);
