/*
 * Offers the test that a result lacks: with a gateway result it leads to the phone's test, without
 * one to the gateway's. The answer of usePhoneConnection decides what is drawn, with a shimmer
 * until it comes. Each button reports its click before it navigates.
 */
import { AnalyticsManager } from "@quarvel/core/analytics";
import { createIdsMap } from "@quarvel/core/utils/pure";
import { QUARVELConnectionState } from "@quarvel/features/home-network/names";
import { usePhoneConnection } from "@quarvel/features/speed-test/device";
import { SpeedTestStackScreenName, type TestedDevice } from "@quarvel/features/speed-test/names";
import { SpeedTestModule } from "@quarvel/features/speed-test/navigation";
import { speedTestClick } from "@quarvel/features/speed-test/state";
import { text } from "@quarvel/features/speed-test/texts";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import { Button } from "@quarvel/ui/design-system/button";
import { InlineMessage } from "@quarvel/ui/design-system/message";
import { View } from "react-native";
import { canOpenNetworkSettings, openNetworkSettings } from "./openNetworkSettings";
import { ResultsButtonShimmerLoader } from "./placeholders";

const SpeedTestWarningTestIds = createIdsMap(["goToDeviceSettings"], "SpeedTestResultUnavailable");

/**
 * The gateway's figures travel in the route params as testedGateway, so the lander receives them
 * together with the request to start.
 */
function testDevice(testedGateway: TestedDevice) {
  AnalyticsManager.sendRNLinkClick(speedTestClick("Test_Device", "run"));
  rootNavigation.navigate(SpeedTestStackScreenName.SPEED_TEST_LANDER, { goTap: true, testedGateway });
}

function testGateway(ban: string) {
  AnalyticsManager.sendRNLinkClick(speedTestClick("Test_Gateway", "gateway"));
  SpeedTestModule.navigateToGatewaySpeedTest({ ban });
}

/** For a result of the gateway alone, or of the phone alone: offers the other test while the phone is on the home's Wi-Fi. */
export function MissingLeg({ homeBan, gateway }: { homeBan: string; gateway?: TestedDevice }) {
  const phone = usePhoneConnection(homeBan, false);
  if (!phone) return <ResultsButtonShimmerLoader />;
  // Away from the home's Wi-Fi the phone would measure some other connection, so no test is
  // offered. A gateway result then gets a message in place of the button, and a phone result gets
  // nothing.
  if (phone.state !== QUARVELConnectionState.HOME_WIFI) return gateway ? <DeviceResultUnavailable /> : null;
  return gateway ? (
    <Button label={text("speedTest.results.testDevice")} onPress={() => testDevice(gateway)} />
  ) : (
    <Button label={text("speedTest.results.testGateway")} onPress={() => testGateway(homeBan)} />
  );
}

/**
 * In a browser canOpenNetworkSettings is false, so the message appears without its link.
 */
const DeviceResultUnavailable = () => (
  <View testID={SpeedTestWarningTestIds.goToDeviceSettings}>
    <InlineMessage
      showBackplate
      preset="informative"
      header={text("speedTest.results.unavailableHeader")}
      message={text("speedTest.results.unavailableMessage")}
      link={
        canOpenNetworkSettings
          ? { text: text("speedTest.connection.settings"), onPress: openNetworkSettings }
          : undefined
      }
    />
  </View>
);
