/*
 * Draws a horizontal bar whose fill takes both its width and its colour from one fraction.
 */
import { BorderRadius, Spacing, useColors, useDarkModeSelect } from "@quarvel/ui/theme";
import { StyleSheet, View } from "react-native";
import { UsageBarTestIds } from "./testIds";
import { usageColor } from "./usage";

/** `usagePercentage` is a fraction: 0.5 is half. The texts around the bar say the same in words. */
export function UsageBar({ usagePercentage }: { usagePercentage: number }) {
  const colors = useColors();
  const track = useDarkModeSelect(colors.NESTED_CARD_FW_ALT, colors.NESTED_CARD_FL_ALT);
  // Green below 0.75, orange from 0.75 up to and including 0.95, red above. A fraction of 0.5
  // fills "50%"; 1.2 asks for 120%, and the track's hidden overflow cuts off the excess.
  const backgroundColor = colors[usageColor(usagePercentage)];
  return (
    <View style={[styles.track, { backgroundColor: track }]}>
      <View
        testID={UsageBarTestIds.usageBar}
        style={[styles.fill, { width: `${usagePercentage * 100}%`, backgroundColor }]}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  track: { height: 16, marginBottom: Spacing.XS, overflow: "hidden", borderRadius: BorderRadius.S },
  fill: { height: "100%", borderRadius: BorderRadius.S },
});
