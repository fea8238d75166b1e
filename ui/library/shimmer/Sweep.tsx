import { Gradient } from "@quarvel/platform/gradient";
import { useColors, useDarkModeSelect } from "@quarvel/ui/theme";
import { StyleSheet, View } from "react-native";
import { useReducedMotion } from "react-native-reanimated";
import { Moving } from "./Moving";

/**
 * A soft band that runs over its parent. On light pages it has the colour of the ground, so that it shows on the
 * grey shapes alone; dark pages have several grounds, and a breath of white suits all of them.
 */
export function Sweep() {
  const { ALWAYS_WHITE, FULL_WIDTH_CARD } = useColors();
  const color = useDarkModeSelect(FULL_WIDTH_CARD, ALWAYS_WHITE);
  const [clear, band] = [`${color}00`, color + useDarkModeSelect("99", "0D")];
  if (useReducedMotion()) return null;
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
