/*
 * Wraps content in a padded, themed `View`; callers can't pass `style` by type, and the card's own
 * comes after the spread, so it wins.
 */
import { Spacing, useColors } from "@quarvel/ui/theme";
import { StyleSheet, View, type ViewProps } from "react-native";

export function FullWidthCard(props: Omit<ViewProps, "style">) {
  const backgroundColor = useColors("FULL_WIDTH_CARD");
  return <View {...props} style={[styles.card, { backgroundColor }]} />;
}

const styles = StyleSheet.create({
  card: {
    gap: Spacing.XS,
    marginVertical: Spacing.XS,
    paddingHorizontal: Spacing.L,
    paddingVertical: Spacing.L,
  },
});
