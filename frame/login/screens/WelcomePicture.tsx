/*
 * Draws a decorative picture in SVG, hidden from screen readers. Later shapes cover earlier ones:
 * first the pale band, then the ribbon 36 units higher, then the phone.
 */
import { Gradient, useColors } from "@quarvel/ui/design-system/tokens";
import Svg, { Defs, G, LinearGradient, Path, Rect, Stop } from "react-native-svg";

/**
 * Three colours of the gradient that also lies behind the logo, read once at module load; the
 * others come from useColors at rendering.
 */
const [DEEP, MIDDLE, BRIGHT] = Gradient.ribbonGradient.colors;

/** A phone on the ribbon. It says nothing that the texts don't. */
export function WelcomePicture() {
  const colors = useColors();
  // The 390 by 390 box scales to its container and "meet" keeps it whole. The phone turns by 8
  // degrees about (68, 136), the middle of its 136 by 272 body, and the shift by (127, 58) puts
  // that point at (195, 194).
  return (
    <Svg width="100%" height="100%" viewBox="0 0 390 390" preserveAspectRatio="xMidYMid meet" aria-hidden>
      <Defs>
        <LinearGradient id="welcomeRibbon" x1="0" y1="0" x2="1" y2="1">
          <Stop stopColor={DEEP} />
          <Stop offset="0.6" stopColor={MIDDLE} />
          <Stop offset="1" stopColor={BRIGHT} />
        </LinearGradient>
        <LinearGradient id="welcomeDisplay" x1="0" y1="0" x2="1" y2="1">
          <Stop stopColor={colors.fixedBrandBlue} />
          <Stop offset="1" stopColor={colors.colorBrandMint} />
        </LinearGradient>
      </Defs>
      <Path
        d="M0 176c0 26 18 40 46 40h292c32 0 52 14 52 44v54c0-26-20-40-52-40H46c-28 0-46-14-46-40z"
        fill={colors.ilQuarvelBlue300}
        opacity={0.5}
      />
      <Path
        d="M0 140c0 26 18 40 46 40h292c32 0 52 14 52 44v66c0-26-20-40-52-40H46c-28 0-46-14-46-40z"
        fill="url(#welcomeRibbon)"
      />
      <G transform="translate(127 58) rotate(8 68 136)">
        <Rect width={136} height={272} rx={24} fill={colors.fixedGrays900} />
        <Rect x={7} y={7} width={122} height={258} rx={18} fill="url(#welcomeDisplay)" />
        <Path
          d="M7 118c0 22 14 36 36 36h50c22 0 36 14 36 36v57c0 10-8 18-18 18H25c-10 0-18-8-18-18z"
          fill={colors.fixedGraysWhite}
          opacity={0.24}
        />
        <Path
          d="M7 186c0 18 12 30 30 30h62c18 0 30 12 30 30v1c0 10-8 18-18 18H25c-10 0-18-8-18-18z"
          fill={colors.fixedGraysWhite}
          opacity={0.3}
        />
        <Rect x={49} y={15} width={38} height={10} rx={5} fill={colors.fixedGrays900} />
      </G>
    </Svg>
  );
}
