/*
 * Checks that registered code is fetched when a sign-in or a native flow calls for it and not
 * before, and that a feature's header wins over the frame's. The tests register through the public
 * entry and then drive the login stream, the flow handler or the header registry.
 */
import { loginModule } from "@quarvel/frame/login/module";
import { LoginState } from "@quarvel/frame/login/types";
import { getScreenOptions, registerFallbackScreenOptions } from "@quarvel/frame/navigation/headers/registry";
import { nativeFlowNavigationHandler } from "@quarvel/frame/navigation/native-flow";
import { BehaviorSubject } from "rxjs";
import { expect, it, onTestFinished, vi } from "vitest";
import { register } from ".";

/**
 * Swaps the module's login stream for one that the test drives, and puts the real one back when
 * the test finishes. Call it before registering, since atSignIn subscribes to the stream it finds
 * at that moment.
 */
function followLogin() {
  const login = new BehaviorSubject<LoginState>(LoginState.LOGGED_OUT);
  const { loginState$ } = loginModule;
  Object.assign(loginModule, { loginState$: login });
  onTestFinished(() => void Object.assign(loginModule, { loginState$ }));
  return login;
}

it("runs a feature's code at each sign-in, but not for a customer who left while it was loaded", async () => {
  const login = followLogin();
  const run = vi.fn();
  // Resolved by hand, so that the login state can change while the code is still on its way.
  const code = Promise.withResolvers<{ default: () => void }>();
  const load = vi.fn(() => code.promise);
  register.atSignIn(load);
  expect(load).not.toHaveBeenCalled();

  login.next(LoginState.LOGGED_IN);
  login.next(LoginState.LOGGED_OUT);
  login.next(LoginState.LOGGED_IN);
  // The initial LOGGED_OUT was change 1, so the two sign-ins are changes 2 and 4. The count now
  // stands at 4, so the first one gives up and only the second runs.
  code.resolve({ default: run });
  await vi.waitFor(() => expect(run).toHaveBeenCalled());
  expect(run).toHaveBeenCalledOnce();

  // A renewed session: what was fetched may be old.
  login.next(LoginState.LOGGED_IN);
  await vi.waitFor(() => expect(run).toHaveBeenCalledTimes(2));
});

it("loads a flow's consumer when it is asked, and again after a load that failed", async () => {
  const open = vi.fn();
  // The first load fails; later ones answer with the function itself, not wrapped in a default
  // export as above.
  const load = vi.fn(async () => open).mockRejectedValueOnce(new Error("offline"));
  const onBusy = vi.fn();
  register.nativeFlow("payBill", load);
  expect(load).not.toHaveBeenCalled();

  nativeFlowNavigationHandler.navigate({ nativeFlowId: "payBill" }, onBusy);
  // The last call with false shows that the failed attempt is over, so the next request is a fresh
  // one.
  await vi.waitFor(() => expect(onBusy).toHaveBeenLastCalledWith(false));
  nativeFlowNavigationHandler.navigate({ nativeFlowId: "payBill" });
  await vi.waitFor(() => expect(open).toHaveBeenCalledExactlyOnceWith({ nativeFlowId: "payBill" }));
});

it("keeps a feature's header, though the frame's own for that screen is loaded later", () => {
  register.headers({ internetHubPage: () => ({ title: "The feature's" }) });
  registerFallbackScreenOptions({ internetHubPage: () => ({ title: "The frame's" }) });
  expect(getScreenOptions({ route: { name: "internetHubPage" }, navigation: {} }).title).toBe(
    "The feature's",
  );
});
