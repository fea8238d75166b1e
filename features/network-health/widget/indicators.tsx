/*
 * Draws one status entry: icon, metric and rating label, and in the expanded form also its figure
 * and a scale of four steps. ExpandedIndicator builds on StatusIndicator, so both take the same
 * props and a change to the plain form shows in both. The caller decides isStatusActive; when it
 * is false the label is muted and the scale is empty.
 */
import { Text } from "@quarvel/ui/design-system/text";
import {
  BorderRadius,
  getStylesWithColorsHook,
  IconSize,
  Space,
  useColors,
} from "@quarvel/ui/design-system/tokens";
import { type IconName, MyQuarvelIconByName } from "@quarvel/ui/icons/ds";
import { View } from "react-native";
import { NetworkHealthIconType as Icon, type StatusEntry } from "../rating";
import { NetworkHealthIndicatorTestId as ids, NetworkHealthIndicatorScaleTestId } from "../testIds";

/**
 * Keyed by plain string, so that an icon name outside this table can be looked up too; it gives
 * undefined, and the entry is drawn without an icon.
 */
const ICONS = new Map<string, IconName>([
  [Icon.WIFI_SPEED, "HighMeter"],
  [Icon.CELLULAR_SPEED, "HighMeter"],
  [Icon.CELLULAR_SIGNAL, "WirelessNetwork"],
  [Icon.WIFI_SIGNAL, "Wifi"],
  [Icon.SIGNAL_STRENGTH, "Wifi"],
  [Icon.WIFI_OFF, "WifiOff"],
  [Icon.GATEWAY, "Gateway"],
  [Icon.MOBILE_TOWER, "MobileTower"],
]);

function IndicatorIconFactory({ iconType, color }: { iconType: string; color: string }) {
  const name = ICONS.get(iconType);
  return name ? <MyQuarvelIconByName name={name} size={IconSize._LG} color={color} /> : null;
}

interface IndicatorProps {
  networkStatus: StatusEntry;
  isStatusActive: boolean;
  /** Stands in the rating's place. */
  rgLabel?: string;
}

/**
 * A non-empty rgLabel replaces the rating label, for instance during a restart. The half style's
 * minimum width of 50% lets no more than two of these share a wrapping row.
 */
export function StatusIndicator({
  networkStatus: { id, icon, metric, ratingLabel },
  isStatusActive,
  rgLabel,
}: IndicatorProps) {
  const styles = useStyles();
  const color = useColors("iconLink");
  return (
    <View accessible style={[styles.row, styles.half]}>
      <View testID={`${ids.statusIcon}-${id}`}>
        <IndicatorIconFactory iconType={icon} color={color} />
      </View>
      <View style={styles.words}>
        <Text styleName="bodyXsRegular" text={metric} testID={`${ids.metricLabel}-${id}`} />
        <Text
          styleName="bodySmMedium"
          text={rgLabel || ratingLabel}
          testID={`${ids.statusLabel}-${id}`}
          customStyle={[styles.status, !isStatusActive && styles.quiet]}
        />
      </View>
    </View>
  );
}

/**
 * One bar per level, in the range that StatusEntry gives for level.
 */
const LEVELS = [1, 2, 3, 4];

/** The same with its figure, over a scale. */
export function ExpandedIndicator(props: IndicatorProps) {
  const styles = useStyles();
  const { id, detail, level = 0 } = props.networkStatus;
  // An entry without a level, or an inactive one, reaches 0, so no step passes the test step <=
  // reached and the whole scale stays grey.
  const reached = props.isStatusActive ? level : 0;
  // Level 3 paints steps 1 to 3 as fine, level 2 paints two steps as fair and level 1 paints one
  // as poor. At 0 this is poor as well, but no step uses it.
  const filled = reached > 2 ? styles.fine : reached > 1 ? styles.fair : styles.poor;
  return (
    <View testID={`${ids.container}-${id}`} style={styles.expanded}>
      <View style={[styles.row, styles.wrapping]}>
        <StatusIndicator {...props} />
        <Text
          styleName="bodySmRegular"
          text={detail}
          testID={`${ids.metricRatingLabel}-${id}`}
          customStyle={styles.quiet}
        />
      </View>
      <View aria-hidden testID={NetworkHealthIndicatorScaleTestId.container} style={styles.scale}>
        {LEVELS.map((step) => (
          <View key={step} style={[styles.step, step <= reached && filled]} />
        ))}
      </View>
    </View>
  );
}

const useStyles = getStylesWithColorsHook((colors) => ({
  row: { flexDirection: "row", alignItems: "center", columnGap: Space.xs },
  wrapping: { flexWrap: "wrap" },
  half: { flexGrow: 1, flexShrink: 1, minWidth: "50%" },
  words: { flexShrink: 1 },
  status: { color: colors.textHeading, textTransform: "capitalize" },
  quiet: { color: colors.textBodySubtle },
  expanded: { gap: Space.xs },
  scale: { flexDirection: "row", gap: Space._2Xs },
  step: { flex: 1, height: Space._2Xs, borderRadius: BorderRadius.full, backgroundColor: colors.grays300 },
  fine: { backgroundColor: colors.iconSuccess },
  fair: { backgroundColor: colors.iconWarning },
  poor: { backgroundColor: colors.iconUrgent },
}));
