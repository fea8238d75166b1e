/*
 * Runs the life of a start button as three phases, each of which plays its animation and, but for
 * the first, sets a timer for what follows. While waiting, label and mark come in over a plate
 * that is visible from the start. A tap makes both bounce, then everything fades out and the
 * caller's callback runs. The phase is React state, while opacity and scale are shared values that
 * animate without a render.
 */
import { timing } from "@quarvel/features/speed-test/motion";
import { Delays, Durations } from "@quarvel/ui/theme";
import { useEffect, useEffectEvent, useState } from "react";
import {
  Easing,
  type SharedValue,
  useAnimatedStyle,
  useReducedMotion,
  useSharedValue,
  withDelay,
  withSequence,
  withTiming,
} from "react-native-reanimated";

const MARK_DELAY_MS = 370;
const PRESSED_SCALE = 0.9;
/**
 * The three timings of `tapAnimation` take Durations.S each, so leaving starts when the bounce has
 * ended. Change both together.
 */
const TAP_MS = 3 * Durations.S;

const PRESS = { duration: Durations.S, easing: Easing.bezier(0.33, 0, 0.67, 1) };
/**
 * The curve rises above 1 before it settles, so the scale briefly overshoots its full size.
 */
const RELEASE = { duration: Durations.S, easing: Easing.bezier(0.68, 0, 0.27, 1.37) };
const EXIT = { duration: Durations.XS, easing: Easing.bezier(1, 0, 0.8, 1) };

interface Look {
  opacity: SharedValue<number>;
  scale: SharedValue<number>;
}

function useLook(shown: number) {
  const [opacity, scale] = [useSharedValue(shown), useSharedValue(shown)];
  const style = useAnimatedStyle(() => ({ opacity: opacity.value, transform: [{ scale: scale.value }] }));
  return { opacity, scale, style };
}

function goInAnimation(label: Look, mark: Look) {
  label.opacity.set(withDelay(Delays.L, timing(1, Durations.M)));
  label.scale.set(withDelay(Delays.L, timing(1, Durations.M)));
  mark.opacity.set(withDelay(MARK_DELAY_MS, timing(1, Durations.L)));
  const bounce = [1, PRESSED_SCALE, 1].map((scale) => timing(scale, Delays.S));
  mark.scale.set(withDelay(MARK_DELAY_MS, withSequence(...bounce)));
}

function tapAnimation({ scale }: Look) {
  // Going to 1 first lets a tap during the entrance work: it replaces the pending scale animation
  // from whatever size was reached.
  scale.set(withSequence(withTiming(1, PRESS), withTiming(PRESSED_SCALE, PRESS), withTiming(1, RELEASE)));
}

function outAnimation(plate: Look, ...others: Look[]) {
  // The plate only fades; its scale is left alone.
  const values = [plate.opacity, ...others.flatMap(({ opacity, scale }) => [opacity, scale])];
  for (const value of values) value.set(withTiming(0, EXIT));
}

/** Go and the provider's mark come in, bounce at a tap and leave with the plate; then `onGone` is called. */
export function useGoAnimation(onGone: () => void) {
  const [plate, label, mark] = [useLook(1), useLook(0), useLook(0)];
  const [phase, setPhase] = useState<"waiting" | "tapped" | "leaving">("waiting");
  const isStill = useReducedMotion();

  // Timers move it on, since animations do not end in a hidden tab.
  const play = useEffectEvent((now: typeof phase) => {
    // No timer here: this phase lasts until a tap.
    if (now === "waiting") return void goInAnimation(label, mark);
    if (now === "leaving") {
      outAnimation(plate, label, mark);
      return setTimeout(onGone, EXIT.duration);
    }
    for (const look of [label, mark]) tapAnimation(look);
    return setTimeout(() => setPhase("leaving"), isStill ? 0 : TAP_MS);
  });
  useEffect(() => {
    const timer = play(phase);
    return () => clearTimeout(timer);
  }, [phase]);

  return {
    plateStyle: plate.style,
    labelStyle: label.style,
    markStyle: mark.style,
    // A second tap finds another phase and changes nothing, so the timers are not restarted.
    tap: () => setPhase((now) => (now === "waiting" ? "tapped" : now)),
  };
}
