/*
 * Fades a tab's page in and out without unmounting it. `isActive` starts the opacity animation,
 * and a timer of the same length as the fade-out then takes the page out of the layout.
 */
import { Durations } from "@quarvel/ui/theme";
import { type ReactNode, useEffect, useState } from "react";
import { StyleSheet } from "react-native";
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from "react-native-reanimated";

const FADE_IN_MS = Durations.L;
const FADE_OUT_MS = Durations.S;

/** A tab's page. Once faded out it is also out of reach of the keyboard and screen readers, and keeps its state. */
export function AnimatedScreen({ isActive, children }: { isActive: boolean; children: ReactNode }) {
  // Starts at 0, so the first page fades in as well.
  const opacity = useSharedValue(0);
  const [hasFadedOut, setHasFadedOut] = useState(false);

  useEffect(() => {
    opacity.value = withTiming(isActive ? 1 : 0, { duration: isActive ? FADE_IN_MS : FADE_OUT_MS });
    if (isActive) return setHasFadedOut(false);
    const timer = setTimeout(() => setHasFadedOut(true), FADE_OUT_MS);
    // A page chosen again in mid-fade must drop its timer. Otherwise `hasFadedOut` would turn true
    // while the page is active, and its next fade-out would be skipped.
    return () => clearTimeout(timer);
  }, [isActive, opacity]);

  const fade = useAnimatedStyle(() => ({ opacity: opacity.value }));
  return (
    <Animated.View
      aria-hidden={!isActive}
      style={[StyleSheet.absoluteFill, fade, !isActive && (hasFadedOut ? styles.gone : styles.leaving)]}
    >
      {children}
    </Animated.View>
  );
}

const styles = StyleSheet.create({ leaving: { pointerEvents: "none" }, gone: { display: "none" } });
