import { memo, useId } from "react";
import Svg, { Circle, Defs, LinearGradient, Path, Stop } from "react-native-svg";
import {
  arcTo,
  fiberPdpRingPickerSliderWidth,
  fiberPdpRingPickerThumbRadius,
  MAX_PROGRESS,
  pointAt,
  radianOf,
  SVG_SIZE,
} from "./geometry";
import type { GradientLine, GradientStop } from "./gradient";

export interface RingLook {
  sliderTrackColor: string;
  sliderProgressGradient: GradientStop[];
  /** Without it the gradient runs across the middle. */
  gradientConfig?: GradientLine;
  thumbBorderColor: string;
  thumbBorderWidth: number;
  /** Without it the thumb shows the gradient, too. */
  thumbColor?: string;
}

const ACROSS: GradientLine = { start: { x: 0, y: 0.5 }, end: { x: 1, y: 0.5 } };
const WHOLE_RING = arcTo(radianOf(MAX_PROGRESS));

/** The ring up to its thumb in colour, the rest as its track. */
export const SliderRing = memo(function SliderRing({ progress, look }: { progress: number; look: RingLook }) {
  // A browser looks a gradient up in the whole page, where another ring may lie beneath.
  const gradient = `ring${useId().replaceAll(":", "")}`;
  const { start, end } = look.gradientConfig ?? ACROSS;
  const radian = radianOf(progress);
  const thumb = pointAt(radian);
  const arc = { fill: "none", strokeWidth: fiberPdpRingPickerSliderWidth, strokeLinecap: "round" } as const;
  return (
    <Svg width={SVG_SIZE} height={SVG_SIZE}>
      <Defs>
        <LinearGradient
          id={gradient}
          gradientUnits="userSpaceOnUse"
          x1={SVG_SIZE * start.x}
          y1={SVG_SIZE * start.y}
          x2={SVG_SIZE * end.x}
          y2={SVG_SIZE * end.y}
        >
          {look.sliderProgressGradient.map(({ offset, color }) => (
            <Stop key={offset} offset={offset} stopColor={color} />
          ))}
        </LinearGradient>
      </Defs>
      <Path d={WHOLE_RING} stroke={look.sliderTrackColor} {...arc} />
      <Path d={arcTo(radian)} stroke={`url(#${gradient})`} {...arc} />
      <Circle
        cx={thumb.x}
        cy={thumb.y}
        r={fiberPdpRingPickerThumbRadius}
        fill={look.thumbColor ?? `url(#${gradient})`}
        stroke={look.thumbBorderColor}
        strokeWidth={look.thumbBorderWidth}
      />
    </Svg>
  );
});
