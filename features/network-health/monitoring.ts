/*
 * Keeps the store's picture of the phone's connection up to date and starts quick tests from it.
 * Connection changes and the app's return to the foreground lead to lookAtConnection, which
 * gathers the facts, drops a test result that belongs to another network and stores the new
 * situation. The hook ties this to what is on screen: it holds the shared listeners while its
 * caller is in sight and reads the result back from the store.
 */
import { duringSession, sessionValue } from "@quarvel/core/session";
import { getAppDispatch, getAppSelector, useAppSelector } from "@quarvel/core/store";
import { getAccountInfo } from "@quarvel/features/home-network/household";
import { fetchCurrentWifiStrength } from "@quarvel/features/home-network/lan";
import { QUARVELConnectionState } from "@quarvel/features/home-network/names";
import { lookUpPhoneConnection } from "@quarvel/features/speed-test/device";
import { getLocationPermissionStatus } from "@quarvel/frame/prompts/permissions";
import { onAppState } from "@quarvel/platform/app-state";
import { connection, onConnection } from "@quarvel/platform/connection";
import { useIsFocused } from "@react-navigation/native";
import { useEffect } from "react";
import { forgetQuickTest, noticeCancelledQuickTest, runQuickTest } from "./quickTest";
import { type Situation, selectNetworkHealth, setSituation } from "./state";

async function findSituation(): Promise<Situation> {
  const [{ state, serviceName }, { isConnected, type, cellularGeneration, isMetered = false }, location] =
    await Promise.all([
      lookUpPhoneConnection(getAccountInfo().internetAccountBan),
      connection(),
      getLocationPermissionStatus(),
    ]);
  const isAtHome = state === QUARVELConnectionState.HOME_WIFI;
  // Off the home Wi-Fi the generation wins over the plain type: "5g" becomes "5G", and without a
  // generation "cellular" becomes "CELLULAR". Offline, an empty string replaces it below, and
  // readers test for exactly that.
  const detailedType = isAtHome ? state : (cellularGeneration ?? type).toUpperCase();
  return {
    state,
    serviceName,
    detailedType: isConnected ? detailedType : "",
    wifiSignalStrength: isAtHome ? await fetchCurrentWifiStrength() : null,
    isLocationsEnabled: location === "granted",
    isMetered: type !== "wifi" || isMetered,
  };
}

const looks = sessionValue(() => 0);

export async function lookAtConnection() {
  const turn = ++looks.value;
  const found = await duringSession(findSituation());
  // Only the latest look may write. If two events come close together, the first holds turn 1
  // while the counter is at 2, so its older answer is dropped even when it arrives last.
  if (turn !== looks.value) return;
  // Only now: another test would start at once, on a network that may have become mobile data.
  noticeCancelledQuickTest();
  // Read before the dispatch below replaces it. On the first look there is no earlier situation,
  // so nothing is forgotten.
  const before = getAppSelector(selectNetworkHealth).situation;
  if (before && (before.state !== found.state || before.serviceName !== found.serviceName)) forgetQuickTest();
  getAppDispatch()(setSituation(found));
}

let watchers = 0;
let stops: (() => void)[] = [];

/** One set of listeners, however many widgets watch. */
function watch() {
  // Only the step from 0 to 1 adds listeners and looks at once; later watchers share what is in
  // the store. The listeners go when the count is back at 0, so each stop function must be called
  // once.
  if (watchers++ === 0) {
    stops = [onConnection(lookAtConnection), onAppState((state) => state === "active" && lookAtConnection())];
    void lookAtConnection();
  }
  return () => {
    if (--watchers === 0) for (const stop of stops) stop();
  };
}

/** Follows the phone's connection while the caller is in sight, and measures each new one once that costs no data. */
export function useNetworkHealthMonitoring(isInSight = true) {
  const isWatching = useIsFocused() && isInSight;
  const health = useAppSelector(selectNetworkHealth);
  const { detailedType, isMetered } = health.situation ?? {};
  // Needs the idle state, so a test that failed or is done does not start again by itself;
  // forgetQuickTest makes it due again after a change of network.
  const isDue = isWatching && Boolean(detailedType) && !isMetered && health.quickTest === "idle";
  useEffect(() => (isWatching ? watch() : undefined), [isWatching]);
  useEffect(() => {
    if (isDue) runQuickTest();
  }, [isDue]);
  return health;
}
