/*
 * Checks both ways out of the call care prompt against the real store and the real modal. Each
 * case mounts the modal without data, dispatches the data, waits for the page load and presses one
 * button. Analytics, navigation and link opening are replaced, so their calls can be counted.
 */
import { AnalyticsManager } from "@quarvel/core/analytics";
import { getAppSelector, store } from "@quarvel/core/store";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import { open } from "@quarvel/platform/links";
import { SafeAreaProvider } from "react-native-safe-area-context";
import { Provider } from "react-redux";
import { expect, it, vi } from "vitest";
import { render } from "vitest-browser-react";
import { CallCareModal, dravielCallCareModule, selectCallCareModalData, setCallCareData } from ".";

// With spy the module keeps its exports but records their calls; the test later swaps the result
// of open, so nothing is dialled.
vi.mock("@quarvel/platform/links", { spy: true });
vi.mock("@quarvel/frame/navigation/root", () => ({ rootNavigation: { navigate: vi.fn() } }));

const callCareData = {
  title: "Let's finish this by phone",
  subtitle: "Our team can make this change.",
  callButtonLabel: "Call",
  cancelButtonLabel: "Cancel",
  phoneNumber: "8005550142",
  analytics: {
    pageLoad: { friendlyPageName: "Call care" },
    callButton: { linkName: "Call" },
    cancelButton: { linkName: "Cancel" },
  },
};

dravielCallCareModule.init();

it.each([
  { button: "Call", dialled: ["tel:8005550142"] },
  { button: "Cancel", dialled: [] },
])("$button leads home, reports itself and dials $dialled", async ({ button, dialled }) => {
  // The mock outlives a case. Without clearing it, the second case would count two trips to
  // "Home".
  const navigate = vi.mocked(rootNavigation.navigate).mockClear();
  const pageLoad = vi.spyOn(AnalyticsManager, "sendRNPageLoad").mockImplementation(() => {});
  const linkClick = vi.spyOn(AnalyticsManager, "sendRNLinkClick").mockImplementation(() => {});
  vi.mocked(open).mockReset().mockResolvedValue();

  const screen = await render(
    <Provider store={store}>
      <SafeAreaProvider>
        <CallCareModal />
      </SafeAreaProvider>
    </Provider>,
  );
  store.dispatch(setCallCareData(callCareData));
  // The report comes from an effect after the dispatch, hence the wait. The array must match in
  // length too, so a second page load would fail it.
  await vi.waitFor(() =>
    expect(pageLoad.mock.calls.map(([record]) => record)).toMatchObject([callCareData.analytics.pageLoad]),
  );
  await screen.getByRole("button", { name: button }).click();

  await expect.element(screen.getByText(callCareData.title)).not.toBeInTheDocument();
  expect(getAppSelector(selectCallCareModalData)).toBeUndefined();
  expect(navigate.mock.calls).toEqual([["Home"]]);
  // Flattening leaves just the arguments: one "tel:" address for Call, an empty list for Cancel.
  expect(vi.mocked(open).mock.calls.flat()).toEqual(dialled);
  expect(linkClick.mock.calls).toEqual([[{ linkName: button }]]);
  vi.restoreAllMocks();
});
