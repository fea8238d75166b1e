import { Gradient, Motion, useColors } from "@quarvel/ui/design-system/tokens";
import { memo, useEffect, useId } from "react";
import { StyleSheet, View } from "react-native";
import Animated, {
  cancelAnimation,
  Easing,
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
const ARC_LENGTH = (2 * Math.PI * RADIUS * ARC_DEGREES) / 360;
const SWEEP_MS = 1400;

/** Clockwise from the left end of the gap at the bottom. */
function arc(degrees: number): string {
  const point = (along: number) => {
    const angle = ((270 - ARC_DEGREES / 2 + along) * Math.PI) / 180;
    return `${DIAL_SIZE / 2 + RADIUS * Math.cos(angle)} ${DIAL_SIZE / 2 + RADIUS * Math.sin(angle)}`;
  };
  return `M${point(0)} A${RADIUS} ${RADIUS} 0 ${degrees > 180 ? 1 : 0} 1 ${point(degrees)}`;
}

export const RING = { d: arc(ARC_DEGREES), fill: "none", strokeWidth: 16, strokeLinecap: "round" } as const;

/** Logarithmic, so that slow lines move the gauge too: a tenth of the scale fills 28 % of it. */
const filledShare = (fraction: number) => Math.log10(9 * Math.max(fraction, 0.001) + 1);

function useGaugeAnimation(length: number, fraction: number) {
  const offset = useSharedValue(length);
  useEffect(() => {
    offset.value = withTiming(length * (1 - filledShare(fraction)), {
      duration: Motion.dur300,
      easing: Easing.out(Easing.ease),
    });
  }, [offset, length, fraction]);
  return useAnimatedProps(() => ({ strokeDashoffset: offset.value }));
}

interface GaugeProps {
  /** Of the full scale, from 0 to 1. */
  fraction: number;
  /** Something is being measured that tells no readings. */
  isWaiting: boolean;
}

export function Gauge({ fraction, isWaiting }: GaugeProps) {
  const animatedGaugeProps = useGaugeAnimation(ARC_LENGTH, fraction);
  const isStill = useReducedMotion();
  return (
    <View aria-hidden style={StyleSheet.absoluteFill}>
      <Ring animatedProps={animatedGaugeProps} />
      {isWaiting && !isStill && <Sweep />}
    </View>
  );
}

const Ring = memo(({ animatedProps }: { animatedProps: ReturnType<typeof useGaugeAnimation> }) => {
  const gradient = useId().replace(/\W/g, "");
  const { colors, locations } = Gradient.blueToLimeGradient;
  return (
    <Svg width={DIAL_SIZE} height={DIAL_SIZE}>
      <Defs>
        <LinearGradient id={gradient}>
          {locations.map((offset, index) => (
            <Stop key={offset} offset={offset} stopColor={colors[index]} />
          ))}
        </LinearGradient>
      </Defs>
      <Path {...RING} stroke={useColors("grays300")} />
      <AnimatedPath
        {...RING}
        stroke={`url(#${gradient})`}
        strokeDasharray={[ARC_LENGTH, ARC_LENGTH]}
        strokeDashoffset={ARC_LENGTH}
        animatedProps={animatedProps}
      />
    </Svg>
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
    <View style={[StyleSheet.absoluteFill, styles.clip]}>
      <Animated.View style={turned}>
        <Svg width={DIAL_SIZE} height={DIAL_SIZE}>
          <Path {...RING} d={arc(SWEEP_DEGREES)} stroke={useColors("fixedBrandBlue")} />
        </Svg>
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({ clip: { overflow: "hidden" } });
