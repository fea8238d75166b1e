import { useIsFontFactorOverThreshold } from "@quarvel/core/utils/hooks";
import { getGeneratedTestID } from "@quarvel/core/utils/pure";
import { Children, type ReactNode } from "react";
import { StyleSheet, View } from "react-native";

const stackContainerTestId = getGeneratedTestID("stack", "Container");

interface StackProps {
  /** Any layout but "row" and "column" is a row where that fits. Where it does not, "wrap" makes several. */
  layout?: string;
  gap: number;
  maxWidth: number;
  itemWidth: number;
  children?: ReactNode;
}

/** A row or a column of equal cells. */
export function Stack({ layout, gap, maxWidth, itemWidth, children }: StackProps) {
  const { isFontFactorOverThreshold } = useIsFontFactorOverThreshold();
  const count = Children.count(children);
  const wraps = layout === "wrap";
  const fits = !isFontFactorOverThreshold && (wraps || count * itemWidth + (count - 1) * gap <= maxWidth);
  const isRow = layout === "row" || (layout !== "column" && fits);
  const cell = wraps ? { flexGrow: 1, flexBasis: itemWidth } : styles.cell;

  return (
    <View testID={stackContainerTestId} style={[{ gap }, isRow && styles.row, isRow && wraps && styles.wrap]}>
      {Children.map(children, (child) => (
        <View style={isRow && cell}>{child}</View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: "row" },
  wrap: { flexWrap: "wrap" },
  cell: { flex: 1 },
});
