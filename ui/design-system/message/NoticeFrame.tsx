/*
 * Gives toasts and snackbars their common box, with the animation and the announcement built in.
 * The caller supplies the content as children and the spoken words separately, since the frame
 * doesn't derive them from what it draws.
 */
import { useReadAloud } from "@quarvel/core/utils/hooks";
import { spokenWhenShown } from "@quarvel/platform/accessibility";
import { BorderRadius, BoxShadow, getStylesWithColorsHook, Space } from "@quarvel/ui/design-system/tokens";
import type { ReactNode } from "react";
import type { StyleProp, ViewStyle } from "react-native";
import Animated from "react-native-reanimated";
import { useToastSnackbarAnimation } from "./toast/useToastSnackbarAnimation";

type NoticeFrameProps = {
  /** What a screen reader says at once. */
  words: string;
  displayTimeMs: number;
  /**
   * Comes last in the style list, so it wins over the frame's own border.
   */
  borderStyle?: StyleProp<ViewStyle>;
  testID: string;
  children: ReactNode;
};

/** The dark ground of toasts and snackbars, which comes from below and goes again. */
export function NoticeFrame({ words, displayTimeMs, borderStyle, testID, children }: NoticeFrameProps) {
  const styles = useStyles();
  const { animatedStyle } = useToastSnackbarAnimation(displayTimeMs);

  useReadAloud(words);

  return (
    <Animated.View {...spokenWhenShown} testID={testID} style={[styles.frame, animatedStyle, borderStyle]}>
      {children}
    </Animated.View>
  );
}

/**
 * The border has the ground's colour, so it stands out only once `borderStyle` recolours it, and
 * the box keeps its size.
 */
const useStyles = getStylesWithColorsHook((colors) => ({
  frame: {
    flexDirection: "row",
    alignItems: "center",
    padding: Space.md,
    marginBottom: Space.xl,
    marginHorizontal: Space.xs,
    borderWidth: 1,
    borderColor: colors.uiContainersInverseNested,
    borderRadius: BorderRadius._12,
    backgroundColor: colors.uiContainersInverseNested,
    ...BoxShadow.shadowSm,
  },
}));
