/*
 * Draws a phone in a disc, with a second disc behind it that grows and fades as a wave while a
 * test runs. One shared value from 0 to 1 drives both the size and the opacity, so the two stay in
 * step.
 */
import {
  BorderRadius,
  getStylesWithColorsHook,
  IconSize,
  Motion,
  Space,
} from "@quarvel/ui/design-system/tokens";
import { MyQuarvelIcons } from "@quarvel/ui/icons/ds";
import { useEffect } from "react";
import { StyleSheet, View } from "react-native";
import Animated, {
  cancelAnimation,
  useAnimatedStyle,
  useReducedMotion,
  useSharedValue,
  withRepeat,
  withTiming,
} from "react-native-reanimated";

const SIZE = 124;
/**
 * At the end of a wave the scale is 1.25, so the disc of 124 has grown to 155 and is fully
 * transparent.
 */
const WAVE_GROWTH = 0.25;

/** The phone, which sends out waves while it measures. */
export function DeviceCircle({ isMeasuring }: { isMeasuring: boolean }) {
  const styles = useStyles();
  // Customers who ask for reduced motion get the still disc even during a test.
  const isStill = useReducedMotion() || !isMeasuring;
  const wave = useSharedValue(0);
  useEffect(() => {
    // Back to 0 first, so a stopped wave hides behind the disc and a new one starts at its size.
    // The -1 repeats without end, which is why the cleanup must cancel it.
    wave.value = 0;
    if (!isStill) wave.value = withRepeat(withTiming(1, { duration: Motion.dur1000 }), -1);
    return () => cancelAnimation(wave);
  }, [wave, isStill]);
  const spreading = useAnimatedStyle(() => ({
    opacity: 1 - wave.value,
    transform: [{ scale: 1 + WAVE_GROWTH * wave.value }],
  }));

  return (
    <View aria-hidden style={styles.place}>
      <Animated.View style={[StyleSheet.absoluteFill, styles.disc, spreading]} />
      <View style={styles.disc}>
        <MyQuarvelIcons.Smartphone size={IconSize._3XL} colorKey="fixedIconsInverseNeutral" />
      </View>
    </View>
  );
}

const useStyles = getStylesWithColorsHook((colors) => ({
  place: { alignSelf: "center", marginVertical: Space.xs },
  disc: {
    width: SIZE,
    height: SIZE,
    alignItems: "center",
    justifyContent: "center",
    borderRadius: BorderRadius.full,
    backgroundColor: colors.fixedSurfaceActive,
  },
}));
