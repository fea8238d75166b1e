import { Gradient, Motion, Opacity, useColors } from "@quarvel/ui/design-system/tokens";
import { memo, useEffect, useId } from "react";
import { StyleSheet } from "react-native";
import Animated, {
  cancelAnimation,
  Easing,
  type SharedValue,
  useAnimatedProps,
  useAnimatedStyle,
  useReducedMotion,
  useSharedValue,
  withRepeat,
  withTiming,
} from "react-native-reanimated";
import Svg, { Defs, LinearGradient, Path, Stop } from "react-native-svg";

const AnimatedPath = Animated.createAnimatedComponent(Path);

export const DIAL_SIZE = 300;
const RADIUS = 124;
const ARC_DEGREES = 310;
const SWEEP_DEGREES = 40;
const TIP_DEGREES = 90;
const TIP_END = (ARC_DEGREES + TIP_DEGREES) / 2;
const ARC_LENGTH = (2 * Math.PI * RADIUS * ARC_DEGREES) / 360;
const SWEEP_MS = 1400;
const PULSE_MS = 700;

/** Between two angles, which count clockwise from the left end of the gap at the bottom. */
function arc(from: number, to: number): string {
  const point = (along: number) => {
    const angle = ((270 - ARC_DEGREES / 2 + along) * Math.PI) / 180;
    return `${DIAL_SIZE / 2 + RADIUS * Math.cos(angle)} ${DIAL_SIZE / 2 + RADIUS * Math.sin(angle)}`;
  };
  return `M${point(from)} A${RADIUS} ${RADIUS} 0 ${to - from > 180 ? 1 : 0} ${to > from ? 1 : 0} ${point(to)}`;
}

export const RING = {
  d: arc(0, ARC_DEGREES),
  fill: "none",
  strokeWidth: 16,
  strokeLinecap: "round",
} as const;

/** Logarithmic, so that slow lines move the gauge too: a tenth of the scale fills 28 % of it. */
const filledShare = (fraction: number) => Math.log10(9 * fraction + 1);

/** How much of the ring is filled, in points along it. */
function useGaugeAnimation(fraction: number): SharedValue<number> {
  const filled = useSharedValue(0);
  useEffect(() => {
    filled.value = withTiming(ARC_LENGTH * filledShare(fraction), {
      duration: Motion.dur300,
      easing: Easing.out(Easing.ease),
    });
  }, [filled, fraction]);
  return filled;
}

/** Draws as much of a stroke as is filled; of an empty one, not even its round end. */
function useFilledStroke(filled: SharedValue<number>, length: number) {
  const animatedProps = useAnimatedProps(() => ({
    strokeDashoffset: Math.max(length - filled.value, 0),
    strokeOpacity: filled.value > 0 ? 1 : 0,
  }));
  return { ...RING, strokeDasharray: [length, length], strokeDashoffset: length, animatedProps };
}

interface GaugeProps {
  /** Of the full scale, from 0 to 1. */
  fraction: number;
  /** Something is being measured that tells no readings. */
  isWaiting: boolean;
  isPulsing: boolean;
}

function usePulse(isOn: boolean) {
  const opacity = useSharedValue(1);
  useEffect(() => {
    if (!isOn) return;
    opacity.set(withRepeat(withTiming(Opacity._60, { duration: PULSE_MS }), -1, true));
    return () => opacity.set(withTiming(1));
  }, [opacity, isOn]);
  return useAnimatedStyle(() => ({ opacity: opacity.value }));
}

export function Gauge({ fraction, isWaiting, isPulsing }: GaugeProps) {
  const filled = useGaugeAnimation(fraction);
  const isStill = useReducedMotion();
  const pulse = usePulse(isPulsing && !isStill);
  return (
    <Animated.View aria-hidden style={[StyleSheet.absoluteFill, styles.clip, pulse]}>
      <Ring filled={filled} />
      <Tip filled={filled} />
      {isWaiting && !isStill && <Sweep />}
    </Animated.View>
  );
}

const Ring = memo(({ filled }: { filled: SharedValue<number> }) => {
  const { grays300, fixedBrandBlue } = useColors();
  return (
    <Svg width={DIAL_SIZE} height={DIAL_SIZE}>
      <Path {...RING} stroke={grays300} />
      <AnimatedPath {...useFilledStroke(filled, ARC_LENGTH)} stroke={fixedBrandBlue} />
    </Svg>
  );
});

/** The fill's bright end. It is drawn across the top, where its gradient lies level, and turned to its place. */
const Tip = memo(({ filled }: { filled: SharedValue<number> }) => {
  const gradient = useId().replace(/\W/g, "");
  const { colors, locations } = Gradient.blueToLimeGradient;
  const turned = useAnimatedStyle(() => ({
    transform: [{ rotate: `${(filled.value / ARC_LENGTH) * ARC_DEGREES - TIP_END}deg` }],
  }));
  return (
    <Animated.View style={[StyleSheet.absoluteFill, turned]}>
      <Svg width={DIAL_SIZE} height={DIAL_SIZE}>
        <Defs>
          <LinearGradient id={gradient}>
            {locations.map((offset, index) => (
              <Stop key={offset} offset={offset} stopColor={colors[index]} />
            ))}
          </LinearGradient>
        </Defs>
        <AnimatedPath
          {...useFilledStroke(filled, (ARC_LENGTH * TIP_DEGREES) / ARC_DEGREES)}
          d={arc(TIP_END, TIP_END - TIP_DEGREES)}
          stroke={`url(#${gradient})`}
        />
      </Svg>
    </Animated.View>
  );
});

/** A light that runs to and fro along the ring, and points at no speed. */
function Sweep() {
  const degrees = useSharedValue(0);
  useEffect(() => {
    degrees.value = withRepeat(withTiming(ARC_DEGREES - SWEEP_DEGREES, { duration: SWEEP_MS }), -1, true);
    return () => cancelAnimation(degrees);
  }, [degrees]);
  const turned = useAnimatedStyle(() => ({ transform: [{ rotate: `${degrees.value}deg` }] }));
  return (
    <Animated.View style={[StyleSheet.absoluteFill, turned]}>
      <Svg width={DIAL_SIZE} height={DIAL_SIZE}>
        <Path {...RING} d={arc(0, SWEEP_DEGREES)} stroke={useColors("fixedBrandBlue")} />
      </Svg>
    </Animated.View>
  );
}

const styles = StyleSheet.create({ clip: { overflow: "hidden" } });
