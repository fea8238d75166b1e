import { useRef } from "react";
import { type GestureResponderEvent, StyleSheet, View } from "react-native";
import type { PullGestureProps } from "./pullGestureProps";

/** Browsers take a pointer away once they scroll, but go on telling of touches. */
export function PullGesture({ isEnabled, isAtTop, onPull, onRelease, children }: PullGestureProps) {
  const start = useRef<number | undefined>(undefined);

  const follow = ({ nativeEvent }: GestureResponderEvent) => {
    const y = nativeEvent.touches[0]?.pageY ?? 0;
    if (!isEnabled || !isAtTop()) {
      start.current = undefined;
      return;
    }
    start.current ??= y;
    onPull(y - start.current);
  };
  const end = () => {
    if (start.current !== undefined) onRelease();
    start.current = undefined;
  };

  return (
    <View style={styles.fill} onTouchStart={follow} onTouchMove={follow} onTouchEnd={end} onTouchCancel={end}>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
