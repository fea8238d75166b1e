/*
 * Plays the phone's part: a mock that draws nothing stands for the web view, and the tests call
 * the handlers that the browser last gave it, as a phone does on a request, a load or a download.
 * The outcome is read from the routes, from the source of the newly drawn view, or from the
 * screen. Each test gets its browser from openPage, on top of Home.
 */
import { rootNavigation, rootNavigationRef } from "@quarvel/frame/navigation/root";
import { urlNavigationHandler } from "@quarvel/frame/navigation/url-handler";
import { WEB_VIEW_SCREEN_NAME, webNavigation } from "@quarvel/frame/web/web-navigation";
import { WebView } from "@quarvel/platform/web-view";
import { expect, it, vi } from "vitest";
import { PAGE, renderApp } from "./testing/renderApp";

// A page that says what phones say of theirs, and when.
vi.mock("@quarvel/platform/web-view", () => ({ WebView: vi.fn(() => null) }));

/**
 * Read anew at each call, since a handler kept from an earlier render may hold that render's
 * state. After mockClear there is no last call, so wait for a render first.
 */
const view = () => vi.mocked(WebView).mock.lastCall![0];
const OURS = location.origin + PAGE;
const at = (url: string, loading = false) => ({
  ...{ url, loading, title: "" },
  ...{ canGoBack: true, canGoForward: false },
});

async function openPage() {
  // Calls from an earlier test would end the wait below before this browser is drawn.
  vi.mocked(WebView).mockClear();
  const screen = await renderApp();
  webNavigation.navigateToWebView({ link: { type: "STATIC_URL", url: PAGE } });
  await vi.waitFor(() => expect(WebView).toHaveBeenCalled());
  return screen;
}

it("leaves no browser behind whose first page has led into the app", async () => {
  const onUrlNavigate = () => rootNavigation.push("Home");
  urlNavigationHandler.registerUrlNavigationConsumer({ onUrlNavigate }, "native://payment");
  await openPage();
  const request = { url: "native://payment", isTopFrame: true, isClick: false, loading: true };
  // False keeps the web view from loading the address itself. No load has ended here, so the
  // browser goes from between the two Homes.
  expect(view().onShouldStartLoad?.(request)).toBe(false);
  const routes = () => rootNavigationRef.getRootState()?.routes.map(({ name }) => name);
  await vi.waitFor(() => expect(routes()).toEqual(["Home", "Home"]));
});

it("leads back out of the app's page by a second Back where a white page was touched before it led there", async () => {
  const onUrlNavigate = () => rootNavigation.push("Home");
  urlNavigationHandler.registerUrlNavigationConsumer({ onUrlNavigate }, "native://fiber");
  await openPage();
  const routes = () => rootNavigationRef.getRootState()?.routes.map(({ name }) => name);
  const leadTo = (url: string, isClick: boolean) =>
    view().onShouldStartLoad?.({ url, isTopFrame: true, isClick, loading: true });
  // The click alone keeps the browser among the routes, although no load has ended.
  leadTo("native://fiber", true);
  await vi.waitFor(() => expect(routes()).toEqual(["Home", WEB_VIEW_SCREEN_NAME, "Home"]));
  vi.mocked(WebView).mockClear();
  rootNavigation.goBack();
  await vi.waitFor(() => expect(WebView).toHaveBeenCalled());
  // Web views ask twice, so the same address counts once within a second.
  leadTo("native://fiber?again", false);
  // Nothing was pressed since the return, so now the browser goes and one Home lies on the other.
  await vi.waitFor(() => expect(routes()).toEqual(["Home", "Home"]));
});

it("leaves no browser behind whose only page was a file that the phone has taken", async () => {
  await openPage();
  view().onDownload?.(`${location.origin}/bill.pdf`);
  await vi.waitFor(() =>
    expect(rootNavigationRef.getRootState()?.routes.map(({ name }) => name)).toEqual(["Home"]),
  );
});

it("comes back at the page that was reached, and never at a service to which that has led", async () => {
  await openPage();
  const goAwayAndBack = async () => {
    rootNavigation.push("Home");
    await vi.waitFor(() => expect(rootNavigationRef.getCurrentRoute()?.name).toBe("Home"));
    vi.mocked(WebView).mockClear();
    rootNavigation.goBack();
    await vi.waitFor(() => expect(WebView).toHaveBeenCalled());
    return view().source;
  };
  view().onNavigation?.(at(`${OURS}?step=2`));
  // Each attempt of waitFor makes the whole trip again, so goAwayAndBack has to end with the
  // browser in front.
  await vi.waitFor(async () => expect(await goAwayAndBack()).toEqual({ uri: `${OURS}?step=2` }));
  view().onNavigation?.(at(`${location.origin}/msapi/v1/change-password`));
  expect(await goAwayAndBack()).toEqual({ uri: `${OURS}?step=2` });
});

it("names a foreign page until one of the carrier is there, not as soon as that is asked for", async () => {
  const screen = await openPage();
  const bar = screen.getByText("This page is from another site");
  view().onNavigation?.(at("https://partner.example"));
  await expect.element(bar).toBeVisible();
  view().onNavigation?.(at(OURS));
  // Still loading, so this names no page; the call below, with loading false, does.
  view().onLoadEnd?.(at(OURS, true));
  await expect.element(screen.getByRole("button", { name: "Back" })).toBeEnabled();
  await expect.element(bar).toBeVisible();
  view().onLoadEnd?.(at(OURS));
  await expect.element(bar).not.toBeInTheDocument();
});
