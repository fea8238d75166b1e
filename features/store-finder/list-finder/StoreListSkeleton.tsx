import { useWindowSize } from "@quarvel/platform/appearance";
import { LoaderSkeletonElement, ShimmerEffect } from "@quarvel/ui/library/shimmer";
import { Spacing, useColors } from "@quarvel/ui/theme";
import { StyleSheet, View } from "react-native";
import { StoreListHeader } from "./StoreListHeader";
import { storesListTestIds } from "./testIds";

const LINE_HEIGHT = 24;

/** Three stores to come. */
export function StoreListSkeleton({ nearbyStoreLabel }: { nearbyStoreLabel?: string }) {
  const { OUTLINE } = useColors();
  return (
    <View style={styles.list} testID="storeListSkeleton">
      <StoreListHeader listTitle={nearbyStoreLabel} testId={storesListTestIds.sectionTitle} />
      <ShimmerEffect>
        {[0, 1, 2].map((row) => (
          <View key={row} style={[styles.row, { borderColor: OUTLINE }]}>
            <View style={styles.words}>
              <Bar share={0.4} />
              <Bar share={0.5} />
            </View>
            <Bar share={0.1} />
          </View>
        ))}
      </ShimmerEffect>
    </View>
  );
}

/**
 * The share is of the window's width, not the row's: 0.4 of 400 gives 160. The widest bars of a
 * row, 0.5 and 0.1, take 0.6 together and leave the rest for padding and the space between. The
 * bar's own shimmer is off, as a ShimmerEffect wraps the rows.
 */
function Bar({ share }: { share: number }) {
  const { width } = useWindowSize();
  return (
    <LoaderSkeletonElement shimmer={false} fixedHeight={LINE_HEIGHT} customStyle={{ width: share * width }} />
  );
}

const styles = StyleSheet.create({
  list: { paddingHorizontal: Spacing.M },
  row: {
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
    paddingVertical: Spacing.M,
    borderBottomWidth: 1,
  },
  words: { gap: Spacing["2XS"] },
});
