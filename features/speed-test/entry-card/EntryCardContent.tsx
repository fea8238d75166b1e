import { Text } from "@quarvel/ui/design-system/text";
import {
  BorderRadius,
  getStylesWithColorsHook,
  IconSize,
  Space,
  useIsTextLarge,
} from "@quarvel/ui/design-system/tokens";
import { MyQuarvelIconByName, MyQuarvelIcons } from "@quarvel/ui/icons/ds";
import { View } from "react-native";
import { text } from "./texts";

interface EntryCardContentProps {
  /** In megabits a second. */
  downloadValue: number;
  uploadValue: number;
  dateText?: string;
}

/** The most recent speed test, for cards outside of the speed test's own screens. */
export function EntryCardContent({ downloadValue, uploadValue, dateText = "" }: EntryCardContentProps) {
  const styles = useStyles();
  const isStacked = useIsTextLarge();
  return (
    <View>
      <View style={[styles.speeds, !isStacked && styles.sideBySide]}>
        <ConnectionSpeedCard
          label={text("speedEntryCard.download")}
          icon="ArrowDown"
          mbps={downloadValue}
          isStacked={isStacked}
        />
        <ConnectionSpeedCard
          label={text("speedEntryCard.upload")}
          icon="ArrowUp"
          mbps={uploadValue}
          isStacked={isStacked}
        />
      </View>
      <View style={styles.date}>
        <MyQuarvelIcons.Calendar2 size={IconSize._SM} colorKey="iconNeutralSubtle" />
        <Text styleName="bodyXsMedium" text={dateText} customStyle={styles.dateText} />
      </View>
    </View>
  );
}

const MBPS_PER_GBPS = 1000;

interface ConnectionSpeedCardProps {
  label: string;
  icon: string;
  mbps: number;
  isStacked: boolean;
}

function ConnectionSpeedCard({ label, icon, mbps, isStacked }: ConnectionSpeedCardProps) {
  const styles = useStyles();
  const rounded = Math.round(mbps);
  const [value, unit] =
    rounded < MBPS_PER_GBPS ? [rounded, "Mbps"] : [(mbps / MBPS_PER_GBPS).toFixed(1), "Gbps"];
  return (
    <View style={[styles.speed, !isStacked && styles.half]}>
      <View style={styles.label}>
        <MyQuarvelIconByName name={icon} size={IconSize._SM} colorKey="iconLink" />
        <Text styleName="bodySmRegular" text={label} customStyle={styles.subtle} />
      </View>
      <View style={styles.figure}>
        <Text styleName="heading2XlMedium" text={String(value)} customStyle={styles.value} />
        <Text styleName="bodySmRegular" text={unit} customStyle={styles.subtle} />
      </View>
    </View>
  );
}

const useStyles = getStylesWithColorsHook((colors) => ({
  speeds: { gap: Space.xs },
  sideBySide: { flexDirection: "row" },
  half: { flex: 1 },
  speed: {
    padding: Space.sm,
    gap: Space._2Xs,
    borderRadius: BorderRadius._12,
    backgroundColor: colors.uiContainersNestedGray,
  },
  label: { flexDirection: "row", alignItems: "center", gap: Space._2Xs },
  figure: { flexDirection: "row", alignItems: "baseline", flexWrap: "wrap", gap: Space._2Xs },
  value: { color: colors.textHeading },
  subtle: { color: colors.textBodySubtle },
  date: { flexDirection: "row", alignItems: "center", gap: Space.xs, marginTop: Space.sm },
  dateText: { flex: 1, color: colors.textBody },
}));
