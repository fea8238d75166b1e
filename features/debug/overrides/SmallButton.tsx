/*
 * Draws the compact text button used by the override screens, with its colours taken from the
 * theme.
 */
import { Touchable } from "@quarvel/ui/library/touchable";
import { BorderRadius, Spacing, useColors } from "@quarvel/ui/theme";
import { StyleSheet, Text } from "react-native";

interface SmallButtonProps {
  title: string;
  onPress: () => void;
  disabled?: boolean;
  /** As wide as the page. */
  isWide?: boolean;
}

export function SmallButton({ title, onPress, disabled = false, isWide = false }: SmallButtonProps) {
  const { ALWAYS_QUARVEL_BLUE, GRAY_600 } = useColors();
  // Disabling does two things: it greys the background and is passed to Touchable.
  const backgroundColor = disabled ? GRAY_600 : ALWAYS_QUARVEL_BLUE;
  return (
    <Touchable
      disabled={disabled}
      onPress={onPress}
      style={[styles.button, isWide && styles.wide, { backgroundColor }]}
    >
      <Text style={styles.title}>{title}</Text>
    </Touchable>
  );
}

/**
 * The wide style stretches across the parent's main axis: that is the full width in a column, but
 * the height in a row. The minimum height leaves room for a title that wraps.
 */
const styles = StyleSheet.create({
  button: {
    minHeight: 44,
    justifyContent: "center",
    paddingHorizontal: Spacing.M,
    borderRadius: BorderRadius.S,
  },
  wide: { alignSelf: "stretch" },
  title: { color: "white", fontWeight: "bold", textAlign: "center" },
});
