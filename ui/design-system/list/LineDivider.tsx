/*
 * Draws a line one unit high in a theme colour and keeps it from screen readers, since it carries
 * no meaning.
 */
import { useColors } from "@quarvel/ui/design-system/tokens";
import { StyleSheet, View } from "react-native";

export const LINE_DIVIDER_TEST_IDS = { lineDivider: "lineDividerTestId" };

/** The hairline between rows. */
export function LineDivider() {
  const backgroundColor = useColors("uiGenericStrokeOpacity");
  return (
    <View
      aria-hidden
      importantForAccessibility="no"
      testID={LINE_DIVIDER_TEST_IDS.lineDivider}
      style={[styles.line, { backgroundColor }]}
    />
  );
}

/**
 * Centred at 95%, it leaves 2.5% free at either end.
 */
const styles = StyleSheet.create({ line: { alignSelf: "center", width: "95%", height: 1 } });
