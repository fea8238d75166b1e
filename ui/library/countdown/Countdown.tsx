import type { TextStyleKey } from "@quarvel/ui/theme";
import { useEffect } from "react";
import { type StyleProp, StyleSheet, type TextStyle, View } from "react-native";
import { Easing, useSharedValue, withDelay, withTiming } from "react-native-reanimated";
import { AnimatedDigit } from "./AnimatedDigit";
import { generateCountdownSequences } from "./generateCountdownSequences";

type CountdownProps = {
  start: number;
  end: number;
  /** In milliseconds, like the delay. */
  duration: number;
  delay?: number;
  styleName?: TextStyleKey;
  customStyle?: StyleProp<TextStyle>;
};

// Past its end, so that the columns roll a little too far and settle back.
const SWEEP = Easing.bezier(0.2, 0, 0, 1.22);

/** A number that rolls down to another, once. */
export function Countdown({ start, end, duration, delay = 0, styleName, customStyle }: CountdownProps) {
  const progress = useSharedValue(0);
  // biome-ignore lint/correctness/useExhaustiveDependencies: one sweep, with the timing that it began with.
  useEffect(() => {
    progress.value = withDelay(delay, withTiming(1, { duration, easing: SWEEP }));
  }, []);
  // An endless range would never be counted.
  if (!Number.isFinite(start) || !Number.isFinite(end)) return null;

  const columns = generateCountdownSequences(start, end);
  return (
    <View accessible role="img" accessibilityLabel={String(end)} style={styles.row}>
      {columns.map((sequence, position) => (
        <AnimatedDigit
          key={position}
          sequence={sequence}
          animationProgress={progress}
          styleName={styleName}
          customStyle={customStyle}
          adjustX={columns[position - 1]?.at(-1) === ""}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "flex-end", justifyContent: "center", overflow: "hidden" },
});
