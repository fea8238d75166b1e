// What Android's web view leaves out or does by itself. iPhones go through the same rules.
import { beforeEach, expect, it, jest } from "@jest/globals";
import { appConfig } from "@quarvel/core/config";
import { store } from "@quarvel/core/store";
import { externalLink, NativeDeepLinksHandler } from "@quarvel/frame/navigation/deep-links";
import { createRootNavigationProxy, navigation, rootNavigationRef } from "@quarvel/frame/navigation/root";
import { createAppStackNavigator } from "@quarvel/frame/navigation/stack";
import { urlNavigationHandler } from "@quarvel/frame/navigation/url-handler";
import { AppBrowser } from "@quarvel/frame/web/browser";
import { type WebServiceConfig, webService } from "@quarvel/frame/web/service";
import { WebView, type WebViewRequest } from "@quarvel/platform/web-view";
import { NavigationContainer, StackActions } from "@react-navigation/native";
import { fireEvent, render, screen, waitFor } from "@testing-library/react-native/pure";
import type { ComponentProps } from "react";
import { Linking, Platform, Text } from "react-native";
import { Provider } from "react-redux";
import { openPages, steps } from "./rig/FakeWebView";
import { outside, siteUrl } from "./rig/outside";
import { settle } from "./rig/settle";

const mockDownload = jest.fn<(url: string) => Promise<string>>();
const mockShare = jest.fn<(content: object) => Promise<boolean>>(async () => true);
// The arrow function looks `mockDownload` up at each call, since the factory can run before that
// constant has its value.
jest.mock("@quarvel/platform/own-files", () => ({ downloadOwnFile: (url: string) => mockDownload(url) }));
jest.mock("@quarvel/platform/share", () => ({ share: (content: object) => mockShare(content) }));

/**
 * Looked up anew each time, as the web view can be replaced during a test. Without one it gives
 * undefined despite the type, and some tests wait for just that.
 */
const view = () => screen.container.queryAll(({ type }) => type === "RNCWebView")[0]!;
/**
 * Fires an event of the web view and hands back its `preventDefault`, by which a test sees whether
 * the app has dealt with an error itself.
 */
const tell = (event: string, nativeEvent: object) => {
  const preventDefault = jest.fn();
  return fireEvent(view(), event, { nativeEvent, preventDefault }).then(() => preventDefault);
};
/**
 * Calls the property directly, because its answer is what counts: true lets the web view load the
 * address, false keeps it where it is.
 */
const asks = (url: string, more = {}): boolean => view().props.onShouldStartLoadWithRequest({ url, ...more });

const TERMS = "https://www.quarvel.example/terms";
const onShouldStartLoad = jest.fn((_request: WebViewRequest) => true);
const onError = jest.fn();
const onLoadStart = jest.fn();

// `clearAllMocks` forgets calls but not return values, so a refusal set by one test has to be
// taken back here. `steps` is shared with the fake web view and is therefore emptied in place.
// Tests of the whole browser render once more, and `screen` then stands for that drawing.
beforeEach(async () => {
  jest.clearAllMocks();
  steps.length = 0;
  onShouldStartLoad.mockReturnValue(true);
  await render(
    <WebView source={{ html: "<p>Terms</p>" }} {...{ onShouldStartLoad, onError, onLoadStart }} />,
  );
});

const isClick = () => onShouldStartLoad.mock.lastCall?.[0].isClick;

it("an address that a page asks for after a touch was pressed, where it leads on to was not", async () => {
  await fireEvent(view(), "touchStart");
  // A load that begins after the touch uses it up, so the request that follows is no click.
  await tell("loadStart", { url: "about:blank", loading: true });
  asks(TERMS);
  expect(isClick()).toBe(false);

  await fireEvent(view(), "touchStart");
  // A frame inside the page asks, not the page itself, so the touch does not make this a click.
  asks(TERMS, { isTopFrame: false });
  expect(isClick()).toBe(false);
  await fireEvent(view(), "touchStart");
  asks(TERMS);
  expect(isClick()).toBe(true);
  // One touch counts for one address. The redirect comes without a new one.
  asks(`${TERMS}/redirected`);
  expect(isClick()).toBe(false);
  // Where the web view itself speaks of a click, no touch is needed.
  asks(TERMS, { navigationType: "click" });
  expect(isClick()).toBe(true);
});

it("a page that was refused too late is left again, one that the app then chose itself is not", async () => {
  onShouldStartLoad.mockReturnValue(false);
  onLoadStart.mockClear();
  asks(TERMS);
  // The load begins although it was refused. It has to be stopped and left again, and the app must
  // not hear of it.
  await tell("loadStart", { url: TERMS, loading: true });
  expect(steps).toEqual(["stopLoading", "goBack"]);
  expect(onLoadStart).not.toHaveBeenCalled();

  // The same address, but now as the source that the app has set. The earlier refusal no longer
  // holds for it, so `steps` keeps the two entries from before.
  await screen.rerender(<WebView source={{ uri: TERMS }} onLoadStart={onLoadStart} />);
  await tell("loadStart", { url: TERMS, loading: true });
  expect(steps).toHaveLength(2);
});

it("a page that leads to a refused address is still there, also after the system has ended it", async () => {
  const start = "https://www.quarvel.example/partners";
  const partner = "https://partner.example/offers";
  const service = "https://www.quarvel.example/msapi/v1/change-password";
  const onNavigation = jest.fn();
  const onLoadEnd = jest.fn();
  await screen.rerender(
    <WebView source={{ uri: start }} {...{ onShouldStartLoad, onNavigation, onLoadEnd }} />,
  );
  // Tells of a load by both events that carry an address. Unless stated otherwise, `loading` is
  // true at the start and false at the end.
  const happens = async (event: "loadStart" | "loadEnd", url: string, loading = event === "loadStart") => {
    await tell(event, { url, loading });
    await fireEvent(view(), "navigationStateChange", { url, loading });
  };
  await happens("loadStart", partner);
  await happens("loadEnd", partner);

  // The phones differ in what they tell about the way to a refused address. An iPhone names a stop
  // on that way before the refusal, Android reports an end for the refused address itself. On
  // both, the last page that the app hears of must remain the partner's.
  if (Platform.OS === "ios") await happens("loadStart", `${TERMS}?then=service`, false);
  onShouldStartLoad.mockReturnValue(false);
  asks(service, Platform.OS === "ios" ? { isTopFrame: true } : {});
  if (Platform.OS === "android") await happens("loadEnd", service);

  expect(onNavigation).toHaveBeenLastCalledWith(expect.objectContaining({ url: partner }));
  expect(onLoadEnd).toHaveBeenLastCalledWith(expect.objectContaining({ url: partner }));
  await fireEvent(view(), Platform.OS === "ios" ? "contentProcessDidTerminate" : "renderProcessGone", {});
  // `onShouldStartLoad` still refuses whatever it is asked. The partner's page is allowed all the
  // same, since it is the one to be brought back; the service stays refused.
  expect([partner, service].map((url) => asks(url))).toEqual([true, false]);
});

it.each([
  { link: "a link that was asked about", isAsked: true },
  { link: "one that was not", isAsked: false },
])(
  "$link is followed once and is no failed page, though the web view cannot load it",
  async ({ isAsked }) => {
    onShouldStartLoad.mockReturnValue(false);
    // Drawing the web view may have asked already; the count below is to start here.
    onShouldStartLoad.mockClear();
    if (isAsked) asks("tel:5550100");
    const preventDefault = await tell("error", { url: "tel:5550100", code: -10, description: "" });
    // Asked about before, the link is not put to the app a second time by the error. Not asked
    // about, it is put to the app by the error itself. Either way that makes one call.
    expect(onShouldStartLoad).toHaveBeenCalledTimes(1);
    expect(onError).not.toHaveBeenCalled();
    expect(preventDefault).toHaveBeenCalled();
    expect(steps).toContain("goBack");
  },
);

it("a file that its page does not show is fetched in the customer's session, else opened outside", async () => {
  const opening = jest.spyOn(Linking, "openURL").mockResolvedValue(true);
  const downloadUrl = "https://files.example/bill";
  mockDownload.mockResolvedValueOnce("file:///cache/own/Bill.pdf");
  await tell("fileDownload", { downloadUrl });
  // The app shares the fetched copy on the phone, not the address on the web.
  expect(mockShare.mock.calls).toEqual([[{ url: "file:///cache/own/Bill.pdf" }]]);
  expect(opening).not.toHaveBeenCalled();

  // If the app can't fetch the file, the address itself goes to the system, and nothing more is
  // shared.
  mockDownload.mockRejectedValueOnce(new Error("Only the page can ask for it"));
  await tell("fileDownload", { downloadUrl });
  expect(opening.mock.calls).toEqual([[downloadUrl]]);
});

const Stack = createAppStackNavigator();

/**
 * Draws the browser as a screen of a real navigator and store. The screen is given as a function
 * so that each test can pass its own page, and `Chat` is there to be laid over it.
 */
async function openBrowser(page: ComponentProps<typeof AppBrowser>) {
  await render(
    <Provider store={store}>
      <NavigationContainer ref={rootNavigationRef}>
        <Stack.Navigator screenOptions={{ headerShown: false }}>
          <Stack.Screen name="InAppBrowser">{() => <AppBrowser {...page} />}</Stack.Screen>
          <Stack.Screen name="Chat">{() => <Text>Chat</Text>}</Stack.Screen>
        </Stack.Navigator>
      </NavigationContainer>
    </Provider>,
  );
  // The web view need not be there with the first drawing, and the helpers above need one.
  await waitFor(() => expect(view()).toBeTruthy());
}

it("a lost connection costs no page that was reached, and iPhones still have it with all that was typed", async () => {
  const isIos = Platform.OS === "ios";
  const [cart, payment] = ["https://www.quarvel.example/buy/cart", "https://www.quarvel.example/buy/payment"];
  await openBrowser({ html: "<p>Cart</p>" });
  await tell("loadStart", { url: cart, loading: true });
  await tell("loadEnd", { url: cart, loading: false });
  // The payment page is the one that fails. An iPhone names the page that is still in sight, the
  // cart, and Android the address that was not reached.
  const preventDefault = await tell("error", { url: isIos ? cart : payment, code: -2, description: "" });
  expect(preventDefault).toHaveBeenCalled();
  const message = () => screen.queryByText("This page didn’t open");
  expect(message()).toBeTruthy();

  steps.length = 0;
  await fireEvent.press(screen.getByText("Try again"));
  // An iPhone still holds the cart, so it is enough to take the message away; a reload would lose
  // what was typed. Android has to load again, and there the message stays until the payment page
  // has arrived.
  expect(steps).toEqual(isIos ? [] : ["reload"]);
  if (!isIos) {
    expect(message()).toBeTruthy();
    await tell("loadStart", { url: payment, loading: true });
    await tell("loadEnd", { url: payment, loading: false });
  }
  expect(message()).toBeNull();
});

it("a file that its page has made itself is shared once the app has asked for it, and none of the phone's", async () => {
  const file = "data:text/calendar;base64,QQ==";
  // The page's answer names the file that it belongs to first, then the content, with a space
  // between them.
  const handOver = (url: string, address: string) =>
    tell("message", { url: "", data: `quarvel-file:${url} ${address}` });
  // Asks for a file as each phone does: an iPhone by a load, which must be refused, Android by a
  // message from the page.
  async function press(url: string) {
    if (Platform.OS === "ios") expect(asks(url, { isTopFrame: true })).toBe(false);
    else await tell("message", { url: "", data: `quarvel-download:${url}` });
  }
  const [visit, trap] = ["blob:https://www.quarvel.example/visit", "blob:https://evil.example/trap"] as const;
  await openBrowser({ html: "<p>Your visit</p>" });
  // Neither of the two answers may be shared. The first comes before anyone has asked for the
  // file, the second names a file of the phone instead of content.
  await handOver(visit, file);
  await press(trap);
  await handOver(trap, "file:///data/user/0/com.quarvel.myquarvel/databases/RKStorage");
  expect(mockShare).not.toHaveBeenCalled();

  await press(visit);
  // The same answer as at the beginning, but now after the request, so it is shared, and just
  // once.
  await handOver(visit, file);
  expect(mockShare.mock.calls).toEqual([[{ url: file }]]);
});

it.each(["loses the connection", "turns out to be a file", "leads into the app"])(
  "a page of the carrier isn't called another site's after a way to one that %s",
  async (end) => {
    const [checkout, partner] = ["https://www.quarvel.example/buy/checkout", "https://partner.example/offer"];
    await openBrowser({ html: "<p>Checkout</p>" });
    const foreignPage = () => screen.queryByText("This page is from another site");
    const at = (url: string, loading: boolean) => ({ url, loading, canGoBack: false, canGoForward: false });
    // The carrier's page is reached as a whole first, so that there is a page to come back to.
    await tell("loadStart", at(checkout, true));
    await tell("loadEnd", at(checkout, false));
    await fireEvent(view(), "navigationStateChange", at(checkout, false));
    expect(foreignPage()).toBeNull();

    // Android tells of the partner's page only once that is there.
    if (Platform.OS === "ios") {
      // An iPhone already names the partner on the way there, so the notice appears and has to go
      // again once the way ends.
      await fireEvent(view(), "navigationStateChange", at(partner, false));
      expect(foreignPage()).toBeTruthy();
    }
    if (end === "loses the connection") {
      // The iPhone's error names the page in sight, Android's the one that failed.
      await tell("error", {
        ...at(Platform.OS === "ios" ? checkout : partner, false),
        code: -2,
        description: "",
      });
      await fireEvent.press(screen.getByText("Try again"));
    } else if (end === "turns out to be a file") await tell("fileDownload", { downloadUrl: partner });
    else asks("native://nowhere", { isTopFrame: true });
    // In all three cases the partner's page never came, and the checkout is what the customer
    // sees.
    await waitFor(() => expect(foreignPage()).toBeNull());
  },
);

it("a page of others can't take the name of a site by only asking for it", async () => {
  const [partner, bank] = ["https://partner.example/offer", "https://bank.example/sign-in"];
  await openBrowser({ html: "<p>Checkout</p>" });
  async function comes(url: string) {
    await tell("loadStart", { url, loading: true });
    await fireEvent(view(), "navigationStateChange", { url, loading: true });
    await tell("loadEnd", { url, loading: false });
  }
  await comes(partner);
  // The bank's address is named without any load having begun, as when a page asks for it and goes
  // nowhere. The partner's name must stay.
  await fireEvent(view(), "navigationStateChange", { url: bank, loading: false });
  expect(screen.getByText("partner.example")).toBeTruthy();
  // Now the bank's page really loads, and the name follows.
  await comes(bank);
  expect(screen.getByText("bank.example")).toBeTruthy();
});

it("a page of others that has not loaded as a whole keeps its name after a way that leads nowhere", async () => {
  const [ours, partner] = ["https://www.quarvel.example/offers", "https://partner.example/offer"];
  const nowhere = "https://nowhere.example/";
  await openBrowser({ html: "<p>Offers</p>" });
  for (const url of [ours, partner]) {
    await tell("loadStart", { url, loading: true });
    await fireEvent(view(), "navigationStateChange", { url, loading: true });
    // The partner's page gets no `loadEnd`: it is in sight, but a part of it is still missing.
    if (url === ours) await tell("loadEnd", { url, loading: false });
  }
  // The way to a third address fails. An iPhone reports that for the partner's page, Android for
  // the address that leads nowhere.
  await tell("error", { url: Platform.OS === "ios" ? partner : nowhere, code: -2, description: "" });
  await fireEvent.press(screen.getByText("Try again"));
  // After the new try the page must not pass for the carrier's, which was the last to load as a
  // whole.
  expect(screen.getByText("partner.example")).toBeTruthy();
});

/** Only iPhones say what has led to a load. */
const asked = (navigationType: string) => (Platform.OS === "ios" ? { isTopFrame: true, navigationType } : {});

const LETTER = `${siteUrl}/mail/v1/links/speed`;
/**
 * Names the screens from the lowest to the topmost; undefined as long as the navigator is not
 * there.
 */
const openScreens = () => rootNavigationRef.getRootState()?.routes.map(({ name }) => name);

/**
 * Stands in for the app's own speed test. It really pushes a screen, so that the tests can see
 * what lies below it. The function is given to `jest.fn` itself and outlasts `clearAllMocks`.
 */
const onUrlNavigate = jest.fn(() => rootNavigationRef.dispatch(StackActions.push("SpeedTestScreen")));
urlNavigationHandler.registerUrlNavigationConsumer({ onUrlNavigate }, "native://speedTest");

/** The browser over a letter, on the way to its link's page. */
async function followLetter() {
  // The first request gets no answer, so the browser stays on its way and the test alone decides
  // which events come next.
  jest.spyOn(outside, "fetch").mockReturnValueOnce(new Promise(() => {}));
  // Set before the address is followed, with no more of the service's settings than the tests here
  // use.
  webService.init({
    isLoggedIn: () => false,
    getHeaderHeight: () => 0,
    validateNativeDeepLink: NativeDeepLinksHandler.validateNativeDeepLink,
    tryNewHandler: externalLink.tryNewHandler,
  } as Partial<WebServiceConfig> as WebServiceConfig);
  navigation.init(createRootNavigationProxy);
  appConfig.mainScreenPresentedAfterLaunch = true;
  await render(
    <Provider store={store}>
      <NavigationContainer ref={rootNavigationRef}>
        <Stack.Navigator screenOptions={{ headerShown: false }}>
          <Stack.Screen name="MessageCenterExpandedViewScreen">{() => <Text>Letter</Text>}</Stack.Screen>
          <Stack.Screen name="InAppBrowser" component={AppBrowser as never} />
          <Stack.Screen name="SpeedTestScreen">{() => <Text>Speed</Text>}</Stack.Screen>
        </Stack.Navigator>
      </NavigationContainer>
    </Provider>,
  );
  // The address goes through the app's own handler, so that the browser opens over the letter as a
  // screen of its own and can be closed again.
  urlNavigationHandler.navigateToURL(LETTER);
  await waitFor(() => expect(view()).toBeTruthy());
}

it.each(["at once", "by a page of its own"])(
  "a letter's tracked link that leads into the app %s opens the app's page once, over no empty browser",
  async (way) => {
    await followLetter();
    // Who waits touches the empty browser, too.
    await fireEvent(view(), "touchStart");
    // In the first case the app's address is asked for before any page has begun, in the second
    // after the letter's address has begun to load.
    if (way !== "at once") await tell("loadStart", { url: LETTER, loading: true });
    // The length of the name keeps the addresses of the two cases apart: 7 and 20.
    const deepLink = `${siteUrl}/acctmgmt/deeplink?action=speedTest&way=${way.length}`;
    for (const _ of ["once", "and again, as web views do"])
      expect(asks(deepLink, asked("other"))).toBe(false);
    // Android reports an end even for the address that was refused. That must not keep the empty
    // browser open.
    if (Platform.OS === "android") await tell("loadEnd", { url: deepLink, loading: false });
    await waitFor(() =>
      expect(openScreens()).toEqual(["MessageCenterExpandedViewScreen", "SpeedTestScreen"]),
    );
    expect(onUrlNavigate).toHaveBeenCalledTimes(1);
  },
);

it("a letter's tracked link that loses the connection on its way is tried again, over no empty page", async () => {
  await followLetter();
  // The method is already spied on, so this is the same spy, which also knows the request made by
  // `followLetter`.
  const fetching = jest.spyOn(outside, "fetch");
  await waitFor(() => expect(fetching).toHaveBeenCalled());
  await tell("loadStart", { url: LETTER, loading: true });
  const next = `${siteUrl}/speed`;
  if (Platform.OS === "android") await tell("loadEnd", { url: next, loading: false });
  // Where Android has followed the redirect, its error names the next address; an iPhone's still
  // names the letter's link.
  const error = { url: Platform.OS === "ios" ? LETTER : next, loading: false, code: -2, description: "" };
  await tell("error", error);
  await tell("loadEnd", error);
  steps.length = 0;
  // Forgets the earlier requests, so that the list below holds what the new try has caused. The
  // new request stays without an answer, too.
  fetching.mockReset().mockReturnValue(new Promise(() => {}));
  await fireEvent.press(screen.getByText("Try again"));
  await settle();
  // Puts both ways of trying again into one list: what the web view was told to do, and which
  // addresses were fetched, without their queries. An iPhone starts from the letter's link again,
  // Android reloads.
  const asksAgain = [...steps, ...fetching.mock.calls.map(([url]) => String(url).split("?")[0])];
  fetching.mockRestore();
  expect(asksAgain).toEqual([Platform.OS === "ios" ? LETTER : "reload"]);
});

it.each([
  { what: "Call", url: "tel:611" },
  { what: "a link into the app", url: `${siteUrl}/acctmgmt/deeplink?action=speedTest&pressed` },
  { what: "a file", url: `${siteUrl}/bills/july.pdf` },
])("a first page that still lacks a picture stays when $what is pressed there", async ({ what, url }) => {
  const opening = jest.spyOn(Linking, "openURL").mockResolvedValue(true);
  mockDownload.mockResolvedValue("file:///cache/own/July.pdf");
  await followLetter();
  // The page has begun but gets no `loadEnd`. It is in sight all the same, so what is pressed
  // there must not close the browser as if it were empty.
  await tell("loadStart", { url: LETTER, loading: true });
  await fireEvent(view(), "touchStart");
  const isAllowed = asks(url, asked("click"));
  // The app takes calls and its own links over and refuses the load. A file is let through, and
  // what it is shows afterwards.
  expect(isAllowed).toBe(what === "a file");
  // An iPhone finds out while loading that it has a file, on Android the page reports it by a
  // message.
  if (isAllowed && Platform.OS === "ios") await tell("fileDownload", { downloadUrl: url });
  else if (isAllowed) await tell("message", { url: "", data: `quarvel-download:${url}` });
  await settle();
  expect(openScreens()).toContain("InAppBrowser");
  expect(opening).toHaveBeenCalledTimes(what === "Call" ? 1 : 0);
  expect(onUrlNavigate).toHaveBeenCalledTimes(what === "a link into the app" ? 1 : 0);
});

it.each([
  {
    when: "the system has ended it",
    renew: () =>
      fireEvent(view(), Platform.OS === "ios" ? "contentProcessDidTerminate" : "renderProcessGone", {}),
  },
  {
    when: "the chat lay over it",
    async renew() {
      rootNavigationRef.dispatch(StackActions.push("Chat"));
      // The web view has to be gone before the chat is closed, as only then a new one is made on
      // the way back.
      await waitFor(() => expect(view()).toBeUndefined());
      rootNavigationRef.dispatch(StackActions.pop());
    },
  },
])("a page that finds no connection after $when is tried again where the customer was", async ({ renew }) => {
  // Another address than the one the browser is opened with, so that the tests below can tell a
  // return to the last page from a return to the first.
  const reached = `${siteUrl}/stores`;
  const fetching = jest.spyOn(outside, "fetch").mockImplementation(async () => new Response("Support"));
  await openBrowser({ link: { type: "STATIC_URL", url: `${siteUrl}/support` } });
  await waitFor(() => expect(openPages.at(-1)?.location.pathname).toBe("/support"));
  const comes = async () => {
    await tell("loadStart", { url: reached, loading: true });
    await fireEvent(view(), "navigationStateChange", { url: reached, loading: true });
    await tell("loadEnd", { url: reached, loading: false });
  };
  await comes();

  const message = () => screen.queryByText("This page didn’t open");
  // The second round begins with the message in sight. The address must have outlasted the first
  // failure, or the browser would go back to `/support`.
  for (const _ of ["once it was there", "while it has not come back"]) {
    // The reset also forgets the calls of the round before, so the address expected below must
    // have been asked for in this one.
    fetching.mockReset().mockRejectedValue(new TypeError("Network request failed"));
    await renew();
    await waitFor(() => expect(fetching.mock.lastCall?.[0]).toBe(reached));
    await waitFor(() => expect(message()).toBeTruthy());
  }

  steps.length = 0;
  // The spy still sets the real timers. It lets the test find the callback that waits for 15
  // seconds and call it at once.
  const timers = jest.spyOn(globalThis, "setTimeout");
  await fireEvent.press(screen.getByText("Try again"));
  expect(steps).toEqual(["reload"]);
  // The page is slow to come.
  timers.mock.calls.find(([, ms]) => ms === 15_000)![0]();
  timers.mockRestore();
  await settle();
  // The page took too long, so the message is back, although the load itself has not failed.
  expect(message()).toBeTruthy();
  await fireEvent.press(screen.getByText("Try again"));
  // An iPhone's view that still loads can't begin anew: it would take the failed page for one in sight.
  expect(steps).toHaveLength(Platform.OS === "ios" ? 1 : 2);
  // The slow page arrives in the end and takes the message away, whichever phone has begun anew.
  await comes();
  expect(message()).toBeNull();
  fetching.mockRestore();
});
