import { useBottomPaddingStyle } from "@quarvel/frame/navigation/tab-bar";
import { useKeyboardHeight } from "@quarvel/platform/appearance";
import { KeyboardAvoider } from "@quarvel/ui/design-system/modal";
import {
  BorderWidth,
  type ColorKey,
  getStylesWithColorsHook,
  Space,
  useColors,
  useIsTextLarge,
} from "@quarvel/ui/design-system/tokens";
import { NavigationContext } from "@react-navigation/native";
import { type ReactNode, type Ref, useContext, useLayoutEffect } from "react";
import { ScrollView, View } from "react-native";
import { ScreenFooter } from "./ScreenFooter";

interface PageProps {
  color?: ColorKey;
  /** What shows behind the header's curve, where the page begins with another colour. */
  topColor?: ColorKey;
  /** The content reaches the edges. */
  isFullWidth?: boolean;
  /** Stays in view; large text needs the room, and has it scroll with the rest. */
  footer?: ReactNode;
  /** For pages that lead to a place of theirs. */
  scroller?: Ref<ScrollView>;
  children: ReactNode;
}

/** Paints the whole screen, also where the header's curve lets it through. */
export function usePageColor(color: ColorKey): void {
  const backgroundColor = useColors(color);
  const navigation = useContext(NavigationContext);
  // Without `flex` a page on the older root stack outgrows a browser's window.
  useLayoutEffect(
    () => navigation?.setOptions({ cardStyle: { flex: 1, backgroundColor } }),
    [navigation, backgroundColor],
  );
}

export function Page({
  color = "uiRibbonBackgroundWhite",
  topColor = color,
  isFullWidth,
  footer,
  scroller,
  children,
}: PageProps) {
  const styles = useStyles();
  const backgroundColor = useColors(color);
  const isTextLarge = useIsTextLarge();
  const { paddingBottom: bottom } = useBottomPaddingStyle();
  // What lies below the page is then behind the keyboard.
  const isTyping = useKeyboardHeight() > 0;
  usePageColor(topColor);

  const Foot = footer && !isTextLarge ? ScreenFooter : View;
  const foot = (
    <Foot style={[{ marginBottom: isTyping ? 0 : bottom }, !!footer && styles.footer]}>{footer}</Foot>
  );
  return (
    <KeyboardAvoider style={[styles.page, { backgroundColor }]}>
      <ScrollView
        ref={scroller}
        tabIndex={0}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={styles.scrolled}
      >
        <View style={[styles.scrolled, !isFullWidth && styles.inset]}>{children}</View>
        {isTextLarge && foot}
      </ScrollView>
      {!isTextLarge && foot}
    </KeyboardAvoider>
  );
}

const useStyles = getStylesWithColorsHook((colors) => ({
  page: { flex: 1 },
  scrolled: { flexGrow: 1 },
  inset: { gap: Space.lg, padding: Space.lg },
  footer: {
    gap: Space.sm,
    paddingHorizontal: Space.lg,
    paddingVertical: Space.md,
    borderTopWidth: BorderWidth.md,
    borderTopColor: colors.uiContainersStroke,
  },
}));
