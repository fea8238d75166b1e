/*
 * Shows the results handed over in the route params: a section for the gateway, one for the phone,
 * or a notice when neither is there. Each section draws its figures through Result and puts its
 * own verdict beneath them. When just one of the two exists, MissingLeg may offer the other. The
 * figures are not fetched here, so the screen can show no more than its params carry.
 */
import { AnalyticsManager } from "@quarvel/core/analytics";
import { useAppSelector } from "@quarvel/core/store";
import { isRecord } from "@quarvel/core/utils/pure";
import { selectAccountInfo } from "@quarvel/features/home-network/household";
import { RunningTitle, SpeedTestPage } from "@quarvel/features/speed-test/dial";
import { SpeedTestStackScreenName, type TestedDevice } from "@quarvel/features/speed-test/names";
import { speedTestClick, useSpeedTestPageLoad } from "@quarvel/features/speed-test/state";
import { text } from "@quarvel/features/speed-test/texts";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import type { ScreenProps } from "@quarvel/frame/navigation/screens";
import { Button } from "@quarvel/ui/design-system/button";
import { Text } from "@quarvel/ui/design-system/text";
import { getStylesWithColorsHook, Space } from "@quarvel/ui/design-system/tokens";
import type { ReactNode } from "react";
import { View } from "react-native";
import { DeviceSpeedTestInfoCard } from "./DeviceSpeedTestInfoCard";
import { ResultsFooter } from "./help";
import { Measurements } from "./Measurements";
import { MissingLeg } from "./MissingLeg";
import { DeviceVerdict, GatewayVerdict } from "./verdicts";

/**
 * Sends goTap without a testedGateway, whereas the device button of MissingLeg sends both, so this
 * call carries no earlier result along.
 */
function runNewTest() {
  AnalyticsManager.sendRNLinkClick(speedTestClick("Run_New_Test", "run"));
  rootNavigation.navigate(SpeedTestStackScreenName.SPEED_TEST_LANDER, { goTap: true });
}

export function SpeedTestResultScreen({ route: { params = {} } }: ScreenProps<"speedTestResult">) {
  const styles = useStyles();
  // This ban comes from the store and serves the offer below a phone result. The gateway's verdict
  // and the footer use the one from the params instead.
  const { internetAccountBan } = useAppSelector(selectAccountInfo);
  const ban = params.ban ?? "";
  // A browser that loads this address anew has lost the records.
  const gateway = isRecord(params.gateway) ? params.gateway : undefined;
  // Each record is checked by itself, so one that fails isRecord costs only its own section.
  const device = isRecord(params.device) ? params.device : undefined;
  useSpeedTestPageLoad("Speed Test Results", "results");

  // With both records there are two sections and no offer. A gateway alone passes its record to
  // MissingLeg, which then turns to the phone's test. A device alone gets the offer only if the
  // store has an internetAccountBan. The run-again button stands in each case, the empty one
  // included.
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
          <GatewayVerdict ban={ban} downloadKbps={gateway.download.speed} />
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
      <View style={styles.result}>
        {gateway && !device && <MissingLeg homeBan={ban} gateway={gateway} />}
        {device && !gateway && internetAccountBan ? <MissingLeg homeBan={internetAccountBan} /> : null}
        <Button variant="secondary" label={text("speedTest.runAgain")} onPress={runNewTest} />
      </View>
      <ResultsFooter ban={ban} />
    </SpeedTestPage>
  );
}

/**
 * The frame both sections share: it unpacks a TestedDevice into the flat props of Measurements and
 * places the caller's verdict after the figures. The title is also the region's label, which lets
 * a screen reader tell the sections apart.
 */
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

const useStyles = getStylesWithColorsHook((colors) => ({
  result: { gap: Space.sm },
  title: { color: colors.textHeading },
}));
