/*
 * Draws a ring and a ribbon as two strokes in a 96 by 96 box that scales to the asked size; the
 * ribbon's gradient runs from white to turquoise.
 */
import { useId } from "react";
import Svg, { Defs, LinearGradient, Path, Stop } from "react-native-svg";

interface QuarvelMarkProps {
  size?: number;
}

/** The maker's mark, for deep grounds: a ring that a ribbon leaves in a calm curve. */
export function QuarvelMark({ size = 96 }: QuarvelMarkProps) {
  // The gradient is looked up by id, so two marks on one page need different ids to keep their
  // paint apart.
  const id = useId();
  return (
    <Svg width={size} height={size} viewBox="0 0 96 96" fill="none" aria-hidden>
      <Defs>
        <LinearGradient id={`${id}ribbon`} x1="46" x2="86" y1="0" y2="0" gradientUnits="userSpaceOnUse">
          <Stop stopColor="#FFFFFF" />
          <Stop offset="1" stopColor="#49EEDC" />
        </LinearGradient>
      </Defs>
      <Path d="M66.5 74.5A34 34 0 1 1 82 46" stroke="#FFFFFF" strokeWidth={11} strokeLinecap="round" />
      <Path
        d="M46 50c12 0 14 4 18 12s8 16 22 16"
        stroke={`url(#${id}ribbon)`}
        strokeWidth={11}
        strokeLinecap="round"
      />
    </Svg>
  );
}
