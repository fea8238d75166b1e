import { BorderRadius, getStylesWithColorsHook, Space } from "@quarvel/ui/design-system/tokens";
import { ShimmerEffect } from "@quarvel/ui/library/shimmer";
import { View } from "react-native";
import { TitledCard } from "./TitledCard";

/** A card of rows while it loads. Its title is known before they are. */
export function RowsSkeleton({ title, count = 2 }: { title?: string; count?: number }) {
  const styles = useStyles();
  return (
    <TitledCard title={title}>
      {Array.from({ length: count }, (_, index) => (
        <ShimmerEffect key={index}>
          <View testID="rowSkeleton" style={styles.row}>
            <View style={styles.plate} />
            <View style={styles.words}>
              <View style={[styles.bar, styles.long]} />
              <View style={styles.bar} />
            </View>
          </View>
        </ShimmerEffect>
      ))}
    </TitledCard>
  );
}

const useStyles = getStylesWithColorsHook((colors) => ({
  row: { flexDirection: "row", alignItems: "center", gap: Space.sm, paddingVertical: Space.sm },
  plate: {
    width: Space._3Xl,
    height: Space._3Xl,
    borderRadius: BorderRadius._12,
    backgroundColor: colors.grays300,
  },
  words: { flex: 1, gap: Space.xs },
  bar: { width: "35%", height: Space.sm, borderRadius: BorderRadius._4, backgroundColor: colors.grays300 },
  long: { width: "65%", height: Space.md },
}));
