/*
 * Checks the rules behind the connection status, the search report and the two stored lists. The
 * tables hold one case per row and call plain functions, while the last two tests write through
 * the add functions and read back through the fetch functions. Those two depend on the clock,
 * which they set themselves, and the one for places also switches between two mocked customers.
 */
import { storage } from "@quarvel/core/storage";
import { TimeInMs } from "@quarvel/core/utils/pure";
import { loginModule } from "@quarvel/frame/login/module";
import { EMPTY_CREDENTIALS } from "@quarvel/frame/login/types";
import type { Connection } from "@quarvel/platform/connection";
import { afterEach, expect, it, vi } from "vitest";
import { searchFormResponse } from "./reports";
import { addLocationToLocalStorage, fetchAllLocationsFromLocalStorage } from "./search/recentPlaces";
import { connectionStatusOf, getWifiConnectionStrength, wasMeasuredOn } from "./status/connectionStatus";
import {
  addRecommendationHistoryToLocalStorage,
  fetchRecommendationHistoryFromLocalStorage,
} from "./status/recommendationHistory";

// A time set in one test would otherwise carry over into the next.
afterEach(() => vi.useRealTimers());

// Each row gives a network, the figure sent for it and its grade. A cellular row has no figure
// even with wifiStrength 100, as its generation decides the grade. A wifiStrength of 0 counts as
// no reading, not as the weakest signal.
it.each<[Omit<Connection, "isConnected">, number | null, string]>([
  [{ type: "wifi", wifiStrength: 100 }, -46, "EXCELLENT"],
  [{ type: "wifi", wifiStrength: 50 }, -39, "FAIR"],
  [{ type: "wifi", wifiStrength: 10 }, -23, "UNUSABLE"],
  [{ type: "wifi", wifiStrength: 0 }, null, "NOT_AVAILABLE"],
  [{ type: "cellular", cellularGeneration: "4g", wifiStrength: 100 }, null, "GOOD"],
  [{ type: "cellular" }, null, "NOT_AVAILABLE"],
])("%o is sent as %s and graded %s", (network, figure, status) => {
  const connection = { isConnected: true, ...network };
  expect([getWifiConnectionStrength(connection), connectionStatusOf(connection)]).toEqual([figure, status]);
});

// A Wi-Fi speed holds only on a Wi-Fi network of the same name, while one measured on "5G" holds
// on a cellular connection and not on Wi-Fi.
it.each<[string, string, Omit<Connection, "isConnected">, boolean]>([
  ["WIFI", "Home", { type: "wifi", wifiName: "Home" }, true],
  ["WIFI", "Home", { type: "wifi", wifiName: "Café" }, false],
  ["WIFI", "Home", { type: "cellular" }, false],
  ["WIFI", "", { type: "cellular" }, false],
  ["5G", "", { type: "wifi" }, false],
  ["5G", "", { type: "cellular" }, true],
])("a speed from %s '%s' holds on %o: %s", (connectionDetailedType, wifiSSID, network, holds) => {
  expect(wasMeasuredOn({ isConnected: true, ...network }, { connectionDetailedType, wifiSSID })).toBe(holds);
});

// An error code makes the report a failure even when the address was found. A numeric code gets an
// E in front, so 500 ends in E500, while "timeout" is added as it is; a failure without a code
// ends in 0.
it.each([
  { isFound: true, errorCode: undefined, statusCode: "0", successFlag: 1 },
  { isFound: false, errorCode: undefined, statusCode: "NET_SEARCH_ADDRESS_0", successFlag: 0 },
  { isFound: true, errorCode: 500, statusCode: "NET_SEARCH_ADDRESS_E500", successFlag: 0 },
  { isFound: false, errorCode: "timeout", statusCode: "NET_SEARCH_ADDRESS_timeout", successFlag: 0 },
])("reports a search as $statusCode", ({ isFound, errorCode, ...status }) => {
  const response = searchFormResponse({ address: "MAIN St", isSuggestion: false, isFound, errorCode });
  expect(response).toMatchObject({ ...status, linkName: "recent address:main st" });
});

it("offers the customer's ten latest places of the last month, each once", async () => {
  const customer = vi.spyOn(loginModule, "getCredentials");
  const signIn = (userId: string) => customer.mockReturnValue({ ...EMPTY_CREDENTIALS, userId });
  signIn("sam");
  // A stored value that is not a list has to read as an empty one, so the first add starts afresh.
  await storage.set("NETWORK_MAP_RECENT_PLACES-sam", "no list");
  // Twelve adds with b twice: the second b moves to the front instead of appearing again, and a,
  // the oldest of the eleven different letters, falls off the end.
  for (const address of "abcdefghijbk") await addLocationToLocalStorage(address);
  signIn("ana");
  expect(await fetchAllLocationsFromLocalStorage()).toEqual([]);
  signIn("sam");
  expect((await fetchAllLocationsFromLocalStorage()).join("")).toBe("kbjihgfedc");

  // After 31 days the stored places are too old to be offered, so only the e chosen now comes
  // back.
  vi.setSystemTime(Date.now() + 31 * TimeInMs.DAY);
  await addLocationToLocalStorage("e");
  expect(await fetchAllLocationsFromLocalStorage()).toEqual(["e"]);
});

it("remembers what was done with a recommendation for half a year", async () => {
  // Stops the clock, so that "exactly" is still 183 days old when it is read and not a few
  // milliseconds more.
  vi.setSystemTime(Date.now());
  const halfYearAgo = Date.now() - 183 * TimeInMs.DAY;
  for (const [id, timestamp] of Object.entries({
    older: halfYearAgo - 1,
    exactly: halfYearAgo,
    today: Date.now(),
  }))
    await addRecommendationHistoryToLocalStorage({ id, action: "dismissed", timestamp });
  // The limit itself is still inside: one millisecond more, as in "older", and the entry is gone.
  expect(await fetchRecommendationHistoryFromLocalStorage()).toMatchObject([
    { id: "exactly" },
    { id: "today" },
  ]);
});
