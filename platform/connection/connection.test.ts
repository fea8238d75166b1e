/*
 * Tests the phone's connection module with the network library and the site's answers replaced by
 * mocks. Each test sets what the phone says, and the first also whether the site answers, then
 * checks what the module makes of it.
 */
import { HttpFailure, http } from "@quarvel/platform/http";
import { fetch as netInfo } from "@react-native-community/netinfo";
import { expect, it, vi } from "vitest";
import { connection, isOffline } from "./connection.ts";

// The module calls configure as soon as it is imported and compares with NetInfoStateType, so the
// mock needs both beside fetch.
vi.mock("@react-native-community/netinfo", () => ({
  fetch: vi.fn(),
  configure: vi.fn(),
  NetInfoStateType: { cellular: "cellular", wifi: "wifi" },
}));
vi.mock("expo", () => ({}));
// The rest of the module stays real, HttpFailure among it, which the tests construct.
vi.mock("@quarvel/platform/http", async (original) => ({ ...(await original<object>()), http: vi.fn() }));

// It takes both a phone that says "none" and a silent site to be offline. In the last row the type
// alone settles it.
it.each([
  { phoneSays: "none", site: "silent", offline: true },
  { phoneSays: "none", site: "there", offline: false },
  { phoneSays: "cellular", site: "silent", offline: false },
])("with a site that is $site, a phone that says $phoneSays is offline: $offline", async (situation) => {
  const state = { type: situation.phoneSays, details: {} };
  vi.mocked(netInfo).mockResolvedValue(state as Awaited<ReturnType<typeof netInfo>>);
  // A 404 is still an answer, so the site counts as reachable.
  if (situation.site === "there") vi.mocked(http).mockResolvedValue({ status: 404, headers: {}, text: "" });
  else vi.mocked(http).mockRejectedValue(new HttpFailure("no-connection"));
  expect(await isOffline("https://www.quarvel.example/pay?now=1")).toBe(situation.offline);
});

it("a carrier that an iPhone does not name is unknown, and not called --", async () => {
  const details = { carrier: "--", cellularGeneration: "5g", isConnectionExpensive: true };
  const state = { type: "cellular", isConnected: true, isInternetReachable: null, details };
  vi.mocked(netInfo).mockResolvedValue(state as Awaited<ReturnType<typeof netInfo>>);
  // toEqual passes over undefined properties, so a carrier of undefined fits here, while "--"
  // would fail.
  expect(await connection()).toEqual({
    isConnected: true,
    type: "cellular",
    cellularGeneration: "5g",
    isMetered: true,
  });
});

it("a Wi-Fi has its name as soon as the customer lets the app know it", async () => {
  const wifi = (ssid: string | null) => ({
    type: "wifi",
    isConnected: true,
    details: { ssid, strength: null },
  });
  // Without an interface, the library answers what it has read before.
  vi.mocked(netInfo).mockImplementation(async (asked) => wifi(asked ? "Casa" : null) as never);
  // The first fetch names no interface and gets no name. As its type is "wifi", connection fetches
  // again with that type and gets "Casa".
  expect(await connection()).toMatchObject({ type: "wifi", wifiName: "Casa" });
});
