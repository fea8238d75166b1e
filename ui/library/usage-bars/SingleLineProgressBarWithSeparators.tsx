import { createIdsMap } from "@quarvel/core/utils/pure";
import { BorderRadius, type ThemeColorKey, useColors } from "@quarvel/ui/theme";
import { StyleSheet, View } from "react-native";

export type ProgressItem = {
  /** A key of the palette; empty for a part that is still to come. */
  color: ThemeColorKey | (string & {});
  /** Of the whole bar. */
  percentage: number;
  /** Marks the part's end. */
  separator: boolean;
};

type SingleLineProgressBarWithSeparatorsProps = { progressItems: readonly ProgressItem[] };

export const singleLineProgressBarWithSeparatorsIds = createIdsMap(
  [
    "progressBarContainer",
    "progressBarItem",
    "progressBarSeparator",
    "verticalProgressBarItem",
    "verticalProgressBarSeparator",
  ],
  "SingleLineProgressBarWithSeparators",
);

/** Progress in parts, each in its colour. */
export function SingleLineProgressBarWithSeparators({
  progressItems,
}: SingleLineProgressBarWithSeparatorsProps) {
  const colors = useColors();
  const colorOf = (key: string) =>
    Object.hasOwn(colors, key) ? colors[key as ThemeColorKey] : colors.ALWAYS_TRANSPARENT;
  return (
    <View
      testID={singleLineProgressBarWithSeparatorsIds.progressBarContainer}
      style={[styles.track, { backgroundColor: colors.GRAY_300 }]}
    >
      {progressItems.map(({ color, percentage, separator }, position) => (
        <View
          key={position}
          testID={singleLineProgressBarWithSeparatorsIds.progressBarItem}
          style={[styles.part, { width: `${percentage || 0}%`, backgroundColor: colorOf(color) }]}
        >
          {separator && position < progressItems.length - 1 && (
            <View
              testID={singleLineProgressBarWithSeparatorsIds.progressBarSeparator}
              style={[styles.separator, { backgroundColor: colors.FLOATING_CARD }]}
            />
          )}
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  track: { height: 8, flexDirection: "row", overflow: "hidden", borderRadius: BorderRadius.S },
  part: { alignItems: "flex-end" },
  separator: { width: 3, height: "100%" },
});
