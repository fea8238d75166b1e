/*
 * Puts a speed test's run on a navigation stack of its own, one for the device and one for the
 * gateway. The exported components spread their route's params into an inner screen and wrap that
 * in the shared stack, whose header takes its title from the speed test labels. The inner screen
 * settles which account is tested, reports its page load and draws the run. Both runs get a
 * callback that raises an attempt counter, and that counter is part of the page's key, so asking
 * for another run mounts the page afresh.
 */
import { useAppSelector } from "@quarvel/core/store";
import { selectAccountInfo } from "@quarvel/features/home-network/household";
import { usePhoneConnection } from "@quarvel/features/speed-test/device";
import { GettingReady, SpeedTestPage } from "@quarvel/features/speed-test/dial";
import {
  DeviceSpeedTestStackScreenName,
  GatewaySpeedTestStackScreenName,
  type GatewayTestParams,
  type TestedLine,
} from "@quarvel/features/speed-test/names";
import {
  selectSpeedTestHistoryLabels,
  useSpeedTestPageLoad,
  useTestedBan,
} from "@quarvel/features/speed-test/state";
import type { ScreenProps } from "@quarvel/frame/navigation/screens";
import { createAppStackNavigator } from "@quarvel/frame/navigation/stack";
import { type ReactNode, useReducer } from "react";
import { DeviceSpeedTestRun } from "./DeviceSpeedTestRun";
import { GatewaySpeedTestRun } from "./GatewaySpeedTestRun";
import { zidaRuduSpeedTestOptionsBuilder } from "./headers";

const Stack = createAppStackNavigator();

/**
 * The single screen draws its children through a render function, so the params reach them from
 * the outer route and not from this inner navigator.
 */
function RunStack({
  screen,
  children,
}: {
  screen: "deviceSpeedTestRun" | "gatewaySpeedTestRun";
  children: ReactNode;
}) {
  const { speedTestTitle } = useAppSelector(selectSpeedTestHistoryLabels);
  return (
    <Stack.Navigator screenOptions={zidaRuduSpeedTestOptionsBuilder(speedTestTitle)}>
      <Stack.Screen name={screen}>{() => children}</Stack.Screen>
    </Stack.Navigator>
  );
}

/** Each attempt draws a run of its own. */
const useAttempts = () => useReducer((attempt: number) => attempt + 1, 0);

function DeviceTestScreen({ phoneNumber, wirelessBan }: TestedLine) {
  // Without a given account this falls to the wireless one, then to the home's, then to an empty
  // string.
  const ban = useTestedBan({ ban: wirelessBan, isWireless: true });
  // The phone's connection is judged against the internet account, not the account under test.
  // Until it is known, the page shows only that it is getting ready.
  const phone = usePhoneConnection(useAppSelector(selectAccountInfo).internetAccountBan, true);
  const [attempt, runAgain] = useAttempts();
  useSpeedTestPageLoad("Device Speed Test", "device");
  return (
    <SpeedTestPage key={attempt}>
      {phone ? (
        <DeviceSpeedTestRun ban={ban} ctn={phoneNumber || undefined} phone={phone} onRunAgain={runAgain} />
      ) : (
        <GettingReady />
      )}
    </SpeedTestPage>
  );
}

function GatewayTestScreen({ ban: givenBan, startedAt }: GatewayTestParams) {
  const ban = useTestedBan({ ban: givenBan });
  const [attempt, runAgain] = useAttempts();
  useSpeedTestPageLoad("Gateway Speed Test", "gateway");
  // A new account, a new startedAt or a new attempt each changes the key, and React then drops the
  // old run with its state. Opening the same route again with another startedAt therefore begins
  // anew even while attempt is still 0.
  return (
    <SpeedTestPage key={`${ban} ${startedAt} ${attempt}`}>
      <GatewaySpeedTestRun ban={ban} onRunAgain={runAgain} />
    </SpeedTestPage>
  );
}

/**
 * When the route carries no params the spread adds nothing, and the account is left to
 * useTestedBan.
 */
export const DeviceSpeedTestStackScreen = ({ route }: ScreenProps<"deviceSpeedTestStackScreen">) => (
  <RunStack screen={DeviceSpeedTestStackScreenName.DEVICE_SPEED_TEST_RUN}>
    <DeviceTestScreen {...route.params} />
  </RunStack>
);

export const GatewaySpeedTestStackScreen = ({ route }: ScreenProps<"gatewaySpeedTestStackScreen">) => (
  <RunStack screen={GatewaySpeedTestStackScreenName.GATEWAY_SPEED_TEST_RUN}>
    <GatewayTestScreen {...route.params} />
  </RunStack>
);
