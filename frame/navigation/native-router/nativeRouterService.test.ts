/*
 * Checks which route an address resolves to and what link `buildNavigationLink` makes of that
 * route and its action's answer. The table goes through the real configuration manager, so lookup
 * and scoring run as they do in the app. It is set anew before each test; two tests empty it to
 * see what is known without it.
 */
import { featureFlagsManager } from "@quarvel/core/flags";
import { mobileConfigManager } from "@quarvel/core/mobile-config";
import { NativeUrl } from "@quarvel/core/types";
import { afterEach, beforeEach, expect, it, vi } from "vitest";
import { NativeRouterService } from ".";

vi.mock("@quarvel/frame/navigation/root", () => ({ rootNavigation: {} }));

const SITE = "https://www.quarvel.example";
const to = (nativeUrl: string) => ({ nativeUrl: `native://${nativeUrl}` });

beforeEach(() => {
  // With the flag off, `buildNavigationLink` would return before it looks at any route.
  vi.spyOn(featureFlagsManager, "getFeatureFlag").mockReturnValue(true);
  // The entries are chosen to compete. `/never/b` has a null exact match that must win over the
  // broader `/never`, and the bare site has no path segments, so it scores 0 and never catches an
  // unknown page.
  mobileConfigManager.update({
    nativeRouterSupportedDomains: { "www.quarvel.example": true },
    nativeRouterSupportedURLWithQueryParams: { [`${SITE}/sale?id=1`]: true },
    uriToNativeRouteMapV2: {
      [`${SITE}/exact`]: { exactMatch: to("exact"), prefixMatch: null },
      [`${SITE}/never/b`]: { exactMatch: null },
      [`${SITE}/never`]: { prefixMatch: to("never") },
      [`${SITE}/a/b`]: { prefixMatch: to("literal") },
      [`${SITE}/a/:id`]: { prefixMatch: to("parameter") },
      "https://other.example/:x/twin": { prefixMatch: to("firstTwin") },
      [`${SITE}/twin/:y`]: { prefixMatch: to("secondTwin") },
      [`${SITE}/sale`]: { exactMatch: to("sale"), prefixMatch: null },
      [`${SITE}/sale?id=1`]: { exactMatch: to("saleOne"), prefixMatch: null },
      [`${SITE}/act`]: { exactMatch: { ...to("act"), action: { name: "check", params: { a: 1 } } } },
      [SITE]: { prefixMatch: to("root") },
    },
  });
});
afterEach(() => mobileConfigManager.update({}));

// `/twin/twin` scores 1.5 by both twins, 0.5 + 1 and 1 + 0.5, and the earlier entry of the table
// stays. The host in a key plays no part in that comparison.
it.each([
  { url: "/exact", leadsTo: "exact" },
  { url: "/exact/", leadsTo: "exact" },
  { url: "/exact?from=mail", leadsTo: "exact" },
  { url: "/exact/?from=mail", leadsTo: "exact" },
  { url: "/exact/more", leadsTo: undefined },
  { url: "/never/b", leadsTo: undefined },
  { url: "/never/c", leadsTo: "never" },
  { url: "/a/b/c", leadsTo: "literal", params: {} },
  { url: "/a/x", leadsTo: "parameter", params: { id: "x" } },
  { url: "/a", leadsTo: undefined },
  { url: "/twin/twin", leadsTo: "firstTwin", params: { x: "twin" } },
  { url: "/sale?id=1", leadsTo: "saleOne" },
  { url: "/sale?id=2", leadsTo: "sale" },
  { url: "/constructor", leadsTo: undefined },
])("$url leads to $leadsTo", ({ url, leadsTo, params }) => {
  const match = NativeRouterService.findClosestRouteMatch(SITE + url);
  // For an address without a route `leadsTo && …` is undefined, so the same line checks that
  // nothing was found.
  expect(match?.routeMatch).toEqual(leadsTo && to(leadsTo));
  if (params) expect(match?.params).toEqual(params);
});

it.each(["", "/es-us"])("knows the site's own pages under %o until the table comes", (language) => {
  mobileConfigManager.update({});
  const match = NativeRouterService.findClosestRouteMatch(`${SITE}${language}/acctmgmt/internet`);
  expect(match?.routeMatch.nativeUrl).toBe(NativeUrl.INTERNET_DASHBOARD_PAGE);
});

it("hands a flow what an address names, in either language", () => {
  mobileConfigManager.update({});
  for (const address of ["/internet/fiber/GL4100", "/es-us/internet/fiber/GL4100?from=mail"])
    expect(NativeRouterService.findClosestRouteMatch(SITE + address)).toMatchObject({
      routeMatch: to("fiber"),
      params: { addressId: "GL4100" },
    });
});

it("leaves other hosts and broken addresses to the web", () => {
  // The table has a key on this host, but the host is not among the supported domains. The next
  // address has no host at all and does not parse.
  expect(NativeRouterService.findClosestRouteMatch("https://other.example/exact")).toBeUndefined();
  expect(NativeRouterService.findClosestRouteMatch("/exact")).toBeUndefined();
});

it.each([
  { answer: undefined, link: { url: "native://act", type: "NATIVE", pageParams: {} } },
  {
    answer: { isNativeDest: false, overrideDestRouteUri: `${SITE}/web`, destRouteParams: { b: 2 } },
    link: { url: `${SITE}/web`, type: "URL", pageParams: { b: 2 } },
  },
  { answer: { isNativeDest: false, overrideDestRouteUri: "" }, link: undefined },
  { answer: { navigateToOriginalWebUrl: true }, link: undefined },
  { answer: new Error("refused"), link: undefined },
])("follows what a route's action answers: $answer", async ({ answer, link }) => {
  const triggerAction = vi.fn(async () => {
    // Thrown inside an async function, this reaches the router as a rejected promise, which it
    // answers with the web page.
    if (answer instanceof Error) throw answer;
    return answer;
  });
  // The router is shared between the cases; each registration replaces the previous consumer of
  // `check`.
  NativeRouterService.registerAction({ triggerAction }, ["check"]);
  const incoming = { url: `${SITE}/act`, type: "URL", redirectionType: "MFE" } as const;
  const built = await NativeRouterService.buildNavigationLink(incoming);
  expect(triggerAction).toHaveBeenCalledWith({ actionName: "check", webUrl: incoming.url, params: { a: 1 } });
  // `redirectionType` shows that fields which the route doesn't set are carried over from the
  // incoming link.
  if (link) expect(built).toMatchObject({ ...link, redirectionType: "MFE" });
  else expect(built).toBeUndefined();
});
