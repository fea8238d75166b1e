/*
 * Draws a dark layer with a round hole and a ring about it, and takes a touch anywhere on it, the
 * hole included, as a press.
 */
import { useColors } from "@quarvel/ui/design-system/tokens";
import { StyleSheet, View } from "react-native";
import Svg, { Circle, Path } from "react-native-svg";

/** A circle in the window. */
export interface Spot {
  x: number;
  y: number;
  radius: number;
}

/** Beyond the edge of any window. */
const FAR = 10_000;

/** Darkens everything but one spot. */
export function Spotlight({ spot: { x, y, radius }, onPress }: { spot: Spot; onPress: () => void }) {
  const { uiGenericScrim, colorBrandMint } = useColors();
  const half = (across: number) => `a${radius} ${radius} 0 1 0 ${across} 0`;
  // Two half circles make the hole: for x 100, y 50 and radius 40 the path starts at 60, goes 80
  // to the right and 80 back. The evenodd rule leaves it unfilled where it lies within the large
  // rectangle.
  const hole = `M${x - radius} ${y}${half(2 * radius)}${half(-2 * radius)}z`;
  return (
    <View style={StyleSheet.absoluteFill} onStartShouldSetResponder={() => true} onResponderRelease={onPress}>
      <Svg width="100%" height="100%" aria-hidden>
        <Path d={`M0 0H${FAR}V${FAR}H0z${hole}`} fill={uiGenericScrim} fillRule="evenodd" />
        <Circle cx={x} cy={y} r={radius} fill="none" stroke={colorBrandMint} strokeWidth={2} />
      </Svg>
    </View>
  );
}
