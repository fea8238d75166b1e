import {
  BorderRadius,
  BorderWidth,
  type ColorKey,
  Motion,
  Space,
  useColors,
} from "@quarvel/ui/design-system/tokens";
import { Words } from "@quarvel/ui/page-pieces";
import { type ReactNode, useEffect } from "react";
import { StyleSheet, View } from "react-native";
import Animated, {
  useAnimatedStyle,
  useSharedValue,
  withRepeat,
  withSequence,
  withTiming,
} from "react-native-reanimated";

interface CellProps {
  symbol: string;
}

const DIMMED = 0.2;
const STEP_MS = 50;

/** The code is being looked at. */
export function PinCodePendingCell({ symbol }: CellProps) {
  const opacity = useSharedValue(1);
  useEffect(() => {
    opacity.value = withRepeat(withTiming(DIMMED, { duration: Motion.dur1000 }), -1, true);
  }, [opacity]);
  const pulse = useAnimatedStyle(() => ({ opacity: opacity.value }));
  return (
    <PinCodeCellContainer>
      <Animated.View style={pulse}>
        <Digit symbol={symbol} />
      </Animated.View>
    </PinCodeCellContainer>
  );
}

/** Shakes its digit once, as one shakes one's head. */
export function PinCodeErrorCell({ symbol }: CellProps) {
  const offset = useSharedValue(0);
  useEffect(() => {
    const to = (x: number) => withTiming(x, { duration: STEP_MS });
    const [left, right] = [-Space._2Xs, Space._2Xs];
    offset.value = withSequence(to(left), to(right), to(left), to(right), to(left), to(right), to(0));
  }, [offset]);
  const shake = useAnimatedStyle(() => ({ transform: [{ translateX: offset.value }] }));
  return (
    <PinCodeCellContainer border="uiFormsStrokeUrgent">
      <Animated.View style={shake}>
        <Digit symbol={symbol} />
      </Animated.View>
    </PinCodeCellContainer>
  );
}

const Digit = ({ symbol }: CellProps) => (
  <Words testID="textTestID" styleName="bodyLgRegular" text={symbol} />
);

function PinCodeCellContainer({ border, children }: { border?: ColorKey; children: ReactNode }) {
  const [backgroundColor, borderColor] = useColors("uiFormsBackplate", border ?? "uiFormsBackplate");
  return (
    <View testID="containerTestID" style={[styles.cell, { backgroundColor, borderColor }]}>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  cell: {
    width: 50.5,
    maxWidth: "100%",
    height: 72,
    alignItems: "center",
    justifyContent: "center",
    borderWidth: BorderWidth.xl,
    borderRadius: BorderRadius._8,
  },
});
