// Where phones differ from browsers in ways that drawing alone does not show.
import { expect, it, jest } from "@jest/globals";
import { settings } from "@quarvel/core/config";
import { Tempo } from "@quarvel/core/utils/pure";
import { RibbonAppHeader } from "@quarvel/frame/navigation/headers/ribbon";
import { createAppStackNavigator, useStatusBarAppearance } from "@quarvel/frame/navigation/stack";
import { Page, ScreenFooter } from "@quarvel/frame/pages/plain-page";
import { inSightDuring } from "@quarvel/platform/app-cover";
import { jar } from "@quarvel/platform/cookies";
import { appendFile } from "@quarvel/platform/files";
import { Modal, windowsAtRest } from "@quarvel/platform/modal";
import { WebView } from "@quarvel/platform/web-view";
import { SwipeTo } from "@quarvel/ui/design-system/button";
import { KeyboardAvoider, ModalWindow, Modal as OwnModal } from "@quarvel/ui/design-system/modal";
import { TextField } from "@quarvel/ui/design-system/text-field";
import { MaskedInput } from "@quarvel/ui/library/inputs/mask";
import { PinCode } from "@quarvel/ui/library/inputs/pin";
import { TextInputView } from "@quarvel/ui/library/inputs/text";
import { showToast, ToastMessageProvider } from "@quarvel/ui/library/toast";
import { createNavigationContainerRef, NavigationContainer, StackActions } from "@react-navigation/native";
import { act, fireEvent, render, screen, within } from "@testing-library/react-native/pure";
import { Fragment, type ReactNode, useEffect, useState } from "react";
import {
  AppState,
  DeviceEventEmitter,
  Dimensions,
  NativeModules,
  Platform,
  StyleSheet,
  Text,
  View,
} from "react-native";
import { SafeAreaProvider } from "react-native-safe-area-context";
import type { TestInstance } from "test-renderer";
import { openPages } from "./rig/FakeWebView";
import { see, until } from "./rig/phone";
import { settle } from "./rig/settle";

// The usual stand-in forgets a closed window at once. The real one waits to hear of its end.
jest.mock("react-native/Libraries/Modal/Modal", () =>
  jest.requireActual("react-native/Libraries/Modal/Modal"),
);

it("a cookie for the site's domain reaches its other hosts", async () => {
  // The cookie is set through www and read through m. A cookie that names no domain belongs to the
  // host that set it, so it is the domain given here that lets the second host see it.
  await jar.set("https://www.quarvel.example", { name: "app", value: "1", domain: "quarvel.example" });
  expect(await jar.get("https://m.quarvel.example")).toEqual({ app: "1" });
});

// The rows write one instant in different ways, each with its zone: 11:05 at -06:00 is 17:05 in
// UTC. The language fixes the ISO form alone and leaves the reading of other texts to the engine.
it.each([
  ["2027-03-10T17:05:00Z"],
  ["2027-03-10T17:05:00.123456+0000"],
  ["2027-03-10 11:05 -06:00"],
  ["Wed, 10 Mar 2027 17:05:00 GMT"],
  ["03/10/2027 5:05 PM UTC"],
  ["3-10-2027 17:05Z"],
  ["March 10, 2027, 5:05 p.m. GMT"],
  ["10 Mar 2027 17:05 +0000"],
])("the moment %s is read without a browser's guesses", (text) => {
  // toISOString writes UTC, so the phone's own zone plays no part, and 16 characters end after the
  // minutes: 2027-03-10T17:05:00.123Z becomes 2027-03-10T17:05. It throws on a NaN time, so a text
  // that was not understood fails here too.
  const toTheMinute = (time: number) => new Date(time).toISOString().slice(0, 16);
  expect(toTheMinute(Tempo.timeOf(text))).toBe("2027-03-10T17:05");
  expect(toTheMinute(Tempo(text).valueOf())).toBe("2027-03-10T17:05");
});

it.each(["03/10/2027", "3-10-2027", "Mar 10, 2027", "10 Mar 2027", "2027-03-10"])(
  "the bare day %s is that day everywhere",
  (text) => {
    expect(Tempo.serverDay(text)).toBe("2027-03-10");
    // JavaScript's own Date takes 2027-03-10 as midnight in UTC. In a zone behind UTC that is
    // still the evening of the 9th, which is why the hour is checked along with the day.
    expect(Tempo(text).format("YYYY-MM-DD HH:mm")).toBe("2027-03-10 00:00");
  },
);

it.each([
  ["a text field", <TextField key="" value="353001122334455" />],
  ["an older text field", <TextInputView key="" inputValue="353001122334455" />],
  ["a masked field", <MaskedInput key="" value="353001122334455" />],
  ["a code's cells", <PinCode key="" cellCount={4} pinCode="4711" />],
])("%s stays out of recorded sessions by itself", async (_name, field) => {
  await render(field);
  // Walks down the drawn tree and looks for a value or text made of digits alone, such as
  // 353001122334455 or the 4 in a single cell. It stops at an element marked hiddenFromReplay, so
  // digits may stand below one and nowhere else.
  const isTold = ({ props, children }: TestInstance): boolean =>
    props.nativeID !== "hiddenFromReplay" &&
    [props.value, ...children].some((part) =>
      typeof part === "object" ? isTold(part) : /^\d+$/.test(String(part)),
    );
  expect(isTold(screen.container)).toBe(false);
});

const pageView = () => screen.container.queryAll(({ type }) => type === "RNCWebView")[0]!;
const endPage = () =>
  fireEvent(pageView(), Platform.OS === "ios" ? "contentProcessDidTerminate" : "renderProcessGone");

it("a page that the system has ended is opened again where the customer had got to", async () => {
  const [start, reached] = [`${settings.siteUrl}/support`, `${settings.siteUrl}/stores`];
  // The app's own handler agrees to the start page alone. The last check below depends on that:
  // the reopened address is one that this handler would refuse.
  await render(<WebView source={{ uri: start }} onShouldStartLoad={({ url }) => url === start} />);
  // The list must hold exactly this one page, so an ended page that still counted as open would
  // fail as well.
  const showsPage = (url: string) =>
    until(() => expect(openPages.map(({ location }) => location.href)).toEqual([url]));
  await showsPage(start);
  // A script moves the page there, without a load that the app could have stopped.
  const nativeEvent = { url: reached, loading: false };
  await fireEvent(pageView(), Platform.OS === "ios" ? "loadEnd" : "loadStart", { nativeEvent });
  await endPage();
  await showsPage(reached);
  // The native view asks before it loads the reached page again. The answer has to be yes although
  // onShouldStartLoad says no to this address, or the reopening would be stopped.
  expect(pageView().props.onShouldStartLoadWithRequest({ url: reached })).toBe(true);
});

it("a page that ends each time fails in the end, one that ends now and then is always opened again", async () => {
  const [onLoadStart, onError] = [jest.fn(), jest.fn()];
  await render(<WebView source={{ html: "<p>Too much</p>" }} {...{ onLoadStart, onError }} />);
  const clock = jest.spyOn(Date, "now");
  // Eight ends, a minute apart on the mocked clock, from 60,000 to 480,000 ms. With the first load
  // that makes nine loads and no error.
  for (let minute = 1; minute < 9; minute++) {
    clock.mockReturnValue(minute * 60_000);
    await endPage();
  }
  expect(onLoadStart).toHaveBeenCalledTimes(9);
  expect(onError).not.toHaveBeenCalled();
  // The clock now stands still at the eighth minute. Five more ends bring four more loads, 9 + 4 =
  // 13, and one error.
  for (let times = 0; times < 5; times++) await endPage();
  clock.mockRestore();
  expect(onLoadStart).toHaveBeenCalledTimes(13);
  expect(onError).toHaveBeenCalledTimes(1);
});

it("an attachment goes by its own name, not by that of the phone's copy", async () => {
  const append = jest.fn();
  const copy = { uri: "file:///cache/7F3A-41.pdf", name: "Receipt.pdf" };
  // An object with append alone takes the place of FormData, so the part can be looked at just as
  // it was handed over. The address ends in another name, 7F3A-41.pdf, which must not win.
  await appendFile({ append } as unknown as FormData, "attachment", copy);
  // Phones read the name from the part alone.
  expect(append.mock.lastCall?.[1]).toMatchObject({ name: "Receipt.pdf" });
});

it("iPhones cover an open window while the customer is away, but not while the system asks something", async () => {
  // Set before the render, so that listeners added by the window are on record. The spy still
  // passes the calls on.
  const listen = jest.spyOn(AppState, "addEventListener");
  await render(
    <ModalWindow isVisible>
      <Text>blue-heron</Text>
    </ModalWindow>,
  );
  // Plays a change of the app's state. The property is set first, so that code reading it agrees
  // with what the recorded listeners are told, and act lets React draw the outcome before the
  // cover is looked for.
  const isCoveredIn = async (state: "inactive" | "active" | "background") => {
    await act(async () => {
      AppState.currentState = state;
      for (const [name, tell] of listen.mock.calls) if (name === "change") tell(state);
    });
    return screen.queryByTestId("appCover") !== null;
  };
  const covers = Platform.OS === "ios";
  expect(await isCoveredIn("inactive")).toBe(covers);
  expect(await isCoveredIn("active")).toBe(false);

  const { promise, resolve: answer } = Promise.withResolvers<void>();
  const asked = inSightDuring(() => promise);
  expect(await isCoveredIn("inactive")).toBe(false);
  // An open question excuses the inactive state alone. In the background the cover comes even
  // before the answer.
  expect(await isCoveredIn("background")).toBe(covers);
  answer();
  await asked;
  // The answer by itself does not end the exception: the app stays uncovered while inactive until
  // it has been active once. After that, inactive covers again.
  expect(await isCoveredIn("inactive")).toBe(false);
  expect(await isCoveredIn("active")).toBe(false);
  expect(await isCoveredIn("inactive")).toBe(covers);
  await isCoveredIn("active");
});

const WindowOverFields = ({ children }: { children: ReactNode }) => (
  <KeyboardAvoider>
    <ModalWindow isVisible>{children}</ModalWindow>
  </KeyboardAvoider>
);

it.each([
  { place: "a sheet", top: 0, Around: Fragment },
  { place: "a page below its header", top: 100, Around: Fragment },
  { place: "a page that is still rising from below", top: 100, distance: 700, Around: Fragment },
  { place: "a sheet over a page with fields", top: 0, Around: WindowOverFields },
])("what $place holds makes room for the keyboard", async ({ top, distance = 0, Around }) => {
  const windowHeight = Dimensions.get("window").height;
  const height = windowHeight - top;
  // The test renderer lays nothing out, so the place on the screen is made up here. In the third
  // row the view is measured at 100 + 700 = 800, though it will come to rest at 100.
  const measuring = jest
    .spyOn(View.prototype as View, "measureInWindow")
    .mockImplementation((tell) => tell(0, top + distance, 390, height));
  await render(
    <Around>
      <KeyboardAvoider style={{ height }}>
        <View testID="field" />
      </KeyboardAvoider>
    </Around>,
  );
  await settle();
  for (const surroundings of screen.container.queryAll(({ props }) => props.pointerEvents === "none"))
    await fireEvent(surroundings, "layout", { nativeEvent: { layout: { height } } });
  DeviceEventEmitter.emit(Platform.OS === "ios" ? "keyboardWillShow" : "keyboardDidShow", {
    endCoordinates: { screenY: windowHeight - 300, height: 300 },
  });
  // At rest the content ends at the window's bottom and the keyboard begins 300 above that, so 300
  // is due in every row. The measured place of the rising page, taken at its word, would give
  // 1000.
  await until(() =>
    expect(screen.getByTestId("field").parent?.props.style).toContainEqual({ paddingBottom: 300 }),
  );
  measuring.mockRestore();
});

/**
 * SafeAreaProvider draws its children once it knows the insets, so they are given at the start.
 * Being zero, they add nothing to the distances checked below.
 */
const UnderToasts = ({ children }: { children?: ReactNode }) => (
  <SafeAreaProvider
    initialMetrics={{
      frame: { x: 0, y: 0, width: 390, height: 844 },
      insets: { top: 0, right: 0, bottom: 0, left: 0 },
    }}
  >
    <ToastMessageProvider>{children}</ToastMessageProvider>
  </SafeAreaProvider>
);
const toastDistance = () => StyleSheet.flatten(screen.getByTestId("toast").props.style).bottom;

it("a plain page lifts its button to the keyboard, without the room for what lies below", async () => {
  // Keyboard events go through one emitter for the whole file, and the test before this one left
  // its keyboard open.
  DeviceEventEmitter.emit("keyboardDidHide", {});
  const insets = { top: 0, right: 0, bottom: 34, left: 0 };
  const { width, height } = Dimensions.get("window");
  await render(
    <SafeAreaProvider initialMetrics={{ frame: { x: 0, y: 0, width, height }, insets }}>
      <Page footer={<Text>Continue</Text>}>
        <TextField />
      </Page>
    </SafeAreaProvider>,
  );
  await settle();
  const styles = () =>
    screen.container.queryAll(({ props }) => props.style).map(({ props }) => StyleSheet.flatten(props.style));
  const lifted = expect.objectContaining({ paddingBottom: 300 });
  const aboveEdge = expect.objectContaining({ marginBottom: 34 });
  expect(styles()).toContainEqual(aboveEdge);
  // No layout events come by themselves here, so the views that listen are told that they fill the
  // window. Their lower edge is then 300 below the top of the keyboard.
  for (const place of screen.container.queryAll(({ props }) => props.onLayout)) {
    const nativeEvent = { layout: { x: 0, y: 0, width, height } };
    await fireEvent(place, "layout", { nativeEvent, persist() {} });
  }
  const endCoordinates = { screenY: height - 300, height: 300 };
  if (Platform.OS === "ios") DeviceEventEmitter.emit("keyboardWillShow", { endCoordinates });
  DeviceEventEmitter.emit("keyboardDidShow", { endCoordinates });
  await until(() => expect(styles()).toContainEqual(lifted));
  // The keyboard already covers the 34 at the bottom edge. Kept beside the padding of 300, that
  // margin would leave a gap between button and keyboard.
  expect(styles()).not.toContainEqual(aboveEdge);
  DeviceEventEmitter.emit("keyboardDidHide", {});
});

it("a toast stands above the keyboard that was open before it", async () => {
  const keyboard = { screenY: Dimensions.get("window").height - 300, height: 300 };
  await render(<UnderToasts />);
  await settle();
  // The keyboard opens before there is a toast, so its height must have been kept from this event.
  // The toast then stands at 300 + 8 = 308, and at 16 once the keyboard is gone.
  DeviceEventEmitter.emit("keyboardDidShow", { endCoordinates: keyboard });
  showToast({ title: "Not saved", testID: "toast" });
  await until(() => expect(toastDistance()).toBe(308));
  DeviceEventEmitter.emit("keyboardDidHide", {});
  await until(() => expect(toastDistance()).toBe(16));
});

it("a toast that stays follows the buttons that the keyboard lifts", async () => {
  let top = Dimensions.get("window").height - 100;
  const measuring = jest
    .spyOn(View.prototype as View, "measureInWindow")
    .mockImplementation((tell) => tell(0, top, 390, 100));
  await render(<ScreenFooter testID="buttons" />, { wrapper: UnderToasts });
  await settle();
  showToast({ title: "Not saved", testID: "toast", showCloseButton: true });
  await until(() => expect(toastDistance()).toBe(108));
  // The mock reads top at the time of the call, so this moves the buttons, and the layout event
  // gives the toast a reason to look again: 100 + 8 = 108 from the bottom becomes 400 + 8 = 408.
  top -= 300;
  const layout = { x: 0, y: top, width: 390, height: 100 };
  await fireEvent(screen.getByTestId("buttons"), "layout", { nativeEvent: { layout } });
  await until(() => expect(toastDistance()).toBe(408));
  measuring.mockRestore();
});

it("a toast stands in the window above the page only while that is on the screen", async () => {
  const show = (isVisible: boolean) => (
    <Modal testID="window" visible={isVisible}>
      <ToastMessageProvider isInModal />
    </Modal>
  );
  // Searches inside the window alone and gives an empty list when the window is gone, so the same
  // check still works after closing.
  const inWindow = () =>
    screen.queryAllByTestId("window").flatMap((window) => within(window).queryAllByText("Not saved"));
  await render(show(true), { wrapper: UnderToasts });
  showToast({ title: "Not saved", showCloseButton: true });
  await until(() => expect(inWindow()).toHaveLength(1));

  // Nothing tells that the window has appeared: its page is covered.
  if (Platform.OS === "ios") await until(() => expect(inWindow()).toHaveLength(0));
  await see("Not saved");

  // From here on the window counts as appeared, so the next toast stays inside it until it closes
  // and is then seen on the page.
  await fireEvent(screen.getByTestId("window"), "show");
  showToast({ title: "Not saved", showCloseButton: true });
  await until(() => expect(inWindow()).toHaveLength(1));
  await screen.rerender(show(false));
  await until(() => expect(inWindow()).toHaveLength(0));
  await see("Not saved");
});

it("a screen reader's double tap completes a swipe, and VoiceOver offers no second way in English", async () => {
  const onSwipeComplete = jest.fn();
  await render(<SwipeTo text="Desliza para pagar" onSwipeComplete={onSwipeComplete} />);
  const knob = screen.getByRole("button", { name: "Desliza para pagar" });
  // VoiceOver's double tap arrives as accessibilityTap, Android's as the action activate.
  // VoiceOver would offer an entry in accessibilityActions on top of the tap, so there must be
  // none on iOS.
  if (Platform.OS === "ios") {
    expect(knob.props.accessibilityActions).toBeUndefined();
    await fireEvent(knob, "accessibilityTap");
  } else {
    await fireEvent(knob, "accessibilityAction", { nativeEvent: { actionName: "activate" } });
  }
  expect(onSwipeComplete).toHaveBeenCalledTimes(1);
});

/**
 * Asks for its window in the first render and takes that back in the effect right after. With
 * isVisible false, visible thus goes from true to false before the window has had time to open.
 */
function Popup({ isVisible }: { isVisible: boolean }) {
  const [isHasty, setIsHasty] = useState(true);
  useEffect(() => setIsHasty(false), []);
  return (
    <Modal visible={isVisible || isHasty}>
      <Text>Popup</Text>
    </Modal>
  );
}

it("a window that was closed before it could open waits for its turn the next time", async () => {
  const show = (isPopupVisible: boolean, isSheetVisible: boolean) => (
    <>
      <Popup isVisible={isPopupVisible} />
      <Modal visible={isSheetVisible}>
        <Text>Sheet</Text>
      </Modal>
    </>
  );
  await render(show(false, true));
  await see("Sheet");
  // The popup asks again while the sheet is open. On iOS it has to wait behind the sheet; if its
  // withdrawn first request still counted as a turn, it would be drawn at once.
  await screen.rerender(show(true, true));
  await settle();
  expect(screen.queryAllByText("Popup")).toHaveLength(Platform.OS === "ios" ? 0 : 1);
  await screen.rerender(show(true, false));
  await see("Popup");
});

const closed: string[] = [];

function Content({ name }: { name: string }) {
  // The cleanup runs when the content leaves the tree, so closed holds the names in the order in
  // which the windows let go of their content.
  useEffect(() => () => void closed.push(name), [name]);
  return <Text>{name}</Text>;
}

/**
 * Question lies inside the sheet's window, Popup next to it. Neither is given a visible prop, so
 * both want to be open from the start and their place decides which one must wait.
 */
const Sheet = ({ isVisible }: { isVisible: boolean }) => (
  <>
    <Modal visible={isVisible}>
      <Content name="Sheet" />
      <Modal>
        <Content name="Question" />
      </Modal>
    </Modal>
    <Modal>
      <Text>Popup</Text>
    </Modal>
  </>
);

it("a window opens within another one, but beside it only when iOS can show it", async () => {
  await render(<Sheet isVisible />);
  await see("Question");
  for (const shown of ["Sheet", "Question"]) await fireEvent(screen.getByText(shown), "show");
  await settle();
  expect(screen.queryAllByText("Popup")).toHaveLength(Platform.OS === "ios" ? 0 : 1);
  await screen.rerender(<Sheet isVisible={false} />);
  await see("Popup");
  expect(screen.queryAllByText(/Sheet|Question/)).toHaveLength(0);
  // Closed first, a window would stay on an iPhone's screen and take every press.
  if (Platform.OS === "ios") expect(closed).toEqual(["Question", "Sheet"]);
});

it("a sign-in that is pressed in a popup waits on iPhones until that has gone, but for no open window", async () => {
  const Popup = ({ isOpen = true }) => (
    <Modal visible={isOpen} animationType="slide">
      <Text>You've been signed out</Text>
    </Modal>
  );
  // Tells whether windowsAtRest ends within 200 ms, by which promise is done first. A wait that
  // goes on is seen as false and does not hold up the test.
  const opensSoon = () =>
    Promise.race([
      windowsAtRest().then(() => true),
      new Promise((done) => setTimeout(done, 200)).then(() => false),
    ]);
  await render(<Popup />);
  await see("You've been signed out");
  await fireEvent(screen.getByText("You've been signed out"), "show");
  expect(await opensSoon()).toBe(true);
  await screen.rerender(<Popup isOpen={false} />);
  // The popup has been told to close, but on iOS its end is still to come, so the wait goes on
  // there. In the check before, a window that was simply open held nothing up.
  expect(await opensSoon()).toBe(Platform.OS !== "ios");
  await windowsAtRest();
  expect(await opensSoon()).toBe(true);
});

const Stack = createAppStackNavigator();
const Plain = () => <Text>Plain page</Text>;
const OnRibbon = () => <Text>Page on the ribbon</Text>;

/**
 * The hook is called above the navigator, so this one call has to follow whichever inner screen is
 * in front. The first screen alone has the ribbon as its header.
 */
function MainPage() {
  useStatusBarAppearance();
  return (
    <Stack.Navigator>
      <Stack.Screen name="MainPage" component={OnRibbon} options={{ header: () => <RibbonAppHeader /> }} />
      <Stack.Screen name="InAppBrowser" component={Plain} options={{ headerShown: false }} />
    </Stack.Navigator>
  );
}

it("clock and battery are white over the ribbon alone, whichever page or window is in front", async () => {
  const setStyle = jest.spyOn(NativeModules.StatusBarManager, "setStyle");
  // Looks at the last style sent to the native side, since earlier calls may have asked for
  // another one. light-content means white signs, dark-content dark ones.
  const areSigns = (style: string) => until(() => expect(setStyle.mock.lastCall?.[0]).toBe(style));
  const navigation = createNavigationContainerRef();
  const app = (isWindowOpen = false) => (
    <NavigationContainer ref={navigation}>
      <MainPage />
      <OwnModal variation="fullScreen" visible={isWindowOpen} />
    </NavigationContainer>
  );
  await render(app(), { wrapper: UnderToasts });
  await areSigns("light-content");
  // Each step that darkens the signs is followed by its undoing, first for the window and then for
  // the pushed page, so a style that sticks is noticed.
  await screen.rerender(app(true));
  await areSigns("dark-content");
  await screen.rerender(app(false));
  await areSigns("light-content");
  await act(() => navigation.dispatch(StackActions.push("InAppBrowser")));
  await areSigns("dark-content");
  await act(() => navigation.dispatch(StackActions.pop()));
  await areSigns("light-content");
});
