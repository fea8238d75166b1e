/*
 * Lays out a whole usage page as one FlatList, in which the chart, the heading and the devices are
 * rows of the same data. The provider's state decides which rows exist, and draw turns each into
 * its view. Header and footer come from the calling page, which must also supply the surrounding
 * UsageProvider. The chart row is there in every status, while the rows below it wait for the
 * devices' own status.
 */
import { useReportPageOnFocus } from "@quarvel/core/analytics";
import { addressEndsOf } from "@quarvel/features/home-network/household";
import { type DeviceUsageTotals, lineOf, useUsage } from "@quarvel/features/home-network/usage-data";
import { useBottomPaddingStyle } from "@quarvel/frame/navigation/tab-bar";
import { InlineMessage } from "@quarvel/ui/design-system/message";
import { Text } from "@quarvel/ui/design-system/text";
import { Space } from "@quarvel/ui/design-system/tokens";
import { getStylesWithColorsHook } from "@quarvel/ui/theme";
import { type ReactElement, useDeferredValue, useMemo } from "react";
import { FlatList, StyleSheet, useWindowDimensions, View } from "react-native";
import { sendPageLoadAnalytics } from "../analytics";
import { CHART_HEIGHT } from "../charts/chartSizes";
import { UsageChart } from "../charts/UsageChart";
import { text } from "../texts";
import { Directions } from "./Directions";
import { NetworkUsageDeviceRow } from "./NetworkUsageDeviceRow";

/**
 * The two strings serve as their own list keys; a device's key is its MAC address.
 */
type Row = "chart" | "heading" | DeviceUsageTotals;

/** The list's header counts as its first child. */
const PINNED_CHART = [1];

interface UsagePageProps {
  header: ReactElement;
  /** Stands under the devices. */
  footer?: ReactElement;
  /**
   * Left out, it lets slice run to the end, so all devices are listed.
   */
  maxDevices?: number;
  /** Its rows are folded, and a chosen device's line lies over the home's. */
  isOlder?: boolean;
}

/** Header, chart and, for the whole home, the devices, which scroll under the chart. */
export function UsagePage({ header, footer, maxDevices, isOlder }: UsagePageProps) {
  const colored = useStyles();
  const { usage, usageType, lastMacId, status, devicesStatus, isDeviceSpecific } = useUsage();
  const { paddingBottom } = useBottomPaddingStyle();
  useReportPageOnFocus(() => sendPageLoadAnalytics(isDeviceSpecific));

  const isBilling = usageType === "BILLING_CYCLE";
  const hasSums = devicesStatus === "ready";
  // The warning waits until the usage itself is ready, so it appears only when the devices alone
  // have failed.
  const lacksDevices = status === "ready" && devicesStatus === "failed";
  // The chart of another range is drawn first; its devices follow.
  const counted = useDeferredValue(usage.devices);
  const devices = hasSums && !isDeviceSpecific ? counted.slice(0, maxDevices) : [];
  // Works on the full list, not the shortened one, so a listed device is still told apart from a
  // namesake that maxDevices has cut off.
  const ends = useMemo(
    () => addressEndsOf(counted.map(({ macId, label }) => ({ macId, name: label }))),
    [counted],
  );
  // The chart has to stay first, because PINNED_CHART counts on it following the list's header
  // directly. A device page gets the heading row too, but no device rows.
  const rows: Row[] = ["chart", ...(hasSums || lacksDevices ? (["heading"] as const) : []), ...devices];
  // Pinning needs a window higher than three charts, so that rows keep room to scroll beneath. In
  // the billing cycle the chart is pinned only while a device is chosen.
  const hasRoomToPin = useWindowDimensions().height > 3 * CHART_HEIGHT && !(isBilling && !lastMacId);

  function draw(row: Row) {
    if (row === "heading") return lacksDevices ? <DevicesNotLoaded /> : <UnderChart />;
    if (row !== "chart")
      return <NetworkUsageDeviceRow device={row} addressEnd={ends.get(row.macId)} isFolded={isOlder} />;
    // The background is needed once the chart is pinned: without it the rows would show through as
    // they pass beneath.
    return (
      <View style={[styles.chart, colored.page]}>
        <UsageChart keepsHomeLine={isOlder} />
      </View>
    );
  }

  // The footer depends on there being device rows, so it is absent on a device page, for an empty
  // list and after a failed load.
  return (
    <FlatList
      style={colored.page}
      contentContainerStyle={{ paddingBottom: paddingBottom + Space.xl }}
      data={rows}
      keyExtractor={(row) => (typeof row === "string" ? row : row.macId)}
      renderItem={({ item }) => draw(item)}
      stickyHeaderIndices={hasRoomToPin ? PINNED_CHART : undefined}
      ListHeaderComponent={header}
      ListFooterComponent={devices.length > 0 ? footer : null}
      windowSize={7}
    />
  );
}

/**
 * Takes the place of the heading when the devices fail, and offers the provider's retry; the chart
 * above stays in view.
 */
function DevicesNotLoaded() {
  const link = { text: text("networkUsage.tryAgain"), onPress: useUsage().retry };
  return (
    <View style={styles.words}>
      <InlineMessage
        preset="warning"
        showBackplate
        message={text("networkUsage.devices.notLoaded")}
        link={link}
      />
    </View>
  );
}

function UnderChart() {
  const colored = useStyles();
  const { usage, lastMacId, isDeviceSpecific } = useUsage();
  // The chosen device counts here only on a device page. On the home page choosing a device with
  // no usage therefore does not swap the heading for the empty text.
  const line = lineOf(usage, isDeviceSpecific ? lastMacId : "");
  const note = (words: string) => <Text styleName="bodySmRegular" customStyle={colored.quiet} text={words} />;

  if (line.actualValue === 0) return <View style={styles.words}>{note(text("networkUsage.emptyText"))}</View>;
  return (
    <View style={styles.words}>
      {isDeviceSpecific ? (
        <Directions line={line} hasWords />
      ) : (
        <>
          <Text role="heading" styleName="headingSmBold" text={text("networkUsage.devices.title")} />
          {note(text("networkUsage.devices.hint"))}
        </>
      )}
    </View>
  );
}

// The page has the colour of its header, which is one of the older palette.
const useStyles = getStylesWithColorsHook((colors) => ({
  page: { backgroundColor: colors.FULL_WIDTH_CARD },
  quiet: { color: colors.MEDIUM_EMPHASIS },
}));

const styles = StyleSheet.create({
  chart: { paddingHorizontal: Space.lg, paddingTop: Space.lg, paddingBottom: Space.sm },
  words: { gap: Space._3Xs, paddingHorizontal: Space.lg, paddingVertical: Space.sm },
});
