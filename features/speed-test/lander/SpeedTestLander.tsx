/*
 * Chooses what the speed test's first page shows: the Go view, a short wait, or one of the runs.
 * The choice rests on the route's parameters, on focus and on the phone's connection, so tapping
 * Go merely sets `goTap` and the next render starts the run. Results open another screen, which
 * takes the focus away; that clears the parameters and brings the Go view back for the return.
 */
import { AnalyticsManager } from "@quarvel/core/analytics";
import { useAppSelector } from "@quarvel/core/store";
import { isRecord } from "@quarvel/core/utils/pure";
import { selectAccountInfo } from "@quarvel/features/home-network/household";
import { usePhoneConnection } from "@quarvel/features/speed-test/device";
import { GettingReady, SpeedTestPage } from "@quarvel/features/speed-test/dial";
import { type SpeedTestResultParams, SpeedTestStackScreenName } from "@quarvel/features/speed-test/names";
import { speedTestClick, useSpeedTestPageLoad, useTestedBan } from "@quarvel/features/speed-test/state";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import type { ScreenProps } from "@quarvel/frame/navigation/screens";
import { useIsFocused } from "@react-navigation/native";
import { useEffect, useState } from "react";
import { SpeedTestInit } from "./SpeedTestInit";
import { SpeedTestRelayRun } from "./SpeedTestRelayRun";
import { usePosition } from "./usePosition";
import { GO_CLICK } from "./useSpeedTestRelayRun";
import { WlsSpeedTestRun } from "./WlsSpeedTestRun";

/** Go, and then the run. It lasts for as long as `goTap` is set, which ends when another screen comes in front. */
export function SpeedTestLander({ route: { params = {} }, navigation }: ScreenProps<"speedTestLander">) {
  const isWireless = Boolean(params.isWireless);
  const ban = useTestedBan(params);
  const { internetAccountBan } = useAppSelector(selectAccountInfo);
  // A wireless test looks the phone up against the household's internet account, a home test
  // against the account being tested.
  const phone = usePhoneConnection(isWireless ? internetAccountBan : ban, isWireless);
  const position = usePosition();
  const isFocused = useIsFocused();
  // Part of the page's key. Going from 0 to 1 remounts the page, so a retry starts with fresh run
  // state.
  const [attempt, setAttempt] = useState(0);
  useSpeedTestPageLoad("Speed Test", "lander");

  // `testedGateway` goes too; left behind, it would send the next Go into completing an old
  // gateway result.
  useEffect(() => {
    if (!isFocused) navigation.setParams({ goTap: undefined, testedGateway: undefined });
  }, [isFocused, navigation]);

  function go() {
    AnalyticsManager.sendRNLinkClick(GO_CLICK);
    navigation.setParams({ goTap: true });
  }

  const run = {
    ban,
    position,
    onResults: (results: SpeedTestResultParams) =>
      rootNavigation.navigate(SpeedTestStackScreenName.SPEED_TEST_RESULT, results),
    onTryAgain() {
      AnalyticsManager.sendRNLinkClick(speedTestClick("Try_Again", "run"));
      setAttempt(attempt + 1);
    },
  };

  // The order matters. Losing focus ends the run at once, before the effect has cleared `goTap`,
  // and the runs below need a known phone. Wireless comes before `testedGateway`, which it
  // ignores.
  function content() {
    if (!params.goTap || !isFocused)
      return <SpeedTestInit ban={ban} isWireless={isWireless} phone={phone} onGo={go} />;
    if (!phone) return <GettingReady />;
    if (isWireless) return <WlsSpeedTestRun {...run} phone={phone} ctn={params.phoneNumber} />;
    // A browser that loads this address anew has lost the record.
    if (isRecord(params.testedGateway))
      return <WlsSpeedTestRun {...run} phone={phone} gateway={params.testedGateway} />;
    return <SpeedTestRelayRun {...run} phone={phone} />;
  }

  // Each view starts at the top of the page, and a Go that was tapped is whole again when the lander returns.
  return <SpeedTestPage key={`${attempt} ${params.goTap} ${isFocused}`}>{content()}</SpeedTestPage>;
}
