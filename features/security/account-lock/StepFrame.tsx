/*
 * Lays out a step as a bar of controls, content that scrolls and, where one is given, a footer
 * that stays in place beneath it.
 */
import { chooseVersionAwareFunction } from "@quarvel/features/security/modal-group";
import { Spacing, useColors } from "@quarvel/ui/theme";
import type { ReactNode } from "react";
import { ScrollView, StyleSheet, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";

/**
 * Without left, an empty View takes its place: space-between would put a lone right control at the
 * start of the bar, and needs two children to push it to the far end.
 */
interface StepFrameProps {
  left?: ReactNode;
  right?: ReactNode;
  footer?: ReactNode;
  testID?: string;
  children: ReactNode;
}

/** A step of the lock: its controls on top, and what scrolls below them. */
export function StepFrame({ left, right, footer, testID, children }: StepFrameProps) {
  const backgroundColor = useColors("FLOATING_CARD");
  const { top, bottom } = useSafeAreaInsets();
  // A window keeps clear of the phone's edges by itself.
  const insets = chooseVersionAwareFunction(
    { paddingTop: top, paddingBottom: bottom },
    { paddingTop: 0, paddingBottom: 0 },
  );
  return (
    <View testID={testID} style={[styles.step, { backgroundColor }, insets]}>
      <View style={styles.top}>
        {left ?? <View />}
        {right}
      </View>
      <ScrollView tabIndex={0} style={styles.scroll} contentContainerStyle={styles.content}>
        {children}
      </ScrollView>
      {footer && <View style={styles.footer}>{footer}</View>}
    </View>
  );
}

/**
 * The step and its scroll area may both shrink, so long content scrolls in the height that bar and
 * footer leave over and does not push the footer off the screen. flexGrow on the content lets a
 * short step fill that height.
 */
const styles = StyleSheet.create({
  step: { flexGrow: 1, flexShrink: 1 },
  top: {
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
    minHeight: 56,
    paddingHorizontal: Spacing.S,
  },
  scroll: { flexGrow: 1, flexShrink: 1 },
  content: { flexGrow: 1, gap: Spacing.M, paddingHorizontal: Spacing.L, paddingBottom: Spacing.L },
  footer: { paddingHorizontal: Spacing.L, paddingVertical: Spacing.M },
});
