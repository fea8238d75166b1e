/*
 * Shows a changing random figure through a chain of timeouts, each of which sets the next. The ref
 * holds the pending timer, so stopping clears it and leaves the last figure in place.
 */
import { NO_FIGURE } from "@quarvel/features/speed-test/names";
import { useCallback, useEffect, useRef, useState } from "react";

const FIRST_GAP_MS = 33;
/**
 * Gaps run 33, 36, 39 and so on, and stay at 117 from the 29th.
 */
const GAP_GROWTH_MS = 3;
const LONGEST_GAP_MS = 117;

/** Random numbers that flicker, ever more slowly. Never for a speed: one that is awaited reads "--". */
export function useAnimatedNumber({ range: { min, max } }: { range: { min: number; max: number } }) {
  const [animatedNumber, setAnimatedNumber] = useState(NO_FIGURE);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const stopAnimatingNumber = useCallback(() => clearTimeout(timer.current), []);
  useEffect(() => stopAnimatingNumber, [stopAnimatingNumber]);

  const animateNumber = useCallback(() => {
    function flicker(gapMs: number) {
      setAnimatedNumber((min + Math.random() * (max - min)).toFixed(1));
      timer.current = setTimeout(() => flicker(Math.min(gapMs + GAP_GROWTH_MS, LONGEST_GAP_MS)), gapMs);
    }
    // Without this, a second start would leave two chains running, and the ref could stop just
    // one.
    stopAnimatingNumber();
    flicker(FIRST_GAP_MS);
  }, [min, max, stopAnimatingNumber]);

  return { animatedNumber, setAnimatedNumber, animateNumber, stopAnimatingNumber };
}
