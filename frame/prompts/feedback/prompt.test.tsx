/*
 * Runs the whole prompt in a browser against the real store and storage, once for each generation.
 * Content, page name and open state go into the store first, then AppFeedbackModal is rendered and
 * pressed like a customer would. The checks look at what remains afterwards: the stored refusal
 * and the page reported to analytics.
 */
import { AnalyticsManager, PageName } from "@quarvel/core/analytics";
import { featureFlagsManager } from "@quarvel/core/flags";
import { storage } from "@quarvel/core/storage";
import { store } from "@quarvel/core/store";
import { SafeAreaProvider } from "react-native-safe-area-context";
import { Provider } from "react-redux";
import { afterEach, expect, it, vi } from "vitest";
import { render } from "vitest-browser-react";
import { AppFeedbackModal } from "./AppFeedbackModal";
import { feedbackInfo } from "./feedbackInfo";
import { LEGACY_DO_NOT_SHOW_AGAIN, ZIDARUDU_DO_NOT_SHOW_AGAIN } from "./feedbackKeys";
import { registerReducer, setFeedbackAPIResponse, setModal, setPageName } from "./feedbackSlice";

registerReducer();
afterEach(() => {
  vi.restoreAllMocks();
});

/**
 * Exactly one flag is on, the one named; every other flag reads false, so the flag alone picks the
 * generation. The store is filled before the render, so the prompt is open from its first drawing.
 */
function openPrompt(flag: string, pageName: string) {
  vi.spyOn(featureFlagsManager, "getFeatureFlag").mockImplementation((name) => name === flag);
  store.dispatch(setFeedbackAPIResponse(feedbackInfo));
  store.dispatch(setPageName(pageName));
  store.dispatch(setModal(true));
  return render(
    <Provider store={store}>
      <SafeAreaProvider>
        <AppFeedbackModal />
      </SafeAreaProvider>
    </Provider>,
  );
}

it.each([
  { generation: "classic", flag: "SVC_SHOW_APP_FEEDBACK", key: LEGACY_DO_NOT_SHOW_AGAIN },
  { generation: "newest", flag: "SVC_SHOW_ZIDARUDU_APP_FEEDBACK", key: ZIDARUDU_DO_NOT_SHOW_AGAIN },
])("the $generation prompt closes for good when the customer says so", async ({ flag, key }) => {
  // A true left in storage by an earlier run would let the last check pass without any press.
  await storage.remove(key);

  const screen = await openPrompt(flag, PageName.PROFILE);
  await screen.getByRole("button", { name: "Thumbs down" }).click();
  // The refusal is written only when the prompt closes with this box ticked; ticking alone stores
  // nothing.
  await screen.getByRole("checkbox", { name: "Don not show me this again" }).click();
  await screen.getByRole("button", { name: "Not now" }).click();

  await expect.element(screen.getByText("Your experience matters")).not.toBeInTheDocument();
  expect(await storage.getBoolean(key)).toBe(true);
});

// The page name given to setPageName must come back as the friendly name and the address of that
// page.
it("reports the page below by its name once the prompt is closed", async () => {
  const reportPage = vi.spyOn(AnalyticsManager, "sendRNPageLoad");
  const screen = await openPrompt("SVC_SHOW_APP_FEEDBACK", "NetworkHealthPage");
  await screen.getByRole("button", { name: "Thumbs up" }).click();
  expect(reportPage.mock.lastCall?.[0]).toMatchObject({
    friendlyPageName: "myQuarvel Native Network Health Pg",
    locationUrl: "/myquarvelapp/virtual/network-health",
  });
});
