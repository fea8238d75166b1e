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
import { registerReducer, setFeedbackAPIResponse, setModal } from "./feedbackSlice";

registerReducer();
afterEach(() => {
  vi.restoreAllMocks();
});

it.each([
  { generation: "classic", flag: "SVC_SHOW_APP_FEEDBACK", key: LEGACY_DO_NOT_SHOW_AGAIN },
  { generation: "newest", flag: "SVC_SHOW_ZIDARUDU_APP_FEEDBACK", key: ZIDARUDU_DO_NOT_SHOW_AGAIN },
])("the $generation prompt closes for good when the customer says so", async ({ flag, key }) => {
  vi.spyOn(featureFlagsManager, "getFeatureFlag").mockImplementation((name) => name === flag);
  await storage.remove(key);
  store.dispatch(setFeedbackAPIResponse(feedbackInfo));
  store.dispatch(setModal(true));

  const screen = await render(
    <Provider store={store}>
      <SafeAreaProvider>
        <AppFeedbackModal />
      </SafeAreaProvider>
    </Provider>,
  );
  await screen.getByRole("button", { name: "Thumbs down" }).click();
  await screen.getByRole("checkbox", { name: "Don not show me this again" }).click();
  await screen.getByRole("button", { name: "Not now" }).click();

  await expect.element(screen.getByText("Your experience matters")).not.toBeInTheDocument();
  expect(await storage.getBoolean(key)).toBe(true);
});
