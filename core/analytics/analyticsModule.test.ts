/*
 * Runs the start of analytics against a fake fetch and a fake app state, from a click sent before
 * init to its delivery. The first request for a visitor id fails, and the return to the app
 * triggers the second.
 */
import { featureFlagsManager } from "@quarvel/core/flags";
import { delay } from "@quarvel/core/utils/pure";
import { onAppState } from "@quarvel/platform/app-state";
import { expect, it, vi } from "vitest";
import { AnalyticsManager, analyticsModule } from ".";

vi.mock("@quarvel/platform/app-state", () => ({ onAppState: vi.fn(() => () => {}) }));

it("asks whom the flags name for a visitor id, again when the customer comes back, and then sends what waited", async () => {
  const isOwnId = vi.spyOn(featureFlagsManager, "getFeatureFlag").mockReturnValue(true);
  const flags = delay(50).then(() => void isOwnId.mockReturnValue(false));
  const fetch = vi.fn().mockRejectedValueOnce(new TypeError("offline"));
  // Builds a new Response for each call, since a body can be read just once.
  fetch.mockImplementation(async () => new Response('{"visitorId":"v1"}'));
  vi.stubGlobal("fetch", fetch);

  AnalyticsManager.sendRNLinkClick({ linkName: "Pay", linkPosition: "Body", linkDestinationUrl: "/pay" });
  const nobody = {
    isLoggedIn: () => false,
    getAccessId: () => undefined,
    getLoggedInBan: () => undefined,
    getDeviceInFocusBan: () => "",
  };
  await analyticsModule.init(nobody, flags);
  expect(analyticsModule.visitorId).toBeUndefined();
  expect(fetch.mock.calls[0]![0]).toContain("/id?");

  // Plays the customer's return by calling the listener that the failed registration left behind.
  vi.mocked(onAppState).mock.calls[0]![0]("active");
  // Three calls: the failed id request, the repeated one, then the waiting click.
  await vi.waitFor(() => expect(fetch).toHaveBeenCalledTimes(3));
  expect(analyticsModule.visitorId).toBe("v1");
  expect(JSON.parse(fetch.mock.calls[2]![1].body).evtDetails.linkName).toBe("Pay");
});
