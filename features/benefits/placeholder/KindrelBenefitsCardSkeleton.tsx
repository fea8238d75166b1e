import { Space, useColors } from "@quarvel/ui/design-system/tokens";
import { LoaderSkeletonElement, ShimmerEffect } from "@quarvel/ui/library/shimmer";
import { StyleSheet, View } from "react-native";

/** Stands for the rows of the memberships. It has a room of its own, so that a module can name it at start-up. */
export function KindrelBenefitsCardSkeleton() {
  const backgroundColor = useColors("uiContainersFullWidth");
  return (
    <View style={{ backgroundColor }}>
      <ShimmerEffect>
        <View style={styles.rows}>
          <LoaderSkeletonElement shimmer={false} fixedHeight={Space._5Xl} />
          <LoaderSkeletonElement shimmer={false} fixedHeight={Space._5Xl} />
        </View>
      </ShimmerEffect>
    </View>
  );
}

const styles = StyleSheet.create({
  rows: { gap: Space.md, marginTop: Space._2Xl, marginHorizontal: Space.lg },
});
