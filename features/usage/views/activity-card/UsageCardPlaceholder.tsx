/*
 * Draws the shimmering outline of the usage card: a title, two cards side by side and a button.
 */
import { Block } from "@quarvel/frame/pages/card-factory/placeholders";
import { CAP_HEIGHT } from "@quarvel/ui/design-system/ribbon";
import { Space } from "@quarvel/ui/design-system/tokens";
import { ShimmerEffect } from "@quarvel/ui/library/shimmer";
import { StyleSheet, View } from "react-native";

/**
 * Spread first, so that a block's own props win, as radius "XL" does on the button.
 */
const GREY = { colorKey: "GRAY_300", radius: "L" } as const;

export const UsageCardPlaceholder = () => (
  <ShimmerEffect>
    <View style={styles.section}>
      <Block {...GREY} height={Space.lg} width="30%" />
      <View style={styles.row}>
        <Block {...GREY} height={144} style={styles.share} />
        <Block {...GREY} height={144} style={styles.share} />
      </View>
      <Block {...GREY} height={48} radius="XL" />
    </View>
  </ShimmerEffect>
);

/**
 * Paddings and gaps equal those of DataUsageActivityLanderCard and should change with them, or the
 * content would shift when the card takes this place.
 */
const styles = StyleSheet.create({
  section: { padding: Space.lg, paddingBottom: Space.lg + CAP_HEIGHT, gap: Space.md },
  row: { flexDirection: "row", gap: Space.sm },
  share: { flex: 1 },
});
