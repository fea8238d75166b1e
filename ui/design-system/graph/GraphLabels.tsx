import { Text } from "@quarvel/ui/design-system/text";
import { Space } from "@quarvel/ui/design-system/tokens";
import { StyleSheet, View } from "react-native";
import type { GraphColumn } from "./graphScale";

type GraphLabelsProps = { columns: readonly GraphColumn[]; selectedIndex?: number; color: string };

/** The words under the columns; screen readers hear them with the columns' values. */
export function GraphLabels({ columns, selectedIndex, color }: GraphLabelsProps) {
  if (!columns.some(({ label, LabelView }) => label || LabelView)) return null;
  // On phones a text breaks at its parent's edge unless it has a width of its own.
  const minWidth = columns.some(({ label }) => !label) ? Space._4Xl : undefined;
  return (
    <View aria-hidden style={styles.row}>
      {columns.map(({ label, LabelView, width }, index) => {
        const isSelected = index === selectedIndex;
        return (
          <View key={index} style={[styles.place, { width }]}>
            {LabelView ? (
              <LabelView text={label} isSelected={isSelected} />
            ) : (
              label
                .split("\n")
                .map((line, lineIndex) => (
                  <Text
                    key={lineIndex}
                    styleName={
                      (selectedIndex === undefined ? lineIndex === 0 : isSelected)
                        ? "bodyXsMedium"
                        : "bodyXsRegular"
                    }
                    customStyle={[styles.label, { color, minWidth }]}
                    allowFontScaling={false}
                    text={line}
                  />
                ))
            )}
          </View>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: "row", marginTop: Space.xs },
  // Where only every fourth hour has a label, it may reach under its neighbours.
  place: { alignItems: "center", overflow: "visible" },
  label: { textAlign: "center", flexShrink: 0 },
});
