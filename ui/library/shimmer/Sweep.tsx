import { Gradient } from "@quarvel/platform/gradient";
import { useColors } from "@quarvel/ui/theme";
import { StyleSheet, View } from "react-native";
import { useReducedMotion } from "react-native-reanimated";
import { Moving } from "./Moving";

/**
 * A soft band that runs over its parent. It has the colour of the ground, so that it shows on the grey shapes
 * alone.
 */
export function Sweep() {
  const { FULL_WIDTH_CARD } = useColors();
  if (useReducedMotion()) return null;
  const [clear, band] = [`${FULL_WIDTH_CARD}00`, `${FULL_WIDTH_CARD}99`];
  return (
    <View pointerEvents="none" aria-hidden style={[StyleSheet.absoluteFill, styles.window]}>
      <Moving>
        <Gradient
          colors={[clear, band, clear]}
          locations={[0.2, 0.5, 0.8]}
          start={{ x: 0, y: 0.5 }}
          end={{ x: 1, y: 0.5 }}
          style={StyleSheet.absoluteFill}
        />
      </Moving>
    </View>
  );
}

const styles = StyleSheet.create({ window: { overflow: "hidden" } });
