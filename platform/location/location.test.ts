/*
 * Checks on a mocked Android phone when the user is asked to switch location on, and that neither
 * a slow answer nor a refusal costs the position.
 */
import * as Location from "expo-location";
import { expect, it, vi } from "vitest";
import { getCurrentPosition } from "./location.ts";
import type { PositionOptions } from "./types";

vi.mock("react-native", () => ({ Platform: { OS: "android" } }));
vi.mock("expo-location", () => ({
  Accuracy: {},
  getForegroundPermissionsAsync: async () => ({ granted: true }),
  enableNetworkProviderAsync: vi.fn(),
  getCurrentPositionAsync: vi.fn(),
}));

/**
 * Turns the two callbacks into a promise: an error from the search rejects it and fails the test.
 */
const locate = (options: PositionOptions) =>
  new Promise((resolve, reject) => getCurrentPosition(resolve, reject, options));

it("asks to switch location on only after a press, and waits from the answer on", async () => {
  const position = { coords: { latitude: 30.27, longitude: -97.74 } } as Location.LocationObject;
  vi.mocked(Location.getCurrentPositionAsync).mockResolvedValue(position);
  // Takes 60 ms, twice the timeout of 30 ms used below. The call passes only because the timer
  // starts after this answer.
  const answerLate = () => new Promise<void>((done) => setTimeout(done, 60));
  vi.mocked(Location.enableNetworkProviderAsync).mockImplementation(answerLate);

  expect(await locate({ timeout: 30 })).toBe(position);
  expect(Location.enableNetworkProviderAsync).not.toHaveBeenCalled();
  expect(await locate({ timeout: 30, mayAskToSwitchOn: true })).toBe(position);
  expect(Location.enableNetworkProviderAsync).toHaveBeenCalledOnce();
  // The refusal is swallowed, and the position is still asked for.
  vi.mocked(Location.enableNetworkProviderAsync).mockRejectedValueOnce(new Error("No, thanks"));
  expect(await locate({ mayAskToSwitchOn: true })).toBe(position);
  for (const [options] of vi.mocked(Location.getCurrentPositionAsync).mock.calls)
    expect(options?.mayShowUserSettingsDialog).toBe(false);
});
