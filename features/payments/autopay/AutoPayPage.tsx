/*
 * Frames the AutoPay screens, with padding on top for the ribbon's height and the footer outside
 * the scroll view.
 */
import { useRibbonHeight } from "@quarvel/frame/navigation/headers/ribbon";
import { getStylesWithColorsHook, Space } from "@quarvel/ui/design-system/tokens";
import type { ReactNode } from "react";
import { ScrollView, View } from "react-native";

/** A body that scrolls between the header and a foot that stays. */
export function AutoPayPage({ children, footer }: { children: ReactNode; footer?: ReactNode }) {
  const styles = useStyles();
  return (
    <View style={[styles.page, { paddingTop: useRibbonHeight() }]}>
      <ScrollView contentContainerStyle={styles.content}>{children}</ScrollView>
      {footer}
    </View>
  );
}

/**
 * flexGrow stretches short content to the height of the scroll view; a child with marginTop "auto"
 * needs that to end up at the bottom.
 */
const useStyles = getStylesWithColorsHook((colors) => ({
  page: { flex: 1, backgroundColor: colors.uiRibbonBackgroundWhite },
  content: { flexGrow: 1, gap: Space.lg, padding: Space.lg },
}));
