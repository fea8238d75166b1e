/*
 * Wraps its children in a bordered, raised card that sets their spacing and its own margins, so
 * they need no outer margins of their own.
 */
import { BorderRadius, getStylesWithColorsHook, Spacing, shadow } from "@quarvel/ui/theme";
import type { ReactNode } from "react";
import { View } from "react-native";

/** A card as wide as those of the phones. */
export function Section({ testID, children }: { testID?: string; children: ReactNode }) {
  const styles = useStyles();
  return (
    <View testID={testID} style={styles.card}>
      {children}
    </View>
  );
}

/**
 * The shadow is spread first, so a property named after it wins if both set it.
 */
const useStyles = getStylesWithColorsHook((colors) => ({
  card: {
    ...shadow.sm,
    gap: Spacing.S,
    marginHorizontal: Spacing.M,
    marginBottom: Spacing.M,
    padding: Spacing.M,
    borderWidth: 1,
    borderColor: colors.OUTLINE,
    borderRadius: BorderRadius.L,
    backgroundColor: colors.FLOATING_CARD,
  },
}));
