/*
 * Draws grey blocks in the outline of cards whose content is not there yet. Each placeholder
 * arranges `Block`s inside a `PageCard`, and the shared styles set the gaps and corners.
 */
import { PageCard } from "@quarvel/frame/pages/card-factory/page-card";
import { BorderRadius, Space, useColors } from "@quarvel/ui/design-system/tokens";
import { type DimensionValue, StyleSheet, View, type ViewStyle } from "react-native";

/** The technician's visit and its like, before they are known. */
export function SlimCardPlaceholder() {
  return (
    <PageCard style={styles.row}>
      <Block width={24} height={24} />
      <View style={styles.texts}>
        <Block width="70%" height={12} />
        <Block width="45%" height={12} />
      </View>
    </PageCard>
  );
}

/**
 * The column of two bars takes the width that the fixed block of 104 leaves, so its 75% and 55%
 * are shares of that column; the 58% and 100% below are shares of the card's inner width.
 */
export function BillSummaryPlaceholder() {
  return (
    <PageCard style={styles.bill}>
      <View style={styles.top}>
        <View style={styles.texts}>
          <Block width="75%" height={16} />
          <Block width="55%" height={12} />
        </View>
        <Block width={104} height={32} />
      </View>
      <Block width="58%" height={12} />
      <Block width="100%" height={48} style={styles.button} />
      <Block width="100%" height={48} style={styles.button} />
    </PageCard>
  );
}

/**
 * The caller's `style` comes last in the array and so wins: the button blocks replace the usual
 * corner radius with a full one.
 */
function Block({ width, height, style }: { width: DimensionValue; height: number; style?: ViewStyle }) {
  const { grays300 } = useColors();
  return <View style={[styles.block, { width, height, backgroundColor: grays300 }, style]} />;
}

const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", gap: Space.sm },
  texts: { flex: 1, gap: Space.xs },
  bill: { gap: Space.sm },
  top: { flexDirection: "row", gap: Space.md },
  block: { borderRadius: BorderRadius._8 },
  button: { borderRadius: BorderRadius.full },
});
