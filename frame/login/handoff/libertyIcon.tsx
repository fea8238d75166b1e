import { useColors } from "@quarvel/ui/design-system/tokens";
import Svg, { Circle, Path } from "react-native-svg";

/** The partner operator's sign: two hills and a river between them. */
export function libertyIcon({ size = 96 }: { size?: number }) {
  const colors = useColors();
  return (
    <Svg width={size} height={size} viewBox="0 0 96 96" aria-hidden>
      <Circle cx={48} cy={48} r={46} fill={colors.iconContainedBackplate} />
      <Path
        d="M10 62c8-22 18-32 28-32 8 0 12 7 10 16-2 10-10 14-12 24-1 6 1 11 4 16C25 84 14 75 10 62z"
        fill={colors.iconContained}
      />
      <Path
        d="M52 86c-5-5-7-10-5-16 3-10 13-14 16-24 1-4 1-8 0-11 9 2 17 12 23 27-4 14-17 24-34 24z"
        fill={colors.iconInfo}
      />
    </Svg>
  );
}
