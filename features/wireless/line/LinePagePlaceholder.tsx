/*
 * Draws one shimmering block for each height given, top to bottom, and marks the page as busy for
 * assistive technology. The index can serve as key because the blocks hold nothing of their own.
 */
import { BorderRadius, Space } from "@quarvel/ui/design-system/tokens";
import { LoaderSkeletonElement } from "@quarvel/ui/library/shimmer";
import { StyleSheet, View } from "react-native";

/** Blocks as high as the cards that are on their way. */
export const LinePagePlaceholder = ({ heights }: { heights: number[] }) => (
  <View aria-busy style={styles.page}>
    {heights.map((height, index) => (
      <LoaderSkeletonElement key={index} fixedHeight={height} cornerRadius={BorderRadius._16} shimmer />
    ))}
  </View>
);

const styles = StyleSheet.create({ page: { padding: Space.lg, paddingBottom: Space._7Xl, gap: Space.sm } });
