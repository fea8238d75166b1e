/*
 * Mounts the toast provider in a browser and shows toasts mostly from outside the components,
 * through `toastMessageService` or `showToast`, then waits for what appears and goes. Two tables
 * call `displayMs` and `networkErrorToast` directly, without rendering. Toasts that must leave for
 * some other reason than their timer get 60 seconds, which keeps the timer out of the result.
 */
import { featureFlagsManager } from "@quarvel/core/flags";
import { endSession } from "@quarvel/core/session";
import { RetryPositions, ToastIconType, type ToastRecord } from "@quarvel/ui/library/toast-model";
import { Pressable, View } from "react-native";
import { SafeAreaProvider } from "react-native-safe-area-context";
import { afterEach, expect, it, vi } from "vitest";
import { render } from "vitest-browser-react";
import { displayMs } from "./displayTime";
import { showToast } from "./showToast";
import { ToastMessageProvider } from "./ToastMessageProvider";
import { networkErrorToast } from "./toastFunctions";
import { toastMessageService } from "./toastMessageService";

// The stubbed `getFeatureFlag` would otherwise go on answering in the tests after the table of
// looks.
afterEach(() => vi.restoreAllMocks());

/**
 * The inner provider is neither outermost nor marked `isInModal`, so it does not register with the
 * service or offer its slot to `showToast`; it is reached through the functions given to
 * `onFunctions`.
 */
const inApp = (modal?: { onFunctions: (functions: object) => void }) =>
  render(
    <SafeAreaProvider style={{ height: 800 }}>
      <ToastMessageProvider>
        {modal && (
          <View testID="modal" style={{ height: 400 }}>
            <ToastMessageProvider toastMessagesFuncs={modal.onFunctions} />
          </View>
        )}
      </ToastMessageProvider>
    </SafeAreaProvider>,
  );

const show = (toast: ToastRecord) => toastMessageService.getFunctions()?.genericShowToast(toast);

it("shows one toast at a time, from anywhere, until it is told to hide", async () => {
  const screen = await inApp();
  show({ title: "Saved", toastCustomTimeout: 60 });
  await expect.element(screen.getByText("Saved")).toBeVisible();
  show({ title: "Deleted", toastCustomTimeout: 60 });
  await expect.element(screen.getByText("Deleted")).toBeVisible();
  await expect.element(screen.getByText("Saved")).not.toBeInTheDocument();
  show({ show: false });
  await expect.element(screen.getByText("Deleted")).not.toBeInTheDocument();
});

it("goes when it is tapped, unless there is something to press in it", async () => {
  const screen = await inApp();
  show({ title: "Paused", toastCustomTimeout: 60 });
  await screen.getByText("Paused").click();
  await expect.element(screen.getByText("Paused")).not.toBeInTheDocument();
  // `onLinkPress` counts as a control, so the toast's surface gets no press handler and a tap on
  // the words does nothing.
  show({ title: "Deleted", linkText: "Undo", onLinkPress: () => {}, toastCustomTimeout: 60 });
  await screen.getByText("Deleted").click();
  await expect.element(screen.getByText("Deleted")).toBeVisible();
});

// `hidingFirst` empties the slot before it calls `undo`: "Deleted" has id 1 and goes as "pressed",
// then "It is back" comes in with id 2. In the other order "Deleted" would go as "replaced".
it("a press on the action leaves room for the toast that the action shows", async () => {
  const screen = await inApp();
  const undo = () => show({ title: "It is back" });
  const deleted = { title: "Deleted", iconType: ToastIconType.DELETE, toastCustomTimeout: 60 };
  show({ ...deleted, action: undo, actionButtonLabel: "Undo" });
  await screen.getByRole("button", { name: "Undo" }).click();
  await expect.element(screen.getByText("It is back")).toBeVisible();
  await expect.element(screen.getByText("Deleted")).not.toBeInTheDocument();
});

it("a modal's provider draws inside the modal and leaves the app's alone", async () => {
  // An owner may keep the functions in a reference, which gives them back.
  const onFunctions = vi.fn((functions) => functions);
  // The provider's effect drops what `onFunctions` returns; passed on, the object would reach
  // React where a cleanup function belongs.
  const screen = await inApp({ onFunctions });
  expect(toastMessageService.getFunctions()).not.toBe(onFunctions.mock.calls[0]![0]);
  onFunctions.mock.calls[0]![0].genericShowToast({ title: "Inside" });
  await expect.element(screen.getByTestId("modal")).toHaveTextContent("Inside");
});

const SNACKBAR = "snackbar-container";

// The short look needs the flag, no custom icon, and no second line of advice. A warning with
// title and text has advice and becomes a snackbar; a success with both does not, and shows `title
// || text`, here "Paused". The last row has no icon or advice either, so its snackbar rests on
// `isToastV2` being false for a toast with an action.
it.each<{ toast: ToastRecord; isFlagOn: boolean; look: string; words: string }>([
  { toast: { iconType: "success", title: "Saved" }, isFlagOn: true, look: "toast-container", words: "Saved" },
  {
    toast: { iconType: "urgent", text: "Past due" },
    isFlagOn: true,
    look: "toast-container",
    words: "Past due",
  },
  {
    toast: { iconType: "warning", title: "Not loaded", text: "Try again later" },
    isFlagOn: true,
    look: SNACKBAR,
    words: "Not loadedTry again later",
  },
  {
    toast: { iconType: "success", title: "Paused", text: "You can resume at any time" },
    isFlagOn: true,
    look: "toast-container",
    words: "Paused",
  },
  { toast: { iconType: "success", title: "Saved" }, isFlagOn: false, look: SNACKBAR, words: "Saved" },
  { toast: { icon: <View />, title: "Saved" }, isFlagOn: true, look: SNACKBAR, words: "Saved" },
  {
    toast: { iconType: "warning", title: "Oops", action: () => {}, actionButtonLabel: "Try again" },
    isFlagOn: true,
    look: SNACKBAR,
    words: "OopsTry again",
  },
])("with the flag $isFlagOn $toast is drawn as a $look", async ({ toast, isFlagOn, look, words }) => {
  // Stubbed before rendering, because the flag is read while the toast renders.
  vi.spyOn(featureFlagsManager, "getFeatureFlag").mockReturnValue(isFlagOn as never);
  const screen = await inApp();
  show(toast);
  await expect.element(screen.getByTestId(look)).toHaveTextContent(words);
});

// A link or close button makes a toast wait, unless it brings its own time: 3 seconds give 3 *
// 1000 = 3000. An action alone does not wait, but with a screen reader it gets max(5000, 10000) =
// 10000.
it.each([
  { toast: {}, ms: 5000 },
  { toast: { action: () => {} }, ms: 5000 },
  { toast: { showCloseButton: true }, ms: undefined },
  { toast: { linkText: "See how" }, ms: undefined },
  { toast: { linkText: "See how", toastCustomTimeout: 3 }, ms: 3000 },
  { toast: { action: () => {} }, isScreenReaderOn: true, ms: 10_000 },
  { toast: { title: "Saved" }, isScreenReaderOn: true, ms: 5000 },
])("the toast $toast stays for $ms ms", ({ toast, isScreenReaderOn, ms }) => {
  expect(displayMs(toast, isScreenReaderOn)).toBe(ms);
});

const errorLabels = { errorTitle: "No", errorText: "Not yours", warningTitle: "Oops", warningText: "Again?" };
const actionData = { action: () => {}, actionButtonLabel: "Try again", actionPosition: RetryPositions.RIGHT };

it.each([
  { status: 404, isNewer: false, told: { title: "No", iconType: "error" } },
  { status: 404, isNewer: true, told: { title: "No", iconType: "urgent" } },
  { status: 503, isNewer: false, told: { title: "Oops", iconType: "errorAlert", ...actionData } },
  { status: undefined, isNewer: true, told: { title: "Oops", iconType: "warning", ...actionData } },
])("a request that failed with $status is told as $told.title", ({ status, isNewer, told }) => {
  const request = { error: { status }, errorLabels, shouldRetry: true, actionData };
  const toast = networkErrorToast(request, isNewer);
  expect(toast).toMatchObject(told);
  // `toMatchObject` ignores extra properties, so the 404 rows need this line to prove that no
  // retry is offered despite `shouldRetry`.
  expect(toast.action).toBe("action" in told ? actionData.action : undefined);
});

// "Second" replaces "First" at once, its button ends it, and "Third" runs out after 0.05 * 1000 =
// 50 ms. The session's end uses `take()`, which empties the slot without calling `onGone`, so the
// list stays at three.
it("tells once why a toast has gone, and nothing when it goes with its customer", async () => {
  const screen = await inApp();
  const gone: string[] = [];
  const showNamed = (title: string, toast: ToastRecord = {}) =>
    showToast({ title, onGone: (reason) => gone.push(`${title} ${reason}`), ...toast });

  showNamed("First");
  showNamed("Second", { actionButtonLabel: "Undo", action: () => {} });
  await screen.getByText("Undo").click();
  showNamed("Third", { toastCustomTimeout: 0.05 });
  await expect.poll(() => gone).toHaveLength(3);
  showNamed("Jane's", { toastCustomTimeout: 60 });
  await expect.element(screen.getByText("Jane's")).toBeVisible();
  endSession();
  await expect.element(screen.getByText("Jane's")).not.toBeInTheDocument();
  expect(gone).toEqual(["First replaced", "Second pressed", "Third timeout"]);
});

// Effects of the inner provider run first, yet the root's slot is put at index 0, so the modal's
// is last and `showToast` picks it. On closing, that slot leaves the list before its toast is
// shown again, which makes the page's slot the last one.
it("shows a toast over the open modal, and keeps it when the modal closes", async () => {
  const app = (hasModal: boolean) => (
    <SafeAreaProvider style={{ height: 800 }}>
      <ToastMessageProvider>
        <View testID="modal" style={{ height: 400 }}>
          {hasModal && <ToastMessageProvider isInModal />}
        </View>
      </ToastMessageProvider>
    </SafeAreaProvider>
  );
  const screen = await render(app(true));
  showToast({ title: "Saved", toastCustomTimeout: 60 });
  const inModal = screen.getByTestId("modal").getByText("Saved");
  await expect.element(inModal).toBeVisible();
  await screen.rerender(app(false));
  await expect.element(inModal).not.toBeInTheDocument();
  await expect.element(screen.getByText("Saved")).toBeVisible();
});

it("leaves the button right below it to the finger", async () => {
  const onPress = vi.fn();
  const screen = await render(
    <SafeAreaProvider style={{ height: 400 }}>
      <ToastMessageProvider>
        <Pressable role="button" aria-label="Pay" style={{ height: 400 }} onPress={onPress} />
      </ToastMessageProvider>
    </SafeAreaProvider>,
  );
  const notSaved: ToastRecord = { title: "Not saved", iconType: "warning", showCloseButton: true };
  showToast({ ...notSaved, testID: "place", bottomTabBarHeight: 100 });
  await expect.element(screen.getByText("Not saved")).toBeVisible();
  const { bottom } = screen.getByTestId("place").element().getBoundingClientRect();
  // The toast's surface reaches below its place through a negative margin and lets presses there
  // pass. `bottom` counts from the viewport's top and `y` from the button's, so the point is right
  // while both tops coincide.
  await screen.getByRole("button", { name: "Pay" }).click({ position: { x: 200, y: bottom + 4 } });
  expect(onPress).toHaveBeenCalledOnce();
});
