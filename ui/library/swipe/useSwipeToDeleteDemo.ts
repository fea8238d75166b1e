import { useConst } from "@quarvel/core/utils/hooks";
import { useEffect, useState } from "react";

type DemoOptions = { trigger: boolean; delayBeforeSwipeLeft?: number; delayBeforeSwipeRight?: number };

const CLOSED = { swipeLeft: false, swipeRight: false };

/** Tells when a card slides open and closed again, to show that it can be swiped. Replayed by a new trigger. */
export function useSwipeToDeleteDemo({
  trigger,
  delayBeforeSwipeLeft = 600,
  delayBeforeSwipeRight = 300,
}: DemoOptions) {
  const delays = useConst(() => ({ left: delayBeforeSwipeLeft, right: delayBeforeSwipeRight }));
  const [steps, setSteps] = useState(CLOSED);
  useEffect(() => {
    if (!trigger) {
      setSteps(CLOSED);
      return;
    }
    let timer = setTimeout(() => {
      setSteps({ swipeLeft: true, swipeRight: false });
      timer = setTimeout(() => setSteps({ swipeLeft: true, swipeRight: true }), delays.right);
    }, delays.left);
    return () => clearTimeout(timer);
  }, [trigger, delays]);
  return steps;
}
