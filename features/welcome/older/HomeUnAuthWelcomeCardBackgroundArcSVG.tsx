import { useColors } from "@quarvel/ui/design-system/tokens";
import type { StyleProp, ViewStyle } from "react-native";
import Svg, { Path } from "react-native-svg";
import { BOTTOM_BACKGROUND_HEIGHT } from "./welcomeCardSizes";

/** Filled from the top down to a curve that starts and ends at these heights. */
const arc = (left: number, right: number) => `M0 0H428V${right}Q214 ${left + 60} 0 ${left}Z`;

/** The curved lower edge of the older welcome card, with two lighter echoes. */
export function HomeUnAuthWelcomeCardBackgroundArcSVG({ style }: { style?: StyleProp<ViewStyle> }) {
  const { fixedBrandCobalt, fixedBrandBlue } = useColors();
  return (
    <Svg
      testID="TryQuarvelHomeUnAuthWelcomeCardBackground"
      width="100%"
      height={BOTTOM_BACKGROUND_HEIGHT}
      viewBox="0 0 428 106"
      preserveAspectRatio="none"
      aria-hidden
      style={style}
    >
      <Path d={arc(58, 30)} fill={fixedBrandBlue} opacity={0.65} />
      <Path d={arc(44, 22)} fill={fixedBrandBlue} />
      <Path d={arc(30, 14)} fill={fixedBrandCobalt} />
    </Svg>
  );
}
