/*
 * Shows the used share of the trial's data as words and a bar, and disappears once the trial is
 * over. The words come ready-made in usage, while the bar is drawn from the two amounts.
 */
import type { UsageCardData } from "@quarvel/features/trial/names";
import { isTryQuarvelV2Enabled } from "@quarvel/features/trial/state";
import { PageCard } from "@quarvel/frame/pages/card-factory/page-card";
import { ProgressStepper } from "@quarvel/ui/design-system/stepper";
import { IconSize, Space, useIsTextLarge } from "@quarvel/ui/design-system/tokens";
import { MyQuarvelIcons } from "@quarvel/ui/icons/ds";
import { Words } from "@quarvel/ui/page-pieces";
import { StyleSheet, View } from "react-native";
import { useIsTrialOver } from "../useTrialProgress";

/** How much of the trial's data is used. */
export default function TryQuarvelUsageCard({ title, usedGb = 0, totalGb, usage }: UsageCardData) {
  const isTextLarge = useIsTextLarge();
  // The hook runs at every render, as it stands in the condition itself. Any further hook belongs
  // above this line, or it would be skipped when the trial ends.
  if (useIsTrialOver()) return null;
  // The bar needs a total that is neither missing nor 0; the double negation keeps a bare 0 from
  // being rendered. A missing usedGb counts as 0 and gives an empty bar.
  return (
    <View style={isTryQuarvelV2Enabled() && styles.underEdge}>
      <PageCard style={styles.card}>
        <MyQuarvelIcons.MobileTower size={IconSize._MD} colorKey="iconNeutral" />
        <View style={styles.content}>
          <View style={!isTextLarge && styles.words}>
            <Words styleName="headingXsMedium" text={title} />
            <Words styleName="bodySmRegular" color="textBodySubtle" text={usage} />
          </View>
          {!!totalGb && <ProgressStepper variation="continuous" progress={usedGb} total={totalGb} />}
        </View>
      </PageCard>
    </View>
  );
}

/**
 * With normal text, title and usage share a line; with large text the words style is left off and
 * they stack.
 */
const styles = StyleSheet.create({
  /** On the newer dashboard it begins a band of the page, whose edge is curved. */
  underEdge: { paddingTop: Space.md },
  card: { flexDirection: "row", alignItems: "center", gap: Space.md },
  content: { flex: 1, gap: Space.xs },
  words: { flexDirection: "row", alignItems: "baseline", justifyContent: "space-between" },
});
