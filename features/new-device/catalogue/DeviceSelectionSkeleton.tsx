/*
 * Stands in for the device list while there is nothing to show, with grey blocks roughly where the
 * title, the brand buttons, a dividing line and the device cards will be. It takes no props and
 * holds no state.
 */
import { Block } from "@quarvel/frame/pages/card-factory/placeholders";
import { CategorySkeletonCard, ShimmerEffect } from "@quarvel/ui/library/shimmer";
import { Spacing } from "@quarvel/ui/theme";
import { StyleSheet, View } from "react-native";
import { deviceSelectionSkeletonTestId } from "./testIds";

/** A title, the brands and four phones to come. */
export const DeviceSelectionSkeleton = () => (
  <View testID={deviceSelectionSkeletonTestId} style={styles.page}>
    <ShimmerEffect>
      <View style={styles.top}>
        <Block height={28} width="60%" radius="S" />
        <View style={styles.brands}>
          {["one", "two", "three", "four"].map((brand) => (
            <Block key={brand} height={32} width="22%" radius="L" />
          ))}
        </View>
        <Block height={1} />
      </View>
    </ShimmerEffect>
    {["one", "two", "three", "four"].map((device) => (
      <CategorySkeletonCard key={device} />
    ))}
  </View>
);

/**
 * The four brand blocks take 22% each, 88% together, so space-between shares the last 12% among
 * three gaps of 4%.
 */
const styles = StyleSheet.create({
  page: { gap: Spacing.S },
  top: { gap: Spacing.M },
  brands: { flexDirection: "row", justifyContent: "space-between" },
});
