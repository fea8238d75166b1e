/*
 * Provides two cards that lead to the speed test's screens, one for a home's internet and one for
 * a wireless line. Both combine the app's own texts with those delivered for the card, and pass a
 * press handler to the shared entry card that reports the click and then navigates. The home's
 * card also queries the last test and its history, and fills the place of the result while these
 * are loading or could not be loaded.
 */
import { AnalyticsManager, type LinkClick } from "@quarvel/core/analytics";
import { wordsOver } from "@quarvel/core/i18n";
import { useAppSelector } from "@quarvel/core/store";
import {
  type SpeedTestEntryCardData,
  type SpeedTestParams,
  SpeedTestStackScreenName,
  type WirelessSpeedTestCardData,
} from "@quarvel/features/speed-test/names";
import {
  selectSpeedTestHistoryLabels,
  useInternetSpeedTestCardAndHistoryQuery,
  useTestedBan,
} from "@quarvel/features/speed-test/state";
import { text } from "@quarvel/features/speed-test/texts";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import type { CmsCard } from "@quarvel/frame/pages/card-factory/names";
import { usePageSubject } from "@quarvel/frame/pages/skeleton-page/context";
import { InlineMessage } from "@quarvel/ui/design-system/message";
import { BorderRadius, Space } from "@quarvel/ui/design-system/tokens";
import { LoaderSkeletonElement } from "@quarvel/ui/library/shimmer";
import { Spacing } from "@quarvel/ui/theme";
import { StyleSheet } from "react-native";
import { SpeedTestEntryCard, type SpeedTestEntryCardProps } from "./SpeedTestEntryCard";

/**
 * Takes the parameters at render and the click at the press. Without click data nothing is
 * reported, but the screen still opens.
 */
const opening = (params: SpeedTestParams) => (linkClick?: LinkClick) => {
  if (linkClick) AnalyticsManager.sendRNLinkClick(linkClick);
  rootNavigation.navigate(SpeedTestStackScreenName.SPEED_TEST_STACK_SCREEN, params);
};

interface SpeedTestCardProps extends Pick<SpeedTestEntryCardProps, "isViewable" | "customStyle"> {
  heading?: string;
  /** The chosen home's, when left out. */
  ban?: string;
}

/** The way into the relay run of a home. The test can be started whether or not the last one is known. */
export function SpeedTestCard({ heading, ban: givenBan, ...card }: SpeedTestCardProps) {
  const labels = useAppSelector(selectSpeedTestHistoryLabels);
  const ban = useTestedBan({ ban: givenBan });
  // The query gets the resolved account, the same one that the button passes on, so the result
  // shown and the test started belong to one home.
  const { currentData, isFetching, refetch } = useInternetSpeedTestCardAndHistoryQuery(ban);
  // Enough to offer a test without any delivered texts: a description and a button with its label.
  const own: SpeedTestEntryCardData = {
    description: labels.checkPerformanceLabel,
    cta: { label: text("speedTest.card.run") },
  };
  // The heading comes after the spread and so wins over a delivered one. An empty heading from the
  // caller falls back to the label.
  const data = { ...wordsOver(own, currentData?.card), heading: heading || labels.speedTestTitle };
  // One tab with at least one entry is enough. This is also false before anything has loaded, but
  // the skeleton or the warning then covers the text that there is no test.
  const isTested = Object.values(currentData?.history ?? {}).some((tab) => tab?.data?.length);

  // Missing data is checked before the fetching flag, so a refetch with data at hand leaves the
  // last test in view. With data the child is false, and the entry card shows the last test in its
  // place.
  return (
    <SpeedTestEntryCard {...card} data={data} isTested={isTested} onButtonPress={opening({ ban })}>
      {!currentData &&
        (isFetching ? (
          <LoaderSkeletonElement fixedHeight={116} cornerRadius={BorderRadius._12} />
        ) : (
          <InlineMessage
            preset="warning"
            message={text("speedTest.card.notLoaded")}
            link={{ text: text("speedTest.tryAgain"), onPress: refetch }}
          />
        ))}
    </SpeedTestEntryCard>
  );
}

/** The way into the wireless test, on a line's plan details. */
export function WLSSpeedTestCard({ data, isViewable }: CmsCard<WirelessSpeedTestCardData>) {
  const labels = useAppSelector(selectSpeedTestHistoryLabels);
  const { accountNumber: ban, lineNumber: phoneNumber } = usePageSubject();
  const own: SpeedTestEntryCardData = {
    heading: labels.speedTestTitle,
    description: labels.checkPerformanceLabel,
    cta: { label: text("speedTest.card.run") },
  };
  // No history is queried here, so isTested stays undefined and the card doesn't claim that there
  // was no test.
  return (
    <SpeedTestEntryCard
      data={wordsOver(own, data?.card)}
      isViewable={isViewable}
      customStyle={styles.onHubPage}
      onButtonPress={opening({ isWireless: true, ban, phoneNumber })}
    />
  );
}

const styles = StyleSheet.create({ onHubPage: { marginHorizontal: Spacing.L, marginVertical: Space.xs } });
