/*
 * Draws the gradient behind the welcome center, and the pale shapes that hold its place while
 * content is awaited. The full placeholder stands on the same ground as the real content, and ends
 * in the same MessagePlaceholder that WelcomeCenterSwiper shows by itself until its cards have
 * come.
 */
import { useListTopPaddingStyle } from "@quarvel/frame/pages/skeleton-page/list";
import { Gradient } from "@quarvel/platform/gradient";
import {
  BorderRadius,
  Gradient as Gradients,
  getStylesWithColorsHook,
  Opacity,
  Space,
} from "@quarvel/ui/design-system/tokens";
import type { ReactNode } from "react";
import { View } from "react-native";

/** Reaches up behind the header. */
export function WelcomeCenterGround({ children }: { children: ReactNode }) {
  const styles = useStyles();
  // Padding and negative margin cancel out: with a paddingTop of 100 the ground begins 100 higher,
  // while its children stay where they would have been.
  const { paddingTop } = useListTopPaddingStyle();
  return (
    <Gradient {...Gradients.ribbonGradient} style={[styles.ground, { paddingTop, marginTop: -paddingTop }]}>
      {children}
    </Gradient>
  );
}

/** The shape of the greeting and of a message. */
export function WelcomeCenterPlaceholder() {
  const styles = useStyles();
  return (
    <WelcomeCenterGround>
      <View style={styles.lines}>
        <View style={[styles.shape, styles.line, { width: "60%" }]} />
        <View style={[styles.shape, styles.line, { width: "30%" }]} />
      </View>
      <MessagePlaceholder />
    </WelcomeCenterGround>
  );
}

export function MessagePlaceholder() {
  const styles = useStyles();
  return <View style={[styles.shape, styles.message]} />;
}

const useStyles = getStylesWithColorsHook((colors) => ({
  ground: { marginBottom: Space.md, overflow: "hidden" },
  shape: {
    borderRadius: BorderRadius._16,
    backgroundColor: colors.fixedGraysWhite40,
    opacity: Opacity._40,
  },
  lines: { height: 120, paddingHorizontal: Space.lg, paddingTop: Space._2Xs, gap: Space.xs },
  line: { height: 26 },
  message: { height: 148, marginHorizontal: Space.lg, marginBottom: Space.lg },
}));
