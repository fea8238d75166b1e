/*
 * Holds the thumb's progress for the ring: a drag sets it freely, and otherwise an effect glides
 * it to the target, or sets it there at once under reduced motion.
 */
import { Motion } from "@quarvel/ui/design-system/tokens";
import { useEffect, useRef, useState } from "react";
import { useReducedMotion } from "react-native-reanimated";

/**
 * Fast first, then slower: half the time covers 1 - 0.5 ** 3 = 0.875 of the way.
 */
const slowingDown = (way: number) => 1 - (1 - way) ** 3;

/** Where the thumb is: under the finger, else on its way to the chosen station, and then exactly there. */
export function useRingProgress(target: number) {
  const isStill = useReducedMotion();
  const [progress, setProgress] = useState(target);
  const [isDragged, setIsDragged] = useState(false);
  const latest = useRef(progress);
  // Lets the effect start from the current place without depending on progress, which would
  // restart the glide with each frame.
  latest.current = progress;

  useEffect(() => {
    const from = latest.current;
    if (isDragged || from === target) return;
    if (isStill) return setProgress(target);
    const begin = performance.now();
    let frame = requestAnimationFrame(function glide(now) {
      const way = Math.min(Math.max(now - begin, 0) / Motion.dur200, 1);
      // The last frame sets target itself, since a calculated value could miss it by a digit and
      // the picker compares for equality.
      setProgress(way === 1 ? target : from + (target - from) * slowingDown(way));
      if (way < 1) frame = requestAnimationFrame(glide);
    });
    // A new target or a drag stops the running glide, which would otherwise pull the thumb from
    // the finger.
    return () => cancelAnimationFrame(frame);
  }, [target, isDragged, isStill]);

  return { progress, setProgress, setIsDragged };
}
