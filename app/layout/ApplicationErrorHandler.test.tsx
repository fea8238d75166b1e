/*
 * Renders the error handler on the real store and raises errors as the app does: by dispatching an
 * action, or by giving tryHandleApplicationError a status and a body. Then it looks at what comes
 * out: the toast on the screen, the call to the navigation handler or the login module, or the
 * data of the call-care window. Navigation and sign-in are replaced by spies where a test leads
 * there. The store is one for the whole file, so a wish that the handler did not take back would
 * still be there for the next test.
 */
import {
  errorHandlingStoreModule,
  selectLoginRedirect,
  setShowToastErrorActionData,
  tryHandleApplicationError,
} from "@quarvel/core/errors";
import { store } from "@quarvel/core/store";
import { loginModule } from "@quarvel/frame/login/module";
import { navigation, type RootNavigation } from "@quarvel/frame/navigation/root";
import { urlNavigationHandler } from "@quarvel/frame/navigation/url-handler";
import { dravielCallCareModule, selectCallCareModalData } from "@quarvel/frame/prompts/call-care";
import { webService } from "@quarvel/frame/web/service";
import { WEB_VIEW_SCREEN_NAME } from "@quarvel/frame/web/web-navigation";
import { QuarvelErrorToast } from "@quarvel/ui/library/error-toast";
import { SafeAreaProvider } from "react-native-safe-area-context";
import { Provider } from "react-redux";
import { afterEach, expect, it, vi } from "vitest";
import { render } from "vitest-browser-react";
import { ApplicationErrorHandler } from "./ApplicationErrorHandler";

// The spies sit on shared objects: without this, a mocked isLoggedIn would still answer in the
// next test.
afterEach(() => vi.restoreAllMocks());

/**
 * Each test gets a handler of its own, whose last renewal lies infinitely far back, so a renewal
 * in an earlier test does not make the session count as fresh.
 */
function renderHandler() {
  // Comes before the render, since the handler reads this part of the store as soon as it is
  // drawn.
  errorHandlingStoreModule.registerReducer();
  return render(
    <Provider store={store}>
      <SafeAreaProvider style={{ height: 800 }}>
        <ApplicationErrorHandler />
        <QuarvelErrorToast />
      </SafeAreaProvider>
    </Provider>,
  );
}

it("shows what the back end wants told, also when it says the same twice", async () => {
  const screen = await renderHandler();
  // Each round waits until its toast is gone; otherwise the second could be satisfied by the toast
  // of the first.
  for (const _time of ["first", "second"]) {
    store.dispatch(setShowToastErrorActionData({ title: "Your plan can't change today" }));
    const close = screen.getByRole("button", { name: "close" });
    await expect.element(close).toBeInTheDocument();
    // A real click waits for the toast to stand still, which on a busy machine can take longer than it stays.
    (close.element() as HTMLElement).click();
    await expect.element(screen.getByText("Your plan can't change today")).not.toBeInTheDocument();
  }
});

// The unsupported flow stands here with an address in its data, and so must open a page just as a
// web redirect does. Without an address it asks for a call, which the next test covers.
it.each([
  { actionType: "WEB_REDIRECT", url: "/support/plans", type: "URL" },
  { actionType: "DRAVIEL_UNSUPPORTED_FLOW", url: "/support/plans", type: "URL" },
  { actionType: "NATIVE_REDIRECT", url: "native://plans", type: "NATIVE" },
])("goes where a $actionType leads, each time that it comes", async ({ actionType, url, type }) => {
  const handleNavigate = vi.spyOn(urlNavigationHandler, "handleNavigate").mockReturnValue();
  await renderHandler();
  // The same body comes twice and the count must go from 1 to 2, so a repeat that gets lost fails
  // here.
  for (const times of [1, 2]) {
    tryHandleApplicationError(409, { actionType, data: { url } });
    await vi.waitFor(() => expect(handleNavigate).toHaveBeenCalledTimes(times));
    expect(handleNavigate).toHaveBeenLastCalledWith(expect.objectContaining({ type, url }));
  }
});

it("asks to call where only a person can go on, in the back end's words and ours", async () => {
  dravielCallCareModule.init();
  await renderHandler();
  const data = { phoneNumber: "8005550199", title: "Moving house?" };
  // The handler chooses by whether the data has a url key at all, not by its value. This test
  // therefore also needs the empty url to be dropped on the way to the store, or a page would open
  // instead of the call window.
  tryHandleApplicationError(409, {
    actions: [{ actionType: "DRAVIEL_UNSUPPORTED_FLOW", data: { ...data, url: "" } }],
  });
  // The label was not in the body, so finding it here shows that the app adds its own words to
  // those of the back end.
  await vi.waitFor(() =>
    expect(selectCallCareModalData(store.getState())).toMatchObject({
      ...data,
      callButtonLabel: "Call customer care",
    }),
  );
});

// The customer's first refusal renews the session, which then counts as fresh for five minutes, so
// the second is turned down. A guest has no session that could be fresh, so both requests start a
// sign-in.
it.each([
  {
    who: "a customer whose new session is refused as well",
    isLoggedIn: true,
    // A sign-in would throw away what is open.
    way: "renewSession" as const,
    answers: ["FULLY_HANDLED", "NOT_HANDLED"],
  },
  {
    who: "a guest who has turned back",
    isLoggedIn: false,
    way: "startLoginSequence" as const,
    answers: ["FULLY_HANDLED", "FULLY_HANDLED"],
  },
])("two requests for a sign-in of $who are $answers", async ({ isLoggedIn, way, answers }) => {
  const signIn = vi.spyOn(loginModule, way).mockResolvedValue();
  vi.spyOn(loginModule, "isLoggedIn").mockReturnValue(isLoggedIn);
  await renderHandler();
  for (const [index, status] of answers.entries()) {
    expect(tryHandleApplicationError(401, { actionType: "LOGIN_REDIRECT" })).toEqual({ status });
    await vi.waitFor(() => expect(selectLoginRedirect(store.getState())).toBe(false));
    // Counts the sign-ins so far. For the customer that is 0 + 1 = 1 after the first request and
    // still 1 after the second, where index is 1; for the guest it is 1 and then 2.
    expect(signIn).toHaveBeenCalledTimes(status === "FULLY_HANDLED" ? index + 1 : index);
  }
});

it("a request for a sign-in isn't heard behind a page of the site, where a card may be typed", async () => {
  const renew = vi.spyOn(loginModule, "renewSession").mockResolvedValue();
  vi.spyOn(loginModule, "isLoggedIn").mockReturnValue(true);
  // The current route keeps this name through the whole test, so it is the closing of the web view
  // alone that lets the second request through.
  navigation.init(() => ({ getCurrentRouteName: () => WEB_VIEW_SCREEN_NAME }) as RootNavigation);
  await renderHandler();
  const ask = () => tryHandleApplicationError(401, { actionType: "LOGIN_REDIRECT" }).status;
  webService.onWebViewOpened();
  expect(ask()).toBe("NOT_HANDLED");
  webService.onWebViewClosed(undefined);
  expect(ask()).toBe("FULLY_HANDLED");
  // Once, not twice: the refused request must not be kept and followed when the page closes.
  await vi.waitFor(() => expect(renew).toHaveBeenCalledOnce());
});
