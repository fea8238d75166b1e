/*
 * Draws the title, subtitle and call state at the top of the security card, with a warning icon
 * when the device counts differ. The title comes from the caller, but the counts and the subtitle
 * come from the store, so the caller has to put the card's data there for the head to agree with
 * the rows below it.
 */
import { useAppSelector } from "@quarvel/core/store";
import { selectMsdbRedesignLabels, selectSecurityDashboardOverview } from "@quarvel/features/security/state";
import { CallStateCard } from "@quarvel/features/security/summary";
import { Text } from "@quarvel/ui/design-system/text";
import { getStylesWithColorsHook, Space } from "@quarvel/ui/design-system/tokens";
import { MyQuarvelIcons } from "@quarvel/ui/icons/ds";
import { View } from "react-native";
import { text } from "../texts";

/** The head of the security card; it warns while a line is without call blocking. */
export function OverhaulViewCard({ cardOverviewTitle }: { cardOverviewTitle: string }) {
  const styles = useStyles();
  const overview = useAppSelector(selectSecurityDashboardOverview);
  const labels = useAppSelector(selectMsdbRedesignLabels);
  // With 4 devices and 3 active the icon shows, with 4 and 4 it doesn't. Without an overview both
  // sides are undefined and equal, so nothing warns before the data is there. An overview with a
  // total but no call blocking entry does warn.
  const hasAlert = overview?.totalDevices !== overview?.ringmoat?.activeDevices;
  return (
    <View style={styles.head}>
      <View style={styles.row}>
        <Text styleName="headingSmMedium" text={cardOverviewTitle} customStyle={styles.title} />
        {hasAlert && (
          <View accessible role="img" aria-label={text("overviewTemplates.needsAttention")}>
            <MyQuarvelIcons.ExclamationCircle colorKey="iconWarning" size={24} />
          </View>
        )}
      </View>
      <Text styleName="bodySmRegular" text={labels?.vexlonCardSubtitle} />
      <CallStateCard customStyle={styles.state} />
    </View>
  );
}

const useStyles = getStylesWithColorsHook((colors) => ({
  head: { gap: Space._3Xs },
  row: { flexDirection: "row", alignItems: "center", gap: Space.sm },
  title: { flex: 1, color: colors.textHeading },
  state: { marginTop: Space.xs },
}));
