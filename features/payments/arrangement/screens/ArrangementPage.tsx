/*
 * Lays out a page as scrolling content above a fixed foot. The foot lies outside the ScrollView,
 * so it doesn't scroll away with long content, and KeyboardAvoider wraps both.
 */
import { ScreenFooter } from "@quarvel/frame/pages/plain-page";
import { KeyboardAvoider } from "@quarvel/ui/design-system/modal";
import { getStylesWithColorsHook, Space } from "@quarvel/ui/design-system/tokens";
import type { ReactNode } from "react";
import { ScrollView } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";

/** A step of the flow: what it says, and at its foot the way on. */
export function ArrangementPage({
  children,
  foot,
  testID,
}: {
  children: ReactNode;
  foot: ReactNode;
  testID?: string;
}) {
  const styles = useStyles();
  const { bottom } = useSafeAreaInsets();
  // With "handled", a tap on a button in the content works at once while the keyboard is open,
  // where the default would spend it on closing the keyboard.
  return (
    <KeyboardAvoider style={styles.page}>
      <ScrollView testID={testID} keyboardShouldPersistTaps="handled" contentContainerStyle={styles.content}>
        {children}
      </ScrollView>
      <ScreenFooter style={[styles.foot, { paddingBottom: bottom + Space.md }]}>{foot}</ScreenFooter>
    </KeyboardAvoider>
  );
}

/**
 * In content, flexGrow lets a short page fill the height, which ApprovedDay needs to centre
 * itself.
 */
const useStyles = getStylesWithColorsHook((colors) => ({
  page: { flex: 1, backgroundColor: colors.uiRibbonBackgroundWhite },
  content: { flexGrow: 1, gap: Space.sm, paddingHorizontal: Space.lg, paddingVertical: Space.xl },
  foot: { gap: Space.md, paddingTop: Space.sm, paddingHorizontal: Space.lg },
}));
