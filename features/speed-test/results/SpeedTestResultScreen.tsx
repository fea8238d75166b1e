import { AnalyticsManager } from "@quarvel/core/analytics";
import { createIdsMap, isRecord } from "@quarvel/core/utils/pure";
import { RunningTitle, SpeedTestPage } from "@quarvel/features/speed-test/dial";
import { SpeedTestStackScreenName, type TestedDevice } from "@quarvel/features/speed-test/names";
import { speedTestClick, useSpeedTestPageLoad } from "@quarvel/features/speed-test/state";
import { text } from "@quarvel/features/speed-test/texts";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import type { ScreenProps } from "@quarvel/frame/navigation/screens";
import { Button } from "@quarvel/ui/design-system/button";
import { InlineMessage } from "@quarvel/ui/design-system/message";
import { Text } from "@quarvel/ui/design-system/text";
import { getStylesWithColorsHook, Space } from "@quarvel/ui/design-system/tokens";
import type { ReactNode } from "react";
import { View } from "react-native";
import { DeviceSpeedTestInfoCard } from "./DeviceSpeedTestInfoCard";
import { Measurements } from "./Measurements";
import { canOpenNetworkSettings, openNetworkSettings } from "./openNetworkSettings";
import { DeviceVerdict, GatewayVerdict } from "./verdicts";

const SpeedTestWarningTestIds = createIdsMap(["goToDeviceSettings"], "SpeedTestResultUnavailable");

function runNewTest() {
  AnalyticsManager.sendRNLinkClick(speedTestClick("Run_New_Test", "run"));
  rootNavigation.navigate(SpeedTestStackScreenName.SPEED_TEST_LANDER, { goTap: true });
}

export function SpeedTestResultScreen({ route: { params = {} } }: ScreenProps<"speedTestResult">) {
  // A browser that loads this address anew has lost the records.
  const gateway = isRecord(params.gateway) ? params.gateway : undefined;
  const device = isRecord(params.device) ? params.device : undefined;
  useSpeedTestPageLoad("Speed Test Results", "results");

  return (
    <SpeedTestPage>
      {gateway || device ? (
        <RunningTitle header={text("speedTest.results.title")} />
      ) : (
        <RunningTitle
          header={text("speedTest.results.noneTitle")}
          description={text("speedTest.results.noneDescription")}
        />
      )}
      {gateway && (
        <Result title={text("speedTest.results.gateway")} tested={gateway}>
          <GatewayVerdict ban={params.ban ?? ""} downloadKbps={gateway.download.speed} />
        </Result>
      )}
      {device && (
        <Result title={text("speedTest.results.device")} tested={device}>
          <DeviceVerdict downloadKbps={device.download.speed} />
          <DeviceSpeedTestInfoCard
            deviceName={device.deviceName}
            macAddress={device.macAddress}
            {...params.locationAndNetworkStatus}
          />
        </Result>
      )}
      {gateway && !device && <DeviceResultUnavailable />}
      <Button variant="secondary" label={text("speedTest.runAgain")} onPress={runNewTest} />
    </SpeedTestPage>
  );
}

function Result({ title, tested, children }: { title: string; tested: TestedDevice; children: ReactNode }) {
  const styles = useStyles();
  return (
    <View role="region" aria-label={title} style={styles.result}>
      <Text role="heading" styleName="headingSmBold" text={title} customStyle={styles.title} />
      <Measurements
        downloadKbps={tested.download.speed}
        uploadKbps={tested.upload.speed}
        pingMs={tested.ping}
        lossPercent={tested.loss}
      />
      {children}
    </View>
  );
}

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

const useStyles = getStylesWithColorsHook((colors) => ({
  result: { gap: Space.sm },
  title: { color: colors.textHeading },
}));
