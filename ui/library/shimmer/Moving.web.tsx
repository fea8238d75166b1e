/*
 * Slides its children over the parent with a CSS animation, so no script has to run for each
 * frame.
 */
import type { ReactNode } from "react";
import { StyleSheet, View, type ViewStyle } from "react-native";
import { SWEEP_MS } from "./sweepMs";

/** The browser moves it by itself, however many placeholders a page has. */
export function Moving({ children }: { children: ReactNode }) {
  return <View style={[StyleSheet.absoluteFill, styles.moving]}>{children}</View>;
}

/**
 * Both ends lie a full width outside the parent, so the jump back to the start is not seen as long
 * as the parent clips. The cast lets the web's animation keys pass as a ViewStyle.
 */
const styles = StyleSheet.create({
  moving: {
    animationKeyframes: {
      from: { transform: "translateX(-100%)" },
      to: { transform: "translateX(100%)" },
    },
    animationDuration: `${SWEEP_MS}ms`,
    animationIterationCount: "infinite",
    animationTimingFunction: "linear",
  } as ViewStyle,
});
