// What a customer who can't see hears of what has happened, and where VoiceOver and TalkBack are led. Phones say neither
// roles nor, on iPhones, live regions.
import { beforeEach, expect, it, jest } from "@jest/globals";
import { API_ROUTES } from "@quarvel/core/config/routes";
import { useReadNews } from "@quarvel/core/utils/hooks";
import { AppHeader, type HeaderOptions } from "@quarvel/frame/navigation/headers/app-header";
import { RibbonAppHeader } from "@quarvel/frame/navigation/headers/ribbon";
import { pageLayout } from "@quarvel/frame/navigation/page-layout";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import { createAppStackNavigator } from "@quarvel/frame/navigation/stack";
import { PageError } from "@quarvel/frame/pages/skeleton-page/page";
import { StepGuide } from "@quarvel/ui/design-system/text";
import { TextField } from "@quarvel/ui/design-system/text-field";
import { PinCode } from "@quarvel/ui/library/inputs/pin";
import { TextInputView } from "@quarvel/ui/library/inputs/text";
import { showToast, ToastIconType, ToastMessageProvider } from "@quarvel/ui/library/toast";
import { Notice, Spoken, Words } from "@quarvel/ui/page-pieces";
import {
  createNavigationContainerRef,
  createNavigatorFactory,
  NavigationContainer,
  StackActions,
  TabRouter,
  useNavigationBuilder,
} from "@react-navigation/native";
import { act, fireEvent, render, screen } from "@testing-library/react-native/pure";
import { createContext, type ReactNode, useContext } from "react";
import { AccessibilityInfo, Platform, Text, TextInput, View } from "react-native";
import { SafeAreaProvider } from "react-native-safe-area-context";
import type { TestInstance } from "test-renderer";
import { control } from "./rig/outside";
import { launch, press, see, until } from "./rig/phone";
import { settle } from "./rig/settle";
import { signIn, skipFirstRun, words } from "./steps";

const isIos = Platform.OS === "ios";
/**
 * Both spies let the call through and only record it: say holds what is announced, lead the places
 * to which the screen reader is sent.
 */
const say = jest.spyOn(AccessibilityInfo, "announceForAccessibilityWithOptions");
const lead = jest.spyOn(AccessibilityInfo, "sendAccessibilityEvent");
const said = () => say.mock.calls.map(([words]) => words);
const insets = { top: 0, right: 0, bottom: 0, left: 0 };
/**
 * Without initial metrics the provider would wait for a native measurement before it shows its
 * children.
 */
const metrics = { frame: { x: 0, y: 0, width: 390, height: 844 }, insets };

beforeEach(() => {
  say.mockClear();
  lead.mockClear();
});

// Plain words are said as soon as they appear, and a repeat of the same ones stays silent. With
// isStatus the words that are there at first count as known, so only "No fiber there yet" is
// heard. A Notice is heard at once, its title and description joined into one sentence after the
// other.
it("says what stands on the page, and what stands there next, but of what was there before only the news", async () => {
  await render(<Spoken words="Card declined" />);
  await screen.rerender(<Spoken words="Card declined" />);
  await screen.rerender(<Spoken words="Paid" />);
  expect(said()).toEqual(["Card declined", "Paid"]);

  say.mockClear();
  await render(<Spoken isStatus words="Where do you live?" />);
  await screen.rerender(<Spoken isStatus words="No fiber there yet" />);
  await screen.rerender(<Spoken isStatus words="No fiber there yet" />);
  await render(<Notice isCentred title="All set" description="Your gateway is back online." />);
  expect(said()).toEqual(["No fiber there yet", "All set. Your gateway is back online."]);
});

// The empty view in between takes the error off the page. Without it the second render would only
// repeat the same words and say nothing.
it("says that a page can't be loaded, and that another try has failed, too", async () => {
  await render(<PageError />);
  await screen.rerender(<View />);
  await screen.rerender(<PageError />);
  expect(said()).toEqual(["We can’t load this page right now", "We can’t load this page right now"]);
});

it("says all that comes at once in a conversation, and of an older one only the newest", async () => {
  const Conversation = ({ entries }: { entries: string[] }) => {
    // The second argument gives an entry its identity and the third its words, where undefined
    // means that it is not read out.
    useReadNews(entries, String, (entry) => (entry.startsWith("(") ? undefined : entry));
    return null;
  };
  await render(<Conversation entries={["Hello", "How can I help?"]} />);
  // Two entries arrive in one render and are said as one announcement, so that the second doesn't
  // cut off the first.
  await screen.rerender(
    <Conversation entries={["Hello", "How can I help?", "Bye", "Tom has left the chat"]} />,
  );
  // An entry put in front of the known ones makes nothing sound again: the rest keep their
  // identity.
  await screen.rerender(
    <Conversation entries={["(earlier)", "Hello", "How can I help?", "Bye", "Tom has left the chat"]} />,
  );
  expect(said()).toEqual(["How can I help?", "Bye Tom has left the chat"]);
});

it("says only what changes in a conversation's notice, and of another conversation only the newest", async () => {
  // Entries are written as an id of two characters and then parts divided by a slash. "2 They’ll
  // see our chat./Connecting you" has the id "2 " and two parts, of which only the second changes
  // in the next render.
  const idOf = (entry: string) => entry.slice(0, 2);
  const wordsOf = (entry: string) => entry.slice(2).split("/");
  const Conversation = ({ entries }: { entries: string[] }) => {
    useReadNews(entries, idOf, wordsOf);
    return null;
  };
  await render(<Conversation entries={["1 Of course.", "2 They’ll see our chat./Connecting you"]} />);
  await screen.rerender(
    <Conversation entries={["1 Of course.", "2 They’ll see our chat./You’re connected"]} />,
  );
  // Neither id was there before, so this counts as another conversation and only its last entry is
  // said.
  await screen.rerender(<Conversation entries={["3 An eSIM is built in.", "4 Yes, on Wi-Fi."]} />);
  expect(said()).toEqual(["They’ll see our chat. Connecting you", "You’re connected", "Yes, on Wi-Fi."]);
});

// It is the id that makes an entry new, not its words: "2" is said although "1" read the same, and
// a render with the same two ids adds nothing.
it("says the same words of a conversation again when they come again", async () => {
  const Conversation = ({ ids }: { ids: string[] }) => {
    useReadNews(ids, String, () => "Are you there?");
    return null;
  };
  await render(<Conversation ids={["1"]} />);
  await screen.rerender(<Conversation ids={["1", "2"]} />);
  await screen.rerender(<Conversation ids={["1", "2"]} />);
  expect(said()).toEqual(["Are you there?", "Are you there?"]);
});

it.each([
  ["a field", <TextField key="" label="ZIP code" isError supplementaryText="Required" />],
  ["an older field", <TextInputView key="" fieldTitle="ZIP code" error="Required" />],
  ["a code", <PinCode key="" accessibilityLabel="ZIP code" cellCount={4} supplementaryText="Required" />],
])("%s tells its error as its hint, and iPhones say at once whose it is", async (_name, field) => {
  // The hint is checked on both systems. The announcement is expected on iPhones alone, and it
  // puts the label first, "ZIP code, Required", because the reader may be elsewhere when the error
  // comes.
  await render(field);
  expect(screen.getByLabelText("ZIP code").props.accessibilityHint).toBe("Required");
  expect(said()).toEqual(isIos ? ["ZIP code, Required"] : []);
});

it.each([ToastIconType.SUCCESS, ToastIconType.INFO])(
  "a toast of the kind %s is said once",
  async (iconType) => {
    await render(
      <SafeAreaProvider initialMetrics={metrics}>
        <ToastMessageProvider />
      </SafeAreaProvider>,
    );
    // Lets the provider finish mounting before a toast is sent to it.
    await settle();
    showToast({ title: "Card deleted", iconType });
    await see("Card deleted");
    expect(said()).toEqual(["Card deleted"]);
    // A live region would make TalkBack read the toast by itself, on top of the announcement, so
    // none may be left in the tree.
    const isLive = ({ props }: TestInstance) => !!props.accessibilityLiveRegion;
    expect(screen.container.queryAll(isLive)).toEqual([]);
  },
);

const Stack = createAppStackNavigator();
/**
 * The same plain content for several pages, so that only the header can make a difference.
 */
const Bill = () => <Text>$184.37</Text>;

it.each([
  ["older", AppHeader],
  [
    "ribbon's",
    (props: { options: HeaderOptions; back?: object }) => (
      <RibbonAppHeader {...props.options} canGoBack={!!props.back} />
    ),
  ],
])(
  "the %s header leads the reader once to a new page's title or way back, but not away from a field",
  async (_name, Header) => {
    // Lets the test move between pages from outside the tree.
    const navigation = createNavigationContainerRef();
    await render(
      <SafeAreaProvider initialMetrics={metrics}>
        <NavigationContainer ref={navigation}>
          <Stack.Navigator screenOptions={{ header: (props) => <Header {...props} />, animation: "none" }}>
            <Stack.Screen name="MainPage" component={Bill} />
            <Stack.Screen
              name="PaymentHistoryPageZidarudu"
              component={Bill}
              options={{ title: "Your bill" }}
            />
            <Stack.Screen name="InAppBrowser" component={Bill} options={{ title: " " }} />
            <Stack.Screen name="NotificationSettings" component={Bill} />
          </Stack.Navigator>
        </NavigationContainer>
      </SafeAreaProvider>,
    );
    // Makes one move, waits a little over a second for the reader to be led, and returns the label
    // or the content of each place it was sent to. The calls are emptied at the end, so that each
    // move is judged alone.
    const go = async (action: Parameters<typeof navigation.dispatch>[0]) => {
      await act(() => navigation.dispatch(action));
      await new Promise((resolve) => setTimeout(resolve, 1100));
      const places = lead.mock.calls.map(([place]) => place as unknown as TestInstance);
      lead.mockClear();
      return places.map(({ props }) => props.accessibilityLabel ?? props.children);
    };
    expect(await go(StackActions.push("PaymentHistoryPageZidarudu"))).toEqual([
      expect.arrayContaining(["Your bill"]),
    ]);
    // A title of a single space is no title to read, so the way back takes its place.
    expect(await go(StackActions.push("InAppBrowser"))).toEqual(["Back"]);
    // Pretends that a field has the keyboard. It must end before the moves below, or their empty
    // results would come from the field and not from the return to known pages.
    const typing = jest.spyOn(TextInput.State, "currentlyFocusedInput").mockReturnValue({} as never);
    expect(await go(StackActions.push("NotificationSettings"))).toEqual([]);
    typing.mockRestore();
    expect(await go(StackActions.popTo("PaymentHistoryPageZidarudu"))).toEqual([]);
    expect(await go(StackActions.popToTop())).toEqual([]);
  },
);

// The pages here carry no title of their own, so the first words on them have to serve. The same
// words inside a tab are left alone, since the reader should stay on the tab that was pressed.
it("a page without a title above it is read from its first words, but a tab's own leaves the reader on the tab", async () => {
  const navigation = createNavigationContainerRef();
  // Two texts stand on the page, and only the first may be chosen.
  const Suspension = () => (
    <StepGuide step={1}>
      <Words text="Why do you want to suspend?" />
      <Words text="Choose a reason." />
    </StepGuide>
  );
  const Confirmation = () => <Words text="Your suspension is set" />;
  // A navigator within a screen of the outer one: although the new page lies two levels deep, the
  // reader must be led once and not once for each level.
  const Flow = () => (
    <Stack.Navigator screenOptions={{ headerShown: false }}>
      <Stack.Screen name="NotificationSettings" component={Suspension} />
    </Stack.Navigator>
  );
  // The least that makes a tab navigator: TabRouter keeps the state, pageLayout wraps each page as
  // a screen layout, and all routes are rendered without a bar.
  const Tabs = createNavigatorFactory(({ children }: { children: ReactNode }) => {
    const options = { children, screenLayout: pageLayout };
    const { render, state, descriptors } = useNavigationBuilder(TabRouter, options);
    return render(state.routes.map(({ key }) => descriptors[key]?.render()));
  })();
  const HomeTabs = () => (
    <Tabs.Navigator>
      <Tabs.Screen name="Home">{() => <Words text="Welcome" />}</Tabs.Screen>
    </Tabs.Navigator>
  );
  await render(
    <SafeAreaProvider initialMetrics={metrics}>
      <NavigationContainer ref={navigation}>
        <Stack.Navigator screenOptions={{ headerShown: false, animation: "none" }}>
          <Stack.Screen name="MainPage" component={HomeTabs} />
          <Stack.Screen name="InAppBrowser" component={Flow} />
          <Stack.Screen
            name="PaymentHistoryPageZidarudu"
            component={Confirmation}
            options={{ headerShown: true, header: (props) => <AppHeader {...props} /> }}
          />
        </Stack.Navigator>
      </NavigationContainer>
    </SafeAreaProvider>,
  );
  const ledTo = async () => {
    await new Promise((resolve) => setTimeout(resolve, 1100));
    // splice empties the record while reading it, so each expectation sees only what has happened
    // since the last one.
    return lead.mock.calls.splice(0).map(([place]) => (place as unknown as TestInstance).props.children);
  };
  expect(await ledTo()).toEqual([]);
  await act(() => navigation.dispatch(StackActions.push("InAppBrowser")));
  expect(await ledTo()).toEqual([expect.arrayContaining(["Why do you want to suspend?"])]);
  // This page does have a header, but no title is set for it, so its first words are read all the
  // same.
  await act(() => navigation.dispatch(StackActions.push("PaymentHistoryPageZidarudu")));
  expect(await ledTo()).toEqual([expect.arrayContaining(["Your suspension is set"])]);
});

it("whoever has been on a page without words for a while stays there when some appear", async () => {
  const Offline = createContext(false);
  // Shows nothing until the context turns true. The page itself stays mounted, so the words appear
  // on an open page and not on a new one.
  const WebPage = () => useContext(Offline) && <Words text="You're offline" />;
  const pages = (
    <NavigationContainer>
      <Stack.Navigator screenOptions={{ headerShown: false }}>
        <Stack.Screen name="InAppBrowser" component={WebPage} />
      </Stack.Navigator>
    </NavigationContainer>
  );
  const clock = jest.spyOn(Date, "now");
  const aWhile = () => new Promise((resolve) => setTimeout(resolve, 700));
  await render(<Offline value={false}>{pages}</Offline>);
  // Moves the clock a minute ahead and stops it there, as if the customer had long been on the
  // page. Timers still run in real time, so aWhile really waits its 700 ms.
  clock.mockReturnValue(Date.now() + 60_000);
  await aWhile();
  await screen.rerender(<Offline value={true}>{pages}</Offline>);
  await aWhile();
  // Given back before the expectation, so that a failure doesn't leave the stopped clock to later
  // tests.
  clock.mockRestore();
  expect(lead).not.toHaveBeenCalled();
});

it("a notice that appears on several open pages is said by the one in front alone", async () => {
  const navigation = createNavigationContainerRef();
  // Hides the Notice of the page pieces within this test. The context reaches both pages at once,
  // as the stack keeps MainPage mounted beneath the other, so without a rule for the front page
  // "Payment sent" would be heard twice.
  const Notice = createContext<string | undefined>(undefined);
  const PayPage = () => <Spoken words={useContext(Notice)} />;
  const pages = (
    <NavigationContainer ref={navigation}>
      <Stack.Navigator screenOptions={{ headerShown: false, animation: "none" }}>
        <Stack.Screen name="MainPage" component={PayPage} />
        <Stack.Screen name="NotificationSettings" component={PayPage} />
      </Stack.Navigator>
    </NavigationContainer>
  );
  await render(<Notice value={undefined}>{pages}</Notice>);
  await act(() => navigation.dispatch(StackActions.push("NotificationSettings")));
  await screen.rerender(<Notice value="Payment sent">{pages}</Notice>);
  expect(said()).toEqual(["Payment sent"]);
});

it("the next step of a flow is read from its first words, the first one with its page", async () => {
  const step = (number: number, title: string) => (
    <StepGuide step={number}>
      <View key={number}>
        <Words text={title} />
        <Words text="It takes a minute." />
      </View>
    </StepGuide>
  );
  // The calls are not emptied here: the single place at the end also shows that the first step has
  // not led anywhere later on.
  const ledTo = async () => {
    await new Promise((resolve) => setTimeout(resolve, 700));
    return lead.mock.calls.map(([place]) => (place as unknown as TestInstance).props.children);
  };
  await render(step(1, "Plug it in"));
  expect(await ledTo()).toEqual([]);
  await screen.rerender(step(2, "Scan the code"));
  expect(await ledTo()).toEqual([expect.arrayContaining(["Scan the code"])]);
});

it("each address without fiber gets its answer, also where that is the same", async () => {
  skipFirstRun();
  await launch();
  await see(words.welcomePage);
  rootNavigation.navigate("FiberBuyFlow");
  await fireEvent.changeText(await until(() => screen.getByLabelText("ZIP code")), "99501");
  // Both streets get the same answer in words. The record is emptied before each, so the wait
  // can't be satisfied by what was said for the first one.
  for (const street of ["1 Harbor Street", "2 Harbor Street"]) {
    say.mockClear();
    await fireEvent.changeText(screen.getByLabelText("Street address"), street);
    await press("Check address");
    await until(() => expect(said()).not.toEqual([]));
  }
}, 900_000);

it("a refused payment is said, and so is one of which nobody knows what has become", async () => {
  skipFirstRun();
  await launch();
  await signIn("jane");
  await see(words.homeOf("Jane"));
  const params = { accountNumber: "004417285" };
  rootNavigation.navigate("oneClickPaymentHome", { screen: "oneClickPaymentLandingPage", params });

  // Sets the answer that the next payment gets, then pays as a screen reader does. The record is
  // emptied before the knob is pressed, and what comes back is everything said by the time the
  // first words are there.
  async function pay(fault: object) {
    await control("faults", [{ route: `POST ${API_ROUTES.PAYMENTS.oneClickPayment}`, ...fault }]);
    say.mockClear();
    // After a refusal the knob may still be disabled, so the second payment waits until it can be
    // used again.
    const knob = await until(() => screen.getByRole("button", { name: /^Swipe to pay/, disabled: false }));
    // A double tap reaches the app under different events: VoiceOver sends a tap, TalkBack an
    // action by the name of activate.
    if (isIos) await fireEvent(knob, "accessibilityTap");
    else await fireEvent(knob, "accessibilityAction", { nativeEvent: { actionName: "activate" } });
    await until(() => expect(said()).not.toEqual([]));
    return said();
  }
  const refusal = { status: 400, body: { error: { errorId: "MSPMT_E300101" } } };
  // A 400 with an error id is a clear refusal. A 503 leaves open whether the money has moved, so
  // the words must not call that payment declined.
  expect(await pay(refusal)).toEqual([expect.stringMatching(/^Payment declined\. /)]);
  expect(await pay({ status: 503 })).toEqual([
    expect.stringMatching(/^Your payment may have gone through\. /),
  ]);
}, 900_000);
