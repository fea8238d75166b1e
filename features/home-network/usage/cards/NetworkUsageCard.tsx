/*
 * Shows usage in a card that brings its own usage context and wears one of three faces.
 * `NetworkUsageCard` turns its props into the first range of the provider; `Content`, beneath it,
 * reads status and total and picks the error card, the empty card or the total with its chart. All
 * three sit in a `UsageCardFrame`, and the first two share `Notice` for their layout. Trying again
 * calls the context's `retry`, and the status that follows lets `Content` pick anew.
 */
import {
  NetworkUsageTagType,
  type UsageDateRange,
  UsageProvider,
  useUsage,
} from "@quarvel/features/home-network/usage-data";
import { Button } from "@quarvel/ui/design-system/button";
import { Text, type TextProps } from "@quarvel/ui/design-system/text";
import { getStylesWithColorsHook, IconSize, Space } from "@quarvel/ui/design-system/tokens";
import { MyQuarvelPictograms, type PictogramName } from "@quarvel/ui/icons/ds";
import type { ReactNode } from "react";
import { View } from "react-native";
import { UsageChart } from "../charts/UsageChart";
import { NetworkUsageScreenName } from "../names";
import { NetworkUsageCardTestId, NetworkUsageEmptyCardTestId, NetworkUsageErrorCardTestId } from "../testIds";
import { text } from "../texts";
import { UsageTotal } from "../UsageTotal";
import { useTotalDataUsed } from "../useRangeWords";
import { UsageCardFrame } from "./UsageCardFrame";

interface NetworkUsageCardProps {
  /** Without it, the whole home. */
  macId?: string;
  selectedDateRangeValue?: UsageDateRange;
  /**
   * Wins over `usageType` when both are given.
   */
  show31DaysData?: boolean;
  usageType?: NetworkUsageTagType;
  ban?: string;
}

/** The older usage card. */
export function NetworkUsageCard({
  macId,
  selectedDateRangeValue,
  show31DaysData,
  usageType,
  ban,
}: NetworkUsageCardProps) {
  // The key makes React mount a new provider when the device changes, so nothing chosen for the
  // last device lingers. A change of the account or of the range alone does not remount it.
  // `weekEndsToday` makes the week run from six days ago through today.
  return (
    <UsageProvider
      key={macId}
      ban={ban}
      isDeviceSpecific={Boolean(macId)}
      weekEndsToday
      initialMacId={macId}
      initialUsageType={show31DaysData ? NetworkUsageTagType.DAILY : usageType}
      initialDateRange={selectedDateRangeValue}
    >
      <Content />
    </UsageProvider>
  );
}

function Content() {
  const styles = useStyles();
  const { status } = useUsage();
  const total = useTotalDataUsed();
  // Failure is checked before emptiness. While loading, the card keeps its usual layout, because
  // `UsageTotal` draws its own placeholder.
  if (status === "failed") return <NetworkUsageErrorCard />;
  // Only an exact 0 counts as empty. If the answer is in but the total is undefined, the usual
  // layout stays and shows a dash.
  if (status === "ready" && total === 0) return <NetworkUsageEmptyCard />;

  return (
    <UsageCardFrame page={NetworkUsageScreenName.DETAILS} headerTestID={NetworkUsageCardTestId.header}>
      <UsageTotal testID={NetworkUsageCardTestId.graphHeader} />
      <View testID={NetworkUsageCardTestId.graph} style={styles.graph}>
        <UsageChart isCardView showRingAnimation />
      </View>
    </UsageCardFrame>
  );
}

/**
 * Passes no `page` to the frame, which then draws no link: trying again is the only thing to
 * press.
 */
function NetworkUsageErrorCard() {
  const { retry } = useUsage();
  const ids = NetworkUsageErrorCardTestId;
  return (
    <UsageCardFrame headerTestID={ids.header}>
      <Notice
        pictogram="ConnectionLost"
        title={{ testID: ids.errorHeader, text: text("networkUsage.notLoaded") }}
        message={{ testID: ids.errorMessage, text: text("networkUsage.notLoadedText") }}
      >
        <Button
          testID={ids.errorCta}
          variant="frameless"
          label={text("networkUsage.tryAgain")}
          onPress={retry}
        />
      </Notice>
    </UsageCardFrame>
  );
}

/** Other ranges may have usage, so it still leads to the page. */
function NetworkUsageEmptyCard() {
  const ids = NetworkUsageEmptyCardTestId;
  return (
    <UsageCardFrame page={NetworkUsageScreenName.DETAILS} headerTestID={ids.header}>
      <Notice
        pictogram="Clock"
        title={{ testID: ids.title, text: text("networkUsage.empty") }}
        message={{ testID: ids.message, text: text("networkUsage.emptyText") }}
      />
    </UsageCardFrame>
  );
}

/**
 * What the two notices may differ in. The texts bring only an id and words, so their look stays in
 * `Notice`.
 */
interface NoticeProps {
  pictogram: PictogramName;
  title: Pick<TextProps, "testID" | "text">;
  message: Pick<TextProps, "testID" | "text">;
  /**
   * Placed below the message; the error card puts its button here, the empty card leaves it out.
   */
  children?: ReactNode;
}

function Notice({ pictogram, title, message, children }: NoticeProps) {
  const styles = useStyles();
  // Held in a capitalised variable because JSX would take a lowercase name for a built-in element.
  const Pictogram = MyQuarvelPictograms[pictogram];
  return (
    <View style={styles.notice}>
      <Pictogram size={IconSize._4XL} />
      <Text {...title} styleName="headingXsMedium" customStyle={styles.title} />
      <Text {...message} styleName="bodySmRegular" customStyle={styles.message} />
      {children}
    </View>
  );
}

const useStyles = getStylesWithColorsHook((colors) => ({
  graph: { marginTop: Space.xs },
  notice: { alignItems: "center", gap: Space.xs, paddingTop: Space.xs },
  title: { textAlign: "center" },
  message: { textAlign: "center", color: colors.textBodySubtle },
}));
