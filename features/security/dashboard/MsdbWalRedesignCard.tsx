/*
 * Shows the account lock as a row that can be pressed: a lock, the words with the lock's state,
 * and an arrow. Pressing it reports the click, if the record describes one, and then opens the
 * safeguard stack.
 */
import { AnalyticsManager } from "@quarvel/core/analytics";
import { isSafeguardFlagsEnabled, WALLockInfo } from "@quarvel/features/security/account-lock";
import { SAFEGUARD_STACK } from "@quarvel/features/security/names";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import { PageCard } from "@quarvel/frame/pages/card-factory/page-card";
import { Text } from "@quarvel/ui/design-system/text";
import { getStylesWithColorsHook, IconSize, Space } from "@quarvel/ui/design-system/tokens";
import { MyQuarvelIcons } from "@quarvel/ui/icons/ds";
import { View } from "react-native";
import type { LockOverviewData } from "./cardData";

/** The accounts' lock, and the way through its steps. */
export default function MsdbWalRedesignCard({ title, description, lockData, linkClick }: LockOverviewData) {
  // Stands before the early return because hooks must run in the same order at every render.
  const styles = useStyles();
  // A card without a title would be a row with nothing to name it, so it is left out, as it is
  // while the safeguard flags are off.
  if (!title || !isSafeguardFlagsEnabled()) return null;

  function open() {
    if (linkClick) AnalyticsManager.sendRNLinkClick(linkClick);
    rootNavigation.navigate(SAFEGUARD_STACK);
  }

  return (
    <PageCard onPress={open} style={styles.card}>
      <MyQuarvelIcons.Lock size={IconSize._MD} colorKey="iconNeutral" />
      <View style={styles.words}>
        <Text styleName="headingXsMedium" text={title} customStyle={styles.title} />
        <Text styleName="bodySmRegular" text={description} customStyle={styles.description} />
        <WALLockInfo lockData={lockData} />
      </View>
      <MyQuarvelIcons.ChevronRight size={IconSize._MD} colorKey="iconLink" />
    </PageCard>
  );
}

/**
 * The words take all the width between the two icons, so long text wraps and the arrow stays at
 * the edge.
 */
const useStyles = getStylesWithColorsHook((colors) => ({
  card: { flexDirection: "row", alignItems: "center", gap: Space.sm },
  words: { flex: 1, gap: Space._2Xs },
  title: { color: colors.textHeading },
  description: { color: colors.textBodySubtle },
}));
