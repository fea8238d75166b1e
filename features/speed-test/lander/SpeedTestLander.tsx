import { AnalyticsManager } from "@quarvel/core/analytics";
import { useAppSelector } from "@quarvel/core/store";
import { selectAccountInfo } from "@quarvel/features/home-network/household";
import { usePhoneConnection } from "@quarvel/features/speed-test/device";
import { SpeedTestPage } from "@quarvel/features/speed-test/dial";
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
  const phone = usePhoneConnection(isWireless ? internetAccountBan : ban, isWireless);
  const position = usePosition();
  const isFocused = useIsFocused();
  const [attempt, setAttempt] = useState(0);
  useSpeedTestPageLoad("Speed Test", "lander");

  useEffect(() => {
    if (!isFocused) navigation.setParams({ goTap: undefined });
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

  if (!params.goTap || !phone || !isFocused) {
    return (
      <SpeedTestPage>
        <SpeedTestInit isWireless={isWireless} phone={phone} onGo={go} />
      </SpeedTestPage>
    );
  }
  return (
    <SpeedTestPage key={attempt}>
      {isWireless ? (
        <WlsSpeedTestRun {...run} phone={phone} ctn={params.phoneNumber} />
      ) : (
        <SpeedTestRelayRun {...run} phone={phone} />
      )}
    </SpeedTestPage>
  );
}
