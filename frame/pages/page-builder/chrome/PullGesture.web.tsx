/*
 * Recognises a pull from raw touch events and reports it through the same props as the
 * gesture-handler variant. Each touch start or move goes through one handler, which decides
 * whether the touch is a pull and measures it from where the list reached its top. The end or
 * cancel of the touch reports the release and clears both refs for the next one.
 */
import { useRef } from "react";
import { type GestureResponderEvent, StyleSheet, View } from "react-native";
import { shouldActivateForPullDown } from "./pullDown";
import type { PullGestureProps } from "./pullGestureProps";

/** Browsers take a pointer away once they scroll, but go on telling of touches. */
export function PullGesture({ isEnabled, isAtTop, onPull, onRelease, children }: PullGestureProps) {
  const start = useRef<number | undefined>(undefined);
  // Where the touch began, and whether it has counted as a pull. Once isPull is true it stays so
  // until the touch ends, even if the finger then drifts sideways.
  const touch = useRef<{ x: number; y: number; isPull?: boolean } | undefined>(undefined);

  const follow = ({ nativeEvent }: GestureResponderEvent) => {
    const { pageX: x = 0, pageY: y = 0 } = nativeEvent.touches[0] ?? {};
    touch.current ??= { x, y };
    touch.current.isPull ||= shouldActivateForPullDown(x - touch.current.x, y - touch.current.y);
    if (!isEnabled || !isAtTop()) {
      start.current = undefined;
      return;
    }
    // Distance counts from here, not from the touch's start: a touch from y 100 that brings the
    // list to its top at y 250 reports 30 at y 280.
    start.current ??= y;
    if (touch.current.isPull) onPull(y - start.current);
  };
  const end = () => {
    if (start.current !== undefined) onRelease();
    start.current = undefined;
    touch.current = undefined;
  };

  return (
    <View style={styles.fill} onTouchStart={follow} onTouchMove={follow} onTouchEnd={end} onTouchCancel={end}>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
