import { featureFlagsManager } from "@quarvel/core/flags";
import { onAppState } from "@quarvel/platform/app-state";
import { expect, it, vi } from "vitest";
import { AnalyticsManager, analyticsModule } from ".";

vi.mock("@quarvel/platform/app-state", () => ({ onAppState: vi.fn(() => () => {}) }));

it("asks for a visitor id again when the customer comes back, and then sends what waited", async () => {
  vi.spyOn(featureFlagsManager, "getFeatureFlag").mockReturnValue(false);
  const fetch = vi.fn().mockRejectedValueOnce(new TypeError("offline"));
  fetch.mockImplementation(async () => new Response('{"visitorId":"v1"}'));
  vi.stubGlobal("fetch", fetch);

  AnalyticsManager.sendRNLinkClick({ linkName: "Pay", linkPosition: "Body", linkDestinationUrl: "/pay" });
  await analyticsModule.init({
    isLoggedIn: () => false,
    getAccessId: () => undefined,
    getLoggedInBan: () => undefined,
    getDeviceInFocusBan: () => "",
  });
  expect(analyticsModule.visitorId).toBeUndefined();

  vi.mocked(onAppState).mock.calls[0]![0]("active");
  await vi.waitFor(() => expect(fetch).toHaveBeenCalledTimes(3));
  expect(analyticsModule.visitorId).toBe("v1");
  expect(JSON.parse(fetch.mock.calls[2]![1].body).evtDetails.linkName).toBe("Pay");
});
