import { useFontScale } from "@quarvel/platform/appearance";
import { MAX_FONT_SIZE_MULTIPLIER } from "@quarvel/ui/design-system/tokens";
import { type ReactNode, useState } from "react";
import { StyleSheet, View } from "react-native";

/** Keeps clear of the ring, and of the pills that reach into it. */
const USABLE_SHARE = 0.85;

/** What stands inside the ring. Large text breaks where ordinary text does, and grows only as far as the ring allows. */
export function DonutCenter({ holeDiameter, children }: { holeDiameter: number; children: ReactNode }) {
  const fontScale = Math.max(1, Math.min(useFontScale(), MAX_FONT_SIZE_MULTIPLIER));
  const [diagonal, setDiagonal] = useState(Number.POSITIVE_INFINITY);
  const scale = Math.max(1 / fontScale, Math.min(1, (holeDiameter * USABLE_SHARE) / diagonal));
  const side = holeDiameter * fontScale;
  return (
    <View style={[styles.room, { width: side, height: side, transform: [{ scale }] }]}>
      <View
        style={styles.content}
        onLayout={({ nativeEvent: { layout } }) => setDiagonal(Math.hypot(layout.width, layout.height))}
      >
        {children}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  room: { alignItems: "center", justifyContent: "center", pointerEvents: "box-none" },
  content: { alignItems: "center" },
});
