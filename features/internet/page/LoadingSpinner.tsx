/*
 * Shows a spinner that assistive technology meets as a single progress bar with a translated
 * label. It either fills the space it is given or, as an overlay, covers its parent with a dark
 * backdrop.
 */
import { LoadingIndicator } from "@quarvel/ui/design-system/animation";
import { getStylesWithColorsHook, IconSize, Opacity } from "@quarvel/ui/design-system/tokens";
import { StyleSheet, View } from "react-native";
import { text } from "./texts";

/** In the middle of the space that it is given, or with `overlay` over all of its parent. */
export function LoadingSpinner({ overlay = false }: { overlay?: boolean }) {
  const styles = useStyles();
  return (
    <View
      accessible
      accessibilityRole="progressbar"
      accessibilityLabel={text("internetPage.loading")}
      style={[styles.middle, overlay && [StyleSheet.absoluteFill, styles.backdrop]]}
    >
      <LoadingIndicator variation="spinner" size={IconSize._3XL} appearance="BLUE_GRADIENT" />
    </View>
  );
}

/**
 * `pointerEvents` belongs to `middle`, which both forms use, so touches reach what lies beneath
 * even through the overlay.
 */
const useStyles = getStylesWithColorsHook((colors) => ({
  middle: { flex: 1, alignItems: "center", justifyContent: "center", pointerEvents: "none" },
  backdrop: { backgroundColor: colors.colorBlack, opacity: Opacity._80 },
}));
