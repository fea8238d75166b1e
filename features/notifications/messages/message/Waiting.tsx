/*
 * Draws a centred spinner over the whole of its parent, for a mail that is loading and for a
 * message still being looked up.
 */
import { LoadingIndicator, LoadingIndicatorVariations } from "@quarvel/ui/design-system/animation";
import { getStylesWithColorsHook, IconSize } from "@quarvel/ui/design-system/tokens";
import { StyleSheet, View } from "react-native";

/** Covers the place of a message that is on its way. */
export function Waiting() {
  const styles = useStyles();
  return (
    <View style={styles.cover}>
      <LoadingIndicator size={IconSize._2XL} variation={LoadingIndicatorVariations.SPINNER} />
    </View>
  );
}

/**
 * Absolute filling takes the cover out of the layout, so it lies over siblings drawn before it,
 * and its background hides a mail that is only partly there.
 */
const useStyles = getStylesWithColorsHook((colors) => ({
  cover: {
    ...StyleSheet.absoluteFill,
    alignItems: "center",
    justifyContent: "center",
    backgroundColor: colors.uiRibbonBackgroundWhite,
  },
}));
