/*
 * Puts its children in one padded, scrolling column with even gaps between them. It also hands its
 * background to the navigator as the card's style, in a layout effect, so the colour is in place
 * before the first paint and follows a change of theme.
 */
import { getStylesWithColorsHook, Space } from "@quarvel/ui/design-system/tokens";
import { useNavigation } from "@react-navigation/native";
import { type ReactNode, useLayoutEffect } from "react";
import { ScrollView } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";

/** The scrolling column of every speed-test screen. */
export function SpeedTestPage({ children }: { children: ReactNode }) {
  const styles = useStyles();
  // The inset is added to the column's own padding, so the last child can be scrolled clear of the
  // system's bar at the bottom edge.
  const { bottom } = useSafeAreaInsets();
  const navigation = useNavigation();
  // The screen's own ground shows beside the ribbon's curve.
  useLayoutEffect(() => navigation.setOptions({ cardStyle: styles.page }), [navigation, styles.page]);
  return (
    <ScrollView
      style={styles.page}
      contentContainerStyle={[styles.column, { paddingBottom: bottom + Space.xl }]}
    >
      {children}
    </ScrollView>
  );
}

const useStyles = getStylesWithColorsHook((colors) => ({
  page: { flex: 1, backgroundColor: colors.uiRibbonBackgroundWhite },
  column: { paddingHorizontal: Space.lg, paddingTop: Space._2Xl, gap: Space.lg },
}));
