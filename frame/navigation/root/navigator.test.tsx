/*
 * Drives the root navigation through a real navigator tree: a root stack with a tabbed main page,
 * a payment flow and a splash screen, where each tab holds a stack of its own. Each test mounts a
 * NavigationContainer on the shared rootNavigationRef, moves through madeUpNavigation or
 * rootNavigation, and then checks the current route, the analytics calls or the tree as path()
 * prints it. The ref, the registered screen parents and the installed proxy are module-wide, so a
 * parent registered by one test is still there for the next.
 */
import { AnalyticsManager } from "@quarvel/core/analytics";
import { createMadeUpStack, madeUpNavigation } from "@quarvel/frame/navigation/made-up";
import { screenFromServer } from "@quarvel/frame/navigation/screens";
import { createBottomTabNavigator } from "@react-navigation/bottom-tabs";
import { NavigationContainer, StackActions } from "@react-navigation/native";
import { expect, it, vi } from "vitest";
import { render } from "vitest-browser-react";
import {
  createRootNavigationProxy,
  navigation,
  registerScreenParent,
  rootNavigation,
  rootNavigationRef,
} from ".";

const Root = createMadeUpStack();
const Tab = createBottomTabNavigator();
const Home = createMadeUpStack();
const Shop = createMadeUpStack();
const Payment = createMadeUpStack();
const Empty = () => null;
/**
 * With animations off, a closing screen has no transition to finish before a test can go on.
 */
const plain = { headerShown: false, animationEnabled: false };

const HomeStack = () => (
  <Home.Navigator screenOptions={plain}>
    <Home.Screen name="MainFeed" component={Empty} />
    <Home.Screen name="BillDetails" component={Empty} />
  </Home.Navigator>
);
const ShopStack = () => (
  <Shop.Navigator screenOptions={plain}>
    <Shop.Screen name="ShopLanding" component={Empty} />
    <Shop.Screen name="Phones" component={Empty} />
  </Shop.Navigator>
);
const PaymentStack = () => (
  <Payment.Navigator screenOptions={plain}>
    <Payment.Screen name="Amount" component={Empty} />
    <Payment.Screen name="Confirmation" component={Empty} />
  </Payment.Navigator>
);
const MainPage = () => (
  <Tab.Navigator screenOptions={{ headerShown: false }}>
    <Tab.Screen name="Home" component={HomeStack} />
    <Tab.Screen name="Shop" component={ShopStack} />
  </Tab.Navigator>
);

/**
 * Installs the proxy before drawing, so calls reach the container as soon as it is ready. The
 * optional callback receives actions that no mounted navigator took.
 */
async function openApp(onUnhandledAction?: (action: unknown) => void) {
  navigation.init(createRootNavigationProxy);
  return render(
    <NavigationContainer ref={rootNavigationRef} onUnhandledAction={onUnhandledAction}>
      <Root.Navigator screenOptions={plain}>
        <Root.Screen name="MainPage" component={MainPage} />
        <Root.Screen name="Payment" component={PaymentStack} />
        <Root.Screen name="Splash" component={Empty} />
      </Root.Navigator>
    </NavigationContainer>,
  );
}

/**
 * Prints the focused branch of the state: the routes of one navigator joined by "+", the levels by
 * " > ". With BillDetails open in the Home tab it gives "MainPage > Home+Shop >
 * MainFeed+BillDetails"; what the Shop tab holds stays out, because only the focused route is
 * followed down.
 */
const path = () => {
  const names: string[] = [];
  let state = rootNavigationRef.getRootState() as
    | { index?: number; routes: { name: string; state?: unknown }[] }
    | undefined;
  while (state) {
    names.push(state.routes.map(({ name }) => name).join("+"));
    // A state without an index counts its last route as focused: of two routes, that is number 1.
    // The loop ends at a route that has no state of its own, such as a plain screen or a flow not
    // yet drawn.
    state = state.routes[state.index ?? state.routes.length - 1]?.state as typeof state;
  }
  return names.join(" > ");
};

it("follows the navigator that is on screen", async () => {
  const { navigate } = madeUpNavigation;
  // Nothing is mounted yet, so this call has to be dropped. Were it queued, the app would open on
  // Splash and not on MainFeed.
  navigate("Splash");

  const app = await openApp();
  expect(rootNavigation.getCurrentRouteName()).toBe("MainFeed");
  navigate("Splash");
  await vi.waitFor(() => expect(rootNavigation.getCurrentRouteName()).toBe("Splash"));

  // Unmounting leaves the ref without a navigator, and the second openApp brings a new one.
  // Methods kept from the first container would fail the last check.
  await app.unmount();
  expect(rootNavigation.getCurrentRouteName()).toBeUndefined();

  await openApp();
  expect(rootNavigation.getCurrentRouteName()).toBe("MainFeed");
});

it("reaches a screen wherever it is", async () => {
  // Bottom tabs draw their content on first visit, so the Shop stack has no state to search when
  // the table comes to Phones. The registered parent shows the way there.
  registerScreenParent("Shop", screenFromServer("Phones"));
  await openApp();
  // Each row starts from the tree that the row before left behind, so the order matters. MainPage
  // in the third row closes Payment but keeps BillDetails, while MainFeed and Home go back to the
  // start of their stack and drop it.
  const steps: [string, object | undefined, string][] = [
    ["BillDetails", { billId: 1 }, "MainPage > Home+Shop > MainFeed+BillDetails"],
    ["Payment", { screen: "Confirmation" }, "MainPage+Payment > Confirmation"],
    ["MainPage", undefined, "MainPage > Home+Shop > MainFeed+BillDetails"],
    ["MainFeed", undefined, "MainPage > Home+Shop > MainFeed"],
    ["Phones", undefined, "MainPage > Home+Shop > ShopLanding+Phones"],
    ["BillDetails", undefined, "MainPage > Home+Shop > MainFeed+BillDetails"],
    ["ShopLanding", undefined, "MainPage > Home+Shop > ShopLanding"],
    ["MainFeed", undefined, "MainPage > Home+Shop > MainFeed"],
    ["BillDetails", undefined, "MainPage > Home+Shop > MainFeed+BillDetails"],
    ["Home", undefined, "MainPage > Home+Shop > MainFeed"],
    // A link of the time when this tab had another name.
    ["ShopMakeover", { screen: "Phones" }, "MainPage > Home+Shop > ShopLanding+Phones"],
  ];
  for (const [name, params, expected] of steps) {
    madeUpNavigation.navigate(name, params);
    // A nested navigator adds its state to the tree only once it has rendered, so the path is
    // polled.
    await vi.waitFor(() => expect(path()).toBe(expected));
  }
});

it("tells of a tab that the open main page lacks", async () => {
  const unhandled = vi.fn();
  // The main page drawn here has only Home and Shop, so More is a registered child that it cannot
  // open. Policies lies one level deeper, and its report must name More too, the outermost screen
  // that is lacking.
  registerScreenParent("MainPage", "More");
  registerScreenParent("More", screenFromServer("Policies"));
  await openApp(unhandled);
  for (const name of ["More", "Policies"]) {
    madeUpNavigation.navigate(name);
    expect(unhandled).toHaveBeenLastCalledWith(
      expect.objectContaining({ payload: expect.objectContaining({ name: "More" }) }),
    );
  }
  // One report for each of the two calls: a second try at the same target must not report again.
  expect(unhandled).toHaveBeenCalledTimes(2);
});

it("takes a flow apart without touching what lies around it", async () => {
  await openApp();
  madeUpNavigation.navigate("BillDetails");
  madeUpNavigation.navigate("Payment");
  await vi.waitFor(() => expect(rootNavigation.getCurrentRouteName()).toBe("Amount"));

  // Pushing the same name twice has to give two entries, each with its own parameters.
  madeUpNavigation.push("Confirmation");
  madeUpNavigation.push("Confirmation", { paid: true });
  expect(path()).toBe("MainPage+Payment > Amount+Confirmation+Confirmation");
  // New parameters are merged into those of the focused route, so paid from the push survives.
  rootNavigation.setParams({ seen: true });
  expect(rootNavigation.getCurrentRouteParams()).toEqual({ paid: true, seen: true });

  // The second call finds only Amount left in the flow. It must not pass on to the root stack,
  // where it would close Payment.
  rootNavigation.popToTop();
  rootNavigation.popToTop();
  expect(path()).toBe("MainPage+Payment > Amount");

  madeUpNavigation.replace("Confirmation");
  expect(path()).toBe("MainPage+Payment > Confirmation");
  // The payment stack has no MainPage, so the root stack takes this action and swaps the whole
  // flow for a second main page.
  rootNavigation.dispatch(StackActions.replace("MainPage"));
  await vi.waitFor(() => expect(path()).toContain("MainPage+MainPage"));
});

it("forgets a screen beneath the current one, with the flow that held nothing else", async () => {
  await openApp();
  madeUpNavigation.navigate("Payment");
  await vi.waitFor(() => expect(rootNavigation.getCurrentRouteName()).toBe("Amount"));
  // The key must be read while Amount is showing, since Splash is the current route afterwards.
  const key = rootNavigation.getCurrentRouteKey();
  madeUpNavigation.navigate("Splash");
  // Amount is the only route in Payment, so the flow goes with it and no empty Payment stays
  // beneath Splash.
  rootNavigation.removeScreenFromState({ filterBy: { key }, navigation: rootNavigation });
  expect(path()).toBe("MainPage+Splash");
  expect(rootNavigation.canGoBack()).toBe(true);
  rootNavigation.goBack();
  await vi.waitFor(() => expect(rootNavigation.getCurrentRouteName()).toBe("MainFeed"));
});

it("tells analytics of pages and of ways back, and of each way back once", async () => {
  const latest = vi.spyOn(AnalyticsManager, "setLatestRouteName");
  const backFrom = vi.spyOn(AnalyticsManager, "setBackFromRouteName");
  // This spy replaces the real call, while the two above still run the code they watch.
  const linkClick = vi.spyOn(AnalyticsManager, "sendRNLinkClick").mockReturnValue(undefined);
  await openApp();
  madeUpNavigation.navigate("BillDetails");
  await vi.waitFor(() => expect(latest).toHaveBeenLastCalledWith("BillDetails"));

  rootNavigation.goBack();
  // Comparing the whole list of calls also catches a second report of the same step back, for
  // instance from an outer navigator.
  expect(backFrom.mock.calls).toEqual([["BillDetails"]]);

  madeUpNavigation.navigate("BillDetails");
  // Going back with link data reports the link click in place of a way back; the count at the end
  // of the test covers this.
  rootNavigation.goBack({ linkClickData: { linkName: "Cancel" } });
  expect(linkClick).toHaveBeenCalledExactlyOnceWith({ linkName: "Cancel" });
  madeUpNavigation.navigate("BillDetails");
  // Navigating to MainFeed removes BillDetails as well, but not by a GO_BACK action, so it is no
  // way back for analytics.
  madeUpNavigation.navigate("MainFeed");
  expect(backFrom).toHaveBeenCalledOnce();
});

it("closes every screen at a reset, also where another stack lies around the root stack", async () => {
  navigation.init(createRootNavigationProxy);
  const Outer = createMadeUpStack();
  const RootStack = () => (
    <Root.Navigator screenOptions={plain}>
      <Root.Screen name="MainPage" component={MainPage} />
      <Root.Screen name="Payment" component={PaymentStack} />
    </Root.Navigator>
  );
  await render(
    <NavigationContainer ref={rootNavigationRef}>
      <Outer.Navigator screenOptions={plain}>
        <Outer.Screen name="Root" component={RootStack} />
      </Outer.Navigator>
    </NavigationContainer>,
  );
  madeUpNavigation.navigate("BillDetails");
  madeUpNavigation.navigate("Payment");
  await vi.waitFor(() => expect(path()).toBe("Root > MainPage+Payment > Amount"));

  // The state names a route of the root stack, although the container's outermost navigator is
  // Outer. "Root" must stay in front of the path, and BillDetails must be gone from the Home tab.
  rootNavigation.resetRoot({ index: 0, routes: [{ name: "MainPage" }] });
  await vi.waitFor(() => expect(path()).toBe("Root > MainPage > Home+Shop > MainFeed"));
});
