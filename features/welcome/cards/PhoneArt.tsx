/*
 * Draws a phone as SVG at any width, always twice as high, which matches the 96 by 192 drawing
 * area and keeps it undistorted. Its colours come from the theme, and screen readers skip it.
 */
import { useColors } from "@quarvel/ui/design-system/tokens";
import { useId } from "react";
import Svg, { ClipPath, Defs, G, LinearGradient, Path, Rect, Stop } from "react-native-svg";

/** A phone whose screen shows the ribbon. */
export function PhoneArt({ width }: { width: number }) {
  const { fixedIconsNeutral, fixedBrandBlue, colorBrandMint, colorWhite } = useColors();
  // Gradient and clip are found by id, so two phones on one page need different ones.
  const id = useId();
  // The glass clips the screen to 5 units inside the body. The pill at the top is centred: 35 + 26
  // + 35 = 96.
  return (
    <Svg width={width} height={width * 2} viewBox="0 0 96 192" aria-hidden>
      <Defs>
        <LinearGradient id={`${id}screen`} x1="0" y1="0" x2="1" y2="1">
          <Stop stopColor={fixedBrandBlue} />
          <Stop offset="1" stopColor={colorBrandMint} />
        </LinearGradient>
        <ClipPath id={`${id}glass`}>
          <Rect x="5" y="5" width="86" height="182" rx="13" />
        </ClipPath>
      </Defs>
      <Rect x="0.5" y="0.5" width="95" height="191" rx="17" fill={fixedIconsNeutral} />
      <G clipPath={`url(#${id}glass)`}>
        <Rect width="96" height="192" fill={`url(#${id}screen)`} />
        <Path d="M0 78c0 16 10 26 26 26h44c16 0 26 10 26 26v62H0z" fill={colorWhite} fillOpacity={0.22} />
        <Path d="M0 128c0 14 9 22 22 22h52c13 0 22 8 22 22v20H0z" fill={colorWhite} fillOpacity={0.28} />
      </G>
      <Rect x="35" y="11" width="26" height="7" rx="3.5" fill={fixedIconsNeutral} />
    </Svg>
  );
}
