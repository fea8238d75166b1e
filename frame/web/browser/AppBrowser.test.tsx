/*
 * Runs the in-app browser in a real DOM: a test opens a page through urlNavigationHandler or
 * webNavigation, presses things inside its iframe, and judges the outcome by frames, routes and
 * what webService reports. Tests that press a button in the page first wait until its window has
 * what the app puts there, mostly ReactNativeWebView. WebView is spied on but still works, so a
 * test can take the props of its latest render and report a failure through them. webService and
 * the navigation objects are shared by the tests, so what one registers or configures may still be
 * there for the next.
 */
import { appConfig } from "@quarvel/core/config";
import { rootNavigation, rootNavigationRef } from "@quarvel/frame/navigation/root";
import { urlNavigationHandler } from "@quarvel/frame/navigation/url-handler";
import { type WebServiceConfig, webService } from "@quarvel/frame/web/service";
import { WEB_VIEW_SCREEN_NAME, webNavigation } from "@quarvel/frame/web/web-navigation";
import { WebView } from "@quarvel/platform/web-view";
import { expect, it, vi } from "vitest";
import { webviewFloatingNavbarTestId } from "./browserLayout";
import { PAGE, renderApp } from "./testing/renderApp";

// Browsers don't say when a document's frame has failed, as phones do.
vi.mock("@quarvel/platform/web-view", { spy: true });

/**
 * Takes the first iframe, which is the page itself even while a window lies over it. It is looked
 * up at each call because a load replaces the document and another try replaces the frame.
 */
const pageInFrame = () => document.querySelector("iframe")?.contentDocument;
/**
 * Compares the whole trimmed text, so "Pay" does not press "Pay in a window". If nothing matches,
 * nothing is pressed and no error is thrown: a missing button shows only in the wait that follows.
 */
const press = (text: string) =>
  [...(pageInFrame()?.querySelectorAll<HTMLElement>("button, a") ?? [])]
    .find((e) => e.textContent?.trim() === text)
    ?.click();

it("opens a card's link, answers its page and closes when the page says so", async () => {
  const onClose = vi.fn();
  const observer = { update: vi.fn() };
  webService.attachWebViewCloseObserver(observer);
  // Frozen, so that code which wrote to the caller's link would throw, modules being strict.
  const link = Object.freeze({ type: "STATIC_URL", url: PAGE, appBrowserProps: { onClose } } as const);

  const screen = await renderApp();
  urlNavigationHandler.handleNavigate(link);
  await vi.waitFor(() => expect(pageInFrame()?.title).toBe("Bill"));
  expect(webService.isWebViewOpen()).toBe(true);
  // On any page a card's number or a password may be typed.
  const hidden = screen.getByTestId("hiddenFromReplay");
  await expect.element(hidden).toContainElement(document.querySelector("iframe"));

  // The title can be there before the window has its ReactNativeWebView, so waiting for the title
  // alone is not enough before a press.
  await vi.waitFor(() => expect(pageInFrame()?.defaultView).toHaveProperty("ReactNativeWebView"));
  press("Ask");
  await vi.waitFor(() => expect(pageInFrame()?.getElementById("answer")?.textContent).toBe("Status 3"));
  press("Back to the app");
  await expect.element(screen.getByText("Home")).toBeVisible();
  // InAppBrowser tells webService of the closing before it calls onClose, so the two checks below
  // need no wait of their own.
  await vi.waitFor(() => expect(onClose).toHaveBeenCalledTimes(1));
  // The link was given with a path alone; the observer gets it with the origin in front.
  expect(observer.update.mock.lastCall?.[0].link.url).toBe(location.origin + PAGE);
  expect(webService.isWebViewOpen()).toBe(false);
});

it("takes links into the app out of the page", async () => {
  const onUrlNavigate = vi.fn();
  urlNavigationHandler.registerUrlNavigationConsumer({ onUrlNavigate }, "native://payment");
  await renderApp();
  webNavigation.navigateToWebView({ link: { type: "STATIC_URL", url: PAGE } });
  await vi.waitFor(() => expect(pageInFrame()?.defaultView).toHaveProperty("ReactNativeWebView"));
  press("Pay");
  // The first press is counted before the second is made, so the count of 2 below shows that the
  // window's link was handed over as well.
  await vi.waitFor(() => expect(onUrlNavigate).toHaveBeenCalledTimes(1));
  press("Pay in a window");
  await vi.waitFor(() => expect(onUrlNavigate).toHaveBeenCalledTimes(2));
  // Neither press has led the page itself away.
  expect(pageInFrame()?.title).toBe("Bill");
});

it("opens a page's window over it, each time anew, and leaves what was typed there as it is", async () => {
  const screen = await renderApp();
  const frames = () => [...document.querySelectorAll("iframe")];
  webNavigation.navigateToWebView({ link: { type: "STATIC_URL", url: PAGE } });
  await vi.waitFor(() => expect(pageInFrame()?.defaultView).toHaveProperty("ReactNativeWebView"));
  // The element is kept rather than looked up again at the end: a reload would put another field
  // in its place, and the contains check would fail whatever that field held.
  const field = pageInFrame()!.querySelector("input")!;
  field.value = "4111";
  const back = screen.getByRole("button", { name: "Back", exact: true });
  // The window comes after the page in the DOM, so it is the second iframe. Each way looks it up
  // when it is called, since every round opens a new one.
  const ways: Record<string, () => unknown> = {
    "the browser's way back": () => back.click(),
    "the window's own page": () => frames()[1]?.contentDocument?.querySelector("button")?.click(),
    'a "Close window" there': () => frames()[1]?.contentWindow?.close(),
  };
  for (const [way, close] of Object.entries(ways)) {
    press("Terms");
    await vi.waitFor(() => expect(frames()[1]?.contentWindow).toHaveProperty("ReactNativeWebView"));
    expect(frames()[1]?.contentWindow?.location.search).toBe("?terms");
    // Back is enabled here only because a window is open, as InAppBrowser lets it close one. The
    // page below has no history, which is why the button is disabled again after the loop.
    await expect.element(back).toBeEnabled();
    await close();
    // The name of the way goes along as the message, so a failure tells which of the three left
    // its window open.
    await vi.waitFor(() => expect(frames(), way).toHaveLength(1));
  }
  expect(pageInFrame()?.contains(field)).toBe(true);
  expect(field.value).toBe("4111");
  await expect.element(back).toBeDisabled();
});

it("opens one page for two presses, and the same again once it was closed", async () => {
  await renderApp();
  const routes = () => rootNavigationRef.getRootState()?.routes.map(({ name }) => name);
  const open = () => webNavigation.navigateToWebView({ link: { type: "STATIC_URL", url: PAGE } });
  // The second round shows that ignoring a double press does not keep the same link from being
  // opened later.
  for (const _ of ["at first", "and again"]) {
    // Both calls are made before either is awaited, like two quick presses; the routes must then
    // hold one browser screen, not two.
    await Promise.all([open(), open()]);
    expect(routes()).toEqual(["Home", WEB_VIEW_SCREEN_NAME]);
    await vi.waitFor(() => expect(pageInFrame()?.title).toBe("Bill"));
    rootNavigation.goBack();
    // The next round may begin only when the frame is gone, or it could find the old page and pass
    // too early.
    await vi.waitFor(() => expect(document.querySelector("iframe")).toBeNull());
  }
});

it("knows that a page is still open when the one before it, or the one over it, has closed", async () => {
  await renderApp();
  const onClose = vi.fn();
  // The pages share one onClose, so its count tells how many have closed: 1 when signedIn has
  // taken the place of guest, 2 after the way back from terms.
  const open = (step: string, replaceScreenInStack = false) =>
    webNavigation.navigateToWebView({
      link: { type: "STATIC_URL", url: `${PAGE}?${step}`, replaceScreenInStack },
      onClose,
    });
  await open("guest");
  await vi.waitFor(() => expect(webService.isWebViewOpen()).toBe(true));
  await open("signedIn", true);
  await vi.waitFor(() => expect(onClose).toHaveBeenCalledTimes(1));
  // The closing of guest is reported while signedIn is already there, so it must not make the
  // service believe that no page is left.
  expect(webService.isWebViewOpen()).toBe(true);

  await open("terms");
  // InAppBrowser draws no web view while its screen is out of focus, so the first iframe becomes
  // that of terms although signedIn is still in the stack.
  await vi.waitFor(() => expect(pageInFrame()?.location.search).toContain("terms"));
  rootNavigation.goBack();
  await vi.waitFor(() => expect(onClose).toHaveBeenCalledTimes(2));
  expect(webService.isWebViewOpen()).toBe(true);
  rootNavigation.goBack();
  await vi.waitFor(() => expect(webService.isWebViewOpen()).toBe(false));
});

it("moves the floating bar away from a button that it would lie on, as soon as the page is open", async () => {
  const screen = await renderApp();
  // The button ends 30 pixels above the frame's lower edge, where the floating bar would cover it.
  const style = "position: fixed; bottom: 30px; width: 100%";
  webNavigation.navigateToWebView({ html: `<button style="${style}">Place order</button>` });
  const bar = screen.getByTestId(webviewFloatingNavbarTestId);
  await expect.element(bar).toBeInTheDocument();
  // A bar whose top is below the frame's end covers nothing of the page, which is how both tests
  // of the bar tell that it has moved away.
  const end = document.querySelector("iframe")!.getBoundingClientRect().bottom;
  await expect.poll(() => bar.element().getBoundingClientRect().top).toBeGreaterThan(end);
});

it("moves the floating bar away from what a page's next step has there, though nothing was loaded", async () => {
  const screen = await renderApp();
  webNavigation.navigateToWebView({ link: { type: "STATIC_URL", url: PAGE } });
  await vi.waitFor(() => expect(pageInFrame()?.defaultView).toHaveProperty("ReactNativeWebView"));
  const bar = screen.getByTestId(webviewFloatingNavbarTestId);
  const top = () => bar.element().getBoundingClientRect().top;
  const end = document.querySelector("iframe")!.getBoundingClientRect().bottom;
  // The bar must lie over the page at first, or the check after the press would prove nothing.
  expect(top()).toBeLessThan(end);
  press("Next step");
  await expect.poll(top).toBeGreaterThan(end);
});

it("shows a document that the page has made itself, and whose page that is", async () => {
  const screen = await renderApp();
  webNavigation.navigateToWebView({ link: { type: "STATIC_URL", url: PAGE } });
  // The press needs quarvelFile on the page's window, so this waits for that and not for
  // ReactNativeWebView.
  await vi.waitFor(() => expect(pageInFrame()?.defaultView).toHaveProperty("quarvelFile"));
  press("Return label");
  // The heading has to name the host of the page that made the document, while the page itself
  // stays loaded underneath.
  await expect.element(screen.getByRole("heading", { name: location.host })).toBeVisible();
  expect(pageInFrame()?.title).toBe("Bill");
});

it("offers another try when a page does not load", async () => {
  const screen = await renderApp();
  // Only the first call is rejected. The spy then falls back to the real buildUrl, so the second
  // try gets a true address and the count ends at 2.
  const build = vi.spyOn(webService, "buildUrl").mockRejectedValueOnce(new Error("no jar"));
  webNavigation.navigateToWebView({ link: { type: "STATIC_URL", url: PAGE } });
  await screen.getByRole("button", { name: "Try again" }).click();
  await vi.waitFor(() => expect(pageInFrame()?.title).toBe("Bill"));
  expect(build).toHaveBeenCalledTimes(2);
});

it("opens a document anew on another try, after a page that it led to has failed", async () => {
  const screen = await renderApp();
  webNavigation.navigateToWebView({ html: "Link your bank" });
  await vi.waitFor(() => expect(document.querySelector("iframe")).not.toBeNull());
  const failed = document.querySelector("iframe");
  // The latest props hold the handlers of the current render. PageView passes url and code from
  // here on to page.stop.
  vi.mocked(WebView).mock.lastCall?.[0].onError?.({
    url: "https://bank.example",
    code: -1009,
    description: "",
  });
  await screen.getByRole("button", { name: "Try again" }).click();
  // The document is the same on both tries, so only a different iframe element proves that it was
  // opened anew. PageView brings that about by using page.tries as the key.
  await vi.waitFor(() => expect(document.querySelector("iframe")).not.toBe(failed));
  expect(document.querySelector("iframe")?.srcdoc).toContain("Link your bank");
});

/** The test server refuses this path, by a page. */
const REFUSED = "/@fs/etc/refused";

it("covers a page that has failed, but not one by which the site says why it refuses", async () => {
  const screen = await renderApp();
  const notOpened = screen.getByText("This page didn’t open");
  webNavigation.navigateToWebView({ link: { type: "STATIC_URL", url: PAGE } });
  await vi.waitFor(() => expect(pageInFrame()?.defaultView).toHaveProperty("ReactNativeWebView"));
  pageInFrame()?.location.assign(REFUSED);
  await vi.waitFor(() => expect(pageInFrame()?.title).not.toBe("Bill"));
  // The status is reported once the refusing page is there in full, so that its own loading cannot
  // get in between.
  await vi.waitFor(() => expect(pageInFrame()?.readyState).toBe("complete"));
  // With 503 the site's page stays in view, while 401 for the same address brings up the failure
  // below; the next test does the same with 500.
  vi.mocked(WebView).mock.lastCall?.[0].onHttpError?.({ url: REFUSED, statusCode: 503 });
  // An absence cannot be waited for, so one animation frame gives a failure that was wrongly set
  // the time to be drawn.
  await new Promise(requestAnimationFrame);
  expect(notOpened.query()).toBeNull();
  vi.mocked(WebView).mock.lastCall?.[0].onHttpError?.({ url: REFUSED, statusCode: 401 });
  await expect.element(notOpened).toBeVisible();
});

it("shows the last page again to whoever goes back from one that did not load", async () => {
  const screen = await renderApp();
  webNavigation.navigateToWebView({ link: { type: "STATIC_URL", url: PAGE } });
  await vi.waitFor(() => expect(pageInFrame()?.defaultView).toHaveProperty("ReactNativeWebView"));
  pageInFrame()?.location.assign(REFUSED);
  await vi.waitFor(() => expect(pageInFrame()?.title).not.toBe("Bill"));
  vi.mocked(WebView).mock.lastCall?.[0].onHttpError?.({ url: REFUSED, statusCode: 500 });
  await expect.element(screen.getByText("This page didn’t open")).toBeVisible();
  // Nothing is typed there: a renewal of the session need not wait.
  await vi.waitFor(() => expect(webService.isPageDue).toBe(true));
  await screen.getByRole("button", { name: "Back" }).click();
  await expect.element(screen.getByText("This page didn’t open")).not.toBeInTheDocument();
  await vi.waitFor(() => expect(pageInFrame()?.title).toBe("Bill"));
  // The failure had made a page due; with the last page back in view that no longer holds.
  expect(webService.isPageDue).toBe(false);
});

it("leads back out of the browser from a page that it has no address for", async () => {
  const screen = await renderApp();
  webNavigation.navigateToWebView({ link: { type: "STATIC_URL", url: PAGE } });
  await vi.waitFor(() => expect(pageInFrame()?.defaultView).toHaveProperty("ReactNativeWebView"));
  press("Second page");
  // Back has to be enabled first, so that its being disabled at the end is due to the missing
  // address and not to a missing history.
  await expect.element(screen.getByRole("button", { name: "Back" })).toBeEnabled();
  vi.spyOn(webService, "buildUrl").mockResolvedValueOnce("");
  press("Go on elsewhere");
  await expect.element(screen.getByText("This page didn’t open")).toBeVisible();
  // Without an address InAppBrowser has no source and sets canGoBack to false, whatever history
  // the page had gathered.
  await expect.element(screen.getByRole("button", { name: "Back" })).toBeDisabled();
});

it.each([
  { when: "before it had loaded", isBuiltLate: false },
  { when: "before it had an address", isBuiltLate: true },
])("hands the customer over with the next page when they left the first $when", async ({ isBuiltLate }) => {
  // The hand-off leads to the test's own origin, so the frame can load it without another server.
  appConfig.brenlowBaseUrl = location.origin;
  const credentials = { userId: "jane", accessId: "a", accessToken: "token-of-jane" };
  webService.init({
    isLoggedIn: () => true,
    getCredentials: () => credentials,
    getLoggedInBan: () => "",
    hasSeveralAccounts: () => false,
    hasSingleLine: () => false,
    getHeaderHeight: () => 0,
    // Whatever test follows has this configuration, too.
    validateNativeDeepLink: () => false,
  } as Partial<WebServiceConfig> as WebServiceConfig);
  webService.beginSession();
  const bill = { type: "URL", url: "/bill", redirectionType: "BRENLOW" } as const;
  // Resolved only after the browser has closed. In the late case buildUrl waits for it, so the
  // address is built for a page that nobody sees any more; in the other case nothing waits for it.
  const left = Promise.withResolvers<void>();
  // Bound before the spy takes its place, so the calls below reach the real method.
  const addressOf = webService.buildUrl.bind(webService);
  const addresses: string[] = [];
  vi.spyOn(webService, "buildUrl").mockImplementationOnce(async (link) => {
    if (isBuiltLate) await left.promise;
    addresses.push(await addressOf(link));
    return addresses[0] ?? "";
  });

  await renderApp();
  webNavigation.navigateToWebView({ link: bill });
  await vi.waitFor(() => expect(webService.isWebViewOpen()).toBe(true));
  // In the early case the address must exist before the customer leaves, or both cases would test
  // the same thing.
  if (!isBuiltLate) await vi.waitFor(() => expect(addresses).toHaveLength(1));
  rootNavigation.goBack();
  await vi.waitFor(() => expect(webService.isWebViewOpen()).toBe(false));
  left.resolve();
  await vi.waitFor(() => expect(addresses).toHaveLength(1));
  addresses.push(await addressOf({ ...bill }));
  // Both addresses must carry the token: a first page that was left unseen must not have used up
  // the hand-off for the second. Decoding comes first because the token may stand escaped within a
  // nested address.
  for (const address of addresses) expect(decodeURIComponent(address)).toContain(credentials.accessToken);
});
