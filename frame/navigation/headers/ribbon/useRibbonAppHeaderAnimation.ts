/*
 * Turns one progress value into everything a folding ribbon needs. A reaction derives the radius
 * and the fade and sends each to React state when it differs from the last one sent; the three
 * animated styles read the progress directly and cause no render.
 */
import { Gradient } from "@quarvel/ui/design-system/tokens";
import { useState } from "react";
import {
  interpolateColor,
  type SharedValue,
  useAnimatedReaction,
  useAnimatedStyle,
  useSharedValue,
} from "react-native-reanimated";
import { scheduleOnRN } from "react-native-worklets";

export const RIBBON_RADIUS = 32;
const RIBBON_COLORS: readonly string[] = Gradient.ribbonGradient.colors;

interface Travel {
  content: number;
  container: number;
}

/**
 * Folds the ribbon while `progress` goes from 0 to 1: first its corners flatten, then its colours fade. Only these
 * two reach the script, and only when they change; everything else moves without it.
 */
export function useRibbonAppHeaderAnimation(progress: SharedValue<number>, travel: Travel) {
  const [capRadius, setCapRadius] = useState(RIBBON_RADIUS);
  const [gradientColors, setGradientColors] = useState(RIBBON_COLORS);
  const lastRadius = useSharedValue(RIBBON_RADIUS);
  const lastFade = useSharedValue(0);

  useAnimatedReaction(
    () => progress.value,
    (p) => {
      // The radius is used up at halfway and held at 0 from there. Rounding to tenths spares draws
      // for changes too small to see.
      const radius = Math.round(RIBBON_RADIUS * (1 - Math.min(2 * p, 1)) * 10) / 10;
      if (radius !== lastRadius.value) {
        lastRadius.value = radius;
        scheduleOnRN(setCapRadius, radius);
      }
      const fade = p <= 0.5 ? 0 : (p - 0.5) * 2;
      if (fade !== lastFade.value) {
        lastFade.value = fade;
        // Appending `00` gives the same colour with no opacity, which works only while the
        // gradient's colours are six-digit hex.
        scheduleOnRN(
          setGradientColors,
          RIBBON_COLORS.map((color) => interpolateColor(fade, [0, 1], [color, `${color}00`])),
        );
      }
    },
  );

  const contentStyle = useAnimatedStyle(() => ({
    opacity: 1 - progress.value,
    transform: [{ translateY: -travel.content * progress.value }],
  }));
  const containerStyle = useAnimatedStyle(() => ({
    transform: [{ translateY: -travel.container * progress.value }],
  }));
  // The jump from 0 to just over 0.5 at halfway hardly shows, as the ribbon above is still almost
  // opaque then.
  const collapsedStyle = useAnimatedStyle(() => ({ opacity: progress.value > 0.5 ? progress.value : 0 }));

  return { capRadius, gradientColors, contentStyle, containerStyle, collapsedStyle };
}
