// A phone's own ways back, which no browser has: Android's key, and the swipe from an iPhone's edge.
import { beforeEach, expect, it, jest } from "@jest/globals";
import { loginModule } from "@quarvel/frame/login/module";
import { rootNavigation, rootNavigationRef } from "@quarvel/frame/navigation/root";
import { webNavigation } from "@quarvel/frame/web/web-navigation";
import { fireEvent, screen } from "@testing-library/react-native/pure";
import { BackHandler, Dimensions, Platform, ScrollView } from "react-native";
import { control } from "./rig/outside";
import { launch, press, pressAndroidBack, see, until } from "./rig/phone";
import { openTab, signIn, skipFirstRun } from "./steps";

const leaveApp = jest.spyOn(BackHandler, "exitApp").mockReturnValue();

const isOn = (page: string) => until(() => expect(rootNavigation.getCurrentRouteName()).toBe(page));
const isTabShown = (name: string) => until(() => screen.getByRole("tab", { name, selected: true }));
const field = (label: string) => until(() => screen.getByLabelText(label));
/**
 * Counts the map's markers that are raised to zIndex 2. An open store has exactly one, and closing
 * its details must bring the count to 0.
 */
const marked = () =>
  screen.container.queryAll(({ type, props }) => type === "Marker" && props.zIndex === 2).length;

// The first run is skipped and the flags are set before the launch that reads them. Navigation has
// to be ready before a test may navigate, and a customer who is still signed in from an earlier
// test isn't signed in twice.
beforeEach(async () => {
  leaveApp.mockClear();
  skipFirstRun();
  await control("flags", { set: "new" });
  await launch();
  await until(() => expect(rootNavigationRef.isReady()).toBe(true));
  if (!loginModule.isLoggedIn()) await signIn("ravi");
  await see("At a glance");
});

async function openStore() {
  await openTab("Shop");
  rootNavigation.navigate("ShopMakeoverFindStore");
  await fireEvent.changeText(await field("City or ZIP code"), "78704");
  // Takes the store whether it is open or closed at the hour of the run.
  await press(/^Market Street.*(Open|Clos)/);
  await until(() => screen.getByRole("button", { name: "Close store details" }));
  expect(marked()).toBe(1);
}

/**
 * from and to only name the test. open brings the app to the starting place, and isThere runs
 * after the key and has to wait by itself for the outcome.
 */
interface WayBack {
  from: string;
  open(): Promise<unknown>;
  to: string;
  isThere(): Promise<unknown>;
}

const waysBack: WayBack[] = [
  {
    from: "home",
    open: () => isTabShown("Home"),
    to: "out of the app",
    isThere: () => until(() => expect(leaveApp).toHaveBeenCalledTimes(1)),
  },
  { from: "another tab", open: () => openTab("Shop"), to: "home", isThere: () => isTabShown("Home") },
  {
    from: "a store's details",
    open: openStore,
    to: "the list of stores, and marks it no more",
    async isThere() {
      await until(() => expect(screen.queryByRole("button", { name: "Close store details" })).toBeNull());
      await isOn("ShopMakeoverFindStore");
      expect(marked()).toBe(0);
    },
  },
  {
    from: "a tab beside an open store",
    // The store stays open under its own tab. The key must serve the tab in front and lead home,
    // not close details that nobody sees.
    open: () => openStore().then(() => openTab("Devices")),
    to: "home",
    isThere: () => isTabShown("Home"),
  },
  {
    from: "a form that an agent has sent",
    // Without queue and typing time the agent's form comes at once. Nine bare digits are typed,
    // and the form must give them back grouped by three, two and four.
    async open() {
      rootNavigation.navigate("ZELVO_CHAT_STACK", { screen: "ZELVO_CHAT_MODAL" });
      await control("chat", { queueMs: 0, typingMs: 0 });
      await press("Talk to an agent");
      await press("Credit check");
      await fireEvent.changeText(await field("Social security number"), "219099999");
    },
    to: "the chat, which keeps it",
    async isThere() {
      await press("Open the form");
      expect((await field("Social security number")).props.value).toBe("219-09-9999");
    },
  },
  {
    from: "the cover of a sign-in",
    // The cover is raised over an open page and lifted again only after the key. If the key had
    // reached the page beneath, another route would be current by then. The name checked is that
    // of the innermost route, not of the screen navigated to.
    async open() {
      rootNavigation.navigate("SpeedTestScreen");
      await see("Test your internet speed");
      loginModule.showLoaderSubject.next(true);
      await see("Welcome back");
    },
    to: "nowhere",
    async isThere() {
      loginModule.showLoaderSubject.next(false);
      await isOn("domivoStartSpeedTest");
    },
  },
  {
    from: "the page that sends a partner's customer to their own",
    async open() {
      rootNavigation.navigate("UnsupportedCustomerHandOffStack", {
        screen: "UnsupportedCustomerHandOffModal",
        params: { userType: "rivevur" },
      });
      await see("Your service is with Rivevur");
    },
    to: "nowhere",
    isThere: () => isOn("UnsupportedCustomerHandOffModal"),
  },
  {
    from: "a running speed test",
    // Ten minutes, so that the test is surely still running when the key is pressed.
    async open() {
      await control("line", { gatewayTestMs: 600_000 });
      rootNavigation.navigate("SpeedTestScreen");
      await press("Start");
      await press("Continue");
      await isOn("domivoSpeedTest");
    },
    to: "the question of its cross",
    async isThere() {
      await see("Stop the test?");
      await isOn("domivoSpeedTest");
    },
  },
  {
    from: "the first run's second panel",
    async open() {
      rootNavigation.navigate("OnBoardingContainer");
      const { width } = Dimensions.get("window");
      // No finger scrolls here, so the event itself tells the panels where they stand: an offset
      // of one full width is the second page.
      const panels = await until(() => screen.getAllByLabelText(/^Page 1 of/)[0]!);
      const nativeEvent = { contentOffset: { x: width, y: 0 }, layoutMeasurement: { width, height: 800 } };
      await fireEvent.scroll(panels, { nativeEvent });
      await until(() => screen.getAllByLabelText(/^Page 2 of/));
    },
    to: "its first",
    async isThere() {
      // What counts is the request to scroll back to 0, since nothing moves by itself in this rig.
      expect(ScrollView.prototype.scrollTo).toHaveBeenLastCalledWith({ x: 0, y: 0, animated: true });
      await isOn("OnBoardingContainer");
    },
  },
];

if (Platform.OS === "android")
  it.each(waysBack)("from $from Android's key leads to $to", async ({ open, isThere }) => {
    await open();
    await pressAndroidBack();
    await isThere();
  });
else
  it.each([
    { beneath: "home", screens: 1, open: () => isTabShown("Home") },
    {
      beneath: "a search",
      screens: 2,
      open: () => {
        rootNavigation.navigate("ZIDARUDU_SEARCH_NAVIGATOR");
        return isOn("ZIDARUDU_SEARCH_BOX");
      },
    },
  ])(
    "a swipe turns the site's pages back, and closes the browser over $beneath on the first",
    async (row) => {
      await row.open();
      webNavigation.navigateToWebView({ html: "<p>Terms</p>" });
      // Looked up anew at each use, because the props change with each navigation event.
      const view = () => screen.container.queryAll(({ type }) => type === "RNCWebView")[0]!;
      const swipesOfScreens = () =>
        screen.container.queryAll(({ props }) => props.handlerType === "PanGestureHandler" && props.enabled);
      await until(() => expect(view()).toBeDefined());
      // While the site has a page to go back to, the web view takes the swipe and no screen may
      // listen for it, hence 0. On the site's first page it is the other way round. The third
      // round shows that the change also works backwards.
      for (const canGoBack of [false, true, false]) {
        await fireEvent(view(), "navigationStateChange", { url: "about:blank", canGoBack });
        await until(() => expect(view().props.allowsBackForwardNavigationGestures).toBe(canGoBack));
        await until(() => expect(swipesOfScreens()).toHaveLength(canGoBack ? 0 : row.screens));
      }
    },
  );
