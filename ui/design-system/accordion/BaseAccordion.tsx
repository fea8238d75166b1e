/*
 * Draws the header, the folding content and the optional dividers, but holds no state of its own.
 * The caller passes in whether it is open, the animated styles and the handlers. The content sits
 * in two nested views: the outer one is a window whose height the caller animates, the inner one
 * reports its layout so that the caller knows how far to open the window.
 */
import { getStylesWithColorsHook, Opacity, Space } from "@quarvel/ui/design-system/tokens";
import type { ComponentProps, ReactNode } from "react";
import { type LayoutChangeEvent, Pressable, View } from "react-native";
import Animated from "react-native-reanimated";
import { accordionTestIds } from "./accordionTestIds";

type AnimatedViewStyle = ComponentProps<typeof Animated.View>["style"];

export type BaseAccordionProps = {
  /**
   * Reaches assistive technology through aria-expanded and nothing else here; what is visible
   * depends on the two animated styles, so the caller must keep them in step.
   */
  expanded: boolean;
  showTopDivider?: boolean;
  showBottomDivider?: boolean;
  withHeaderPadding?: boolean;
  withContentPadding?: boolean;
  /**
   * Separate from withContentPadding, which covers the left and right sides alone.
   */
  withBottomContentPadding?: boolean;
  /** Of the header. */
  onPress: () => void;
  /**
   * Reports the inner view, so the measured height includes the bottom padding.
   */
  onContentLayout: (event: LayoutChangeEvent) => void;
  /**
   * For the outer window, which cuts off what does not fit its height.
   */
  animatedContainerStyle: AnimatedViewStyle;
  /**
   * For the inner view; it comes last in the style list and so wins over the paddings.
   */
  animatedContentStyle: AnimatedViewStyle;
  headerContent?: ReactNode;
  testID?: string;
  children?: ReactNode;
};

/** A header with content that folds away under it. */
export function BaseAccordion({
  expanded,
  showTopDivider = false,
  showBottomDivider = false,
  withHeaderPadding = true,
  withContentPadding = true,
  withBottomContentPadding = true,
  onPress,
  onContentLayout,
  animatedContainerStyle,
  animatedContentStyle,
  headerContent,
  testID = accordionTestIds.container,
  children,
}: BaseAccordionProps) {
  // Measuring and clipping need separate views: were the animated height set on the measured view,
  // its layout would report the height of the moment instead of the full content.
  const styles = useStyles();
  return (
    <View testID={testID}>
      {showTopDivider && <View style={styles.divider} />}
      <Pressable
        accessibilityRole="button"
        aria-expanded={expanded}
        onPress={onPress}
        style={({ pressed }) => [
          styles.header,
          withHeaderPadding && styles.headerPadding,
          pressed && styles.pressed,
        ]}
      >
        {headerContent}
      </Pressable>
      <Animated.View style={[styles.window, animatedContainerStyle]}>
        <Animated.View
          testID={accordionTestIds.contentContainer}
          onLayout={onContentLayout}
          style={[
            withContentPadding && styles.contentPadding,
            withBottomContentPadding && styles.bottomPadding,
            animatedContentStyle,
          ]}
        >
          {children}
        </Animated.View>
      </Animated.View>
      {showBottomDivider && <View style={styles.divider} />}
    </View>
  );
}

/**
 * The minimum height keeps a header without padding or content large enough to press.
 */
const useStyles = getStylesWithColorsHook((colors) => ({
  divider: { height: 1, backgroundColor: colors.uiGenericStrokeOpaque },
  header: { minHeight: 44, flexDirection: "row", alignItems: "center", justifyContent: "space-between" },
  headerPadding: { padding: Space.md },
  pressed: { opacity: Opacity._80 },
  window: { overflow: "hidden" },
  contentPadding: { paddingHorizontal: Space.md },
  bottomPadding: { paddingBottom: Space.md },
}));
