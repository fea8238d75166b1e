/*
 * Renders a linkable view, taps it and looks at where the link went: the in-app browser, the
 * native router, another app or the error popup. The shared tap helper replaces both ways out with
 * spies and returns what they received. Each tap must also be reported once and run its follow-up
 * once, even if the link fails.
 */
import { rootNavigation } from "@quarvel/frame/navigation/root";
import { webNavigation } from "@quarvel/frame/web/web-navigation";
import { renderInApp, type Situation } from "@quarvel/testing/screens";
import { Text } from "react-native";
import { afterEach, expect, it, vi } from "vitest";
import { AOLinkingService, type DestLink, deepLinkDomivoNavigation, LinkableView } from ".";

const POPUP = "Something isn't working quite right.";
const STORE = "https://apps.example/domivo";

const spies: { mockRestore(): void }[] = [];
// splice empties the list while handing over its spies, so none is restored again after a later
// test.
afterEach(() => {
  for (const spy of spies.splice(0)) spy.mockRestore();
});

/**
 * Rendering comes first, then the spies, then the tap, so the lists returned hold only what was
 * opened from the tap on.
 */
async function tap(destLink: DestLink, flags?: Situation["flags"]) {
  const analytics = { reportLinkClick: vi.fn() };
  const after = vi.fn();
  const app = await renderInApp(
    <LinkableView
      card={{ name: "OFFER", positionIndex: 3 }}
      {...{ destLink, postOnPressAction: after, aoTemplateCardAnalytics: analytics }}
      clickedItemGblClick={{ linkName: "Offer" }}
    >
      <Text>Offer</Text>
    </LinkableView>,
    { customer: "jane", flags },
  );
  const webView = vi.spyOn(webNavigation, "navigateToWebView").mockResolvedValue();
  const outside = vi.spyOn(AOLinkingService, "openURL").mockResolvedValue();
  spies.push(webView, outside);
  await app.getByRole("link", { name: "Offer" }).click();
  // The follow-up runs last in the handler, so once it has been called the report must already be
  // there.
  await vi.waitFor(() => expect(after).toHaveBeenCalledOnce());
  expect(analytics.reportLinkClick).toHaveBeenCalledExactlyOnceWith({ linkName: "Offer" }, 3);
  return { app, webView: webView.mock.calls.map(([{ link }]) => link), outside: outside.mock.calls.flat() };
}

it.each([
  { link: { href: "buy/phones" }, opens: { url: `${location.origin}/buy/phones` } },
  { link: { href: "/buy/phones" }, opens: { url: `${location.origin}/buy/phones` } },
  {
    link: {
      action_type: "profile",
      qparams: "a=1",
      hand_off_app: "Caspery",
      href: "https://elsewhere.example",
    },
    opens: { action: "profile", queryParams: "a=1", redirectionType: expect.stringMatching(/caspery/i) },
  },
  { link: { action_type: "UrlRedirect", qparams: "to=/deals" }, opens: { action: "UrlRedirect" } },
  { link: { action_type: "UrlRedirect", qparams: "url=/deals?a=1&b=2" }, opens: { url: "/deals?a=1&b=2" } },
])("$link opens in the app's browser", async ({ link, opens }) => {
  // With the flag off everything goes to the web view, and the empty list of links shows that the
  // native router took no part.
  const { app, webView } = await tap(link, { SVC_USE_NATIVE_ROUTER: false });
  expect(webView).toMatchObject([opens]);
  expect(app.links()).toEqual([]);
});

it("with the native router a redirect is decoded and routed", async () => {
  const url = `${location.origin}/deals?a=1`;
  // The address is encoded here and expected decoded below, which only the native router's branch
  // does.
  const link = { action_type: "UrlRedirect", qparams: `url=${encodeURIComponent(url)}` };
  const { app } = await tap(link, { SVC_USE_NATIVE_ROUTER: true });
  expect(app.links()).toMatchObject([{ url }]);
});

// The second link reaches the store because the test system cannot open Domivo's scheme and
// open_nbrowser is set.
it.each([
  { link: { href: STORE }, opens: [STORE] },
  { link: { href: "domivo://cards/wifi", alt_href: STORE, open_nbrowser: "true" }, opens: [STORE] },
])("$link leaves the app", async ({ link, opens }) => {
  expect((await tap(link)).outside).toEqual(opens);
});

// In turn: a feed id that outranks a usable href, an empty href, a native target with a trailing
// path, and an alternative address without open_nbrowser.
it.each([
  { native_feed_refId: "tips", href: STORE },
  { href: "" },
  { href: "native://shopngo/phones" },
  { href: "domivo://cards/wifi", alt_href: STORE },
])("%j opens nothing and says so", async (link) => {
  const { app, webView, outside } = await tap(link);
  await expect.element(app.getByText(POPUP)).toBeVisible();
  expect([...webView, ...outside]).toEqual([]);
  expect(rootNavigation.getCurrentRouteName()).toBe("Start");
});

// Both links are passed, but one call is expected: the web address is dropped at the scheme check.
// The run counts as other than iOS, hence the Android store page.
it("a link into Domivo leads to its store page where it is missing, and no other link does", async () => {
  const open = vi.spyOn(window, "open").mockReturnValue(null);
  spies.push(open);
  deepLinkDomivoNavigation(STORE);
  deepLinkDomivoNavigation("domivo://cards/wifi");
  await vi.waitFor(() =>
    expect(open.mock.calls.map(([url]) => url)).toEqual([expect.stringContaining("domivo/android")]),
  );
});
