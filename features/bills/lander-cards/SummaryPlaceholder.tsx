/*
 * Draws grey shimmering blocks in the layout of the summary card while the real one loads: names
 * at the left, amount at the right, a message line and two buttons. It takes no props, so it can
 * be shown before any data exists.
 */
import { PageCard } from "@quarvel/frame/pages/card-factory/page-card";
import { Block } from "@quarvel/frame/pages/card-factory/placeholders";
import { Space } from "@quarvel/ui/design-system/tokens";
import { ShimmerEffect } from "@quarvel/ui/library/shimmer";
import { StyleSheet, View } from "react-native";

export const SummaryPlaceholder = () => (
  <PageCard>
    <ShimmerEffect>
      <View style={styles.top}>
        <View style={styles.names}>
          <Block width="75%" height={16} colorKey="GRAY_300" radius="S" />
          <Block width="55%" height={12} colorKey="GRAY_300" radius="S" />
        </View>
        <Block width={104} height={32} colorKey="GRAY_300" radius="S" />
      </View>
      <Block width="58%" height={12} colorKey="GRAY_300" radius="S" style={styles.message} />
      <View style={styles.buttons}>
        <Block height={48} colorKey="GRAY_300" radius="XL" />
        <Block height={48} colorKey="GRAY_300" radius="XL" />
      </View>
    </ShimmerEffect>
  </PageCard>
);

/**
 * The bottom margin of the message adds the same _2Xs that SummaryCard puts above its buttons.
 * Change these spacings together with that card, or the content may jump when it replaces the
 * blocks.
 */
const styles = StyleSheet.create({
  top: { flexDirection: "row", justifyContent: "space-between", gap: Space.md, minHeight: 44 },
  names: { flex: 1, gap: Space.xs },
  message: { marginTop: Space.md, marginBottom: Space.md + Space._2Xs },
  buttons: { gap: Space.xs },
});
