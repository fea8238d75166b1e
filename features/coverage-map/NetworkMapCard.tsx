/*
 * Offers the network map as a card on a page: a heading, a small preview of the map and the
 * connection status. A feature flag decides whether anything is drawn, and a press reports the
 * click and then opens the map's screen.
 */
import { AnalyticsManager } from "@quarvel/core/analytics";
import { useFeatureFlagEnabled } from "@quarvel/core/flags";
import { labelsOver } from "@quarvel/core/i18n";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import type { CmsCard } from "@quarvel/frame/pages/card-factory/names";
import { PageCard } from "@quarvel/frame/pages/card-factory/page-card";
import { Text } from "@quarvel/ui/design-system/text";
import { BorderRadius, getStylesWithColorsHook, IconSize, Space } from "@quarvel/ui/design-system/tokens";
import { MyQuarvelIcons } from "@quarvel/ui/icons/ds";
import { View } from "react-native";
import { CardPreview } from "./map/CardPreview";
import { NetworkMapScreenName } from "./names";
import { ConnectionStatusContent } from "./status/ConnectionStatusContent";
import { text } from "./texts";

/**
 * Both words are optional, and the card may be drawn with neither given by the server.
 */
export interface NetworkMapCardData {
  title?: string;
  description?: string;
}

export default function NetworkMapCard({ data, analytics }: CmsCard<NetworkMapCardData>) {
  const styles = useStyles();
  const isOffered = useFeatureFlagEnabled("SVC_NETWORK_MAP_CARD");
  const word = labelsOver(text, "networkMap.card", data);
  // This return has to stay below the hooks: React needs them called in the same order at each
  // render, also when the flag changes while the card is mounted.
  if (!isOffered) return null;

  function open() {
    // The analytics are optional; without a described click the press still navigates.
    if (analytics?.impressionClick) AnalyticsManager.sendRNImpressionClick(analytics.impressionClick);
    rootNavigation.navigate(NetworkMapScreenName.NETWORK_MAP);
  }

  // The preview takes no touches, so a press on it counts as one on the card, and it is hidden
  // from screen readers.
  return (
    <PageCard onPress={open} style={styles.card}>
      <View style={styles.heading}>
        <View style={styles.words}>
          <Text styleName="headingSmMedium" text={word("title")} customStyle={styles.title} />
          <Text styleName="bodySmRegular" text={word("description")} customStyle={styles.quiet} />
        </View>
        <MyQuarvelIcons.ChevronRight size={IconSize._MD} colorKey="iconLink" />
      </View>
      <View aria-hidden pointerEvents="none" style={styles.preview}>
        <CardPreview />
      </View>
      <ConnectionStatusContent />
    </PageCard>
  );
}

/**
 * The fixed height gives the preview its room in the card, and the hidden overflow cuts the map at
 * the rounded corners.
 */
const useStyles = getStylesWithColorsHook((colors) => ({
  card: { gap: Space.md },
  heading: { flexDirection: "row", alignItems: "center", gap: Space.sm },
  words: { flex: 1, gap: Space._3Xs },
  title: { color: colors.textHeading },
  quiet: { color: colors.textBodySubtle },
  preview: { height: 180, overflow: "hidden", borderRadius: BorderRadius._12 },
}));
