/*
 * Sets a device's icon beside three lines: its name and usage, a bar, and its share next to the
 * home's total. The share is rounded once, for the bar and the text alike. The same row is
 * returned bare or inside CommonCardContainer, as isConnectedDeviceCard decides.
 */
import { Text } from "@quarvel/ui/design-system/text";
import { getStylesWithColorsHook, Space, useIsTextLarge } from "@quarvel/ui/design-system/tokens";
import { UsageIndicator } from "@quarvel/ui/design-system/usage";
import { View } from "react-native";
import { CommonCardContainer } from "./CommonCardContainer";
import { DeviceIconPlate } from "./DeviceIconPlate";

interface DeviceDataUsageCardProps {
  deviceLabel: string;
  deviceType?: string;
  /** The device's and the whole home's, as texts such as "4.2 GB". */
  actualUsage?: string;
  totalUsage?: string;
  /**
   * In percent, not as a fraction: 12.4 is shown as "12%".
   */
  percentOfTotal?: number;
  /** Follows the percentage: "of total usage". */
  percentOfTotalMessage?: string;
  /** A card of its own; otherwise a row inside another card. */
  isConnectedDeviceCard?: boolean;
}

/** What a device used in the last 24 hours, as a share of the whole home. */
export function DeviceDataUsageCard({
  deviceLabel,
  deviceType,
  actualUsage,
  totalUsage,
  percentOfTotal,
  percentOfTotalMessage = "",
  isConnectedDeviceCard,
}: DeviceDataUsageCardProps) {
  const styles = useStyles();
  // A missing share counts as 0. With 0.3 the bar gets 0 while the text reads "<1%"; 0.5 already
  // rounds up to "1%".
  const percent = Math.round(percentOfTotal ?? 0);
  // What was used is never "0%".
  const share = percent === 0 && percentOfTotal ? "<1%" : `${percent}%`;
  // For large text the two halves of a pair stand one under the other. The stacked style has to
  // come second to override the row direction.
  const pair = [styles.pair, useIsTextLarge() && styles.stacked];

  // The trim takes off the space that an empty message would leave after the share.
  const row = (
    <View style={styles.row}>
      <DeviceIconPlate type={deviceType} />
      <View style={styles.figures}>
        <View style={pair}>
          <Text styleName="headingXsMedium" text={deviceLabel} customStyle={styles.name} />
          <Text styleName="bodySmMedium" text={actualUsage} />
        </View>
        <UsageIndicator variation="gradient" value={percent} />
        <View style={pair}>
          <Text
            styleName="bodyXsRegular"
            text={`${share} ${percentOfTotalMessage}`.trim()}
            customStyle={styles.quiet}
          />
          <Text styleName="bodyXsRegular" text={totalUsage} customStyle={styles.quiet} />
        </View>
      </View>
    </View>
  );
  return isConnectedDeviceCard ? (
    <CommonCardContainer customContainerStyle={styles.card}>{row}</CommonCardContainer>
  ) : (
    row
  );
}

/**
 * The card sets its side and bottom margins to none, which leaves that spacing to whatever holds
 * it.
 */
const useStyles = getStylesWithColorsHook((colors) => ({
  card: { marginHorizontal: Space.none, marginBottom: Space.none },
  row: { flexDirection: "row", alignItems: "center", gap: Space.sm },
  figures: { flex: 1, gap: Space._2Xs },
  pair: {
    flexDirection: "row",
    alignItems: "baseline",
    justifyContent: "space-between",
    columnGap: Space.sm,
  },
  stacked: { flexDirection: "column", alignItems: "flex-start" },
  name: { flexShrink: 1, color: colors.textHeading },
  quiet: { flexShrink: 1, color: colors.textBodySubtle },
}));
