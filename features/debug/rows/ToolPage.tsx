/*
 * Flattens its children into rows and wraps each in a scrolling page. Absent children (null or
 * false) are dropped before the index is counted, so a conditional row leaves no stray line. A
 * fragment counts as one row. Wrappers are keyed by position, so a row that moves up or down is
 * mounted anew and loses its own state.
 */
import { Spacing } from "@quarvel/ui/theme";
import { Children, type ReactNode } from "react";
import { ScrollView, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { useConfigScreenStylesWithColors } from "./configScreenStyles";

/** Rows one under another, with a line between them. */
export function ToolPage({ children, testID }: { children: ReactNode; testID?: string }) {
  const styles = useConfigScreenStylesWithColors();
  const { bottom } = useSafeAreaInsets();
  return (
    <ScrollView
      testID={testID}
      tabIndex={0}
      keyboardShouldPersistTaps="handled"
      style={styles.container}
      contentContainerStyle={{ padding: Spacing.M, paddingBottom: bottom + Spacing.L }}
    >
      {Children.toArray(children).map((row, index) => (
        <View key={index} style={{ gap: Spacing.XS, paddingBottom: Spacing.XS }}>
          {index > 0 && <View style={styles.separator} />}
          {row}
        </View>
      ))}
    </ScrollView>
  );
}
