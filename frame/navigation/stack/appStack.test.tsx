/*
 * Draws whole navigators in a browser and checks what a customer meets there: the header, steps
 * back and their analytics, keyboard focus, browser history, links and pages that refuse to be
 * left. Each test mounts its made-up stacks through `open`, moves with `madeUpNavigation` or
 * `rootNavigation`, and reads the outcome from the page, the current route name or a spy. The
 * navigation objects, header registries and linking hub are shared by the module, so what one test
 * registers isn't taken back by the test itself.
 */
import { AnalyticsManager } from "@quarvel/core/analytics";
import { featureFlagsManager } from "@quarvel/core/flags";
import { store } from "@quarvel/core/store";
import { getHeaderLeftButton } from "@quarvel/frame/navigation/headers/app-header";
import { BaseHeaderButton } from "@quarvel/frame/navigation/headers/buttons";
import { HeaderButtonsMap, registerScreenOptions } from "@quarvel/frame/navigation/headers/registry";
import { headerModule } from "@quarvel/frame/navigation/headers/state";
import { createMadeUpStack, madeUpNavigation } from "@quarvel/frame/navigation/made-up";
import {
  createRootNavigationProxy,
  navigation,
  rootNavigation,
  rootNavigationRef,
} from "@quarvel/frame/navigation/root";
import { screenFromServer } from "@quarvel/frame/navigation/screens";
import { NavigationContainer } from "@react-navigation/native";
import { memo, type ReactNode, useState } from "react";
import { Pressable, Text, View } from "react-native";
import { SafeAreaProvider } from "react-native-safe-area-context";
import { Provider } from "react-redux";
import { describe, expect, it, vi } from "vitest";
import { type Locator, page, userEvent } from "vitest/browser";
import { render } from "vitest-browser-react";
import { appLinkingHub, LinkingHelper, linkingConfig, useBackGuard, useStayDuring } from ".";

const Root = createMadeUpStack();
const Bills = createMadeUpStack();

const AllBills = () => <Text>All bills</Text>;
const OneBill = () => <Text>One bill</Text>;
const Empty = () => null;

/**
 * The parameters of "bill" are its header options, so a test can set a title or a back button with
 * `navigate` or `setParams` alone.
 */
const BillsStack = () => (
  <Bills.Navigator screenOptions={{ animationEnabled: false }}>
    <Bills.Screen name="bills" component={AllBills} options={{ title: "Bills" }} />
    <Bills.Screen name="bill" component={OneBill} options={({ route }) => route.params} />
  </Bills.Navigator>
);

/**
 * Mounts the app in a real container, with `enabled: true` put over the shared linking
 * configuration so that paths and browser history take part.
 */
function open(app: ReactNode, isRibbon = true) {
  // Every flag but the header's reads as false, and with `isRibbon` false that one does too.
  vi.spyOn(featureFlagsManager, "getFeatureFlag").mockImplementation(
    (name) => isRibbon && name === "SVC_ENABLE_ZIDARUDU_GLOBAL_HEADER",
  );
  // Comes before the drawing, so that screens find the root navigation ready at their first
  // render.
  navigation.init(createRootNavigationProxy);
  return render(
    <Provider store={store}>
      <SafeAreaProvider>
        <View style={{ height: 800 }}>
          <NavigationContainer ref={rootNavigationRef} linking={{ ...linkingConfig, enabled: true }}>
            {app}
            <LinkingHelper />
          </NavigationContainer>
        </View>
      </SafeAreaProvider>
    </Provider>,
  );
}

const back = () => page.getByRole("button", { name: "Back" });

// Both tests run twice, with the header flag on and off, and must hold for either look.
describe.each([{ look: "ribbon" }, { look: "classic" }])("the $look header", ({ look }) => {
  // Puts one stack inside another, so that two navigators could each draw a header over the same
  // page.
  const openBills = () =>
    open(
      <Root.Navigator screenOptions={{ animationEnabled: false }}>
        <Root.Screen name="billsFlow" component={BillsStack} />
      </Root.Navigator>,
      look === "ribbon",
    );

  it("stands once over a page, however deep its stack lies, and leads back", async () => {
    await openBills();
    await expect.element(page.getByRole("heading", { name: "Bills" })).toBeVisible();
    // Counts the headings after the first is visible, as a second header would show up as a second
    // heading.
    await vi.waitFor(() => expect(page.getByRole("heading").elements()).toHaveLength(1));
    // Neither stack has a page beneath this one, so there is nothing to go back to.
    expect(back().elements()).toHaveLength(0);

    madeUpNavigation.navigate("bill", { title: "July" });
    await expect.element(page.getByRole("heading", { name: "July" })).toBeVisible();
    await back().click();
    await expect.element(page.getByRole("heading", { name: "Bills" })).toBeVisible();
  });

  it("takes what a screen wants of its back button", async () => {
    const linkClick = vi.spyOn(AnalyticsManager, "sendRNLinkClick").mockReturnValue(undefined);
    const onPress = vi.fn();
    await openBills();
    const linkClickData = { linkName: "Back_Arrow" };
    madeUpNavigation.navigate("bill", { title: "July", headerBackButtonOptions: { onPress, linkClickData } });
    await back().click();
    expect(onPress).toHaveBeenCalledOnce();
    expect(linkClick).toHaveBeenCalledExactlyOnceWith(linkClickData);

    // The mocked `onPress` took the place of the step back, so the bill is still in front and
    // these parameters reach its options.
    rootNavigation.setParams({ headerBackButtonShown: false });
    await vi.waitFor(() => expect(back().elements()).toHaveLength(0));

    // `setParams` merges, so `headerBackButtonShown` is still false here: a `headerLeft` of the
    // screen's own shows regardless. Its press is the second link click counted below.
    rootNavigation.setParams({ headerLeft: getHeaderLeftButton({ linkClickData }) });
    await back().click();
    await expect.element(page.getByText("All bills")).toBeVisible();
    expect(linkClick).toHaveBeenCalledTimes(2);
  });
});

// `byStack` is how often the stack itself names the page that was left: once for a plain step
// back, not at all when the step carries link data of its own.
it.each([
  { who: "the stack", options: undefined, byStack: 1 },
  { who: "its button", options: { linkClickData: { linkName: "Back_Arrow" } }, byStack: 0 },
])("reports a step back once, by $who", async ({ options, byStack }) => {
  await open(<BillsStack />);
  await expect.element(page.getByText("All bills")).toBeVisible();
  madeUpNavigation.navigate("bill", { title: "July" });
  await expect.element(page.getByText("One bill")).toBeVisible();

  // Spied on only now and cleared, so that calls from opening the page or from the row before
  // don't count.
  const leftByBack = vi.spyOn(AnalyticsManager, "setBackFromRouteName").mockClear();
  rootNavigation.goBack(options);
  await expect.element(page.getByText("One bill")).not.toBeInTheDocument();
  expect(leftByBack).toHaveBeenCalledTimes(byStack);
});

it("names the page of a flow that is left by its first step back, not the flow", async () => {
  await open(
    <Root.Navigator screenOptions={{ animationEnabled: false }}>
      <Root.Screen name="home" component={Empty} />
      <Root.Screen name="billsFlow" component={BillsStack} />
    </Root.Navigator>,
  );
  madeUpNavigation.navigate("billsFlow");
  await expect.element(page.getByText("All bills")).toBeVisible();
  // Analytics must know the inner page before the step back, or the name checked below could still
  // be that of an earlier page.
  await vi.waitFor(() => expect(AnalyticsManager.getLatestRouteName()).toBe("bills"));

  const leftByBack = vi.spyOn(AnalyticsManager, "setBackFromRouteName").mockClear();
  // The flow is at its first page, so this step closes "billsFlow" in the outer stack, while the
  // name reported has to be the inner "bills".
  rootNavigation.goBack();
  await expect.element(page.getByText("All bills")).not.toBeInTheDocument();
  expect(leftByBack).toHaveBeenLastCalledWith("bills");
});

it("keeps room for a title's words beside many buttons, which give way only there", async () => {
  // All header buttons but these two get a plain button labelled with its own key, which is how
  // `button` finds them.
  const { SAVE, CART, ...keys } = HeaderButtonsMap;
  for (const key of Object.values(keys))
    headerModule.registerButtonToHeader(key, (options) => (
      <BaseHeaderButton defaultOptions={{ accessibilityLabel: key }} options={options} />
    ));
  const button = (name: string) => page.getByRole("button", { name, exact: true }).elements();
  await open(<BillsStack />, false);
  await expect.element(page.getByRole("heading", { name: "Bills" })).toBeVisible();
  expect(button("search")).toHaveLength(1);

  madeUpNavigation.navigate("bill", { title: "Installments" });
  const title = page.getByRole("heading", { name: "Installments" });
  await expect.element(title).toBeVisible();
  // A height under 30 means the title stays on one line, and its right edge may not pass the left
  // edge of the profile button. Were that button missing, the limit would be 0 and the check would
  // fail.
  await vi.waitFor(() => {
    const { height, right } = title.element().getBoundingClientRect();
    expect(height).toBeLessThan(30);
    expect(right).toBeLessThanOrEqual(button("profile")[0]?.getBoundingClientRect().left ?? 0);
  });
});

it("draws a screen's title of its own on the ribbon", async () => {
  const options = { headerTitle: () => <Text>Velora 5G</Text> };
  await open(
    <Root.Navigator>
      <Root.Screen name="product" component={Empty} options={options} />
    </Root.Navigator>,
  );
  await expect.element(page.getByText("Velora 5G")).toBeVisible();
});

it("brings the keyboard back to the button in a header that led away", async () => {
  const headerTitle = () => (
    <Pressable role="button" onPress={() => madeUpNavigation.navigate("bill")}>
      <Text>Newest bill</Text>
    </Pressable>
  );
  await open(
    <Root.Navigator screenOptions={{ animationEnabled: false }}>
      <Root.Screen name="bills" component={Empty} options={{ headerTitle }} />
      <Root.Screen name="bill" component={OneBill} />
    </Root.Navigator>,
  );
  // Tab comes first so that the latest input is a key when focus is set; Enter then presses the
  // button without a pointer.
  const press = async (button: Locator) => {
    await userEvent.tab();
    ((await button.findElement()) as HTMLElement).focus();
    await userEvent.keyboard("{Enter}");
  };
  const newest = page.getByRole("button", { name: "Newest bill" });
  await press(newest);
  await press(back());
  await expect.element(newest).toHaveFocus();
});

it("gives a screen the header that was registered for its name", async () => {
  // `screenFromServer` changes only the type, so the key is plain "plan". The screen below has no
  // options, which leaves this entry as the only source of the title.
  registerScreenOptions({ [screenFromServer("plan")]: () => ({ title: "Your plan" }) });
  await open(
    <Root.Navigator>
      <Root.Screen name="plan" component={Empty} />
    </Root.Navigator>,
  );
  await expect.element(page.getByRole("heading", { name: "Your plan" })).toBeVisible();
});

it("brings no closed page back by the browser's own back button", async () => {
  await open(
    <Root.Navigator screenOptions={{ animationEnabled: false }}>
      <Root.Screen name="home" component={Empty} />
      <Root.Screen name="bill" component={OneBill} />
      <Root.Screen name="plan" component={Empty} />
    </Root.Navigator>,
  );
  const current = () => rootNavigation.getCurrentRouteName();
  // Waits for a new history entry after each step, so that "bill" and "plan" are both behind the
  // customer before the reset. Inside the loop `page` is a route name and hides the imported
  // browser page.
  for (const page of ["bill", "plan"]) {
    const entry = window.history.state;
    madeUpNavigation.navigate(page, { accountNumber: "004417285" });
    await vi.waitFor(() => expect(window.history.state).not.toEqual(entry));
  }

  rootNavigation.resetRoot({ index: 0, routes: [{ name: "home" }] });
  await vi.waitFor(() => expect(current()).toBe("home"));
  // Listens before going back, since `popstate` arrives later and could otherwise be missed.
  const wentBack = new Promise((resolve) => window.addEventListener("popstate", resolve, { once: true }));
  window.history.back();
  await wentBack;
  // Gives the container time to answer the event; checked at once, "home" could pass just before a
  // closed page came back.
  await new Promise((resolve) => setTimeout(resolve, 50));
  expect(current()).toBe("home");
});

it("opens a page by its path also where its tab is missing", async () => {
  await open(
    <Root.Navigator screenOptions={{ animationEnabled: false }}>
      <Root.Screen name="MainPage" component={Empty} />
      <Root.Screen name="NotificationSettings" component={Empty} />
    </Root.Navigator>,
  );
  // No tab is mounted here, so `LinkingHelper` finds the path's tab missing and goes to the screen
  // by its name.
  appLinkingHub.openLinkingUrl("NotificationSettings");
  await vi.waitFor(() => expect(rootNavigation.getCurrentRouteName()).toBe("NotificationSettings"));
});

it("opens a page by its path, with the tab's first page beneath it, as often as asked", async () => {
  const More = createMadeUpStack();
  const Tabs = createMadeUpStack();
  const MoreTab = () => (
    <More.Navigator screenOptions={{ animationEnabled: false }}>
      <More.Screen name="MoreTabScreen" component={Empty} />
      <More.Screen name="NotificationSettings" component={Empty} />
    </More.Navigator>
  );
  const MainPage = () => (
    <Tabs.Navigator screenOptions={{ animationEnabled: false }}>
      <Tabs.Screen name="Home" component={Empty} />
      <Tabs.Screen name="More" component={MoreTab} />
    </Tabs.Navigator>
  );
  await open(
    <Root.Navigator>
      <Root.Screen name="MainPage" component={MainPage} />
    </Root.Navigator>,
  );
  // The account number travels as a parameter and must stay out of the address bar.
  madeUpNavigation.navigate("Home", { accountNumber: "004417285" });
  await vi.waitFor(() => expect(rootNavigation.getCurrentRouteName()).toBe("Home"));
  expect(window.location.href).not.toContain("004417285");

  // The second round asks for the same path again. `LinkingHelper` skips a feed object it has
  // opened, not a path, so each request has to open the page. Stepping back lands on
  // "MoreTabScreen", which nobody visited: the link put it there.
  for (let time = 0; time < 2; time++) {
    appLinkingHub.openLinkingUrl("NotificationSettings");
    await vi.waitFor(() => expect(rootNavigation.getCurrentRouteName()).toBe("NotificationSettings"));
    rootNavigation.goBack();
    await vi.waitFor(() => expect(rootNavigation.getCurrentRouteName()).toBe("MoreTabScreen"));
  }
});

it("asks a page anew at each step back, also one that React remembers", async () => {
  // `memo` without properties keeps a parent's redraw from reaching the form, so the guard can't
  // count on one to be asked again.
  const Form = memo(() => {
    const [isSaved, setIsSaved] = useState(false);
    useBackGuard(() => isSaved);
    return <Text onPress={() => setIsSaved(true)}>{isSaved ? "Saved" : "Save"}</Text>;
  });
  await open(
    <Root.Navigator screenOptions={{ animationEnabled: false }}>
      <Root.Screen name="bills" component={AllBills} />
      <Root.Screen name="form" component={Form} />
    </Root.Navigator>,
  );
  rootNavigation.navigate(screenFromServer("form"));
  await expect.element(page.getByText("Save")).toBeVisible();
  // Refused, as `isSaved` is still false; the click that follows works only because the form has
  // stayed.
  rootNavigation.goBack();
  await page.getByText("Save").click();
  await expect.element(page.getByText("Saved")).toBeVisible();
  rootNavigation.goBack();
  await expect.element(page.getByText("Saved")).not.toBeInTheDocument();
});

it("stays at a form while it saves, also when its tab is pressed", async () => {
  // Lets the test decide when the saving ends.
  const saving = Promise.withResolvers<void>();
  const Form = () => {
    const stayDuring = useStayDuring();
    return <Text onPress={() => void stayDuring(saving.promise)}>Save</Text>;
  };
  await open(
    <Root.Navigator screenOptions={{ animationEnabled: false }}>
      <Root.Screen name="bills" component={AllBills} />
      <Root.Screen name="form" component={Form} />
    </Root.Navigator>,
  );
  rootNavigation.navigate(screenFromServer("form"));
  await page.getByText("Save").click();
  // Checked right after the call: while the promise is pending, the form must remain the current
  // route.
  rootNavigation.popToTop();
  expect(rootNavigation.getCurrentRouteName()).toBe("form");
  saving.resolve();
  // The hold ends some time after the promise resolves, so the step is repeated until it is let
  // through. At the first page `popToTop` changes nothing, so repeating does no harm.
  await vi.waitFor(() => {
    rootNavigation.popToTop();
    expect(rootNavigation.getCurrentRouteName()).toBe("bills");
  });
});
