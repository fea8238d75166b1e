import { Text } from "@quarvel/ui/design-system/text";
import {
  BorderRadius,
  getStylesWithColorsHook,
  IconSize,
  Space,
  useColors,
  useIsTextLarge,
} from "@quarvel/ui/design-system/tokens";
import { UsageIndicator } from "@quarvel/ui/design-system/usage";
import { View } from "react-native";
import { CommonCardContainer } from "./CommonCardContainer";
import { DevicesIconType } from "./DevicesIconType";

export interface DeviceDataUsageCardProps {
  deviceLabel: string;
  deviceType?: string;
  /** The device's and the whole home's, as texts such as "4.2 GB". */
  actualUsage?: string;
  totalUsage?: string;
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
  percentOfTotal = 0,
  percentOfTotalMessage = "",
  isConnectedDeviceCard,
}: DeviceDataUsageCardProps) {
  const styles = useStyles();
  const { iconContained } = useColors();
  const pair = [styles.pair, useIsTextLarge() && styles.stacked];

  const row = (
    <View style={styles.row}>
      <View style={styles.tile}>
        <DevicesIconType
          deviceGroup={deviceType}
          deviceIconColor={iconContained}
          width={IconSize._MD}
          height={IconSize._MD}
        />
      </View>
      <View style={styles.figures}>
        <View style={pair}>
          <Text styleName="headingXsMedium" text={deviceLabel} customStyle={styles.name} />
          <Text styleName="bodySmMedium" text={actualUsage} />
        </View>
        <UsageIndicator variation="gradient" value={percentOfTotal} />
        <View style={pair}>
          <Text
            styleName="bodyXsRegular"
            text={`${percentOfTotal}% ${percentOfTotalMessage}`.trim()}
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

const useStyles = getStylesWithColorsHook((colors) => ({
  card: { marginHorizontal: Space.none, marginBottom: Space.none },
  row: { flexDirection: "row", alignItems: "center", gap: Space.sm },
  tile: { padding: Space.sm, borderRadius: BorderRadius._12, backgroundColor: colors.iconContainedBackplate },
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
