/*
 * Shows a badge and a title about locked accounts, side by side or, with very large type, one
 * above the other.
 */
import { MAX_FONT_SIZE_MULTIPLIER } from "@quarvel/core/utils/pure";
import { useFontScale } from "@quarvel/platform/appearance";
import { StatusBadge } from "@quarvel/ui/library/layout";
import { TextWithStyle } from "@quarvel/ui/library/text";
import { Spacing, useColors } from "@quarvel/ui/theme";
import { StyleSheet, View } from "react-native";
import type { LockData } from "./lockData";

/** Tells on a card that accounts are locked; says nothing while none is. */
export function WALLockInfo({ lockData }: { lockData?: LockData }) {
  const { BLUE, ALWAYS_WHITE, MEDIUM_EMPHASIS } = useColors();
  // From MAX_FONT_SIZE_MULTIPLIER upwards the row is given up, so that badge and title no longer
  // share one width.
  const isStacked = useFontScale() >= MAX_FONT_SIZE_MULTIPLIER;
  // Missing lock data counts as no lock. This return has to stay below the hooks, which React
  // needs to run in the same order on each render, even while nothing is shown.
  if (!lockData?.hasLockedAccount) return null;
  return (
    <View style={isStacked ? undefined : styles.row}>
      <StatusBadge
        text={lockData.lockedAccountBadge}
        color={BLUE}
        customTextStyle={{ color: ALWAYS_WHITE }}
        customContainerStyle={isStacked && styles.above}
      />
      <View style={styles.title}>
        <TextWithStyle
          text={lockData.lockedAccountsTitle}
          styleName="bodySmMedium"
          customStyle={{ color: MEDIUM_EMPHASIS }}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", gap: Spacing.XS },
  title: { flex: 1 },
  above: {
    minWidth: "28%",
    alignSelf: "flex-start",
    paddingVertical: Spacing["3XS"],
    marginBottom: Spacing.XS,
  },
});
