/*
 * Draws an optional heading bar over a column of equal boxes while content loads, with one
 * ShimmerEffect around them all. The outer view is accessible, so a screen reader meets a single
 * progressbar with the translated loading text instead of the separate shapes.
 */
import { BorderRadius, Space } from "@quarvel/ui/design-system/tokens";
import { LoaderSkeletonElement, ShimmerEffect } from "@quarvel/ui/library/shimmer";
import { StyleSheet, View } from "react-native";
import { text } from "./texts";

interface BoxesPlaceholderProps {
  /**
   * Zero draws no box, which leaves just the heading bar if hasHeading is on.
   */
  boxes: number;
  boxHeight?: number;
  hasHeading?: boolean;
}

/** Stands for a heading over a column of boxes: a step's answers, cases, reasons. */
export function BoxesPlaceholder({ boxes, boxHeight = 72, hasHeading = true }: BoxesPlaceholderProps) {
  // Each element has its own shimmer switched off, since the effect wraps the whole column.
  return (
    <ShimmerEffect>
      <View
        accessible
        role="progressbar"
        accessibilityLabel={text("caseService.loading")}
        style={styles.column}
      >
        {hasHeading && (
          <LoaderSkeletonElement shimmer={false} fixedHeight={Space.xl} customStyle={styles.heading} />
        )}
        {Array.from({ length: boxes }, (_, place) => place).map((place) => (
          <LoaderSkeletonElement
            key={place}
            shimmer={false}
            fixedHeight={boxHeight}
            cornerRadius={BorderRadius._16}
          />
        ))}
      </View>
    </ShimmerEffect>
  );
}

const styles = StyleSheet.create({
  column: { gap: Space.sm },
  heading: { width: "70%", marginBottom: Space.sm },
});
