import { BorderRadius, getStylesWithColorsHook, Spacing, shadow } from "@quarvel/ui/theme";
import { View, type ViewProps } from "react-native";

/** A card of the hub's pages, with its distance from their edges and from its neighbours. */
export function FloatingCard({ style, ...rest }: ViewProps) {
  const styles = useStyles();
  return <View {...rest} style={[styles.card, style]} />;
}

const useStyles = getStylesWithColorsHook((colors) => ({
  card: {
    ...shadow.sm,
    marginHorizontal: Spacing.L,
    marginVertical: Spacing.XS,
    padding: Spacing.M,
    borderWidth: 1,
    borderColor: colors.OUTLINE,
    borderRadius: BorderRadius.L,
    backgroundColor: colors.FLOATING_CARD,
  },
}));
