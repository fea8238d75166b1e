/*
 * Runs the login screens in a real browser, with the native sign-in replaced by a spy. The tests
 * drive the screens through the shared state of loginModule and loginMessages, then check the
 * visible English texts and the calls made. Because that state and the spies outlive a single
 * test, the set-up before each one clears the calls and logs out.
 */
import { featureFlagsManager } from "@quarvel/core/flags";
import { type LoginMessage, loginMessages, loginModule } from "@quarvel/frame/login/module";
import { registerTrial, trial } from "@quarvel/frame/login/trial";
import { host } from "@quarvel/platform/host";
import { NavigationContainer } from "@react-navigation/native";
import { Text, View } from "react-native";
import { beforeEach, expect, it, onTestFinished, vi } from "vitest";
import { userEvent } from "vitest/browser";
import { render } from "vitest-browser-react";
import { LoginAnimationLoader, LoginMessagePopup, LoginStackScreen } from ".";

/**
 * Answers as if the customer had turned back, so no test opens a session. vi.clearAllMocks forgets
 * the calls but keeps this answer.
 */
const signIn = vi.spyOn(host.bridge, "presentLogin").mockResolvedValue({ status: "CANCELLED" });

beforeEach(async () => {
  vi.clearAllMocks();
  await loginModule.logout();
});

const renderStack = () =>
  render(
    <View style={{ height: 844 }}>
      <NavigationContainer>
        <LoginStackScreen />
      </NavigationContainer>
    </View>,
  );

// The second row gets the trial's dashboard in place of the sign-in screen. In the third the newer
// tabs bring the sign-in screen back, with its button to the trial.
it.each([
  {
    when: "nobody tries the network",
    isActivated: false,
    newerTabs: false,
    greeting: "Welcome to myQuarvel",
  },
  { when: "a trial runs", isActivated: true, newerTabs: false, greeting: "Your trial" },
  { when: "the trial has its tab", isActivated: true, newerTabs: true, greeting: "Go to your trial" },
])("greets with “$greeting” when $when", async ({ isActivated, newerTabs, greeting }) => {
  const usual = trial();
  const flags = vi.spyOn(featureFlagsManager, "getFeatureFlag");
  // Runs after a failed test too, so the registered trial and the flags don't leak into the next
  // row.
  onTestFinished(() => {
    registerTrial(usual);
    flags.mockRestore();
  });
  // Flags other than these two read as off.
  flags.mockImplementation(
    (name) =>
      name === "SVC_ACCR_TRYQUARVEL_ENABLED" || (name === "SVC_ENABLE_VOVOVAVAZ_TAB_NAVIGATION" && newerTabs),
  );
  registerTrial({
    ...usual,
    // Offered in all three rows, so that only isActivated decides about the "Try Quarvel" button.
    useIsOffered: () => true,
    useHasTrialActivated: () => isActivated,
    Dashboard: () => <Text>Your trial</Text>,
  });
  const screen = await renderStack();
  await expect.element(screen.getByText(greeting)).toBeVisible();
  // A running trial must show no such button: query() gives null, and the comparison equals
  // isActivated, which is true.
  expect(screen.getByText("Try Quarvel").query() === null).toBe(isActivated);
});

it("signs in by the native sign-in, and can be pressed again after turning back", async () => {
  const screen = await renderStack();
  const button = screen.getByRole("button", { name: "Sign in" });
  await button.click();
  await vi.waitFor(() => expect(signIn).toHaveBeenCalledTimes(1));
  // The button is disabled while signing in, so this waits until the cancelled answer has brought
  // the state back.
  await expect.element(button).toBeEnabled();
  await button.click();
  await vi.waitFor(() => expect(signIn).toHaveBeenCalledTimes(2));
});

it("covers the app while somebody is signed in, and lets links go on only when it has gone", async () => {
  const screen = await render(<LoginAnimationLoader />);
  loginModule.showLoaderSubject.next(true);
  await expect.element(screen.getByText("Welcome back")).toBeVisible();
  expect(loginModule.loginAnimationCompletedSubject.value).toBe(false);

  // Switching the loader off is only the beginning of its going; the completion is awaited because
  // it may come later.
  loginModule.showLoaderSubject.next(false);
  await vi.waitFor(() => expect(loginModule.loginAnimationCompletedSubject.value).toBe(true));
  await expect.element(screen.getByText("Welcome back")).not.toBeInTheDocument();
});

it("ends the session by the red button alone: a way past it would leave nobody able to sign in", async () => {
  const screen = await render(<LoginMessagePopup />);
  const onEnd = vi.fn();
  // Set after rendering, so the popup has to appear through its subscription to the shared value.
  loginMessages.value = { kind: "redButton", onEnd };
  const button = screen.getByRole("button");
  await expect.element(button).toBeVisible();
  // Escape must change nothing: the click that follows needs the popup still there. As the button
  // is looked up without a name, a second button would fail the test too.
  await userEvent.keyboard("{Escape}");
  await button.click();
  expect(onEnd).toHaveBeenCalledOnce();
});

it("says what support staff ask for, and lets somebody else in past a saved sign-in, given up first", async () => {
  // Spied on after the set-up has run, so the logout made there doesn't count for the order
  // checked below.
  const giveUp = vi.spyOn(loginModule, "logout");
  const screen = await render(<LoginMessagePopup />);
  loginMessages.value = { kind: "loginFailed", code: "L356-403", isSaved: true };
  await expect.element(screen.getByText("Error code: L356-403")).toBeVisible();
  await expect.element(screen.getByText(/call us at \(800\) 555-0142 and give us this code/)).toBeVisible();
  await screen.getByRole("button", { name: "Use your password" }).click();
  await vi.waitFor(() => expect(signIn).toHaveBeenCalled());
  expect(giveUp).toHaveBeenCalledBefore(signIn);
});

// The first row shows that an unreachable carrier brings the hint even with a code, the second and
// third that a failed login brings it only without one.
it.each<{ message: LoginMessage; isHelp: boolean }>([
  { message: { kind: "unreachable", code: "L356-999" }, isHelp: true },
  { message: { kind: "loginFailed" }, isHelp: true },
  { message: { kind: "loginFailed", code: "L356-403" }, isHelp: false },
  { message: { kind: "offline" }, isHelp: false },
])("has the phone's date checked where that may be the reason: $message", async ({ message, isHelp }) => {
  const screen = await render(<LoginMessagePopup />);
  loginMessages.value = message;
  // Waits for the popup first. The query below looks just once, and without this wait the rows
  // that expect no hint could pass before anything is drawn.
  await expect.element(screen.getByRole("button", { name: "Sign in" })).toBeVisible();
  expect(screen.getByText(/check the date and time/).query() !== null).toBe(isHelp);
});

it("tells of an ended session and leads back to the sign-in", async () => {
  const screen = await render(<LoginMessagePopup />);
  loginMessages.value = { kind: "sessionExpired" };
  await expect.element(screen.getByText("You've been signed out")).toBeVisible();
  await screen.getByRole("button", { name: "Sign in" }).click();
  await vi.waitFor(() => expect(signIn).toHaveBeenCalled());
  // Already empty here, since the button clears the message before it starts the login.
  expect(loginMessages.value).toBeUndefined();
});
