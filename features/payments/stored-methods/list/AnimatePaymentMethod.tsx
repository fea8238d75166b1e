import { outOfReach } from "@quarvel/platform/accessibility";
import { Motion, Space } from "@quarvel/ui/design-system/tokens";
import { type ReactNode, useEffect } from "react";
import { StyleSheet, View } from "react-native";
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from "react-native-reanimated";

interface AnimatePaymentMethodProps {
  isHidden: boolean;
  index: number;
  deleteInProgress: boolean;
  children: ReactNode;
}

const UNLIMITED = 1000;

/** Folds a row away, and out again after an undo. */
export function AnimatePaymentMethod({
  isHidden,
  index,
  deleteInProgress,
  children,
}: AnimatePaymentMethodProps) {
  const height = useSharedValue(0);
  const shown = useSharedValue(isHidden ? 0 : 1);
  useEffect(() => {
    shown.value = withTiming(isHidden ? 0 : 1, { duration: Motion.dur400 });
  }, [isHidden, shown]);
  const folding = useAnimatedStyle(() => ({
    opacity: shown.value,
    maxHeight: shown.value === 1 ? UNLIMITED : shown.value * height.value,
  }));

  return (
    <Animated.View
      testID={`actionSheetItem${index}`}
      style={[styles.window, folding]}
      {...outOfReach(isHidden)}
    >
      <View
        style={[styles.row, deleteInProgress && styles.dead]}
        onLayout={({ nativeEvent }) => {
          height.value = Math.max(height.value, nativeEvent.layout.height);
        }}
      >
        {children}
      </View>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  window: { overflow: "hidden" },
  row: { paddingBottom: Space.sm },
  dead: { pointerEvents: "none" },
});
