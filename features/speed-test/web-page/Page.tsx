/*
 * Gives the web speed test's pages their common frame: a full-height background with one scrolling
 * column of evenly spaced children, kept clear of the screen's unsafe edges.
 */
import { getStylesWithColorsHook, Space } from "@quarvel/ui/design-system/tokens";
import type { ReactNode } from "react";
import { ScrollView, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";

/** Scrolls below the transparent header, so that nothing passes under its button. */
export function Page({ children }: { children: ReactNode }) {
  const styles = useStyles();
  const { top, bottom } = useSafeAreaInsets();
  // The top padding sits outside the ScrollView, so content is cut off there; the bottom inset is
  // part of the scrolled content, so the last child can be scrolled clear of the edge.
  return (
    <View style={[styles.page, { paddingTop: top + Space._5Xl }]}>
      <ScrollView contentContainerStyle={[styles.column, { paddingBottom: bottom + Space.lg }]}>
        {children}
      </ScrollView>
    </View>
  );
}

const useStyles = getStylesWithColorsHook((colors) => ({
  page: { flex: 1, backgroundColor: colors.uiRibbonBackgroundWhite },
  column: { paddingHorizontal: Space.lg, paddingTop: Space.xs, gap: Space.md },
}));
