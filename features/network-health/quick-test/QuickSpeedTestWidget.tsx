/*
 * Shows the quick speed test on a home card: the phone, the provider, the two speeds, a status
 * line, recent tests and a bar that opens the full test. Once the card has been seen, the
 * monitoring hook follows the connection and may start a test; its state and the stored speeds
 * come back through the store. From these the widget derives one status and at most one button for
 * the quick test. Both exported components lead to the same content and differ only in how they
 * receive their data.
 */
import { AnalyticsManager, type LinkClick } from "@quarvel/core/analytics";
import { useFeatureFlagEnabled } from "@quarvel/core/flags";
import { useAppSelector } from "@quarvel/core/store";
import { clockText } from "@quarvel/features/home-network/downtimes";
import { LatestTestsChart } from "@quarvel/features/speed-test/history";
import { SpeedTestStackScreenName } from "@quarvel/features/speed-test/names";
import { useTestedBan, useWlsSpeedTestCardAndHistoryQuery } from "@quarvel/features/speed-test/state";
import { ConnectionSpeedCardsWrapper } from "@quarvel/features/speed-test/tiles";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import type { CmsCard } from "@quarvel/frame/pages/card-factory/names";
import { Button } from "@quarvel/ui/design-system/button";
import { Text } from "@quarvel/ui/design-system/text";
import { getStylesWithColorsHook, Space } from "@quarvel/ui/design-system/tokens";
import { SpokenText } from "@quarvel/ui/page-pieces";
import { useRoute } from "@react-navigation/native";
import { View } from "react-native";
import { useNetworkHealthMonitoring } from "../monitoring";
import { runQuickTest, selectQuickSpeeds } from "../quickTest";
import { QuickSpeedTestWidgetTestId as ids } from "../testIds";
import { text } from "../texts";
import { WidgetBar, WidgetFrame } from "../WidgetFrame";
import { DeviceCircle } from "./DeviceCircle";

const { SPEED_TEST_STACK_SCREEN, SPEED_TEST_HISTORY } = SpeedTestStackScreenName;

interface WidgetData {
  analytics?: { linkClick?: LinkClick };
}

/**
 * Missing data spreads to no props, so the widget then works without analytics.
 */
export default function QuickSpeedTestWidget({ data }: CmsCard<WidgetData>) {
  return <QuickSpeedTestBuilderCard {...data} />;
}

export function QuickSpeedTestBuilderCard({ analytics }: WidgetData) {
  // With the flag off there is no frame either, so nothing is watched or measured from this card.
  if (!useFeatureFlagEnabled("SVC_QUICK_SPEED_TEST_SNOWFLAKE")) return null;
  return (
    <WidgetFrame testID={ids.container}>
      {(isInSight) => <Widget {...{ analytics, isInSight }} />}
    </WidgetFrame>
  );
}

/**
 * A component of its own, so that its hooks for monitoring and queries run only inside the frame,
 * with the flag on.
 */
function Widget({ analytics, isInSight }: WidgetData & { isInSight: boolean }) {
  const styles = useStyles();
  const { situation, quickTest } = useNetworkHealthMonitoring(isInSight);
  const speeds = useAppSelector(selectQuickSpeeds);
  const ban = useTestedBan({ isWireless: true });
  // Waits for both the account and the first sight of the card, so a card that is never scrolled
  // to asks for no history.
  const { currentData } = useWlsSpeedTestCardAndHistoryQuery(ban, { skip: !ban || !isInSight });
  // Parameters common to both ways into the speed test; each caller adds its own after the spread.
  const opening = { backNavigationScreen: useRoute().name, isWireless: true, skipDeviceHistoryCall: true };

  function onRunSpeedTestPress() {
    if (analytics?.linkClick) AnalyticsManager.sendRNLinkClick(analytics.linkClick);
    rootNavigation.navigate(SPEED_TEST_STACK_SCREEN, { ...opening, fromQSTWidget: true });
  }

  const navigateToSpeedTestHistory = () =>
    rootNavigation.navigate(SPEED_TEST_STACK_SCREEN, { ...opening, screen: SPEED_TEST_HISTORY, ban });

  // Compares with the empty string on purpose: before the first look the situation is undefined,
  // which is not yet offline.
  const isOffline = situation?.detailedType === "";
  // A test that is done but gives no speeds counts as failed too: selectQuickSpeeds returns
  // nothing when either speed is zero or missing.
  const hasFailed = !isOffline && !speeds && (quickTest === "failed" || quickTest === "done");
  // On a metered connection the monitoring hook does not start a test, so the widget offers a
  // button instead.
  const waitsForPress = !isOffline && situation?.isMetered && quickTest === "idle";
  // Offline comes first, since neither a retry nor a first run would help then. The last case also
  // covers the short time before the connection is known: idle with no situation reads as
  // "running", while idle on mobile data reads as "usesData".
  const word = isOffline ? "offline" : hasFailed ? "failed" : waitsForPress ? "usesData" : "running";
  // Measured speeds win over every word above. A missing or unreadable end time parses to NaN,
  // which is falsy, so the present time is shown.
  const status = speeds
    ? text("networkHealth.quickTest.speedsToday", {
        time: clockText(Date.parse(speeds.timeStampEnd) || Date.now()),
      })
    : text(`networkHealth.quickTest.${word}`);
  // Without a provider the label below gets a single space, which keeps the line's height so the
  // card does not jump when the name arrives.
  const provider = speeds?.isp && text("networkHealth.quickTest.provider", { provider: speeds.isp });

  // The retry and the first-run button cannot appear together, as they need different test states.
  // The history button shows while the query has no data and goes away only when an answer arrives
  // without a history.
  return (
    <>
      <View style={styles.content}>
        <SpeedTestWidgetHeading
          heading={text("networkHealth.quickTest.heading")}
          description={text("networkHealth.quickTest.description")}
        />
        <DeviceCircle isMeasuring={quickTest === "running"} />
        <View>
          <Text
            styleName="bodySmMedium"
            text={provider || " "}
            testID={ids.poweredByLabel}
            customStyle={styles.centred}
          />
          <Text
            styleName="bodyXsRegular"
            text={text("networkHealth.quickTest.providerDetails")}
            testID={ids.poweredByDetailsLabel}
            customStyle={[styles.centred, styles.quiet]}
          />
        </View>
        <ConnectionSpeedCardsWrapper
          downloadValue={speeds?.downloadSpeed}
          uploadValue={speeds?.uploadSpeed}
        />
        <SpokenText
          isStatus
          styleName="bodySmRegular"
          text={status}
          testID={ids.speedsTodayLabel}
          customStyle={[styles.centred, styles.quiet]}
        />
        {hasFailed && (
          <Button variant="secondary" label={text("networkHealth.tryAgain")} onPress={runQuickTest} />
        )}
        {waitsForPress && (
          <Button
            variant="secondary"
            label={text("networkHealth.quickTest.runQuick")}
            onPress={runQuickTest}
          />
        )}
        <LatestTestsChart entries={currentData?.history?.device?.data} />
        {(!currentData || currentData.history) && (
          <Button
            variant="frameless"
            showChevron
            label={text("networkHealth.quickTest.history")}
            onPress={navigateToSpeedTestHistory}
          />
        )}
      </View>
      <WidgetBar
        label={text("networkHealth.quickTest.run")}
        onPress={onRunSpeedTestPress}
        testID={ids.runSpeedTestLabel}
      />
    </>
  );
}

/**
 * The accessible view joins both texts into one element, so a screen reader reads them in one go.
 */
function SpeedTestWidgetHeading({ heading, description }: { heading: string; description: string }) {
  const styles = useStyles();
  return (
    <View accessible>
      <Text
        styleName="headingLgMedium"
        role="heading"
        text={heading}
        testID={ids.heading}
        customStyle={styles.strong}
      />
      <Text
        styleName="bodySmRegular"
        text={description}
        testID={ids.description}
        customStyle={styles.strong}
      />
    </View>
  );
}

/**
 * The padding sits on the content and not on the frame's card, which leaves the bar below at full
 * width.
 */
const useStyles = getStylesWithColorsHook((colors) => ({
  content: { padding: Space.md, gap: Space.sm },
  strong: { color: colors.textHeading },
  centred: { textAlign: "center" },
  quiet: { color: colors.textBodySubtle },
}));
